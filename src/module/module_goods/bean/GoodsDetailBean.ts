import type { CommissionInfoBean } from '@common/distribute/distributeBeans';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';

/** Goods as their own page shows them; amounts are in fen. */
export class GoodsDetailBean {
  id = 0;
  /** The name. */
  goods = '';
  cover_img = '';
  instruction = '';
  price = 0;
  underlined_price = 0;
  stock = 0;
  sales_num = 0;
  /** Counted as sold before the first sale. */
  sales_base = 0;
  ship_price = 0;
  /** HTML. */
  details = '';
  couponList: CouponBean[] = [];
  /** What it earns who recommends the goods. */
  distribute_item?: CommissionInfoBean;

  get left() {
    return Math.max(this.stock - this.sales_num, 0);
  }
}
