import { MainRouterHelper } from './MainRouterHelper';

function idIn(link: string) {
  const [path, query] = link.split('?');
  // The pages for mobile browsers have their id in the query, all others at the end of the path.
  return link.includes('m.') && query ? new URLSearchParams(query).get('id') : path.split('/').pop();
}

/** Opens what the teacher of a live room offers: the app's own page, or else the link itself. */
export function openShopLink(link = '') {
  const id = idIn(link);
  if (id && link.includes('classes')) globalRouter.open('classesDetail', { id, dis_type: 2 });
  else if (id && link.includes('course')) globalRouter.open('courseDetail', { id });
  else if (id && link.includes('goods')) globalRouter.open('goodsDetail', { id });
  else MainRouterHelper.pushMessageRouter('web', { uri: link });
}
