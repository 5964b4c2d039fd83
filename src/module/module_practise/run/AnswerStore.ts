import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { laterOnPage } from '@common/helper/laterOnPage';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { warn } from '@common/helper/warn';
import { Declined, NoAnswer, orRefusal } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { observable, observableRef, when } from 'mobx';
import type { Card, CardEntry } from '../bean/Card';
import type { QuestionBean } from '../bean/QuestionBean';
import { ISDONE, PracticeModeKeyENUM, PracticeType, SheetModalKey } from '../enum/practise';
import { answerKeeper } from './AnswerKeeper';
import { QuestionStore } from './QuestionStore';
import { type Answer, hasOneChoice, isConfirmedByHand, kindOf } from './questionKinds';
import type { AnswerRun } from './Run';
import { homeworkClock, practiceClock, type RunClock } from './RunClock';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** So long the chosen option is seen before the next question comes. */
const SEEN = 100;

/** Answers questions that the school saves, and hands them in. */
export class AnswerStore extends QuestionStore<AnswerRun> {
  readonly showsResults = false;
  @observableRef accessor clock: RunClock | undefined;
  /** No answer changes any more. */
  @observable accessor isOver = false;
  readonly handingIn = new Once();
  /** The report takes the page's place. */
  @observable accessor isHandedIn = false;
  /** What the school has of the present question, in its words; nothing while that is uncertain. */
  private saved?: string = '';
  /** The questions that were shown, with what the student has left there. */
  private readonly answered = new Map<CardEntry, { question: QuestionBean; answer: Answer }>();
  private lastMove: Promise<unknown> = Promise.resolve();

  private get isPractice() {
    return this.card.mode === PracticeModeKeyENUM.TEST;
  }

  private get isConfirmed() {
    return this.isPractice && this.question.is_confirm === 1;
  }

  get isLocked() {
    return this.isOver || this.isConfirmed || this.handingIn.isRunning;
  }

  get isBusy() {
    return super.isBusy || this.handingIn.isRunning;
  }

  get showsAnalysis() {
    return this.isConfirmed;
  }

  get canConfirm() {
    return this.isPractice && !this.isLocked && isConfirmedByHand(this.question);
  }

  private get given() {
    return kindOf(this.question).write(this.answer);
  }

  protected firstOf(card: Card) {
    const [first] = card.entries;
    if (this.run.isContinue) return card.entries.find(({ status }) => status === ISDONE.NODONE) ?? card.entries.at(-1);
    if (card.sections.length > 1) {
      this.paperInfo = card.sections[0];
      this.sheet = SheetModalKey.PAPAERINFO;
    }
    return first;
  }

  protected async questionIn(reply: unknown) {
    const question = (await super.questionIn(reply)) as Partial<QuestionBean> | undefined;
    if (!this.isPractice || question?.is_confirm !== 1) return question;
    const analysis = this.run.loadAnalysis?.(Number(question.question_id));
    // Where the school refuses it, the question stands alone.
    return { ...question, ...(analysis && (await orRefusal(analysis))) };
  }

  protected answerOf(question: QuestionBean, entry: CardEntry): Answer {
    const kind = kindOf(question);
    const stored = kind.read(question.user_answer, question);
    this.saved = kind.write(stored);
    // Given while the line was cut: the school does not know it yet.
    const kept = answerKeeper.find(this.run, this.idOf(question));
    if (!kept) return stored;
    entry.status = kept.user_answer ? ISDONE.DONE : ISDONE.NODONE;
    return kind.read(kept.user_answer, question);
  }

  async show(entry: CardEntry) {
    await super.show(entry);
    if (!this.clock && !this.isClosed && !this.isOver && this.entry.sort) this.startClock();
  }

  private startClock() {
    const { end_time } = this.card;
    if (this.run.type !== PracticeType.HOMEWORK) {
      this.clock = practiceClock(this.question, () => this.endOfTime());
    } else if (end_time > TimeManager.getInstance().getServerTimeSec()) {
      this.clock = homeworkClock(end_time, () => this.endOfHomework());
    } else {
      this.isOver = true;
      showToast('作业截止日期已过，即将返回');
      laterOnPage(1500, () => globalRouter.goBack());
    }
  }

  private async endOfTime() {
    this.isOver = true;
    showToast('练习已结束，即将跳转练习成绩单');
    await wait(2000);
    this.handInAtEnd();
  }

  private async endOfHomework() {
    this.isOver = true;
    if (await this.handInAtEnd()) showToast('作业截止提交时间已到，系统已为您自动提交作业');
  }

  /** False when the student was quicker, or the school does not take it. */
  private async handInAtEnd() {
    // The student may have asked for it in the last moment, and in vain.
    await when(() => !this.handingIn.isRunning);
    if (this.isHandedIn) return false;
    await this.handIn();
    return this.isHandedIn;
  }

