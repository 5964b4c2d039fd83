/*
 * Turns the school's bottom entries into tabs with unique names, by way of a table from route name
 * to screen. buildTabs cuts the query from an entry's url, asks RouterMappingHelper for the route
 * and looks that up in tabScreens; entries without a screen drop out. Rows taken from the
 * features' routes share their screen and guest setting with the stack, while index, person and
 * url are described here.
 */
import { BottomNavItem } from '@common/bean/mainBeans';
import { mapRecords } from '@common/helper/load/mapRecord';
import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteEntry } from '@common/navigation/routes';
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
import { IndexScreen } from './screen/IndexScreen';
import { RouterMappingHelper } from './store/RouterMappingHelper';

/** A page that also opens on the stack tells in its route whether guests see it. */
type TabScreen = Partial<Pick<RouteEntry, 'screen' | 'isPublic'>>;

/**
 * Draws nothing, as a press on such a tab opens an address. It must exist all the same, because
 * buildTabs drops entries that have no screen.
 */
const UrlPlaceHolderScreen = () => null;

/** The pages that the school can show as tabs, by route name. */
export const tabScreens: Record<string, TabScreen | undefined> = {
  index: { screen: IndexScreen, isPublic: true },
  person: { screen: lazyScreens(() => import('./screens'))('PersonScreen'), isPublic: true },
  url: { screen: UrlPlaceHolderScreen, isPublic: true },
  appointment: AppointmentRoutes.appointment,
  appointmentRecordList: AppointmentRecordRoutes.appointmentRecordList,
  classes: ClassesRoutes.classes,
  periodAppointment: PeriodAppointmentRoutes.periodAppointment,
  community: CommunityRoutes.community,
  coursePackage: CourseRoutes.coursePackage,
  periods: CourseRoutes.periods,
  group: GroupRoutes.group,
  goods: GoodsRoutes.goods,
  homework: HomeworkRoutes.homework,
  integralMall: IntegralRoutes.integralMall,
  library: LibraryRoutes.library,
  messageList: MessageRoutes.messageList,
  news: NewsRoutes.news,
  sign: SignRoutes.sign,
  teacher: TeacherRoutes.teacher,
  studyCalendar: StudyRoutes.studyCalendar,
  vip: VipRoutes.vip,
  practise: PractiseRoutes.practise,
  courseList: CourseRoutes.courseList,
  courseClassifyList: CourseRoutes.courseClassifyList,
  courseTypeList: CourseRoutes.courseTypeList,
};

/** One tab for each of the school's entries that the app has a page for. */
export function buildTabs(items: BottomNavItem[]) {
  // The names given so far. An entry without a query gets the bare route name if that is free;
  // others get their id added. 'News' with id 3 becomes 'news', a second 'News' with id 4 'news4',
  // and 'News?x=1' with id 5 'news5' wherever it stands.
  const names = new Set<string>();
  return mapRecords(BottomNavItem, items).flatMap((item) => {
    // `query` is undefined only without a question mark; 'News?' gives an empty text and so still
    // counts as having one.
    const [key, query] = item.url.split('?');
    const route = RouterMappingHelper.getRouterByUrl(key);
    // The fallback covers routes that have no row in the table, among them the empty one of an
    // unknown key.
    const { screen, isPublic } = tabScreens[route] ?? {};
    if (!screen) return [];
    // The navigator needs names that differ.
    const name = query === undefined && !names.has(route) ? route : `${route}${item.id}`;
    // Only entries with the same route and the same id get here twice; the first one keeps the
    // tab.
    if (names.has(name)) return [];
    names.add(name);
    // The item goes along with its whole url, so the query that was cut off for the lookup is not
    // lost.
    return [{ name, item, screen, isPublic }];
  });
}
