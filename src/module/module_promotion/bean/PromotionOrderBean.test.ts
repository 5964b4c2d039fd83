/*
 * Checks which state an order gets from its raw fields, above all where several rules could match.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { PromotionOrderBean, PromotionOrderState as State } from './PromotionOrderBean';

const own = { user_id: 7 };
const done = { pay_status: 2, order_status: 2 };
const group = { pay_status: 2, order_status: 1, spell_id: 5, ship_status: 2 };

// Order matters in the rules: an own order with `pay_status` 5 is a refund, not OWN. The empty
// order matches no rule and falls back to COMPLETED.
test.each([
  [{ pay_status: 1, order_status: 1, ...own }, State.UNPAID],
  [{ pay_status: 5, order_status: 2, ...own }, State.REFUND],
  [{ pay_status: 8, order_status: 1 }, State.REFUND],
  [{ pay_status: 1, order_status: 3 }, State.CANCELLED],
  [{ ...group, spell_group_status: 2, ...own }, State.GROUPING],
  [{ ...group, spell_group_status: 1 }, State.PAID],
  [{ ...done, ...own }, State.OWN],
  [done, State.COMPLETED],
  [{ pay_status: 6, order_status: 1 }, State.PAID],
  [{ order_status: 1, ship_status: 3 }, State.PAID],
  [{}, State.COMPLETED],
])('an order with %j is in state %i', (fields, state) => {
  // Must equal the `user_id` in `own`, which the OWN rule compares with it.
  globalStore.accountStore.user_id = 7;
  expect(mapRecord(PromotionOrderBean, fields).getOrderType()).toBe(state);
});
