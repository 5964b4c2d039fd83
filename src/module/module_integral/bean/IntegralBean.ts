/** The user's points. */
export class IntegralBean {
  /** What can be spent now. */
  current = 0;
  total = 0;
  monthly = '';
  deadline = '';
}
