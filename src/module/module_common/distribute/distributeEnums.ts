/** How far a user's application to become a distributor has come. */
export enum DistributeApplyStatusEnum {
  APPLY = -1,
  NONE = 0,
  WAIT = 1,
  SUCCESS = 2,
  REJECT = 3,
  /** No longer a distributor. */
  CLEAR = 4,
}

/** What a poster promotes. */
export enum InviteSourceEnum {
  /** Another distributor is recruited. */
  INVITE_FRIEND = 0,
  PROMOTE_GOODS = 1,
}

export enum ShareGoodsTypeEnum {
  COURSE = 0,
  GOODS = 1,
  CLASS = 2,
  NONE = 3,
}

export enum CommissionTypeEnum {
  /** A fixed amount in fen. */
  COMMISSION = 0,
  /** A percentage. */
  COMMISSION_RATE = 1,
}

/** The period of an income. */
export enum DistributeDateTypeEnum {
  TODAY = 'today',
  YESTERDAY = 'yesterday',
  MONTH = 'month',
  LAST_MONTH = 'last_month',
}

export enum DistributeOrderTypeEnum {
  DISTRIBUTE = 'distribute',
  INVITE = 'invite',
}

/** The tabs of the order list. */
export enum DistributeOrderStatusEnum {
  ALL = 'all',
  PAID = 'paid',
  UNPAID = 'unpaid',
  COMPLETED = 'completed',
  CLOSED = 'closed',
}

/** Whether a customer's purchases still count for the distributor. */
export enum DistributeCustomerStatusEnum {
  BIND = 1,
  UNBIND = 2,
}

/** What can be done with a withdrawal account. */
export enum DistributeOptionKeyEnum {
  DEFAULT = 'default',
  CHECK = 'check',
  DELETE = 'delete',
  CANCEL = 'cancel',
}

export const DistributeOptionKeyDict: Record<DistributeOptionKeyEnum, string> = {
  [DistributeOptionKeyEnum.DEFAULT]: '设置为默认账户',
  [DistributeOptionKeyEnum.CHECK]: '使用支付宝',
  [DistributeOptionKeyEnum.DELETE]: '删除支付宝',
  [DistributeOptionKeyEnum.CANCEL]: '取消',
};
