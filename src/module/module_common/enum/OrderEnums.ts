/** `order_status` of an order; ALL is for filters. */
export enum OrderStatusEnum {
  ALL = 0,
  TRADING = 1,
  TRADE_COMPLETE = 2,
  TRADE_CLOSE = 3,
}

export const OrderStatus: Record<number, string> = {
  [OrderStatusEnum.TRADING]: '交易中',
  [OrderStatusEnum.TRADE_COMPLETE]: '交易完成',
  [OrderStatusEnum.TRADE_CLOSE]: '交易关闭',
};

/** What an order is for, as the order pages tell orders apart. Sending an order has kinds of its own. */
export enum OrderTypeEnum {
  NONE = 0,
  OTO = 1,
  COURSE = 2,
  GOODS = 4,
  GROUP = 5,
  PERIODS_PACKAGE = 6,
  COURSE_PACKAGE = 7,
  CLASSES = 8,
  VIP = 9,
  PAPER_PACKAGE = 10,
}

/** How an order came about (`order_type` of an order). LIANBAO: several courses signed up for together, at a discount. */
export enum OrderTypeRespEnum {
  NONE = 0,
  NORMAL = 1,
  DONATE = 2,
  STUDY_CARD = 3,
  GROUP = 5,
  INTEGRAL = 6,
  LIANBAO = 7,
  COURSE_PACKAGE = 8,
  CLOCKIN = 9,
}

/** `ship_status` of an order. */
export enum ShipStatusEnum {
  UNSHIP = 1,
  NO_NEED = 2,
  SHIPPED = 3,
  RECEIVED = 4,
}

export const ShipStatus: Record<number, string> = {
  [ShipStatusEnum.UNSHIP]: '待发货',
  [ShipStatusEnum.NO_NEED]: '无需发货',
  [ShipStatusEnum.SHIPPED]: '已发货',
  [ShipStatusEnum.RECEIVED]: '已收货',
};

/** `group_status` of an order that needs a group of buyers. */
export enum GroupStatusEnum {
  NONE = 0,
  GROUPED = 1,
  UNGROUP = 2,
  GROUP_FAIL = 3,
}

export const GroupStatus: Record<number, string> = {
  [GroupStatusEnum.NONE]: '',
  [GroupStatusEnum.GROUPED]: '已成团',
  [GroupStatusEnum.UNGROUP]: '待成团',
  [GroupStatusEnum.GROUP_FAIL]: '拼团失败',
};

/** The filter of the orders that a promoter brought. */
export enum PromotionOrderTypeEnum {
  ALL = 0,
  PAID = 1,
  COMPLETED = 2,
  INVALID = 3,
}
