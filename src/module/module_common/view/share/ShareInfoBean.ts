/** What a page shares: a card for other apps, or one poster. */
export class ShareInfoBean {
  /** The small picture of a card, or the ground of a poster. */
  cover_img = '';
  /** The text below the title. */
  content = '';
  url = '';
  title = '';
  /** What is shared. */
  id = 0;
  /** Of a clock-in challenge. */
  money_award = '';
  start_date = '';
  end_date = '';
  join_num = '';
}
