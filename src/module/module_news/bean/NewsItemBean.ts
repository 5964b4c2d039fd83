/**
 * A news item, with defaults for fields a reply lacks.
 */
export class NewsItemBean {
  id = 0;
  title = '';
  /** In seconds. */
  created_at = 0;
  click_rate = 0;
  thumb_img = '';

  /**
   * In milliseconds, as `Date` counts.
   */
  getTime() {
    return this.created_at * 1000;
  }
}
