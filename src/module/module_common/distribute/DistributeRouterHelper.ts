import { mapRecord } from '@common/helper/mapRecord';
import { showFailure } from '@common/helper/showFailure';
import { RouterManager } from '@common/navigation/RouterManager';
import type { RouteName } from '@common/navigation/routes';
import { DistributeApi } from './DistributeApi';
import { DistributeApplyResultBean } from './distributeBeans';
import { DistributeApplyStatusEnum } from './distributeEnums';

const { SUCCESS, CLEAR } = DistributeApplyStatusEnum;
const push = (name: string, params?: object) => RouterManager.getInstance().push(name as RouteName, params as any);

/** Where the user centre's entries lead. */
export class DistributeRouterHelper {
  /** Distributors, former ones too, come to their centre, everybody else to the application. */
  static async enter() {
    try {
      const { status } = mapRecord(DistributeApplyResultBean, await DistributeApi.getDistributeApplyResult(true));
      if ([SUCCESS, CLEAR].includes(status)) push('distribute', { status });
      else push('distributeRecruit');
    } catch (failure) {
      showFailure(failure);
    }
  }

  static promotionEnter() {
    push('promotion');
  }
}
