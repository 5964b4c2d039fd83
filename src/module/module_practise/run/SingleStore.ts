import { mapRecord } from '@common/helper/load/mapRecord';
import { CardEntry } from '../bean/Card';
import { QuestionBean } from '../bean/QuestionBean';
import { PracticeType } from '../enum/practise';
import { QuestionStore } from './QuestionStore';
import { hasOneChoice, kindOf } from './questionKinds';
import type { BookRun } from './Run';

const nothing = async () => undefined;
const run: BookRun = { family: 'book', type: PracticeType.CLOCK, loadCard: nothing, loadQuestion: nothing };

/** One question on another feature's page, which has it already and sends the answer by itself. */
export class SingleStore extends QuestionStore<BookRun> {
  readonly showsResults = false;
  readonly canConfirm = false;

  /** What was handed in shows its analysis. */
  constructor(
    question: object,
    readonly isLocked: boolean,
  ) {
    super(run);
    this.setQuestion(mapRecord(QuestionBean, question), new CardEntry());
  }

  get showsAnalysis() {
    return this.isLocked;
  }

  /** In the server's words: a number where one option is right; empty for no answer. */
  get given(): string | number {
    const text = kindOf(this.question).write(this.answer);
    return hasOneChoice(this.question) && text ? Number(text) : text;
  }

  choose(id: number) {
    this.setAnswer({ ids: [id] });
  }

  confirm() {}
}
