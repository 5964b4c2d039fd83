import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { Declined, orRefusal, Refusal } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { action, observable, observableRef } from 'mobx';
import { Card, CardEntry } from '../bean/Card';
import { QuestionBean, questionIn } from '../bean/QuestionBean';
import { checkUseCountKey, PracticeType, QuestionTypeKey, SheetModalKey } from '../enum/practise';
import { showLimitToast } from '../store/PracticeHelper';
import { Pictures } from './Pictures';
import { type Answer, kindOf } from './questionKinds';
import type { Run } from './Run';

/** A question that was asked for ahead; nothing where that has failed. */
export type Asked = Promise<QuestionBean | undefined>;

/** The buttons do not flicker with every quick answer. */
const SLOW = 400;

/** A way through questions, one at a time. */
export abstract class QuestionStore<Kind extends Run = Run> {
  @observableRef accessor card = new Card();
  @observableRef accessor question = new QuestionBean();
  /** The question's place on the card. */
  @observableRef accessor entry = new CardEntry();
  @observable accessor sheet = SheetModalKey.CLOSE;
  /** The part of a paper that begins. */
  @observableRef accessor paperInfo = { name: '', introduce: '' };
  /** One move at a time, from the tap on. */
  readonly moving = new Once();
  /** The time is up: no answer changes any more. */
  @observable accessor isOver = false;
  readonly pictures = new Pictures();
  @observable private accessor isSlow = false;
  protected isClosed = false;
  /** What the student has left at each question; `AnswerStore` has the `answerKeeper` for it. */
  private readonly answers = observable.map<CardEntry, Answer>([], { deep: false });

  constructor(readonly run: Kind) {}

  /** The card shows what is right and wrong instead of what is answered. */
  abstract readonly showsResults: boolean;
  /** The answer stays as it is. */
  abstract get isLocked(): boolean;
  abstract get showsAnalysis(): boolean;
  /** A button asks for the student's last word. */
  abstract get canConfirm(): boolean;
  abstract confirm(): unknown;
  /** A tap on the option of a question that has one right answer. */
  abstract choose(id: number): unknown;

  /** The next question is on its way while the school still takes the answer. */
  protected get asksAhead() {
    return false;
  }

  /** What the last tap has asked for is on its way, and takes its time. */
  get isBusy() {
    return this.isSlow;
  }

  async start() {
    const asked = this.askFirst();
    const card = new Card(await this.run.loadCard());
    const first = this.firstOf(card);
    if (!first) throw new Declined('当前没有题目可以练习');
    this.card = card;
    await this.show(first, first.sort === 1 ? asked : undefined);
    // Whoever comes back with a membership tries again.
    if (this.entry !== first) throw new Declined('免费答题次数已用完');
  }

  /** The questions that "next" and "previous" lead to. */
  get steps() {
    return this.card.entries;
  }

  /** The first question, where nobody has to read the card to know which it is. */
  protected askFirst(): Asked | undefined {
    return undefined;
  }

  protected firstOf(card: Card): CardEntry | undefined {
    return card.entries[0];
  }

  /** What a question is asked for by. */
  protected numberOf({ sort }: CardEntry) {
    return sort;
  }

  protected async questionIn(reply: unknown): Promise<object | undefined> {
    return questionIn(reply);
  }

  /** What the student has given to the question that is shown. */
  get answer() {
    return this.answerTo(this.question, this.entry);
  }

  protected answerTo(question: QuestionBean, entry: CardEntry): Answer {
    return this.answers.get(entry) ?? kindOf(question).read(question.user_answer, question);
  }

  protected give(_question: QuestionBean, entry: CardEntry, answer: Answer) {
    this.answers.set(entry, answer);
  }

  async show(entry: CardEntry, asked?: Asked) {
    const question = (await asked) ?? (await this.load(entry));
    if (question) this.setQuestion(question, entry);
    else this.showLimit();
  }

