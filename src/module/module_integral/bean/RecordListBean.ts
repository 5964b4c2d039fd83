/** A change of the user's points or gold coins. */
export class RecordListBean {
  id = 0;
  /** A `ChangeTypeEnum`. */
  change_type = 0;
  /** In points, or in hundredths of a coin. */
  change_price = 0;
  /** What was there afterwards, in hundredths of a coin. */
  remaining_sum = 0;
  /** Why points changed. */
  remark = '';
  /** What was bought with coins. */
  shop_name = '';
  /** Why coins changed: a `CurrencyActionTypeEnum`. */
  type = 1;
  /** Seconds since the epoch. */
  created_at = 0;
}
