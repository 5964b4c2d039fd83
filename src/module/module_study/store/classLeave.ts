import { YesOrNoEnum } from '@common/enum/CommonEnums';
import type { RouteParams } from '@common/navigation/routes';
import { LeaveStatusEnum } from '../bean/StudyDetailBean';

/** Whether a lesson says anything about leave. A request that was made shows even where none is allowed any more. */
export const showLeaveView = (status: LeaveStatusEnum, allow: number) =>
  allow !== 0 && (status !== LeaveStatusEnum.NORMAL || allow !== YesOrNoEnum.NO);

export const showLeaveBtn = (status: LeaveStatusEnum) =>
  status === LeaveStatusEnum.NORMAL || status === LeaveStatusEnum.REFUSE;

const texts: { [Status in LeaveStatusEnum]?: string } = {
  [LeaveStatusEnum.TOREAD]: '已请假，待审批',
  [LeaveStatusEnum.AGREE]: '已请假',
  [LeaveStatusEnum.REFUSE]: '请假驳回',
};
export const getLeaveText = (status: LeaveStatusEnum) => texts[status] ?? '';

export const getLeaveBtnText = (status: LeaveStatusEnum) => (status === LeaveStatusEnum.NORMAL ? '去请假' : '重新请假');

export const toClassLeave = (lesson: RouteParams['classLeave']) => globalRouter.push('classLeave', lesson);
