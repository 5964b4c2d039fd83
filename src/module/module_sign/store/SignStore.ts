import { UserInfoBean } from '@common/account/UserInfoBean';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SIGN_INFO_REFRESH } from '@common/event/eventNames';
import { Latest } from '@common/helper/Latest';
import { listOf } from '@common/helper/listOf';
import { mapRecord } from '@common/helper/mapRecord';
import { warn } from '@common/helper/warn';
import { ifSilent } from '@common/network/failures';
import { IntegralApi } from '@feature/integral/api/IntegralApi';
import { IntegralBean } from '@feature/integral/bean/IntegralBean';
import { action, observable, observableRef } from 'mobx';
import { SignApi, type SignRecord } from '../api/SignApi';

/** A day of a month on which the user signed in. */
export interface SignedDay {
  date: number;
  point: number;
}

const readDay = ({ date, point }: SignRecord) => {
  const [year, month, day] = String(date).split('-').map(Number);
  return { month: `${year}-${month}`, date: day, point };
};

/** Signs the user in as soon as the page opens. */
export class SignStore {
  @observableRef accessor userInfo = new UserInfoBean();
  @observableRef accessor integralData = new IntegralBean();
  /** Congratulates on today's points. */
  @observable accessor isShowSignCompeled = false;
  /** HTML. */
  @observable accessor signRulse = '';
  @observable accessor currentYear = new Date().getFullYear();
  @observable accessor currentMonth = new Date().getMonth() + 1;
  /** What the school last told of this month. */
  @observableRef private accessor records: SignedDay[] = [];
  /** The sign-in that this page has made: a record that was asked for before lacks it. */
  @observableRef private accessor signedNow: ReturnType<typeof readDay> | undefined;
  private readonly months = new Latest();
  private balancesAsked = 0;
  private balanceShown = 0;

  constructor() {
    this.renew();
  }

  get currentSignedDate() {
    return `${this.currentYear}-${this.currentMonth}`;
  }

  get currentMonthSigned(): SignedDay[] {
    const { records, signedNow } = this;
    if (signedNow?.month !== this.currentSignedDate) return records;
    return [...records.filter(({ date }) => date !== signedNow.date), signedNow];
  }

  async isSignAndGetRulse() {
    const { is_sign, sign_rules } = (await SignApi.isSign()) ?? {};
    this.signRulse = sign_rules?.point_sign_rule_info ?? '';
    if (Number(is_sign) !== 1) await this.checkIn();
  }

  async checkIn() {
    const record = await SignApi.signIn().catch(ifSilent(() => this.showSigned()));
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

  @action setYearAndMonth(year: number, month: number) {
    this.currentYear = year;
    this.currentMonth = month;
    this.records = [];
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
    this.isSignAndGetRulse().catch(warn('nobody was signed in'));
    this.getCurrentMonthSigned();
  }

  @action private congratulate(record: SignRecord) {
    this.signedNow = readDay(record);
    this.isShowSignCompeled = true;
  }
}
