import { DistributeRouterHelper } from '@common/distribute/DistributeRouterHelper';
import { isPoneAvailable } from '@common/helper/value/isPoneAvailable';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteName } from '@common/navigation/routes';
import { isIOS, isWeb } from '@common/style/device';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { MainRouterHelper } from './MainRouterHelper';

interface Entry {
  /** The switch among the school's settings that offers it; absent where every school does. */
  nativeKey?: string;
  hide?: boolean;
}

/** An entry of the user centre. */
export interface UserItem extends Entry {
  icon: number;
  title: string;
  /** Some ask the school first. */
  open(): unknown;
  /** Something waits there. */
  hasNews?(): boolean;
  needsNoLogin?: boolean;
}

/** A number of the user centre, and the page behind it. */
export interface Entrance extends Entry {
  name: string;
  count(): number;
  open(): void;
}

/** Pages without parameters. */
type Page = {
  [Name in RouteName]: {} extends import('@common/navigation/routes').RouteParams[Name] ? Name : never;
}[RouteName];

const to = (route: Page) => () => globalRouter.open(route);
/** A page that the school may show as a tab. */
const toTab = (route: Page) => () => MainRouterHelper.route(route);

function openStudyCards() {
  if (isPoneAvailable(globalStore.accountStore.userInfo.mobile)) globalRouter.push('studyCardList');
}

/** What belongs to the user, in groups. */
export function getUserItemList(): { name: string; items: UserItem[] }[] {
  // What the App Store must not see while it looks at the app.
  const isReviewed = isIOS() && !NativeAction.isAppCompareStatus();
  const { personStore, indexStore } = globalStore;
  return [
    {
      name: '学习',
      items: [
        {
          title: '我的班级',
          icon: globalImages.module_main_ic_myclass,
          nativeKey: 'switch_class_module',
          open: to('myClasses'),
        },
        {
          title: '我的排课',
          icon: globalImages.module_main_ic_schedule,
          nativeKey: 'switch_contract_schedule',
          open: to('schedule'),
        },
        {
          title: '我的作业',
          icon: globalImages.module_main_ic_homework,
          nativeKey: 'class_homework_module',
          open: to('homework'),
          hasNews: () => personStore.homeWorkNumber > 0,
        },
        {
          title: '我的考试',
          icon: globalImages.module_main_ic_exam,
          nativeKey: 'switch_question_module',
          open: to('practiseExamMine'),
        },
      ],
    },
    {
      name: '财富',
      items: [
        { title: '我的订单', icon: globalImages.module_main_ic_order, open: to('orderList') },
        {
          title: '优惠券',
          icon: globalImages.module_main_ic_coupon,
          nativeKey: 'switch_coupon_module',
          hide: isReviewed,
          open: to('couponList'),
        },
        {
          title: '学习卡',
          icon: globalImages.module_main_ic_study_card,
          nativeKey: 'switch_study_module',
          hide: isReviewed,
          open: openStudyCards,
        },
        {
          title: '我的金币',
          icon: globalImages.module_main_ic_gold,
          hide: !isIOS() || NativeAction.IsAppstore() === '1',
          open: to('mygold'),
        },
      ],
    },
    {
      name: '其他',
      items: [
        {
          title: '我的下载',
          icon: globalImages.module_main_ic_download,
          hide: isWeb(),
          open: () => NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH, {}),
        },
        {
          title: '我的圈子',
          icon: globalImages.module_main_ic_community,
          nativeKey: 'switch_community_module',
          open: to('myCommunity'),
        },
        { title: '课程协议', icon: globalImages.module_main_apply, open: to('myApply') },
        {
          title: '我的证书',
          icon: globalImages.module_main_certificate,
          nativeKey: 'switch_cert_module',
          open: to('certificate'),
        },
        {
          title: '我的打卡',
          icon: globalImages.module_main_ic_clockin,
          nativeKey: 'switch_take_module',
          open: to('myClockin'),
        },
        {
          title: '分销中心',
          icon: globalImages.module_main_ic_distribution,
          nativeKey: 'switch_distribute_module',
          hide: isReviewed,
          open: DistributeRouterHelper.enter,
        },
        {
          title: '推广中心',
          icon: globalImages.module_promotion_promotion_mine_icon,
          hide: isReviewed,
          open: DistributeRouterHelper.promotionEnter,
        },
        {
          title: '消息中心',
          icon: globalImages.module_main_ic_message,
          open: to('messageList'),
          hasNews: () => indexStore.unReadMsgCount > 0,
        },
        { title: '地址管理', icon: globalImages.module_main_ic_address, open: to('addressList') },
        {
          title: '在线客服',
          icon: globalImages.module_main_ic_service,
          needsNoLogin: true,
          open: () => CustomerServiceHelper.choose({ 访问入口: '个人中心页面进入' }),
        },
      ],
    },
  ];
}

function getEntrances(): Entrance[] {
  const { personStore, configStore } = globalStore;
  const { userCenter, sign } = personStore;
  return [
    { name: '我的课程', count: () => userCenter.courses, open: to('study') },
    {
      name: '我的预约',
      nativeKey: 'switch_oto_module',
      count: () => userCenter.oto,
      open: toTab('appointmentRecordList'),
    },
    { name: '本周课时', count: () => userCenter.course_number, open: toTab('studyCalendar') },
    {
      name: `我的${configStore.configs.point_info?.point_name || '积分'}`,
      nativeKey: 'switch_integral_module',
      count: () => sign.total_integral,
      open: to('integral'),
    },
    { name: '我的测评', nativeKey: 'switch_question_module', count: () => userCenter.practice, open: to('practise') },
  ];
}

function isOffered({ nativeKey, hide }: Entry) {
  const settings = globalStore.configStore.projectSetting() as Record<string, unknown> | undefined;
  return !hide && (!nativeKey || settings?.[nativeKey] === 1);
}

export const offeredEntrances = () => getEntrances().filter(isOffered);

export const offeredGroups = () =>
  getUserItemList()
    .map(({ name, items }) => ({ name, items: items.filter(isOffered) }))
    .filter(({ items }) => items.length > 0);

/** Opens what belongs to a user, once there is one. */
export function openItem({ open, needsNoLogin }: UserItem) {
  if (needsNoLogin || globalStore.accountStore.checkLogin()) return open();
}
