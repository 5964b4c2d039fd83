/** `pay_status` of an order. */
export enum PayStatusEnum {
  NONE = 0,
  UNPAID = 1,
  PAID = 2,
  REFUND_APPLING = 3,
  REFUNDING = 4,
  REFUNDED = 5,
  REFUND_FAIL = 6,
}

/**
 * NONE has an empty label, so nothing is shown for it, whereas a number outside the enum gives
 * undefined.
 */
export const PayStatus: Record<number, string> = {
  [PayStatusEnum.NONE]: '',
  [PayStatusEnum.UNPAID]: '待支付',
  [PayStatusEnum.PAID]: '已支付',
  [PayStatusEnum.REFUND_APPLING]: '退款申请中',
  [PayStatusEnum.REFUNDING]: '退款中',
  [PayStatusEnum.REFUNDED]: '退款成功',
  [PayStatusEnum.REFUND_FAIL]: '退款失败',
};

/** How an order was paid (`pay_type`). The pay page offers methods with numbers of their own. */
export enum PayTypeEnum {
  WX = 1,
  ZHIFUBAO = 2,
  VIRTUAL = 3,
  APPLE = 4,
  STUDY_CARD_EXCHANGE = 5,
  DONATE = 6,
  COUPON = 7,
  OFFLINE = 8,
  /**
   * The numbers jump from 8 to 22; those between have no label in `PayType`.
   */
  FPAY = 22,
}

export const PayType: Record<number, string> = {
  [PayTypeEnum.WX]: '微信',
  [PayTypeEnum.ZHIFUBAO]: '支付宝',
  [PayTypeEnum.VIRTUAL]: '虚拟币支付',
  [PayTypeEnum.APPLE]: '苹果支付',
  [PayTypeEnum.STUDY_CARD_EXCHANGE]: '学习卡兑换',
  [PayTypeEnum.DONATE]: '赠送',
  [PayTypeEnum.COUPON]: '优惠券支付',
  [PayTypeEnum.OFFLINE]: '线下支付',
  [PayTypeEnum.FPAY]: '花呗分期',
};

/** The refund of a payment. */
export enum RefundStatusEnum {
  /**
   * The same numbers as the last three of `PayStatusEnum`, so 4 means refunding in both. Keep them
   * in step.
   */
  REFUNDING = 4,
  REFUNDED = 5,
  REFUND_FAIL = 6,
}

/**
 * Worded apart from `PayStatus`: 5 reads 已退款 here and 退款成功 there.
 */
export const RefundStatus: Record<number, string> = {
  [RefundStatusEnum.REFUNDING]: '退款中',
  [RefundStatusEnum.REFUNDED]: '已退款',
  [RefundStatusEnum.REFUND_FAIL]: '退款失败',
};

/** `status` of a user's request for a refund. */
export enum RefundOrderStatusEnum {
  /**
   * Numbered independently of the two enums above: 4 is a failed refund here but a running one
   * there, and 6 is the reverse. Look a request's status up in `RefundOrderStatus` alone.
   */
  NONE = 0,
  APPLYING = 1,
  SUCCESS = 2,
  CANCEL = 3,
  FAIL = 4,
  REFUSE = 5,
  REFUNDING = 6,
}

export const RefundOrderStatus: Record<number, string> = {
  [RefundOrderStatusEnum.NONE]: '',
  [RefundOrderStatusEnum.APPLYING]: '退款申请中',
  [RefundOrderStatusEnum.SUCCESS]: '退款成功',
  [RefundOrderStatusEnum.CANCEL]: '取消申请',
  [RefundOrderStatusEnum.FAIL]: '退款失败',
  [RefundOrderStatusEnum.REFUSE]: '退款被驳回',
  [RefundOrderStatusEnum.REFUNDING]: '退款中',
};

/** Why gold coins came or went. */
export enum CurrencyActionTypeEnum {
  /**
   * Courses and booked lessons are kept apart: 2 and 3 are the purchase and refund of a course, 4
   * and 5 the booking and cancelling of a lesson.
   */
  RECHARGE = 1,
  BUY_COURSE = 2,
  COURSE_REFUND = 3,
  PURCHASE_COURSE = 4,
  CANCEL_COURSE = 5,
  PLATEFORM_ADD = 6,
  PLATEFORM_REDUCE = 7,
}

export const CurrencyActionType: Record<number, string> = {
  [CurrencyActionTypeEnum.RECHARGE]: '充值',
  [CurrencyActionTypeEnum.BUY_COURSE]: '购买课程',
  [CurrencyActionTypeEnum.COURSE_REFUND]: '课程退款',
  [CurrencyActionTypeEnum.PURCHASE_COURSE]: '购买约课',
  [CurrencyActionTypeEnum.CANCEL_COURSE]: '取消约课',
  [CurrencyActionTypeEnum.PLATEFORM_ADD]: '平台增加',
  [CurrencyActionTypeEnum.PLATEFORM_REDUCE]: '平台扣减',
};
