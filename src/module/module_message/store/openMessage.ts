/*
 * Turns a message into a move to another page. Two ways lead out of a message, independent of each
 * other: its template, which `hasPage` and `openMessage` read, and its attached link, which
 * `openMessageLink` reads.
 */
import { openLink } from '@common/helper/link/openLink';
import { PushRouterHelper } from '@feature/main/store/PushRouterHelper';
import { MessageLinkTypeEnum as Link, type MessageBean } from '../bean/messageRecords';

const ORDER = 'order_no_pay';

/** These open what their push message opens; the others are only to be read. */
const withPage = [
  'live_open_course',
  'oto_pay_success',
  'oto_before_start',
  'oto_open_next_week',
  'oto_connect_new_msg',
];

export const hasPage = ({ template_id }: MessageBean) => template_id === ORDER || withPage.includes(template_id);

/**
 * Ask `hasPage` first: a template other than the order's goes to the push handler without a check
 * here.
 */
export function openMessage({ template_id, course_id, order_id, teacher_id }: MessageBean) {
  if (template_id === ORDER) return globalRouter.push('orderDetail', { order_id });
  PushRouterHelper.handlePushMessageRouter({ template_type: template_id, id: course_id, teacher_id });
}

export function openMessageLink({ message_link_type, message_link_content }: MessageBean) {
  // Worked out for every type, but read by the three detail pages alone, so a custom link that
  // gives NaN does no harm.
  const id = Number(message_link_content);
  switch (message_link_type) {
    case Link.COURSE_DETAIL:
      return globalRouter.push('courseDetail', { id });
    case Link.GOODS_DETAIL:
      return globalRouter.push('goodsDetail', { id });
    case Link.NEWS_DETAIL:
      return globalRouter.push('newsDetail', { id });
    case Link.CUSTOM:
      return openLink(message_link_content);
    case Link.LIBRARY:
      return globalRouter.push('library');
  }
}
