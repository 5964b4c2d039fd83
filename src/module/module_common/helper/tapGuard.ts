/** Tells whether a call comes too soon after the one before it, which also counts when it came too soon itself. */
export function tapGuard(usualInterval: number) {
  let last = 0;
  return (interval = usualInterval) => {
    const passed = Date.now() - last;
    last += passed;
    return passed > 0 && passed < interval;
  };
}
