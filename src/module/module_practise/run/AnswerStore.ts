import { HttpCodeEnum as Code } from '@common/enum/CommonEnums';
import { tellFrontPage } from '@common/ground/ground';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { notePage } from '@common/helper/page/notePage';
import { wait } from '@common/helper/value/wait';
import { Declined, hasCode, isRefused, NoAnswer, orRefusal, Refusal } from '@common/network/failures';
import { inTime } from '@common/network/inTime';
import { quietly } from '@common/network/quietly';
import { TimeManager } from '@common/network/TimeManager';
import { action, observableRef, when } from 'mobx';
import { Card, CardEntry } from '../bean/Card';
import type { QuestionBean } from '../bean/QuestionBean';
import { ANSWERSTATUS, PracticeModeKeyENUM, PracticeType, SheetModalKey } from '../enum/practise';
import { showLimitToast } from '../store/PracticeHelper';
import { answerKeeper } from './AnswerKeeper';
import { type Asked, QuestionStore } from './QuestionStore';
import { type Answer, hasOneChoice, isConfirmedByHand, noAnswer } from './questionKinds';
import type { AnswerRun } from './Run';
import { homeworkClock, practiceClock, type RunClock } from './RunClock';

/** So long the chosen option is seen before the next question comes. */
const SEEN = 100;

/** So long the student waits for a newer card before the hand-in. */
const CARD_TIME = 3000;

/** Answers questions that the school saves, and hands them in. */
export class AnswerStore extends QuestionStore<AnswerRun> {
  readonly showsResults = false;
  @observableRef accessor clock: RunClock | undefined;
  readonly kept = answerKeeper.open(this.run);
  readonly pictures = this.kept.pictures;
  private lastMove: Promise<unknown> = Promise.resolve();
  private stopWatching?: () => void;

  /** The report takes the page's place. */
  get isHandedIn() {
    return this.kept.isHandedIn;
  }

  /** What the page waits for once the time is up. */
  get notice() {
    if (!this.isOver || this.isHandedIn) return '';
    if (!this.kept.due) return '答题时间已到';
    return this.kept.isCut ? '答题时间已到，网络恢复后会自动交卷' : '答题时间已到，正在交卷…';
  }

  private get isPractice() {
    return this.card.mode === PracticeModeKeyENUM.TEST;
  }

  private get isConfirmed() {
    return this.isPractice && this.entry.kept?.isConfirmed === true;
  }

  get isLocked() {
    return this.isOver || this.isConfirmed || this.kept.handingIn.isRunning;
  }

  get isBusy() {
    return super.isBusy || this.kept.handingIn.isRunning;
  }

  /** Not in practice: the school may count what is asked for there, and gives an analysis only after the answer. */
  protected get asksAhead() {
    return !this.isPractice && [PracticeType.TEST, PracticeType.HOMEWORK].includes(this.run.type);
  }

  /** It came with the question, if that was confirmed by then. */
  get showsAnalysis() {
    return this.isConfirmed && this.question.is_confirm === 1;
  }

  get canConfirm() {
    return this.isPractice && !this.showsAnalysis && !this.isOver && isConfirmedByHand(this.question);
  }

  async start() {
    answerKeeper.sendUnsent();
    await super.start().catch(this.unlessReported);
  }

  /** What was handed in meanwhile, on another device perhaps, is not refused: it has a report instead. */
  private readonly unlessReported = async (failure: unknown) => {
    if (!isRefused(failure) || !(await this.kept.checkHandedIn())) throw failure;
  };

  /** A run that was broken off goes on where its card says. */
  protected askFirst() {
    if (this.run.isContinue) return undefined;
    const asked = this.askAhead(Object.assign(new CardEntry(), { sort: 1 }));
    // Whether it comes with its analysis, the card says too.
    return asked.then((question) => (question?.is_confirm === 1 ? undefined : question));
  }

  protected firstOf(card: Card) {
    this.findAnswers(card);
    if (this.run.isContinue) return card.entries.find(({ isOpen }) => isOpen) ?? card.entries.at(-1);
    if (card.sections.length > 1) {
      this.paperInfo = card.sections[0];
      this.sheet = SheetModalKey.PAPAERINFO;
    }
    return card.entries[0];
  }

  /** Whether the school knows it yet or not, what the device has is answered. */
  private findAnswers({ entries }: Card) {
    for (const entry of entries) {
      const kept = this.kept.answerAt(entry.sort);
      if (kept.isWaiting) entry.kept = kept;
    }
  }

  protected async questionIn(reply: unknown) {
    const question = (await super.questionIn(reply)) as Partial<QuestionBean> | undefined;
    if (!this.isPractice || question?.is_confirm !== 1) return question;
    const analysis = this.run.loadAnalysis?.(Number(question.question_id));
    // Where the school refuses it, the question stands alone.
    return { ...question, ...(analysis && (await orRefusal(analysis))) };
  }

  protected load(entry: CardEntry) {
    return this.kept.answerAt(entry.sort).updateFrom(super.load(entry));
  }

  @action protected setQuestion(question: QuestionBean, entry: CardEntry) {
    entry.kept = this.kept.answerAt(entry.sort);
    super.setQuestion(question, entry);
  }

  protected answerTo(_question: QuestionBean, { kept }: CardEntry) {
    return kept?.given.answer ?? noAnswer;
  }

