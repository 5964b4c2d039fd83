/** What addresses say of the one who looks at the page. */
const OF_VIEWER = ['fromPromotion'];

/** An address as its user passes it on. */
export function sharedLink(address: string) {
  const [page, query = ''] = address.split(/\?(.*)/);
  const isForAll = (pair: string) => !OF_VIEWER.includes(pair.split('=')[0]);
  const kept = query.split('&').filter(isForAll).join('&');
  return kept ? `${page}?${kept}` : page;
}
