/*
 * Turns the payload of a pressed push message into a page name with parameters and hands both to
 * MainRouterHelper, which picks a tab or the stack. The template type decides the page; for
 * 'detail' the jump type does.
 */
import { MainRouterHelper } from './MainRouterHelper';

/** What the phone tells of a push message that the user pressed. */
export interface PushPayload {
  template_type?: string;
  id?: number | string;
  order_type?: number | string;
  teacher_id?: number | string;
  url?: string;
  jump_type?: DetailJumpTypeEnum | string;
}

export enum DetailJumpTypeEnum {
  NOLINK = 0,
  COURSE = 1,
  GOODS = 2,
  NEWS = 3,
  LIBRARY = 5,
}

/**
 * NOLINK has no entry, so it leads to no page.
 */
const detailPages = new Map([
  [DetailJumpTypeEnum.COURSE, 'courseDetail'],
  [DetailJumpTypeEnum.GOODS, 'goodsDetail'],
  [DetailJumpTypeEnum.NEWS, 'newsDetail'],
  [DetailJumpTypeEnum.LIBRARY, 'libraryDetail'],
]);

/** Opens the page that a push message is about. */
export class PushRouterHelper {
  static handlePushMessageRouter(payload: PushPayload = {}) {
    const { template_type, id, order_type, teacher_id, url } = payload;
    // Can be called without its class because it names MainRouterHelper itself; using this inside
    // it would break the calls below.
    const open = MainRouterHelper.pushMessageRouter;
    // A missing or unknown type matches no case, and nothing opens.
    switch (template_type) {
      case 'user_cancel_course_order':
      case 'cancel_order':
      case 'refund_success':
      case 'refund_fail':
      case 'system_message':
      case 'oto_order_refund_success':
      case 'oto_teacher_cancle':
      case 'open_message_list':
        return open('messageList');
      case 'live_open_course':
        return open('studyDetail', { course_id: id });
      case 'order_no_pay':
        return open('orderList', { order_type });
      case 'oto_pay_success':
      case 'oto_before_start':
      case 'oto_open_next_week':
        return open('appointmentRecordList', {});
      case 'oto_connect_new_msg':
        return open('communicate', { id, teacher_id });
      case 'open_web_url':
        return open('web', { uri: url });
      case 'open_index':
        return open('homeTab');
      case 'detail':
        return PushRouterHelper.handleDetailPagePush(payload);
    }
  }

  static handleDetailPagePush({ jump_type, id }: PushPayload) {
    // Number lets both 2 and '2' find 'goodsDetail'. A missing type becomes NaN, finds nothing and
    // gives an empty name, for which route opens no page.
    MainRouterHelper.pushMessageRouter(detailPages.get(Number(jump_type)) ?? '', { id });
  }
}
