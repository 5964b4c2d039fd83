import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Latest } from '@common/helper/load/Latest';
import { mapRecord } from '@common/helper/load/mapRecord';
import { SendOnce } from '@common/helper/send/SendOnce';
import { today } from '@common/view/calendar/days';
import { action, observable, observableRef } from 'mobx';
import { LIMIT, PromotionApi } from '../api/PromotionApi';
import { PromotionBean, PromotionGoodsBean } from '../bean/PromotionBean';

/** From which day to which, counted from today. */
const periods = { 今日: [0, 1], 昨日: [-1, 0], 近7天: [-7, 1], 近30天: [-30, 1] };
type Period = keyof typeof periods;
export const periodNames = Object.keys(periods) as Period[];

const DAY = 86_400;

/** A promoter's figures, and what he can recommend. */
export class PromotionStore {
  @observable accessor status = Status.APPLY;
  @observableRef accessor promotionInfo = new PromotionBean();
  @observableRef accessor promotionGoodsBean = new PromotionGoodsBean();
  @observable accessor selectTime: Period = '今日';
  @observable accessor modalVisible = false;
  @observable accessor tabIndex = 0;
  /** Where the press was that opened the menu of periods. */
  moreBtnTopY = 0;
  /** The period that the figures are of, once there are some. */
  private shownTime: Period | undefined;
  private readonly statistics = new Latest();
  readonly applying = new SendOnce({
    key: 'promoter',
    isRepeatRefused: true,
    readRecords: async () => {
      this.setPromotionInfo(await PromotionApi.getPromotionInfo());
      return [this.status];
    },
  });

  /** The figures come beside it. Who is no promoter may be refused them. */
  requestData() {
    this.askFigures();
    return PromotionApi.getPromotionInfo();
  }

  @action setPromotionInfo(reply: unknown) {
    const info = mapRecord(PromotionBean, reply);
    this.promotionInfo = info;
    this.status = info.status || info.getApplicationStatus();
  }

  @action openPeriods(y: number) {
    this.moreBtnTopY = y;
    this.modalVisible = true;
  }

  @action setSelectTime(period: Period) {
    this.selectTime = period;
    this.modalVisible = false;
    this.askFigures(showFailure);
  }

  /** From when to when the chosen period is, in seconds. */
  private getTime() {
    const midnight = Date.parse(`${today()}T00:00:00+08:00`) / 1000;
    return periods[this.selectTime].map((day) => midnight + day * DAY) as [start: number, end: number];
  }

  /** Those of a period never stand under the name of another one. */
  private askFigures(tell?: (failure: unknown) => void) {
    const period = this.selectTime;
    this.statistics.run(
      () => PromotionApi.promoterInfo(...this.getTime()),
      (reply) => {
        this.promotionGoodsBean = mapRecord(PromotionGoodsBean, reply);
        this.shownTime = period;
      },
      (failure) => {
        this.selectTime = this.shownTime ?? period;
        tell?.(failure);
      },
    );
  }

  async requestPromoterList(page: number, type: number) {
    const { list } = await PromotionApi.promoterList(page, type, ...this.getTime());
    return { limit: LIMIT, ...list, list: list.data };
  }

  apply() {
    const send = async () => {
      await this.applying.send(() => PromotionApi.promoterApply());
      this.status = Status.WAIT;
    };
    return this.applying.run(send).catch(showFailure);
  }

  dispose() {
    this.statistics.drop();
  }
}
