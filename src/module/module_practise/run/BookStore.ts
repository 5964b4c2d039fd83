/*
 * Judges each answer on the device and keeps the outcome in memory. Choosing or confirming leads
 * into one move, which waits for pictures, judges, has the answer counted where the run does so,
 * and then locks the entry. That lock also brings up the analysis and ends confirming.
 */
import { warn } from '@common/helper/failure/warn';
import { orRefusal, Refusal } from '@common/network/failures';
import { observable } from 'mobx';
import type { CardEntry } from '../bean/Card';
import { ANSWERSTATUS } from '../enum/practise';
import { QuestionStore } from './QuestionStore';
import { isConfirmedByHand, kindOf } from './questionKinds';
import type { BookRun } from './Run';

/** Answers collected or wrong questions, which the app judges. */
export class BookStore extends QuestionStore<BookRun> {
  readonly showsResults = true;
  private readonly judged = observable.set<CardEntry>([], { deep: false });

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

  /** It is answered anew. */
  protected async questionIn(reply: object | undefined) {
    // Set after the spread, so it overrides an earlier answer in the reply.
    return { ...reply, user_answer: undefined };
  }

  choose(id: number) {
    if (this.setAnswer({ ids: [id] })) return this.confirm();
  }

  confirm() {
    return this.move(async () => {
      await this.pictures.need(this.entry);
      // Read once, so that a change of question during the count cannot lock the wrong entry.
      const { run, entry, question, answer } = this;
      const status = kindOf(question).judge(answer, question);
      // A refusal leaves the entry unlocked and its status unchanged.
      if (run.countAnswer && (await orRefusal(run.countAnswer())) instanceof Refusal) return this.showLimit();
      this.judged.add(entry);
      entry.status = status;
      // Anything but a right answer keeps its question in the book.
      if (status !== ANSWERSTATUS.RIGHT) return;
      // Nobody waits for it: the next question may be asked for meanwhile.
      run.removeQuestion?.(entry.question_id, true).catch(warn('a right answer leaves its question in the book'));
    });
  }
}
