/** What the buy button of a class does for this user. */
export enum ClassesBuyStatus {
  BUY = 1,
  GO_STUDY = 2,
  SELL_OUT = 3,
  FREE = 4,
}

export const ClassesBuyStatusText: Record<ClassesBuyStatus, string> = {
  [ClassesBuyStatus.BUY]: '立即报名',
  [ClassesBuyStatus.GO_STUDY]: '立即学习',
  [ClassesBuyStatus.SELL_OUT]: '售罄',
  [ClassesBuyStatus.FREE]: '免费领取',
};
