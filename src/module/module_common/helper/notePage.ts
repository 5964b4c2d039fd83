const frontPage = () => globalRouter.getCurrentRoute()?.key;

/** Notes the page in front, and tells later whether it still is: a late reply must not lead away from another one. */
export function notePage() {
  const page = frontPage();
  return () => frontPage() === page;
}
