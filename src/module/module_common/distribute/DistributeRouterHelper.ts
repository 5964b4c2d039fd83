import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { DistributeApi } from './DistributeApi';
import { DistributeApplyStatusEnum } from './distributeEnums';

const { SUCCESS, CLEAR } = DistributeApplyStatusEnum;

/** Where the user centre's entries lead. */
export class DistributeRouterHelper {
  /** Distributors, former ones too, come to their centre, everybody else to the application. */
  static async enter() {
    const isHere = notePage();
    try {
      const reply = await DistributeApi.getDistributeApplyResult(true);
      if (!isHere()) return;
      const status = Array.isArray(reply) ? DistributeApplyStatusEnum.NONE : Number(reply?.status);
      if ([SUCCESS, CLEAR].includes(status)) globalRouter.push('distribute', { status });
      else globalRouter.push('distributeRecruit');
    } catch (failure) {
      showFailure(failure);
    }
  }

  static promotionEnter() {
    globalRouter.push('promotion');
  }
}
