import { HttpCodeEnum as Code } from '@common/enum/CommonEnums';
import { laterOnPage } from '@common/helper/laterOnPage';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { wait } from '@common/helper/wait';
import { warn } from '@common/helper/warn';
import { Declined, hasCode, NoAnswer, orRefusal, Refusal } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { observable, observableRef, when } from 'mobx';
import type { Card, CardEntry } from '../bean/Card';
import type { QuestionBean } from '../bean/QuestionBean';
import { PracticeModeKeyENUM, PracticeType, SheetModalKey } from '../enum/practise';
import { answerKeeper } from './AnswerKeeper';
import { QuestionStore } from './QuestionStore';
import { type Answer, hasOneChoice, isConfirmedByHand, kindOf, noAnswer } from './questionKinds';
import type { AnswerRun } from './Run';
import { homeworkClock, practiceClock, type RunClock } from './RunClock';
import { spentTime } from './spentTime';

/** So long the chosen option is seen before the next question comes. */
const SEEN = 100;

/** Answers questions that the school saves, and hands them in. */
export class AnswerStore extends QuestionStore<AnswerRun> {
  readonly showsResults = false;
  @observableRef accessor clock: RunClock | undefined;
  readonly handingIn = new Once();
  /** The report takes the page's place. */
  @observable accessor isHandedIn = false;
  private lastMove: Promise<unknown> = Promise.resolve();
  private readonly spentTime = spentTime(this.run);

  private get isPractice() {
    return this.card.mode === PracticeModeKeyENUM.TEST;
  }

  private get isConfirmed() {
    return this.isPractice && this.entry.kept?.isConfirmed === true;
  }

  get isLocked() {
    return this.isOver || this.isConfirmed || this.handingIn.isRunning;
  }

  get isBusy() {
    return super.isBusy || this.handingIn.isRunning;
  }

  /** It came with the question, if that was confirmed by then. */
  get showsAnalysis() {
    return this.isConfirmed && this.question.is_confirm === 1;
  }

  get canConfirm() {
    return this.isPractice && !this.showsAnalysis && !this.isOver && isConfirmedByHand(this.question);
  }

  async start() {
    await answerKeeper.load();
    await super.start();
  }

  protected firstOf(card: Card) {
    // Whether the school knows it yet or not, this is answered.
    for (const entry of card.entries) {
      const kept = answerKeeper.find(this.run, entry.sort);
      if (kept?.isWaiting) entry.kept = kept;
    }
    if (this.run.isContinue) return card.entries.find(({ isOpen }) => isOpen) ?? card.entries.at(-1);
    if (card.sections.length > 1) {
      this.paperInfo = card.sections[0];
      this.sheet = SheetModalKey.PAPAERINFO;
    }
    return card.entries[0];
  }

  protected async questionIn(reply: unknown) {
    const question = (await super.questionIn(reply)) as Partial<QuestionBean> | undefined;
    if (!this.isPractice || question?.is_confirm !== 1) return question;
    const analysis = this.run.loadAnalysis?.(Number(question.question_id));
    // Where the school refuses it, the question stands alone.
    return { ...question, ...(analysis && (await orRefusal(analysis))) };
  }

  protected async load(entry: CardEntry) {
    const kept = answerKeeper.find(this.run, entry.sort);
    const before = kept?.isWaiting ? undefined : kept?.given;
    const question = await super.load(entry);
    if (question) {
      // What the school lacked when it was asked is newer than what it sends, and so is a picture that came meanwhile.
      const isNewer = kept?.given !== before;
      const stored = kindOf(question).read(question.user_answer, question);
      const given = this.write(question, stored, question.is_confirm);
      entry.kept = isNewer ? kept : answerKeeper.settle(this.run, entry.sort, given);
    }
    return question;
  }

  private write(question: QuestionBean, answer: Answer, is_confirm: number) {
    const record = {
      report_id: this.run.report_id,
      question_id: question.ques_id ?? question.question_id,
      user_answer: kindOf(question).write(answer),
      answer_time: this.clock?.spent ?? 0,
      is_confirm,
    };
    return { answer, record };
  }

  protected answerTo(_question: QuestionBean, { kept }: CardEntry) {
    return kept?.given.answer ?? noAnswer;
  }

  protected give(question: QuestionBean, entry: CardEntry, answer: Answer, isFinal = hasOneChoice(question)) {
    const { kept } = entry;
    if (!kept || this.isOver || this.isHandedIn || (this.isPractice && kept.isConfirmed)) return;
    answerKeeper.give(kept, this.write(question, answer, Number(isFinal || kept.isConfirmed)));
    // A picture that comes after the student has gone on: no move of theirs will send it.
    if (entry !== this.entry || this.isClosed) this.sendRest();
  }

