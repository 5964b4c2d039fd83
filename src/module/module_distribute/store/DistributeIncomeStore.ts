/*
 * Holds the income figures and the period chosen for them. setCurTab moves the tab at once and
 * then requests its figures; setData stores them and notes their period, to which the tab returns
 * after a failure.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeIncomeBean } from '@common/distribute/distributeBeans';
import { DistributeDateTypeEnum } from '@common/distribute/distributeEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Latest } from '@common/helper/load/Latest';
import { mapRecord } from '@common/helper/load/mapRecord';
import { observable, observableRef } from 'mobx';

export class DistributeIncomeStore {
  @observableRef accessor data = new DistributeIncomeBean();
  /** The period that the figures are for. */
  @observable accessor curTab = DistributeDateTypeEnum.TODAY;
  /** The one that they are of. */
  private shownTab = this.curTab;
  private readonly requests = new Latest();

  requestData() {
    return DistributeApi.getIncomeData(this.curTab);
  }

  /**
   * The reply must belong to the present curTab, which is recorded here as its period.
   */
  setData(reply: unknown) {
    this.data = mapRecord(DistributeIncomeBean, reply);
    this.shownTab = this.curTab;
  }

  setCurTab(period: DistributeDateTypeEnum) {
    this.curTab = period;
    this.requests.run(
      () => this.requestData(),
      (reply) => this.setData(reply),
      (failure) => {
        // Otherwise the tab would name one period over the figures of another.
        this.curTab = this.shownTab;
        showFailure(failure);
      },
    );
  }
}
