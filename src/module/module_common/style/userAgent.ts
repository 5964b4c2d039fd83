/** What the browser says of itself; null where it says nothing (and on phones). */
export function getWebUAInfo() {
  const agent = globalThis.navigator?.userAgent;
  if (!agent) return null;
  return {
    weiXin: agent.includes('MicroMessenger'),
    ios: /\(i[^;]+;( U;)? CPU.+Mac OS X/.test(agent),
    iPad: agent.includes('iPad'),
  };
}