  /** Before the question can be shown. What fails now is asked for once more by then, and fails there. */
  protected askAhead(entry: CardEntry): Asked {
    return quietly(() => this.load(entry)).catch(() => undefined);
  }

  /** Nothing where the school wants a membership first. */
  protected async load(entry: CardEntry): Promise<QuestionBean | undefined> {
    const reply = await orRefusal(this.run.loadQuestion(this.numberOf(entry)));
    if (reply instanceof Refusal) return undefined;
    const question = mapRecord(QuestionBean, await this.questionIn(reply));
    if (!question.question_id && !question.ques_id && !question.ques_stem) {
      // The school has deleted it; others may follow.
      Object.assign(question, { ques_type: QuestionTypeKey.MATERIAL, ques_stem: '这道题已经不存在了' });
    }
    return question;
  }

  /** Says that the school wants a membership first; whoever does not want one leaves. */
  protected showLimit() {
    if (this.isClosed) return;
    const type = this.run.type === PracticeType.ERROR ? checkUseCountKey.ERROR : this.run.type;
    showLimitToast({ type, onCancel: () => globalRouter.goBack() });
  }

  @action protected setQuestion(question: QuestionBean, entry: CardEntry) {
    const section = this.card.sectionOf(entry);
    const before = this.card.sectionOf(this.entry);
    // The parts of a book are only where its questions come from.
    const isNext = this.run.family !== 'book' && entry.sort === this.entry.sort + 1;
    if (isNext && section && before && section !== before) {
      this.paperInfo = section;
      this.sheet = SheetModalKey.PAPAERINFO;
    }
    this.question = question;
    this.entry = entry;
  }

  setAnswer(change: Partial<Answer>) {
    if (this.isLocked || this.moving.isRunning) return false;
    this.give(this.question, this.entry, { ...this.answer, ...change });
    return true;
  }

  /** Takes pictures for the question that is shown now, also when they arrive after the student has moved on. */
  pictureTaker() {
    const { question, entry } = this;
    return (images: string[]) => this.give(question, entry, { ...this.answerTo(question, entry), images });
  }

  toggle(id: number) {
    const { ids } = this.answer;
    this.setAnswer({ ids: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id] });
  }

  setSheet(key: SheetModalKey) {
    this.sheet = key;
  }

  setCollectId(collect_id: number) {
    this.question = Object.assign(new QuestionBean(), this.question, { collect_id });
  }

  /** Runs when the student leaves a question; false keeps them there. */
  protected async leaveQuestion(_isGoingOn = false): Promise<boolean> {
    return true;
  }

  protected async move(go: () => Promise<unknown>): Promise<unknown> {
    if (this.moving.isRunning) return;
    const sign = setTimeout(() => {
      this.isSlow = true;
    }, SLOW);
    await this.moving.run(go).catch(showFailure);
    clearTimeout(sign);
    this.isSlow = false;
  }

  jumpQuestion(entry: CardEntry) {
    return this.move(() => this.goTo(entry));
  }

  protected async goTo(entry: CardEntry, isGoingOn = false) {
    const isOther = entry !== this.entry;
    // It counts for this move alone: later on the student may have given a newer answer.
    const asked = isOther && this.asksAhead ? this.askAhead(entry) : undefined;
    if ((await this.leaveQuestion(isGoingOn)) && isOther) await this.show(entry, asked);
  }

  onPrevQuestion() {
    const before = this.steps.filter(({ sort }) => sort < this.entry.sort).at(-1);
    if (!before) return showToast('当前已是第一题！');
    return this.jumpQuestion(before);
  }

  onNextQuestion() {
    return this.move(() => this.goOn());
  }

  protected async goOn() {
    const next = this.steps.find(({ sort }) => sort > this.entry.sort);
    if (next) await this.goTo(next, true);
    else if (await this.leaveQuestion(true)) this.setSheet(SheetModalKey.CARD);
  }

  dispose() {
    this.isClosed = true;
  }
}
