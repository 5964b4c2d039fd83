import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { observable } from 'mobx';
import { IntegralApi } from '../api/IntegralApi';
import { IntegralBean } from '../bean/IntegralBean';

export class IntegralMallStore {
  /** The user's points; empty until they are known. */
  @observable accessor current: number | '' = '';

  constructor() {
    this.loadTotal();
  }

  renew() {
    this.loadTotal();
  }

  async loadTotal() {
    // The school sends guests to the login page.
    if (!globalStore.accountStore.isLogin) return;
    await IntegralApi.getIntegral().then((reply) => {
      this.current = mapRecord(IntegralBean, reply).current;
    }, warn('the points are not known'));
  }
}
