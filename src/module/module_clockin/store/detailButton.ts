import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { isIOS } from '@common/style/device';
import { dayOf, daysBetween, today } from '@common/view/calendar/days';
import type { ClockinBean } from '../bean/ClockinBean';
import { ClockinTypeEnum, ClockinStatusEnum as Status } from '../enum/ClockinEnums';

interface DetailButton {
  /** Without one the bar is empty. */
  title?: string;
  /** What a press does, by its name in the page's store; without one it does nothing. */
  action?: 'openSteps' | 'join';
}

const join: DetailButton = { title: '立即参加', action: 'join' };

/** Whether as many days are left, today among them, as there are punches to make. */
const hasTimeLeft = ({ end_time, clock_num }: ClockinBean) => daysBetween(today(), dayOf(end_time)) + 1 >= clock_num;

/** What can be done with a challenge; nothing where it shows no bar at all. */
export function detailButton(challenge: ClockinBean): DetailButton | undefined {
  const { status, type, participate } = challenge;
  const isJoined = participate === YesOrNoEnum.YES;
  // Phones of this kind sell no challenges.
  const isSold = type === ClockinTypeEnum.Free || !isIOS();
  switch (status) {
    case Status.NotBegin:
      return isJoined ? { title: 'clockinPunchNow'.itn(), action: 'openSteps' } : isSold ? join : undefined;
    case Status.Process:
      if (isJoined) return { title: 'clockinPunchNow'.itn(), action: 'openSteps' };
      return isSold && hasTimeLeft(challenge) ? join : { title: '未参加' };
    case Status.End:
      return isJoined ? { title: '查看详情', action: 'openSteps' } : { title: '活动已结束' };
    default:
      return {};
  }
}
