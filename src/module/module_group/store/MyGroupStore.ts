import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { observableRef } from 'mobx';
import { GroupApi } from '../api/GroupApi';
import type { GroupOffer } from '../bean/groupRecords';

/** How many group buys the user has in each state, and what else there is. */
export class MyGroupStore {
  @observableRef accessor counts = { wait_for_pay: 0, spelling: 0, finished: 0 };
  @observableRef accessor offers: GroupOffer[] = [];

  constructor() {
    this.renew();
  }

  renew() {
    GroupApi.myGroup().then((reply) => {
      if (reply) this.counts = reply;
    }, warn('no counts of group buys'));
    GroupApi.groupLikeList().then((reply) => {
      this.offers = [...listOf(reply?.book), ...listOf(reply?.course)];
    }, warn('no group offers to like'));
  }
}
