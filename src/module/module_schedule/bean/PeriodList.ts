/** A package of lesson hours. */
export class PeriodList {
  subject_name = '';
  classify_name = '';
  grade_name = '';
  /** Bought, used, paid back, and about to be paid back. */
  periods_num = 0;
  consume_periods_num = 0;
  refund_periods_num = 0;
  refund_doing_periods = 0;
}
