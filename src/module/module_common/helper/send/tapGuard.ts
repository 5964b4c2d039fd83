/** Tells whether a tap follows the one before it too soon, whatever came of that one. */
export function tapGuard(usualInterval: number) {
  let last = 0;
  /** How long the next tap would still come too soon, in milliseconds. */
  const left = (interval = usualInterval) => {
    const passed = Date.now() - last;
    return passed > 0 ? Math.max(0, interval - passed) : 0;
  };
  const isTooSoon = (interval?: number) => {
    const isSoon = left(interval) > 0;
    last = Date.now();
    return isSoon;
  };
  return Object.assign(isTooSoon, { left });
}
