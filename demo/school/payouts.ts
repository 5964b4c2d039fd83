/*
 * Keeps the accounts that users are paid out to and their withdrawals; each entry carries its
 * user, by whom the lists are narrowed.
 */
import { DAY, seconds, seed } from '../kit';

const records = seed(() => ({
  accounts: [
    { user: 2, id: 1, type: 1, incarnate_account: '13800000002', is_default: 1 },
    { user: 2, id: 2, type: 1, incarnate_account: 'zixuan@example.com', is_default: 0 },
  ],
  /** In fen. */
  withdrawals: [30, 61, 95].map((days, index) => ({
    user: 2,
    created_at: seconds() - days * DAY,
    amount: 12_000 + index * 3_500,
  })),
}));

export const withdrawalsOf = (uid: number) => records.withdrawals.filter(({ user }) => user === uid);

/**
 * Goes to the front, since the seeded withdrawals also run from the newest to the oldest.
 */
export const withdraw = (user: number, amount: number) =>
  records.withdrawals.unshift({ user, created_at: seconds(), amount });

export const accountsOf = (uid: number) => records.accounts.filter(({ user }) => user === uid);

export function addAccount(user: number, incarnate_account: string) {
  // Numbers run across all users; the 0 makes the first one 1 when no account is left.
  const id = Math.max(0, ...records.accounts.map((account) => account.id)) + 1;
  // A user's first account becomes the default; the count is taken before the new one is added.
  records.accounts.push({ user, id, type: 1, incarnate_account, is_default: accountsOf(user).length ? 0 : 1 });
}

export function removeAccount(uid: number, id: number) {
  // Both must match, so a number belonging to another user removes nothing.
  records.accounts = records.accounts.filter((account) => account.user !== uid || account.id !== id);
}
