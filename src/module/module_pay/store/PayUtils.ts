import { OrderTypeEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import {
  COURSE_LIST_KEY,
  COURSEDETAILKEY,
  UPDATE_COURSE__PAY_SUCCESS,
  UPDATE_COURSE_STUDY_LIST,
} from '@common/event/eventNames';
import { refreshList, refreshPage } from '@common/event/refresh';
import type { RouteName, RouteParams } from '@common/navigation/routes';
import type { PaidOrder } from '@common/pay/payBeans';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isWeb } from '@common/style/device';
import { refreshOrders } from '@feature/order/store/refreshOrders';

type Page = { [Name in RouteName]: [name: Name, params: RouteParams[Name]] }[RouteName];

/** Where the buyer finds what was bought. */
export function resultPage(shopType: number, shop_id = 0): Page {
  switch (shopType) {
    case Shop.OTO_CLASS:
      return ['appointmentRecordList', {}];
    case Shop.VIP:
    case Shop.PAPER_PACKAGE:
      return ['openSuccess', { type: shopType }];
    case Shop.GOODS:
      return ['orderList', { order_type: OrderTypeEnum.GOODS }];
    case Shop.PERIODS_PACKAGE:
      return ['schedule', {}];
    case Shop.CLOCK_IN:
      return ['clockinDetail', { id: shop_id }];
    case Shop.CLASSES:
      return ['paySuccess', { type: shopType, id: shop_id }];
    default:
      return ['study', {}];
  }
}

/** My courses greet the buyer of a course with its picture, or with the poster of the school's mini program. */
function greet() {
  const { courseCode_img: code_img, courseTitle: headerTitle } = globalStore.accountStore;
  if (code_img) EventListenerHelper.sendEvent(UPDATE_COURSE__PAY_SUCCESS, { code_img, headerTitle });
  else if (globalStore.configStore.oauthConfig.isMpSwitch()) {
    EventListenerHelper.sendEvent(UPDATE_COURSE__PAY_SUCCESS, '');
  }
}

const noteBuyer = () => isWeb() && StorageHelper.save(StorageKeyConstant.USER_PAYED, 1);

/** What follows when something was bought. */
export class PayUtils {
  /** The orders load again, and the courses: an unpaid order that stays open would be cancelled in the end. */
  static refreshPages() {
    refreshOrders();
    refreshPage(COURSEDETAILKEY, true);
    refreshList(COURSE_LIST_KEY, true);
    EventListenerHelper.sendEvent(UPDATE_COURSE_STUDY_LIST, { refresh: true });
  }

  /** Leads from a paid order on to what was bought. */
  static goOn(order: PaidOrder) {
    PayUtils.refreshPages();
    if (!order.group_id) return PayUtils.toOrder(order.shop_type, order);
    noteBuyer();
    // Not the invitation below, which shows the group as others see it.
    globalRouter.openInPlace('groupDetail', { group_id: order.group_id, invite_uid: undefined });
  }

  static toOrder(shopType: number, { shop_id }: { shop_id?: number }) {
    const [name, params] = resultPage(shopType, shop_id);
    noteBuyer();
    const { personStore } = globalStore;
    if (shopType === Shop.VIP) personStore.getVipInfo();
    if (name === 'study' || name === 'appointmentRecordList') personStore.getPersonInfo();
    globalRouter.openInPlace(name, params);
    if (name === 'study') greet();
  }
}
