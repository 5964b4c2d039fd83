import { UserInfoBean } from '@common/account/UserInfoBean';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SIGN_INFO_REFRESH } from '@common/event/eventNames';
import { warn } from '@common/helper/failure/warn';
import { Latest } from '@common/helper/load/Latest';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { ifSilent, isRefused } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { monthStart, today } from '@common/view/calendar/days';
import { IntegralApi } from '@feature/integral/api/IntegralApi';
import { IntegralBean } from '@feature/integral/bean/IntegralBean';
import { action, observable, observableRef } from 'mobx';
import { SignApi, type SignRecord } from '../api/SignApi';

/** A day of a month on which the user signed in. */
export interface SignedDay {
  date: number;
  point: number;
}

/** As the school writes months, without zeros before them. */
const monthOf = (date: string) => date.split('-', 2).map(Number).join('-');

const readDay = ({ date, point }: SignRecord) => ({
  month: monthOf(String(date)),
  date: Number(String(date).split('-')[2]),
  point,
});

/** Signs the user in as soon as the page opens. */
export class SignStore {
  @observableRef accessor userInfo = new UserInfoBean();
  @observableRef accessor integralData = new IntegralBean();
  /** Congratulates on today's points. */
  @observable accessor isShowSignCompeled = false;
  /** HTML. */
  @observable accessor signRulse = '';
  /** The first day of the month that the user has turned to; nothing for the present one, whichever that is by now. */
  @observable private accessor chosen: string | undefined;
  /** What the school last told of a month. */
  @observableRef private accessor records: ReturnType<typeof readDay>[] = [];
  /** The sign-in that this page has made: a record that was asked for before lacks it. */
  @observableRef private accessor signedNow: ReturnType<typeof readDay> | undefined;
  private readonly signing = new Once();
  private readonly months = new Latest();
  private balancesAsked = 0;
  private balanceShown = 0;

  constructor() {
    this.renew();
  }

  /** Its first day. */
  get month() {
    return this.chosen ?? monthStart(today());
  }

  get currentSignedDate() {
    return monthOf(this.month);
  }

  get currentMonthSigned(): SignedDay[] {
    const { signedNow, records, currentSignedDate } = this;
    return [signedNow ?? [], records].flat().filter(({ month }) => month === currentSignedDate);
  }

  async isSignAndGetRulse() {
    const { is_sign, sign_rules } = (await SignApi.isSign()) ?? {};
    this.signRulse = sign_rules?.point_sign_rule_info ?? '';
    if (Number(is_sign) !== 1) await this.checkIn();
  }

  async checkIn() {
    // Quietly, or a refusal would have this page load, and sign in, once more.
    const request = quietly(() => SignApi.signIn());
    request.catch((failure) => isRefused(failure) && showToast(failure.message));
    const record = await request.catch(ifSilent(() => this.showSigned()));
    this.reloadIntegral();
    this.congratulate(record);
    EventListenerHelper.sendEvent(SIGN_INFO_REFRESH);
  }

  /** What may have come of a sign-in. */
  private showSigned() {
    this.reloadIntegral();
    this.getCurrentMonthSigned();
    EventListenerHelper.sendEvent(SIGN_INFO_REFRESH);
  }

  getCurrentMonthSigned() {
    const set = (records: SignRecord[]) => {
      this.records = listOf(records).map(readDay);
    };
    return this.months.run(() => SignApi.getCurrentMonthSignDay(this.currentSignedDate), set);
  }

  turnTo(month: string) {
    this.chosen = month === monthStart(today()) ? undefined : month;
    this.getCurrentMonthSigned();
  }

  /** What was asked for before the sign-in must not replace what came of it. */
  async loadIntegral() {
    const number = ++this.balancesAsked;
    const reply = await IntegralApi.getIntegral();
    if (number < this.balanceShown) return;
    this.balanceShown = number;
    this.integralData = mapRecord(IntegralBean, reply);
  }

  reloadIntegral() {
    this.loadIntegral().catch(warn('the points are not known'));
  }

  setUserInfo(info: UserInfoBean) {
    this.userInfo = info;
  }

  setIsShowSignCompeled(isShown: boolean) {
    this.isShowSignCompeled = isShown;
  }

  /** Whoever logs in on the way here is signed in too. */
  renew() {
    if (!globalStore.accountStore.isLogin) return;
    this.signing.run(() => this.isSignAndGetRulse()).catch(warn('nobody was signed in'));
    this.getCurrentMonthSigned();
  }

  @action private congratulate(record: SignRecord) {
    this.signedNow = readDay(record);
    this.isShowSignCompeled = true;
  }
}
