import { schoolTime } from '@common/helper/value/date';
import type { CouponBean } from '../bean/CouponBean';
import {
  CouponScopText,
  CouponScopTypeEnum,
  CouponTypeEnum,
  DiscountTypeEnum,
  ValidTypeEnum,
} from '../enum/CouponEnums';

// Each place writes a coupon in its own way. All of them stand here, so that none is taken for another.

type Terms = Pick<CouponBean, 'type' | 'discounted_price' | 'full_reduction'>;
type Validity = Pick<CouponBean, 'valid_type' | 'valid_start' | 'valid_end' | 'valid_day'>;

const isAmount = ({ type }: Terms) => type === DiscountTypeEnum.AMOUNT;

/** 10 yuan are 10, and 15 % off are 8.5. */
const worth = (terms: Terms) => terms.discounted_price / (isAmount(terms) ? 100 : 1000);

const day = (moment: string) => (Number(moment) ? schoolTime(Number(moment), 'yyyy.MM.dd') : moment);

/** The user's own coupons, and those to be claimed. */
export const cardWords = ({ full_reduction, dis_type, scope_type, ...coupon }: CouponBean) => ({
  threshold: `满${(full_reduction / 100).toFixed(2)}元可用`,
  scope: scope_type ? `适用范围：${CouponScopText[dis_type]?.[scope_type] ?? ''}` : '',
  validity:
    coupon.valid_type === ValidTypeEnum.BY_DATE_RANGE
      ? `·有效至：${day(coupon.valid_start)} - ${day(coupon.valid_end)}`
      : `·自领取之日起${coupon.valid_day}天内有效`,
});

const claimScopes: Record<number, string> = {
  [CouponScopTypeEnum.ALL]: '全部',
  [CouponScopTypeEnum.CLASSIFY]: '指定分类',
  [CouponScopTypeEnum.SHOP]: '指定商品',
  [CouponScopTypeEnum.GRADE]: '年级',
};

/** Where a campaign gives one away. */
export const claimWords = (coupon: CouponBean) => ({
  value: isAmount(coupon) ? `¥${(coupon.discounted_price / 100).toFixed(2)}` : `${worth(coupon)}折`,
  threshold: cardWords(coupon).threshold,
  scope: `适用范围：${claimScopes[coupon.scope_type] ?? ''}`,
  validity: cardWords(coupon).validity.slice(1),
});

/** On the page of a product. */
export const offerWords = (coupon: Terms & Validity) => {
  const value = `${worth(coupon)}${isAmount(coupon) ? '元' : '折'}`;
  return {
    value,
    threshold: `满 ${coupon.full_reduction / 100}元 `,
    saving: `${isAmount(coupon) ? '减' : '打'} ${value}`,
    validity: coupon.valid_day ? `领取之日起${coupon.valid_day}天内有效` : '',
  };
};

const { COURSE, GOODS, OTO } = CouponTypeEnum;
const { ALL, CLASSIFY } = CouponScopTypeEnum;

const choiceScopes: Record<number, { [scope: number]: string; others: string }> = {
  [COURSE]: { [ALL]: '全部课程', [CLASSIFY]: '指定分类', others: '指定课程' },
  [GOODS]: { [ALL]: '全部商品', others: '指定商品' },
  [OTO]: { [ALL]: '全部约课', [CLASSIFY]: '指定讲师', others: '' },
};

function choiceValidity({ valid_type, valid_start, valid_end, valid_day }: Validity) {
  if (valid_type === ValidTypeEnum.BY_DAY) return `自领取之日起${valid_day}天内有效`;
  return valid_type === ValidTypeEnum.BY_DATE_RANGE ? `有效至：${day(valid_start)} -${day(valid_end)}` : '';
}

/** Where one is chosen for an order. */
export function choiceWords({
  full_reduction,
  dis_type,
  scope_type,
  ...validity
}: Omit<CouponBean, keyof Terms> & Terms) {
  const scopes = choiceScopes[dis_type];
  const scope = scopes?.[scope_type] ?? scopes?.others;
  return {
    threshold: `满${full_reduction / 100}可用`,
    scope: scope ? `${scope}可用` : '',
    validity: choiceValidity(validity),
  };
}

/** Of an order: 满 100 减 10, 满 100 打 8.5折. */
export const orderWords = (coupon: Terms) =>
  `满 ${coupon.full_reduction / 100} ${isAmount(coupon) ? '减' : '打'} ${worth(coupon)}${isAmount(coupon) ? '' : '折'}`;

/** Of one item among several: 满100-10, 满100打8.5折. */
export const itemWords = (coupon: Terms) =>
  `满${coupon.full_reduction / 100}${isAmount(coupon) ? '-' : '打'}${worth(coupon)}${isAmount(coupon) ? '' : '折'}`;
