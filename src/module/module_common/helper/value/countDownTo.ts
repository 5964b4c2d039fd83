/**
 * Calls `onTick` with the seconds left, at once and then ten times a second; the last call brings 0. It follows the
 * clock, so the time that an app sleeps in the background counts too. Gives the function that stops it.
 */
export function countDownTo(end: number, onTick: (secondsLeft: number) => void): () => void {
  // Setting the clock back makes nobody wait longer.
  const atMost = performance.now() + end - Date.now();
  const tick = () => {
    const left = Math.max(0, Math.min(end - Date.now(), atMost - performance.now()) / 1000);
    if (left === 0) clearInterval(timer);
    onTick(left);
  };
  const timer = setInterval(tick, 100);
  tick();
  return () => clearInterval(timer);
}