  /** Nobody waits for it, and a message might show on any page. */
  private sendRest() {
    answerKeeper.sendRun(this.run, true).catch(warn('an answer waits on the device'));
  }

  async show(entry: CardEntry) {
    await super.show(entry);
    if (this.clock) return;
    const spent = Math.max(await this.spentTime.read(), this.question.answer_time);
    if (!this.isClosed && !this.isOver && this.entry.sort) this.startClock(spent);
  }

  private startClock(spent: number) {
    const { end_time } = this.card;
    if (this.run.type !== PracticeType.HOMEWORK) {
      this.clock = practiceClock(this.spentTime, spent, this.question.limit_time, () => this.endOfTime());
    } else if (end_time > TimeManager.getInstance().getServerTimeSec()) {
      this.clock = homeworkClock(this.spentTime, spent, end_time, () => this.endOfHomework());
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

  choose(id: number) {
    if (!this.setAnswer({ ids: [id] })) return;
    return this.move(async () => {
      await wait(SEEN);
      await this.goOn();
    });
  }

  /** The student's last word on a question, which then shows its analysis. */
  confirm() {
    return this.move(async () => {
      const { question, entry } = this;
      await this.pictures.need(entry);
      this.give(question, entry, this.answer, true);
      if (!(await this.save())) return;
      if (!this.isConfirmed) throw new Declined('答案还没有提交成功，暂时看不到解析');
      await this.show(entry);
    });
  }

  protected async leaveQuestion(isGoingOn: boolean) {
    const { question, entry } = this;
    const isLastWord = isGoingOn && this.isPractice && !this.isLocked && hasOneChoice(question) && !entry.isOpen;
    if (isLastWord) this.give(question, entry, this.answer);
    if (!(await this.save())) return false;
    this.sendRest();
    // What is confirmed shows its analysis before the next question comes.
    if (!isGoingOn || !this.isConfirmed || this.showsAnalysis) return true;
    await this.show(entry);
    return false;
  }

  protected move(go: () => Promise<unknown>) {
    if (!this.moving.isRunning) this.lastMove = super.move(go);
    return this.lastMove;
  }

  /** False where the school wants a membership first. */
  private async save() {
    const isRefused = (await orRefusal(answerKeeper.send(this.entry.kept))) instanceof Refusal;
    if (isRefused) this.showLimit();
    return !isRefused;
  }

  submitNotice() {
    return this.move(async () => {
      const { entries } = this.card;
      await this.pictures.settle(entries);
      await answerKeeper.sendRun(this.run).catch((failure) => {
        // What the school does not want is named below.
        if (!hasCode(failure, Code.ERROR_INTERCEPT, Code.ERROR_NOT_INTERCEPT, Code.SHOW_ALERT)) throw failure;
      });
      const missing = entries.filter((entry) => entry.kept?.isWaiting || this.pictures.isMissing(entry));
      if (missing.length > 0 && (await this.run.hasReport())) return this.end();
      if (this.isClosed) return;
      const { openCount } = this.card;
      const gaps = [
        ...(openCount > 0 ? [`还有${openCount}道题未做`] : []),
        ...(missing.length > 0 ? [`第${missing.map(({ sort }) => sort).join('、')}题的答案没有交上去`] : []),
      ];
      const message = gaps.length > 0 ? `${gaps.join('，')}，确认交卷吗？` : '确认要交卷吗？';
      showConfirm({ message, confirmText: '确定', onConfirm: () => this.handIn() });
    });
  }

  /** One hand-in, whoever asks for it. */
  private handIn() {
    return this.handingIn
      .run(async () => {
        await this.lastMove;
        if (this.isHandedIn) return;
        if (this.isOver) await answerKeeper.sendRun(this.run).catch(warn('an answer is missing'));
        if (await this.run.handIn(this.clock?.spent ?? 0)) this.end();
      })
      .catch((failure) => {
        const why = this.isOver ? '答题时间已到' : '没有收到答复';
        showFailure(failure instanceof NoAnswer ? new Declined(`${why}，请检查网络后重新交卷`) : failure);
      });
  }

  private end() {
    this.isHandedIn = true;
    this.clock?.stop();
    this.spentTime.forget();
    answerKeeper.forget(this.run);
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
    this.lastMove.then(() => this.isOver || this.sendRest());
  }
}
