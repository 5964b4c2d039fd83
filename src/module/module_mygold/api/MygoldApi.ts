/*
 * Two reads for the coin pages: the balance, and one page of the entries behind it.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import type { RecordListBean } from '@feature/integral/bean/RecordListBean';

/** Requests about gold coins, which count in hundredths. */
export class MygoldApi {
  /**
   * The reply may lack `integral`; `MygoldStore` then takes 0.
   */
  static getBalance() {
    return Http.get<{ integral?: number }>('api/app/getIOSCenterInfo');
  }

  static getGoldDetailed(query: { limit: number; page: number }) {
    return Http.get<PageBean<Partial<RecordListBean>>>('api/app/integral/details', query);
  }
}