  setAnswer(change: Partial<Answer>) {
    if (!super.setAnswer(change)) return false;
    this.entry.status = this.given ? ISDONE.DONE : ISDONE.NODONE;
    this.keep(hasOneChoice(this.question));
    return true;
  }

  choose(id: number) {
    if (!this.setAnswer({ ids: [id] })) return;
    return this.move(async () => {
      await wait(SEEN);
      await this.goOn();
    });
  }

  /** The student's last word on a question, which then shows its analysis. */
  confirm() {
    return this.move(() => this.confirmNow());
  }

  private async confirmNow() {
    if (await this.save(true)) await this.show(this.entry);
  }

  protected async leaveQuestion(isGoingOn: boolean) {
    const { question, answer } = this;
    this.answered.set(this.entry, { question, answer });
    const isUnconfirmed = this.isPractice && !this.isLocked && hasOneChoice(this.question) && this.given !== '';
    if (!isGoingOn || !isUnconfirmed) return this.save();
    await this.confirmNow();
    return false;
  }

  protected move(go: () => Promise<unknown>) {
    if (!this.moving.isRunning) this.lastMove = super.move(go);
    return this.lastMove;
  }

  private idOf({ ques_id, question_id }: QuestionBean) {
    return ques_id ?? question_id;
  }

  private keep(isConfirmed: boolean, question = this.question, answer = this.answer) {
    return answerKeeper.keep(this.run.path, {
      report_id: this.run.report_id,
      question_id: this.idOf(question),
      user_answer: kindOf(question).write(answer),
      answer_time: this.clock?.spent ?? 0,
      is_confirm: Number(isConfirmed || question.is_confirm === 1),
    });
  }

  protected addLate(entry: CardEntry, images: string[]) {
    const isShown = entry === this.entry;
    const { question, answer } = isShown ? this : (this.answered.get(entry) ?? {});
    const isFinal = this.isOver || (this.isPractice && question?.is_confirm === 1);
    if (!question || !answer || isFinal) return;
    const changed = { ...answer, images };
    if (isShown) this.answer = changed;
    entry.status = kindOf(question).write(changed) ? ISDONE.DONE : ISDONE.NODONE;
    answerKeeper.send(this.keep(false, question, changed)).catch(warn('the picture waits on the device'));
  }

  /** False when the school does not take it yet; the student has been told why. */
  private async save(isConfirmed = false) {
    const { given } = this;
    if (this.isHandedIn) return true;
    if (given === this.saved && !isConfirmed) {
      answerKeeper.forget(this.run, this.idOf(this.question));
      return true;
    }
    const kept = this.keep(isConfirmed || hasOneChoice(this.question));
    this.saved = undefined;
    try {
      const code = await answerKeeper.send(kept);
      if (code === HttpCodeEnum.ERROR_NOT_INTERCEPT) this.showLimit();
      return code === HttpCodeEnum.SUCCESS;
    } finally {
      // One that the school does not want must not hold the student here.
      if (!answerKeeper.isWaiting(kept)) this.saved = given;
    }
  }

  submitNotice() {
    return this.move(async () => {
      if (!(await this.save()) || this.isClosed) return;
      const open = this.card.openCount;
      const message = open > 0 ? `还有${open}道题未做，确认交卷吗？` : '确认要交卷吗？';
      showConfirm({ message, confirmText: '确定', onConfirm: () => this.handIn() });
    });
  }

  /** One hand-in, whoever asks for it. */
  private handIn() {
    return this.handingIn
      .run(async () => {
        await this.lastMove;
        if (this.isHandedIn) return;
        if (this.isOver) await this.save().catch(warn('the last answer is missing'));
        const isComplete = await answerKeeper.sendRun(this.run);
        if (!isComplete && !this.isOver) return showToast('有答案还没有保存，请检查网络后重新交卷');
        this.isHandedIn = await this.run.handIn(this.clock?.spent ?? 0);
      })
      .catch((failure) => {
        const isCutAtEnd = this.isOver && failure instanceof NoAnswer;
        showFailure(isCutAtEnd ? new Declined('答题时间已到，请检查网络后重新交卷') : failure);
      });
  }

  changeMode(mode: PracticeModeKeyENUM) {
    this.card.mode = mode;
    // What was confirmed shows its analysis now.
    if (this.isConfirmed) this.move(() => this.show(this.entry));
  }

  /** Whichever way the run is left, the last answer goes to the school. */
  dispose() {
    super.dispose();
    this.clock?.stop();
    this.lastMove.then(() => this.isOver || this.save()).catch(warn('the last answer waits on the device'));
  }
}
