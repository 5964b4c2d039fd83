import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The course that comes with a book, by the number that its code carries. */
    bookPage: { clouseType?: number };
    bookPageSuccess: { isApp?: number; course_id: number; title?: string };
    gotoNav: {};
    /** `cid`: the page that the school has set up. */
    BookPageNew: { cid: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const ProjectPageRoutes: RouteTable = {
  bookPage: {
    screen: screen('BookPageScreen'),
    path: 'bookPage',
    title: '书课包',
    params: { clouseType: number },
  },
  bookPageSuccess: {
    screen: screen('BookPageSuccessScreen'),
    path: 'bookPageSuccess',
    title: '领取成功',
    params: { isApp: number, course_id: number, title: text },
  },
  gotoNav: { screen: screen('GotoNavScreen'), path: 'gotoNav', title: '测试交互' },
  BookPageNew: { screen: screen('BookPageNewScreen'), path: 'BookPageNew', title: '书课包', params: { cid: number } },
};
