import { seed } from '../kit';
import type { User } from './users';

/** Rates in percent, amounts in fen. Newcomers begin at the first level. */
export const levels = [
  { level_name: '推广新星', commission_rate: 10, invite_rate: 1 },
  { level_name: '推广达人', commission_rate: 12, invite_rate: 2 },
  { level_name: '推广大使', commission_rate: 15, invite_rate: 3 },
].map((level, index) => ({
  id: index + 1,
  ...level,
  custom_num: index * 5,
  distribute_num: index * 2,
  total_commission: index * 50_000,
  total_sale: index * 500_000,
}));

/** At which level those are who have left the first one. */
const records = seed(() => ({ levels: { 2: 2 } as Record<number, number> }));

export const levelOf = (uid = 0) => levels[(records.levels[uid] ?? 1) - 1];

/** What a sale earns whoever recommended it. Of goods the app shows the amount, of everything else the rate. */
export function commissionOf(who: User | undefined, price: number, isGoods = false) {
  const { commission_rate } = levelOf(who?.id);
  return { commission_type: isGoods ? 0 : 1, commission_rate, commission: Math.round((price * commission_rate) / 100) };
}
