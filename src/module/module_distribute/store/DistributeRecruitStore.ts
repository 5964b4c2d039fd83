import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeApplyResultBean, DistributeRecruitPlanBean } from '@common/distribute/distributeBeans';
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { RouteParams } from '@common/navigation/routes';
import { observable, observableRef } from 'mobx';

/** The user's application to earn by recommending the school. */
export class DistributeRecruitStore {
  @observableRef accessor plan = new DistributeRecruitPlanBean();
  @observable accessor status = Status.NONE;
  @observable accessor refuseReason = '';
  /** Whether the school takes applications. */
  @observable accessor isOpenApply = false;
  readonly applying = new SendOnce({
    key: 'distributor',
    isRepeatRefused: true,
    readRecords: async () => {
      await this.requestStatus();
      return [this.status];
    },
  });

  constructor(private readonly params: Partial<RouteParams['distributeRecruit']>) {
    // Kept until the application is sent, which another page may do.
    if (params.distribute_uid) globalStore.distributeStore.parentUid = params.distribute_uid;
  }

  async requestApi() {
    await this.requestDistributeData();
    this.isOpenApply = await DistributeApi.isOpenApply();
  }

  async requestDistributeData() {
    await this.requestStatus();
    if ([Status.NONE, Status.SUCCESS].includes(this.status)) {
      this.plan = mapRecord(DistributeRecruitPlanBean, await DistributeApi.getRecruitContent());
    }
  }

  private async requestStatus() {
    // Guests have not applied, and the school would send them to the login page.
    const reply = globalStore.accountStore.isLogin ? await DistributeApi.getDistributeApplyResult() : [];
    const { status, refuse_reason } = mapRecord(DistributeApplyResultBean, reply);
    if (Array.isArray(reply)) this.status = Status.NONE;
    else this.status = status === Status.CLEAR ? Status.SUCCESS : status;
    this.refuseReason = refuse_reason;
  }

  apply() {
    const { distributeStore } = globalStore;
    const send = async () => {
      const isHere = notePage();
      await this.applying.send(() => DistributeApi.apply(distributeStore.parentUid));
      distributeStore.parentUid = '';
      // Without news of it the application waits: it must not be sent again.
      await this.requestDistributeData().catch(() => (this.status = Status.WAIT));
      const { share_source } = this.params;
      if (this.status === Status.SUCCESS && isHere()) globalRouter.replace('distribute', { share_source });
    };
    return this.applying.run(send).catch(showFailure);
  }
}
