/** The poster that the school makes for a clock-in challenge. */
export class ClockInShareBean {
  money_award = '';
  /** The QR code: a PNG picture in Base64. */
  code_pic = '';
  start_date = '';
  end_date = '';
  join_num = '';
  title = '';
  /** The poster's ground. */
  template_img = '';
}
