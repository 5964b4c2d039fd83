/** What is sold to groups. */
export enum GroupBuyType {
  COURSE = 1,
  GOODS = 2,
  CLASSES = 3,
}

export const GroupBuyTypeText: Record<GroupBuyType, string> = {
  [GroupBuyType.COURSE]: '课程',
  [GroupBuyType.GOODS]: '商品',
  [GroupBuyType.CLASSES]: '班级',
};

/** What the list of offers is asked for. */
export const GroupBuyTypeVal: Record<GroupBuyType, string> = {
  [GroupBuyType.COURSE]: 'course',
  [GroupBuyType.GOODS]: 'goods',
  [GroupBuyType.CLASSES]: 'class',
};

/** How far an offer is. */
export enum GroupActivityStatus {
  LOADING = 1,
  UN_START = 2,
  END = 3,
}

/** How far a group is. */
export enum GroupJoinStatus {
  SUCCESS = 1,
  WAIT = 2,
  CANCEL = 3,
}

export const GroupDetailActionText = {
  ORDER_DETAIL: '查看订单详情',
  BUY: '单独购买',
  GO_STUDY: '前往学习',
  RE_OPEN: '重新开团',
  LOOK_AROUND: '随便逛逛',
  JOIN_GROUP: '立即参团',
  INVITE_FRIENDS_JOIN_GROUP: '邀请好友拼团',
} as const;

/** What the two halves of the buy bar offer. */
export enum GroupBuyStatus {
  SINGLE_BUY = 1,
  GROUP_BUY = 2,
  GROUP_INFO = 3,
}

export const GroupBuyStatusText: Record<GroupBuyStatus, string> = {
  [GroupBuyStatus.SINGLE_BUY]: '单独购买',
  [GroupBuyStatus.GROUP_BUY]: '我要开团',
  [GroupBuyStatus.GROUP_INFO]: '查看我的团',
};
