import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, text, userId } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `recommend`: the block of the home page whose goods are listed; `title`: its name. */
    goods: { recommend?: string; title?: string };
    goodsDetail: {
      id: number;
      /** Whose link or list led here. */
      promoter_id?: number;
      distribute_uid?: string;
      /** Opened to recommend the goods instead of buying them. */
      fromPromotion?: boolean;
      /** The kind of goods that they are for those who share them. */
      dis_type?: number;
    };
    goodsSearch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const GoodsRoutes = publicPages({
  goods: {
    screen: screen('GoodsScreen'),
    path: 'goods',
    title: 'goods'.itn(),
    params: { recommend: text, title: text },
  },
  goodsDetail: {
    screen: screen('GoodsDetailScreen'),
    path: 'goods_detail',
    title: 'goods_detail'.itn(),
    params: { id: number, promoter_id: number, distribute_uid: userId, fromPromotion: flag, dis_type: number },
  },
  goodsSearch: { screen: screen('GoodsSearchScreen'), path: 'goods_search', title: 'search'.itn() },
});
