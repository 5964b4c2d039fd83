import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `recommend`: the block of the home page whose goods are listed; `title`: its name. */
    goods: { recommend?: string; title?: string };
    /** `distribute_uid`: who shared the link; `fromPromotion`: opened to recommend the goods. */
    goodsDetail: { id: number; promoter_id?: number; distribute_uid?: number; fromPromotion?: boolean };
    goodsSearch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const GoodsRoutes: RouteTable = {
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
    params: { id: number, promoter_id: number, distribute_uid: number, fromPromotion: flag },
  },
  goodsSearch: { screen: screen('GoodsSearchScreen'), path: 'goods_search', title: 'search'.itn() },
};
