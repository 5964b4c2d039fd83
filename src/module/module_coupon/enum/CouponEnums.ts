/** What a coupon is for (`dis_type`). */
export enum CouponTypeEnum {
  COURSE = 1,
  GOODS = 2,
  LIBRARY = 3,
  /** One-to-one lessons. */
  OTO = 4,
  CLASSES = 5,
}

/** For which of them (`scope_type`). */
export enum CouponScopTypeEnum {
  ALL = 1,
  CLASSIFY = 2,
  SHOP = 3,
  GRADE = 4,
}

const { ALL, CLASSIFY, SHOP, GRADE } = CouponScopTypeEnum;

export const CouponScopText: Record<number, Record<number, string>> = {
  [CouponTypeEnum.COURSE]: { [ALL]: '全部课程', [CLASSIFY]: '指定课程分类', [SHOP]: '指定课程' },
  [CouponTypeEnum.GOODS]: { [ALL]: '全部商品', [CLASSIFY]: '指定商品分类', [SHOP]: '指定商品' },
  [CouponTypeEnum.OTO]: { [ALL]: '全部约课', [CLASSIFY]: '指定讲师', [SHOP]: '' },
  [CouponTypeEnum.CLASSES]: { [ALL]: '全部班级', [CLASSIFY]: '指定教学分类', [SHOP]: '指定班级', [GRADE]: '指定年级' },
};

/** What became of the user's own coupon (`status`). */
export enum CouponStatusEnum {
  UNUSED = 0,
  USED = 1,
  EXPIRE = 2,
}

/** How a coupon's time is told (`valid_type`). */
export enum ValidTypeEnum {
  BY_DAY = 1,
  BY_DATE_RANGE = 2,
}

/** What it takes off (`type`). */
export enum DiscountTypeEnum {
  AMOUNT = 1,
  RATE = 3,
}
