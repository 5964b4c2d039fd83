/*
 * Keeps the reply about the user's application for its page. Fetching changes nothing here: the
 * reply has to be handed to setPromotionInfo.
 */
import type { DistributeApplyStatusEnum } from '@common/distribute/distributeEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { observable, observableRef } from 'mobx';
import { PromotionApi } from '../api/PromotionApi';
import { PromotionBean } from '../bean/PromotionBean';

/** The user's application, as the school has it. */
export class PromotionRecruitStore {
  @observable accessor status: DistributeApplyStatusEnum = 0;
  @observableRef accessor promotionInfo = new PromotionBean();

  requestApi() {
    return PromotionApi.getPromotionInfo();
  }

  /**
   * The status comes from getApplicationStatus() alone; PromotionStore looks at the reply's own
   * `status` first.
   */
  setPromotionInfo(reply: unknown) {
    this.promotionInfo = mapRecord(PromotionBean, reply);
    this.status = this.promotionInfo.getApplicationStatus();
  }
}
