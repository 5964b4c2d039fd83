import { DistributeOrderTypeEnum } from '@common/distribute/distributeEnums';
import { OrderStatusEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum } from '@common/enum/PayEnums';

const { DISTRIBUTE, INVITE } = DistributeOrderTypeEnum;
const { ALL, TRADING, TRADE_COMPLETE, TRADE_CLOSE } = OrderStatusEnum;
const { PAID, UNPAID } = PayStatusEnum;

/** Who sold: the user, or friends whom he invited. `query`: what the school knows the tab by. */
export const orderTabs = [
  { title: '分销订单', key: DISTRIBUTE, query: {} },
  { title: '邀请订单', key: INVITE, query: { invite_order: 1 } },
];

export const statusTabs = [
  { title: '全部', query: { order_status: ALL } },
  { title: '已支付', query: { pay_status: PAID } },
  { title: '待支付', query: { order_status: TRADING, pay_status: UNPAID } },
  { title: '已完成', query: { order_status: TRADE_COMPLETE, pay_status: PAID } },
  { title: '已关闭', query: { order_status: TRADE_CLOSE } },
];
