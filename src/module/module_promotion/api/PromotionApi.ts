/*
 * Wraps the promoter endpoints in typed calls that hold no state. Most replies are typed as
 * `Partial`, since the server may leave fields out, so callers have to fill the gaps before
 * relying on a value.
 */
import { Http } from '@common/network/Http';
import type { PromotionBean, PromotionGoodsBean } from '../bean/PromotionBean';
import type { PromotionItemBean } from '../bean/PromotionItemBean';
import type { PromotionNowBean } from '../bean/PromotionNowBean';
import type { PromotionOrderBean } from '../bean/PromotionOrderBean';

/** The goods of a page. */
export const LIMIT = 200;

interface GoodsPage {
  /**
   * The goods lie one level down, under `list.data`, beside the page number and the total.
   */
  list: { current_page: number; data: Partial<PromotionItemBean>[]; total: number };
}

/** Users who recommend products by a link of their own. Times are seconds. */
export class PromotionApi {
  static getPromotionInfo() {
    return Http.get<Partial<PromotionBean>>('api/app/promoter/index');
  }

  static promoterApply() {
    return Http.post('api/app/promoter/apply');
  }

  /** What was sold in a period. */
  static promoterInfo(start_time: number, end_time: number) {
    // Asks for no page, so the reply is bound to a single lot of `LIMIT`.
    const query = { limit: LIMIT, start_time, end_time, goods_type: 1 };
    return Http.get<Partial<PromotionGoodsBean>>('api/app/promoter/count', query);
  }

  /** What can be recommended. */
  static promoterList(page: number, goods_type: number, start_time: number, end_time: number) {
    const query = { limit: LIMIT, page, start_time, end_time, goods_type };
    return Http.get<GoodsPage>('api/app/promoter/list', query);
  }

  /**
   * Without a query the orders are asked for with neither page nor status.
   */
  static getList(query?: { page: number; status: number }) {
    return Http.get<Partial<PromotionOrderBean>[]>('api/app/promoter/orders', query);
  }

  static getPromotionNowInfo(query?: { goods_id: number; goods_type: number }) {
    return Http.get<Partial<PromotionNowBean>>('api/app/promoter/detail', query);
  }
}
