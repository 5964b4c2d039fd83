/** Something that earns points. */
export class EarningWay {
  name = '';
  /** An `IntegralEarnStatusEnum`. */
  period_type = '';
  /** "live_integral" turns the credits of live lessons into points. */
  key = '';
  integral = 0;
}
