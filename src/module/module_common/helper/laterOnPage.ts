const frontPage = () => globalRouter.getCurrentRoute()?.key;

/** Does something after a moment, unless the user has left the page by then or opened another one above it. */
export function laterOnPage(milliseconds: number, action: () => void) {
  const page = frontPage();
  return setTimeout(() => frontPage() === page && action(), milliseconds);
}
