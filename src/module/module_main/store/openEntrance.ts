import type { NavItem } from '@common/bean/mainBeans';
import { isWebAddress } from '@common/helper/link/openLink';
import { MainRouterHelper } from './MainRouterHelper';

/** Of a page's name the query is left out; a web address keeps its own. */
export function openEntrance({ name, url, value }: NavItem) {
  const target = isWebAddress(url) ? url : url.replace(/\?.*/, '').replace(/^Course(Classify|Type)$/, 'Course');
  MainRouterHelper.mainRouter(target, { title: name, nav_id: value });
}
