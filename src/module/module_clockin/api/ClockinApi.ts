import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { listOf } from '@common/helper/load/listOf';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { FilterQuery } from '@common/view/filter/FilterTab';
import type { ClockinBean } from '../bean/ClockinBean';
import type {
  ClockinRow,
  MyClockins,
  PayoutAccount,
  PunchItem,
  PunchRecord,
  WithdrawalSummary,
} from '../bean/clockinRecords';
import { withProgress } from '../store/withProgress';

/** Requests about challenges, and the bonuses that they bring. */
export class ClockinApi {
  static getClockinList(query: FilterQuery) {
    return Http.get<PageBean<ClockinRow>>('api/app/clockIn/take/getList', query);
  }

  /** A link may lead here: who logs in on the way finds the challenge again. */
  static getClockinDetail(id: number) {
    const options = { goLoginAction: 'replace', clearSchool: false } as const;
    return Http.get<Partial<ClockinBean>>(path`api/app/clockIn/take/info/${id}`, undefined, options);
  }

  /** The same with its steps, and what the user has done of them. */
  static async getClockinInfo(id: number) {
    return withProgress(await Http.get<ClockinBean>(path`api/app/clockIn/takeInfo/${id}`));
  }

  static getRecords(id: number) {
    return Http.get<PunchRecord[]>(path`api/app/clockIn/take/detail/${id}`);
  }

  static getVideoToken(videoId: number | string) {
    return Http.get<{ token: string }>(path`api/app/clockIn/take/videoToken/${videoId}`);
  }

  static submitTake(items: PunchItem[]) {
    return changing(Http.post('api/app/clockIn/take', { dataInfo: JSON.stringify(items) }));
  }

  static getMyTakeDetail(query: FilterQuery) {
    return Http.get<MyClockins>('api/app/clockIn/myTake/detail', query);
  }

  static getWithdraw() {
    return Http.get<WithdrawalSummary>('api/app/clockIn/withdrawal');
  }

  static getWidthdrawRecord = ClockinApi.getWithdraw;

  static async getAccount() {
    return listOf(await Http.get<PayoutAccount[]>('api/app/clockIn/withdrawal/account/list'));
  }

  /** The balance in yuan, and the account that it goes to: empty texts where there is none. */
  static async getWithdrawAndAccount() {
    const { reward_balance } = await ClockinApi.getWithdraw();
    const [{ id, account } = { id: '' as const, account: '' }] = await ClockinApi.getAccount();
    return { reward_balance: reward_balance / 100, id, account };
  }

  /** Without an `id` it is a new one. */
  static saveAccount(id: number | '', name: string, account: string) {
    return Http.post('api/app/clockIn/withdrawal/account', { id, name, account });
  }

  /** `drawal_price`: in yuan. Gives 1 when the money is on its way. */
  static submitWithdraw(accountId: number, drawal_price: string, code: string) {
    return changing(Http.post<unknown>(path`api/app/clockIn/withdrawal/true/${accountId}`, { drawal_price, code }));
  }
}
