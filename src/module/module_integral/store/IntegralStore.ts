import { observable } from 'mobx';
import { IntegralMallStore } from './IntegralMallStore';

export class IntegralStore extends IntegralMallStore {
  /** Shows what came in; else what was spent. */
  @observable accessor tabValue = true;

  setTabValue(isIncome: boolean) {
    this.tabValue = isIncome;
  }
}
