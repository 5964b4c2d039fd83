import { GroupStatusEnum as Group, OrderStatusEnum as Order, ShipStatusEnum as Ship } from '@common/enum/OrderEnums';
import { PayStatusEnum as Pay } from '@common/enum/PayEnums';
import { ShopStatusEnum, ShopTypeEnum } from '@common/enum/ShopEnums';
import { decide, type Rules } from '@common/helper/value/decide';

/** How an order stands for the promoter who brought it. From UNPAID on it counts for nothing. */
export enum PromotionOrderState {
  PAID = 1,
  COMPLETED = 2,
  UNPAID = 3,
  REFUND = 4,
  CANCELLED = 5,
  GROUPING = 6,
  OWN = 7,
}

const { PAID, COMPLETED, UNPAID, REFUND, CANCELLED, GROUPING, OWN } = PromotionOrderState;

const refunds: number[] = [Pay.REFUND_APPLING, Pay.REFUNDING, Pay.REFUNDED, ShopStatusEnum.REFUND_PART];
const payments: number[] = [Pay.PAID, Pay.REFUND_FAIL, ShopStatusEnum.REFUND_REFUSE];

const rules: Rules<PromotionOrderBean, PromotionOrderState> = [
  [({ pay_status, order_status }) => pay_status === Pay.UNPAID && order_status === Order.TRADING, UNPAID],
  [({ pay_status }) => refunds.includes(pay_status), REFUND],
  [({ pay_status, order_status }) => pay_status === Pay.UNPAID && order_status === Order.TRADE_CLOSE, CANCELLED],
  [
    ({ spell_id, spell_group_status, order_status, pay_status }) =>
      spell_id > 0 && spell_group_status !== Group.GROUPED && order_status === Order.TRADING && pay_status === Pay.PAID,
    GROUPING,
  ],
  [({ user_id }) => user_id === Number(globalStore.accountStore.user_id), OWN],
  [({ order_status }) => order_status === Order.TRADE_COMPLETE, COMPLETED],
  [({ pay_status }) => payments.includes(pay_status), PAID],
  [({ ship_status }) => ship_status === Ship.UNSHIP || ship_status === Ship.SHIPPED, PAID],
];

/** An order that came through a promoter's link. Goods have names of their own for what courses and classes have too. */
export class PromotionOrderBean {
  id = 0;
  created_at = 0;
  /** What the buyer paid, in fen. */
  order_price = 0;
  goods_name = '';
  goods_img = '';
  course_name = '';
  course_img = '';
  shop_type = ShopTypeEnum.NONE;
  order_status = 0;
  /** A `PayStatusEnum`, or one of the later states of `ShopStatusEnum`. */
  pay_status = 0;
  ship_status = 0;
  spell_id = 0;
  spell_group_status = 0;
  /** The buyer. */
  user_id = 0;

  getTitle() {
    return this.shop_type === ShopTypeEnum.GOODS ? this.goods_name : this.course_name;
  }

  getImg() {
    return this.shop_type === ShopTypeEnum.GOODS ? this.goods_img : this.course_img;
  }

  getOrderType() {
    return decide(rules, this) ?? COMPLETED;
  }
}
