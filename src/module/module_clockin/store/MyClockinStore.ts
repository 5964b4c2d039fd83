/*
 * Keeps the chosen filters, the bonus total and the challenge rows for one page.
 */
import { listOf } from '@common/helper/load/listOf';
import { action, observable, observableRef } from 'mobx';
import { ClockinApi } from '../api/ClockinApi';
import type { ClockinRow, MyClockins } from '../bean/clockinRecords';
import { clockinFilters } from './filters';

export class MyClockinStore {
  readonly classify = clockinFilters('canceled'.itn());
  /** In fen. */
  @observable accessor reward = 0;
  @observableRef accessor list: ClockinRow[] = [];

  /**
   * An arrow function, since the page passes it on as a bare callback and `this` would otherwise
   * be lost.
   */
  load = () => ClockinApi.getMyTakeDetail(this.classify.query);

  @action setBean(reply: MyClockins) {
    // A missing or non-numeric reward counts as 0.
    this.reward = Number(reply?.reward) || 0;
    this.list = listOf(reply?.data);
  }
}
