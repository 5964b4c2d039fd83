import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, ownText } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The application to become a promoter; the centre takes it too. */
    promotionRecruit: {};
    /** The centre of a promoter: what he sold, and what he can recommend. */
    promotion: {};
    /** `page`: the tab shown first. */
    promotionOrder: { page?: number };
    /** Recommends a product: a course is 1, goods are 2, a class is 3. */
    promotionNow: { goods_id: number; goods_type: number };
    /** Browsers save the picture of a product from a page of its own. */
    PromotionPicShareIsWeb: { img: string };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const PromotionRoutes: RouteTable = {
  promotionRecruit: {
    screen: screen('PromotionRecruitScreen'),
    path: 'promotion_recruit',
    title: 'promotionCenter'.itn(),
  },
  promotion: { screen: screen('PromotionScreen'), path: 'promotion', title: 'promotionGoods'.itn() },
  promotionOrder: {
    screen: screen('PromotionOrderDetailScreen'),
    path: 'promotion_order_detail',
    title: 'PromotionOrderDetail'.itn(),
    params: { page: number },
  },
  promotionNow: {
    screen: screen('PromotionNowScreen'),
    path: 'promotion_now',
    title: 'PromotionNow'.itn(),
    params: { goods_id: number, goods_type: number },
  },
  PromotionPicShareIsWeb: {
    screen: screen('PromotionPicShareIsWeb'),
    path: 'promotion_pic_share_isWeb',
    title: 'PromotionPicShareIsWeb'.itn(),
    params: { img: ownText },
  },
};
