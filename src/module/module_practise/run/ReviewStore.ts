import { observable } from 'mobx';
import { ANSWERSTATUS } from '../enum/practise';
import { QuestionStore } from './QuestionStore';
import type { ReviewRun } from './Run';

/** Looks at what was answered. */
export class ReviewStore extends QuestionStore<ReviewRun> {
  readonly showsResults = true;
  readonly isLocked = true;
  readonly showsAnalysis = true;
  readonly canConfirm = false;
  @observable accessor onlyShowError = false;

  get steps() {
    const { entries } = this.card;
    if (!this.onlyShowError) return entries;
    return entries.filter(({ status }) => status === ANSWERSTATUS.ERROR || status === ANSWERSTATUS.NOSUPORT);
  }

  confirm() {}
  choose() {}
}
