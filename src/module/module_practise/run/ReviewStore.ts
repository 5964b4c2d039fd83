import { observable } from 'mobx';
import { ANSWERSTATUS, HWSTATUS, PracticeType } from '../enum/practise';
import { QuestionStore } from './QuestionStore';
import type { ReviewRun } from './Run';

/** Looks at what was answered. */
export class ReviewStore extends QuestionStore<ReviewRun> {
  readonly isLocked = true;
  readonly showsAnalysis = true;
  readonly canConfirm = false;
  @observable accessor onlyShowError = false;

  /** Nobody judges a homework that was not handed in in time. */
  get showsResults() {
    return this.run.type !== PracticeType.HOMEWORK || this.card.hw_status !== HWSTATUS.EXPIRED;
  }

  get steps() {
    const { entries } = this.card;
    if (!this.onlyShowError) return entries;
    return entries.filter(({ status }) => status === ANSWERSTATUS.ERROR || status === ANSWERSTATUS.NOSUPORT);
  }

  /** Begins again with the first of the questions that are left. */
  setOnlyShowError(isOn: boolean) {
    this.onlyShowError = isOn;
    const [first = this.card.entries[0]] = this.steps;
    return this.jumpQuestion(first);
  }

  confirm() {}
  choose() {}
}