  protected give(question: QuestionBean, entry: CardEntry, answer: Answer, isFinal = hasOneChoice(question)) {
    const { kept } = entry;
    if (!kept || this.isHandedIn || (this.isPractice && kept.isConfirmed)) return;
    kept.give(question, answer, Number(isFinal || kept.isConfirmed), this.clock?.spent ?? 0);
    // A picture that comes after the student has gone on: no move of theirs will send it.
    if (entry !== this.entry || this.isClosed) this.sendRest();
  }

  /** Nobody waits for it, and a message might show on any page. */
  private async sendRest() {
    const { waiting } = this.kept;
    try {
      await this.kept.send(waiting, true);
      // The page below has come back, and counts without it.
      if (this.isClosed && waiting.length > 0) tellFrontPage();
    } catch (failure) {
      warn('an answer waits on the device')(failure);
    }
  }

  async show(entry: CardEntry, asked?: Asked) {
    await super.show(entry, asked);
    if (this.clock) return;
    if (this.kept.due || this.isHandedIn) this.isOver = true;
    const spent = Math.max(this.kept.spentTime.read(), this.question.answer_time);
    if (this.isClosed || this.isOver || !this.entry.sort) return;
    this.startClock(spent);
    // The hand-in may happen on another device, or while the page lies below others.
    this.stopWatching = when(
      () => this.isHandedIn,
      () => this.clock?.stop(),
    );
  }

  private startClock(spent: number) {
    const { end_time } = this.card;
    const { type } = this.run;
    if (type !== PracticeType.HOMEWORK) {
      const isExam = type === PracticeType.TEST;
      this.clock = practiceClock(this.kept.spentTime, spent, this.question.limit_time, isExam, () => this.endOfTime());
    } else if (end_time > TimeManager.getInstance().getServerTimeSec()) {
      this.clock = homeworkClock(this.kept.spentTime, spent, end_time, () => this.endOfHomework());
    } else {
      this.isOver = true;
      showToast('作业截止日期已过，即将返回');
      laterOnPage(1500, () => globalRouter.goBack());
    }
  }

  private async endOfTime() {
    this.endAnswers();
    showToast('练习已结束，即将跳转练习成绩单');
    await wait(2000);
    this.kept.handInDue();
  }

  private endOfHomework() {
    this.endAnswers();
    this.kept.handInDue();
  }

  private endAnswers() {
    this.isOver = true;
    this.kept.endTime(this.card.title, this.clock?.spent ?? 0);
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
    const isLimited = (await orRefusal(this.kept.send([this.kept.answerAt(this.entry.sort)]))) instanceof Refusal;
    if (isLimited) this.showLimit();
    return !isLimited;
  }

  submitNotice() {
    // The time has answered the question.
    if (this.kept.due) return this.kept.handInDue();
    const isHere = notePage();
    return this.move(async () => {
      const { card } = this;
      await this.pictures.settle();
      this.kept.restore();
      this.findAnswers(card);
      await this.kept.send(this.kept.waiting).catch((failure) => {
        // What the school does not want is named below.
        if (!hasCode(failure, Code.ERROR_INTERCEPT, Code.ERROR_NOT_INTERCEPT, Code.SHOW_ALERT)) throw failure;
      });
      if (!this.isHandedIn) await this.readCard().catch(this.unlessReported).catch(warn('the count may be old'));
      if (isHere() && !this.isHandedIn && !this.kept.due) this.askToHandIn();
    });
  }

  /** What was answered on another device counts too. */
  private async readCard() {
    const reply = quietly(() => this.run.loadCard());
    const { entries } = new Card(await inTime(reply, CARD_TIME));
    for (const entry of this.card.entries) {
      const { kept } = entry;
      entry.status = entries.find(({ sort }) => sort === entry.sort)?.status ?? entry.status;
      if (!kept?.isOpen || kept.isWaiting || entry.status === ANSWERSTATUS.NODONE) continue;
      // How it was answered, the question tells when it is shown again.
      if (entry === this.entry) await this.show(entry);
      else entry.kept = undefined;
    }
  }

  private askToHandIn() {
    const { entries, openCount } = this.card;
    const missing = entries.filter((entry) => entry.kept?.isWaiting || this.pictures.isMissing(entry));
    const needsMembership = missing.some(({ kept }) => kept?.needsMembership);
    const numbers = missing.map(({ sort }) => sort).join('、');
    const gaps = [
      ...(openCount > 0 ? [`还有${openCount}道题未做`] : []),
      ...(numbers ? [`第${numbers}题的答案没有交上去${needsMembership ? '（免费答题次数已用完）' : ''}`] : []),
    ];
    showConfirm({
      message: gaps.length > 0 ? `${gaps.join('，')}，确认交卷吗？` : '确认要交卷吗？',
      other: needsMembership ? { text: '开通会员', onPress: () => globalRouter.push('vip') } : undefined,
      confirmText: '确定',
      onConfirm: () => this.handIn(),
    });
  }

  private handIn() {
    return this.kept.handIn(this.clock?.spent ?? 0).catch((failure) => {
      if (hasCode(failure, Code.ERROR_NOT_INTERCEPT)) return showLimitToast({ type: this.run.type });
      showFailure(failure instanceof NoAnswer ? new Declined('没有收到答复，请检查网络后重新交卷') : failure);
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
    this.stopWatching?.();
    this.clock?.stop();
    this.lastMove.then(() => (this.isOver ? undefined : this.sendRest()));
  }
}
