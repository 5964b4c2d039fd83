import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { SingleStore } from '@feature/practise/run/SingleStore';
import { action, observable, observableRef } from 'mobx';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinBean, type ClockinStep, type ClockinStepEntry } from '../bean/ClockinBean';
import type { PunchItem } from '../bean/clockinRecords';
import { ClockinActivityItemTypeEnum, ClockinRefreshKeys, ClockinStatusEnum as Status } from '../enum/ClockinEnums';

/** So many seconds of a video must be watched. */
const LEAST = 120;

/** The steps of a challenge, and the punch that hands one in. */
export class ClockinStepStore {
  readonly id: number;
  @observableRef accessor data = new ClockinBean();
  /** The one that is shown. */
  @observableRef accessor currentItem: ClockinStep | undefined;
  /** The seconds watched, by step. */
  private readonly watched = observable.map<number, number>();
  /** By entry. They outlast another loading: a login on the way costs no answer. */
  private readonly questions = new Map<number, SingleStore>();
  readonly punching = new Once();

  constructor(screen: ScreenProps<'clockinStep'>) {
    this.id = globalRouter.getParams(screen).id ?? 0;
  }

  @action setBean(challenge: ClockinBean) {
    this.data = mapRecord(ClockinBean, challenge);
    const steps = this.data.rabbit_activity;
    this.currentItem = steps.find(({ id }) => id === this.currentItem?.id) ?? steps[0];
  }

  /** The first step that is not complete: the only one that can be handed in. */
  get firstItem() {
    return this.data.rabbit_activity.find(({ is_question }) => !is_question);
  }

  get playTime() {
    return this.watched.get(this.currentItem?.id ?? 0) ?? 0;
  }

  changeItem(step: ClockinStep) {
    this.currentItem = step;
  }

  /** Another second of the shown video was watched. */
  updatePlayTime() {
    this.watched.set(this.currentItem?.id ?? 0, this.playTime + 1);
  }

  questionOf(entry: ClockinStepEntry) {
    const isDone = entry.is_question === YesOrNoExEnum.YES;
    const known = this.questions.get(entry.id);
    if (known?.isLocked === isDone) return known;
    const question = new SingleStore(entry, isDone);
    this.questions.set(entry.id, question);
    return question;
  }

  /** What the bar says of the shown step; nothing for a cancelled challenge. */
  get button(): { title: string; canPunch?: boolean } | undefined {
    const { data, currentItem, firstItem } = this;
    if (currentItem?.is_question) return { title: '已打卡' };
    if (data.status === Status.Cancel) return undefined;
    if (data.status === Status.NotBegin) return { title: '活动未开始' };
    const isOpen = data.status === Status.Process && data.is_take === YesOrNoExEnum.NO;
    const canPunch = isOpen && currentItem !== undefined && currentItem === firstItem;
    return canPunch ? { title: 'clockinPunchNow'.itn(), canPunch } : { title: '未打卡' };
  }

  /** What the punch sends, or what the user has to do before. */
  private get punch(): PunchItem[] | string {
    const { type, item_detail } = this.currentItem as ClockinStep;
    if (type === ClockinActivityItemTypeEnum.Video) {
      if (this.playTime < LEAST) return '至少观看2分钟';
      return [{ activity_item_detail_id: item_detail[0].id, user_answer: this.playTime }];
    }
    const questions = item_detail.map((entry) => this.questionOf(entry));
    const obstacles = questions.flatMap(({ pictures, entry }) => pictures.uploadFor(entry).obstacle ?? []);
    if (obstacles.length > 0) return obstacles[0];
    const items = item_detail.map(({ id }, index) => ({
      activity_item_detail_id: id,
      user_answer: questions[index].given,
    }));
    const missing = items.findIndex(({ user_answer }) => !user_answer);
    return missing < 0 ? items : `请回答第${missing + 1}题`;
  }

  submit() {
    const { punch } = this;
    if (typeof punch === 'string') return showToast(punch);
    const send = async () => {
      try {
        await ClockinApi.submitTake(punch);
        showToast('打卡成功');
        this.changeItem(this.data.rabbit_activity[0]);
      } finally {
        // Who is refused may have punched before, and not have heard of it.
        refreshPage(ClockinRefreshKeys.Progress, true);
      }
    };
    return this.punching.run(send).catch(showFailure);
  }
}
