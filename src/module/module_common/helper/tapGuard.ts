/** Tells whether a tap follows the one before it too soon, whatever came of that one. */
export function tapGuard(usualInterval: number) {
  let last = 0;
  return (interval = usualInterval) => {
    const passed = Date.now() - last;
    last += passed;
    return passed > 0 && passed < interval;
  };
}
