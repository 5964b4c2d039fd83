/** A file that the school publishes. */
export class DocumentBean {
  id = 0;
  name = '';
  author = '';
  /** In seconds. */
  created_at = 0;
  file_ext = '';
  /** Counted as views before the first one. */
  browse_base = 0;
  browse_num = 0;
  instruction = '';

  get views() {
    return this.browse_base + this.browse_num;
  }
}
