import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { NoAnswer } from '@common/network/failures';

/** Whether the school has admitted the user, even if he had to leave since. */
export const isAdmitted = (status: Status) => [Status.NONE, Status.SUCCESS, Status.CLEAR].includes(status);

/** How the user stands with the programme, and what came through his links. Amounts in fen. */
export class PromotionBean {
  /** `NONE` where the application tells it. */
  status = Status.NONE;
  refuse_reason = '';
  /** What the school says of the programme, as HTML. */
  promoter_content = '';
  /** Valid orders so far, of this month and of the last one. */
  allDataTotalPrice = 0;
  nowDataTotalPrice = 0;
  lastDataTotalPrice = 0;
  /** The application. */
  info: { status: Status } | null = null;

  getApplicationStatus(): Status {
    if (!this.info) throw new NoAnswer('The reply holds no application.');
    return Number(this.info.status);
  }
}

/** What was sold in a period. */
export class PromotionGoodsBean {
  /** In fen. */
  chooseDataTotalPrice = 0;
  chooseDataTotalNum = 0;
  chooseDataClickNum = 0;
  chooseDataPayNum = 0;
}
