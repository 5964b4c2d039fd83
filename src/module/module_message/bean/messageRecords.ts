/** What messages are about (`message_classify`). */
export enum MessageClassifyEnum {
  COURSE = 'course',
  SCHEDULE = 'contractSchedule',
  SYSTEM = 'system',
  ORDER = 'order',
  OTO = 'oto',
}

export const MessageClassify: Record<MessageClassifyEnum, string> = {
  [MessageClassifyEnum.COURSE]: '课程通知',
  [MessageClassifyEnum.SCHEDULE]: '排课通知',
  [MessageClassifyEnum.SYSTEM]: '系统通知',
  [MessageClassifyEnum.ORDER]: '订单通知',
  [MessageClassifyEnum.OTO]: '约课通知',
};

/** Where a message's link leads. */
export enum MessageLinkTypeEnum {
  COURSE_DETAIL = 1,
  GOODS_DETAIL = 2,
  NEWS_DETAIL = 3,
  CUSTOM = 4,
  LIBRARY = 5,
}

/** How the messages of one kind stand. */
export class MessageSummary {
  message_classify = '';
  not_read = 0;
  /** Of the latest one. */
  content = '';
}

export class MessageBean {
  /** Which event it tells of. */
  template_id = '';
  /** In seconds. */
  created_at = 0;
  content = '';
  /** Empty: it has no link. */
  message_link_title = '';
  message_link_type = 0;
  /** An id, or an address. */
  message_link_content = '';
  course_id = 0;
  order_id = 0;
  teacher_id = 0;
}
