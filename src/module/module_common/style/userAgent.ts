/** What the browser says of itself; null where it says nothing (and on phones). */
export function getWebUAInfo() {
  const { userAgent: agent, maxTouchPoints } = globalThis.navigator ?? {};
  if (!agent) return null;
  // iPads call themselves Macs, but no Mac can be touched.
  const iPad = agent.includes('iPad') || (agent.includes('Macintosh') && maxTouchPoints > 1);
  return {
    weiXin: agent.includes('MicroMessenger'),
    ios: iPad || /\(i[^;]+;( U;)? CPU.+Mac OS X/.test(agent),
    iPad,
  };
}
