import { CurrencyActionTypeEnum } from '@common/enum/PayEnums';
import { DAY, seconds, seed } from '../kit';

type Currency = 'points' | 'coins';

interface Change {
  user: number;
  /** Below 0 for what was spent. Coins count in hundredths. */
  amount: number;
  /** Why, or what was bought. */
  reason: string;
  /** Of coins a `CurrencyActionTypeEnum`, of points `SIGN_IN` or 0. */
  type: number;
  created_at: number;
}

/** The points of a day's sign-in. */
export const SIGN_IN = 1;

/** What students have is the sum of what came and went. */
const records = seed((): Record<Currency, Change[]> => {
  const change = (user: number, daysAgo: number, amount: number, reason: string, type = 0) => ({
    user,
    amount,
    reason,
    type,
    created_at: seconds() - daysAgo * DAY,
  });
  const signedIn = [1, 2, 3, 5, 6, 9, 13, 14, 20, 34].map((daysAgo) => change(1, daysAgo, 1, '每日签到', SIGN_IN));
  return {
    points: [
      change(1, 60, 500, '邀请好友注册'),
      change(1, 40, 400, '首次报名课程'),
      change(1, 30, 300, '完成直播课学习'),
      change(1, 21, -300, '兑换经济法基础图文速记手册'),
      change(1, 8, 150, '评价课程'),
      change(1, 2, -200, '兑换速干中性笔（12 支）'),
      change(2, 90, 12_000, '邀请好友注册'),
      ...signedIn,
    ].sort((a, b) => a.created_at - b.created_at),
    coins: [
      change(1, 50, 5_000, '', CurrencyActionTypeEnum.RECHARGE),
      change(1, 49, -4_140, '每天十分钟听懂新闻英语', CurrencyActionTypeEnum.BUY_COURSE),
      change(2, 90, 500_000, '', CurrencyActionTypeEnum.RECHARGE),
    ],
  };
});

const changesOf = (currency: Currency, uid: number) => records[currency].filter(({ user }) => user === uid);

export const balanceOf = (currency: Currency, uid: number) =>
  changesOf(currency, uid).reduce((sum, { amount }) => sum + amount, 0);

export function changeBalance(currency: Currency, user: number, amount: number, reason: string, type = 0) {
  records[currency].push({ user, amount, reason, type, created_at: seconds() });
}

/** What came and went, the newest first, as the app lists it. */
export function statement(currency: Currency, uid: number) {
  let remaining_sum = 0;
  return changesOf(currency, uid)
    .map(({ amount, reason, type, created_at }, index) => {
      remaining_sum += amount;
      const change = { change_type: amount > 0 ? 1 : 2, change_price: Math.abs(amount), remaining_sum };
      return { id: index + 1, ...change, remark: reason, shop_name: reason, type, created_at };
    })
    .reverse();
}
