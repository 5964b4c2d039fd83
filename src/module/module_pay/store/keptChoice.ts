import { sessionStore } from '@common/storage/sessionStore';
import type { PayConfirmBean } from '../bean/PayConfirmBean';

/** What the buyer has chosen on the way to an order. */
export interface Choice {
  num: number;
  address_id?: number;
}

const keyOf = ({ type, id }: PayConfirmBean, user: number) => `order/${user}/${type}/${id}`;

/** For a login that leads through another site, as WeChat's does: the page is loaded anew afterwards. */
export const keepChoice = (purchase: PayConfirmBean, user: number, choice: Choice) =>
  sessionStore.set(keyOf(purchase, user), JSON.stringify(choice));

/** Once: the next order of the same thing begins anew. */
export function takeChoice(purchase: PayConfirmBean): Choice | undefined {
  const key = keyOf(purchase, globalStore.accountStore.user_id);
  const kept = sessionStore.get(key);
  if (kept) sessionStore.set(key, '');
  return kept ? JSON.parse(kept) : undefined;
}
