const openPages = () =>
  globalRouter
    .getNavigation()
    ?.getRootState()
    ?.routes.map(({ key }) => key) ?? [];

/** Notes the page on top, and tells later whether it is still open, perhaps below others. At the start there is none yet. */
export function noteVisit() {
  let page = openPages().at(-1);
  return () => {
    page ??= openPages().at(-1);
    return !page || openPages().includes(page);
  };
}
