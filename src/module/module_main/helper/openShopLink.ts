import type { RouteName } from '@common/navigation/routes';
import { MainRouterHelper } from './MainRouterHelper';

function idIn(link: string) {
  const [path, query] = link.split('?');
  // The pages for mobile browsers have their id in the query, all others at the end of the path.
  return link.includes('m.') && query ? new URLSearchParams(query).get('id') : path.split('/').pop();
}

/** Opens what the teacher of a live room offers: the app's own page, or else the link itself. */
export function openShopLink(link = '') {
  const id = idIn(link);
  const open = (name: string, params: object) => globalRouter.push(name as RouteName, params as any);
  if (id && link.includes('classes')) open('classesDetail', { id, dis_type: 2 });
  else if (id && link.includes('course')) open('courseDetail', { id });
  else if (id && link.includes('goods')) open('goodsDetail', { id });
  else MainRouterHelper.pushMessageRouter('web', { uri: link });
}
