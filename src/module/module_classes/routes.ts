import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, userId } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    classes: {};
    classesDetail: {
      id: number;
      /** Whose link or list led here. */
      promoter_id?: number;
      distribute_uid?: string;
      /** Opened to recommend the class instead of buying it. */
      fromPromotion?: boolean;
      /** Not 0: opened by a shared link, so there is no page to go back to. */
      share_source?: string;
      /** The kind of goods that the class is for those who share it. */
      dis_type?: number;
    };
    classesSearch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const ClassesRoutes = publicPages({
  classes: { screen: screen('ClassesScreen'), path: 'classes', title: 'classes'.itn() },
  classesDetail: {
    screen: screen('ClassesDetailScreen'),
    path: 'classes_detail',
    title: 'classesDetail'.itn(),
    params: {
      id: number,
      promoter_id: number,
      distribute_uid: userId,
      fromPromotion: flag,
      share_source: userId,
      dis_type: number,
    },
  },
  classesSearch: { screen: screen('ClassesSearchScreen'), path: 'classes_Search', title: 'search'.itn() },
});
