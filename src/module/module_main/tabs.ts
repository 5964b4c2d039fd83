import { BottomNavItem } from '@common/bean/mainBeans';
import { COMMUNITY_LIST_KEY, COURSE_LIST_KEY } from '@common/event/eventNames';
import { mapRecords } from '@common/helper/mapRecord';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { AppointmentRoutes } from '@feature/appointment/routes';
import { AppointmentRecordRoutes } from '@feature/appointment_record/routes';
import { ClassesRoutes } from '@feature/classes/routes';
import { CommunityRoutes } from '@feature/community/routes';
import { CourseRoutes } from '@feature/course/routes';
import { GoodsRoutes } from '@feature/goods/routes';
import { GroupRoutes } from '@feature/group/routes';
import { HomeworkRoutes } from '@feature/homework/routes';
import { IntegralRoutes } from '@feature/integral/routes';
import { LibraryRoutes } from '@feature/library/routes';
import { MessageRoutes } from '@feature/message/routes';
import { NewsRoutes } from '@feature/news/routes';
import { PeriodAppointmentRoutes } from '@feature/period_appointment/routes';
import { PractiseRoutes } from '@feature/practise/routes';
import { SignRoutes } from '@feature/sign/routes';
import { StudyRoutes } from '@feature/study/routes';
import { TeacherRoutes } from '@feature/teacher/routes';
import { VipRoutes } from '@feature/vip/routes';
import type { ComponentType } from 'react';
import { IndexScreen } from './screen/IndexScreen';
import { RouterMappingHelper } from './store/RouterMappingHelper';

interface TabScreen {
  screen?: ComponentType<any>;
  /** The event that loads the page again after a login. */
  loginBackRefresh?: string;
}

const UrlPlaceHolderScreen = () => null;

/**
 * The pages that the school can show as tabs, by route name. One that also opens on the stack shares its screen:
 * `news: { screen: NewsRoutes.news?.screen }`.
 */
export const tabScreens: Record<string, TabScreen> = {
  index: { screen: IndexScreen },
  person: { screen: lazyScreens(() => import('./screens'))('PersonScreen') },
  url: { screen: UrlPlaceHolderScreen },
  appointment: { screen: AppointmentRoutes.appointment?.screen },
  appointmentRecordList: { screen: AppointmentRecordRoutes.appointmentRecordList?.screen },
  classes: { screen: ClassesRoutes.classes?.screen },
  periodAppointment: { screen: PeriodAppointmentRoutes.periodAppointment?.screen },
  community: { screen: CommunityRoutes.community?.screen, loginBackRefresh: COMMUNITY_LIST_KEY },
  coursePackage: { screen: CourseRoutes.coursePackage?.screen },
  periods: { screen: CourseRoutes.periods?.screen },
  group: { screen: GroupRoutes.group?.screen },
  goods: { screen: GoodsRoutes.goods?.screen },
  homework: { screen: HomeworkRoutes.homework?.screen },
  integralMall: { screen: IntegralRoutes.integralMall?.screen },
  library: { screen: LibraryRoutes.library?.screen },
  messageList: { screen: MessageRoutes.messageList?.screen },
  news: { screen: NewsRoutes.news?.screen },
  sign: { screen: SignRoutes.sign?.screen },
  teacher: { screen: TeacherRoutes.teacher?.screen },
  studyCalendar: { screen: StudyRoutes.studyCalendar?.screen },
  vip: { screen: VipRoutes.vip?.screen },
  practise: { screen: PractiseRoutes.practise?.screen },
  courseList: { screen: CourseRoutes.courseList?.screen, loginBackRefresh: COURSE_LIST_KEY },
  courseClassifyList: { screen: CourseRoutes.courseClassifyList?.screen, loginBackRefresh: COURSE_LIST_KEY },
  courseTypeList: { screen: CourseRoutes.courseTypeList?.screen, loginBackRefresh: COURSE_LIST_KEY },
};

/** One tab for each of the school's entries that the app has a page for. */
export function buildTabs(items: BottomNavItem[]) {
  const names = new Set<string>();
  return mapRecords(BottomNavItem, items).flatMap((item) => {
    const [key, query] = item.url.split('?');
    const route = RouterMappingHelper.getRouterByUrl(key);
    const { screen, loginBackRefresh } = tabScreens[route] ?? {};
    if (!screen) return [];
    // The navigator needs names that differ.
    const name = query === undefined && !names.has(route) ? route : `${route}${item.id}`;
    if (names.has(name)) return [];
    names.add(name);
    return [{ name, item, screen, loginBackRefresh }];
  });
}
