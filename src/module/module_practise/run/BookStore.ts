import { warn } from '@common/helper/warn';
import { orRefusal, Refusal } from '@common/network/failures';
import { observable } from 'mobx';
import type { CardEntry } from '../bean/Card';
import type { QuestionBean } from '../bean/QuestionBean';
import { ANSWERSTATUS } from '../enum/practise';
import { QuestionStore } from './QuestionStore';
import { type Answer, isConfirmedByHand, kindOf } from './questionKinds';
import type { BookRun } from './Run';

/** Answers collected or wrong questions, which the app judges. */
export class BookStore extends QuestionStore<BookRun> {
  readonly showsResults = true;
  private readonly judged = observable.set<CardEntry>([], { deep: false });
  /** What the student has left at each question, judged or not. */
  private readonly answers = new Map<CardEntry, Answer>();

  get isLocked() {
    return this.judged.has(this.entry);
  }

  get showsAnalysis() {
    return this.isLocked;
  }

  get canConfirm() {
    return !this.isLocked && isConfirmedByHand(this.question);
  }

  protected numberOf({ question_id }: CardEntry) {
    return question_id;
  }

  protected async questionIn(reply: object | undefined) {
    return reply;
  }

  protected answerOf(question: QuestionBean, entry: CardEntry) {
    return this.answers.get(entry) ?? kindOf(question).read(undefined, question);
  }

  protected async leaveQuestion() {
    this.answers.set(this.entry, this.answer);
    return true;
  }

  choose(id: number) {
    if (this.setAnswer({ ids: [id] })) return this.confirm();
  }

  confirm() {
    return this.move(async () => {
      const { run, entry, question, answer } = this;
      const status = kindOf(question).judge(answer, question);
      if (run.countAnswer && (await orRefusal(run.countAnswer())) instanceof Refusal) return this.showLimit();
      this.judged.add(entry);
      entry.status = status;
      if (status !== ANSWERSTATUS.RIGHT) return;
      // Nobody waits for it: the next question may be asked for meanwhile.
      run.removeQuestion?.(entry.question_id, true).catch(warn('a right answer leaves its question in the book'));
    });
  }
}
