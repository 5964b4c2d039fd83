import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Latest } from '@common/helper/load/Latest';
import { mapRecords } from '@common/helper/load/mapRecord';
import { PayApi } from '@common/pay/PayApi';
import { CouponBean } from '@feature/coupon/bean/CouponBean';
import { observableRef } from 'mobx';
import { isMixed, type PayConfirmBean } from '../bean/PayConfirmBean';
import type { Quote } from './quote';

export class UsableCoupon extends CouponBean {
  /** The user's own. */
  coupon_id = 0;
}
/** The lists as the school sends them. */
type ByItem = Record<string, unknown>;

/** The coupons that the user can choose from. Where they cannot be loaded, the order goes on without a choice. */
export class UsableCoupons {
  @observableRef private accessor byItem: ByItem = {};
  private readonly requests = new Latest();

  constructor(private readonly purchase: PayConfirmBean) {}

  /** Nothing where the school does not say whether there are any. */
  of(itemId: number): UsableCoupon[] | undefined {
    return itemId in this.byItem ? mapRecords(UsableCoupon, this.byItem[itemId]) : undefined;
  }

  load(quote: Quote) {
    const set = (byItem: ByItem) => {
      this.byItem = byItem ?? {};
    };
    set({});
    return this.requests.run(() => this.ask(quote), set);
  }

  private async ask({ num, info, checked_coupon }: Quote): Promise<ByItem> {
    const { id, type } = this.purchase;
    if (!isMixed(this.purchase)) {
      // The school has chosen the best one already; if it found none, there is none.
      if (!checked_coupon.coupon_id) return {};
      // In a statement of its own: within the record, older compilers of the phones' code lose the answer.
      const coupons = await PayApi.getCouponList({ id, type, num });
      return { [id]: coupons };
    }
    if (info.use_coupon !== YesOrNoEnum.YES) return {};
    const items = info.items.map((item) => ({
      shop_id: item.id,
      type: item.shop_type,
      price: (item.price - item.discount_price) / 100,
      checked_coupon_id: 0,
    }));
    return PayApi.getMixedCoupon(items);
  }
}
