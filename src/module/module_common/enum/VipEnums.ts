/** The period that a VIP price is for. */
export enum VipPriceType {
  DAY = 1,
  MONTH = 2,
  QUARTER = 3,
  HALF_YEAR = 4,
  YEAR = 5,
}

export const VipPrice: Record<VipPriceType, string> = {
  [VipPriceType.DAY]: '天',
  [VipPriceType.MONTH]: '月',
  [VipPriceType.QUARTER]: '季度',
  [VipPriceType.HALF_YEAR]: '半年',
  [VipPriceType.YEAR]: '年',
};

/** How a VIP privilege applies. */
export enum VipPrivilegeType {
  NONE = 0,
  QUESTION = 1,
  DISCOUNT = 2,
}
