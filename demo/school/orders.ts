import { CourseTypeEnum } from '@common/enum/CourseType';
import { seed } from '../kit';
import { catalogue } from './catalogue';
import { enrol } from './enrolments';

export interface Order {
  id: number;
  order_number: string;
  /** Who ordered. */
  user: number;
  title: string;
  /** What is left to pay, with the shipping, in fen. */
  price: number;
  shop_type: number;
  shop_id: number;
  /** 0, unless it belongs to a group buy. */
  group_id: number;
  isPaid: boolean;
}

const records = seed(() => {
  const { id, title, price } = catalogue.courses[7];
  const waiting: Order = {
    id: 1,
    order_number: '10000001',
    user: 1,
    title,
    price,
    shop_type: CourseTypeEnum.BIG_CLASS,
    shop_id: id,
    group_id: 0,
    isPaid: false,
  };
  return { orders: [waiting] };
});

export const orderOf = (user: number, order_number: string) =>
  records.orders.find((order) => order.user === user && order.order_number === order_number);

/** Hands over what was ordered. */
export function completeOrder(order: Order) {
  order.isPaid = true;
  enrol(order.user, order.shop_id);
}
