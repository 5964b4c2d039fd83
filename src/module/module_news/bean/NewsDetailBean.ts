/*
 * An article: a news item with its text added.
 */
import { NewsItemBean } from './NewsItemBean';

export class NewsDetailBean extends NewsItemBean {
  /** HTML. */
  content = '';
}
