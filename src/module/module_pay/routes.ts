import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** Every purchase passes through here. */
    payConfirm: {
      /** The product. */
      id?: number;
      /** Its kind, a `ShopTypeEnum`. */
      type?: number;
      /** How the order comes about, a creation type of `PayApi`. */
      order_type?: number;
      /** An offer to groups, and the group to join: 0 opens a new one. */
      spell_id?: number;
      group_id?: number;
      discount_id?: number;
      vip_type?: number;
      promoter_id?: number;
      /** Sold for money on every phone. */
      isEntityGoods?: boolean;
      /** JSON text of the ordered items, where there are several. */
      shop_infos?: string;
    };
    /**
     * `type` and `shop_id`: what was ordered; `isEntityPay`: 1 for goods; `shown_price`: what the buyer expects to pay, and
     * whether that was `with_coupon`.
     */
    pay: {
      order_id: number;
      shown_price?: number;
      with_coupon?: boolean;
      type?: number;
      shop_id?: number;
      spell_id?: number;
      group_id?: number;
      isEntityPay?: number;
    };
    /** Waits until a payment has arrived; `pay_type`: "ali" or "wx". */
    payMiddle: { pay_type: string; payment_number?: string; order_id: number };
    /** `type`: the kind of what can be used now, a `ShopTypeEnum`. */
    openSuccess: { type?: number };
    /** The same for a class, which is the product `id`. */
    paySuccess: { type: number; id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const PayRoutes: RouteTable = {
  payConfirm: {
    screen: screen('PayConfirmScreen'),
    path: 'pay_confirm',
    title: 'pay'.itn(),
    loginBackRefresh: true,
    params: {
      id: number,
      type: number,
      order_type: number,
      spell_id: number,
      group_id: number,
      discount_id: number,
      vip_type: number,
      promoter_id: number,
      isEntityGoods: flag,
      shop_infos: text,
    },
  },
  pay: {
    screen: screen('PayScreen'),
    path: 'pay',
    title: 'pay'.itn(),
    params: {
      order_id: number,
      shown_price: number,
      with_coupon: flag,
      type: number,
      shop_id: number,
      spell_id: number,
      group_id: number,
      isEntityPay: number,
    },
  },
  payMiddle: {
    screen: screen('PayMiddleScreen'),
    path: 'pay_middle',
    title: 'pay'.itn(),
    params: { pay_type: text, payment_number: text, order_id: number },
  },
  openSuccess: {
    screen: screen('OpenSuccessScreen'),
    path: 'open_success',
    title: 'openSuccess'.itn(),
    params: { type: number },
  },
  paySuccess: {
    screen: screen('PaySuccessScreen'),
    path: 'pay_success',
    title: 'paySuccess'.itn(),
    params: { type: number, id: number },
  },
};
