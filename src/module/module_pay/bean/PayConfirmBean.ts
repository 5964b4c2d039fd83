import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { RouteParams } from '@common/navigation/routes';
import { OrderTypeEnum } from '@common/pay/payBeans';

/** What is about to be bought, as the page that led here has told it. */
export class PayConfirmBean {
  id = 0;
  type = ShopTypeEnum.NONE;
  /** How the order comes about. */
  order_type = OrderTypeEnum.Normal;
  /** An offer to groups, and the group to join: 0 opens a new one. */
  spell_id = 0;
  group_id = 0;
  /** Several courses at a discount. */
  discountId = 0;
  /** For how long somebody becomes a member. */
  vip_type = 0;
  promoter_id = 0;
  isEntityGoods = false;
  /** JSON text of the items, where there are several. */
  shop_infos = '';
}

/** Web pages in the app hand the parameters over as they have them, numbers also as text. */
export function readPurchase({ discount_id = 0, ...params }: RouteParams['payConfirm']): PayConfirmBean {
  const purchase = mapRecord(PayConfirmBean, { ...params, discountId: discount_id });
  if (purchase.spell_id) purchase.order_type = OrderTypeEnum.Group;
  return purchase;
}

/** Each of the items has a coupon of its own. */
export const isMixed = ({ discountId, order_type }: PayConfirmBean) =>
  discountId !== 0 || order_type === OrderTypeEnum.CoursePackage;
