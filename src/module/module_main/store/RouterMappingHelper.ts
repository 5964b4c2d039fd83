import { isWebAddress } from '@common/helper/link/openLink';
import { RouterTypeEnum } from '../enum/RouterTypeEnum';

/** The server's name of a page, and the app's. */
const urlToRouterDict = new Map([
  ['Index', 'index'],
  ['Person', 'person'],
  ['Course', 'courseList'],
  ['CourseClassify', 'courseClassifyList'],
  ['CourseType', 'courseTypeList'],
  ['CoursePackage', 'coursePackage'],
  ['Periods', 'periods'],
  ['Classes', 'classes'],
  ['Group', 'group'],
  ['ShowTeachers', 'teacher'],
  ['Oto', 'appointment'],
  ['InviteTeacher', 'periodAppointment'],
  ['Record', 'appointmentRecordList'],
  ['StudyCalendar', 'studyCalendar'],
  ['Practise', 'practise'],
  ['Homework', 'homework'],
  ['GoodsList', 'goods'],
  ['IntegralStore', 'integralMall'],
  ['Sign', 'sign'],
  ['Vip', 'vip'],
  ['News', 'news'],
  ['Library', 'library'],
  ['Community', 'community'],
  ['Message', 'messageList'],
]);

/** The page with everything that a block of the home page shows a part of. */
const typeToRouterDict = new Map([
  [RouterTypeEnum.COURSE_1, 'courseList'],
  [RouterTypeEnum.COURSE_2, 'courseList'],
  [RouterTypeEnum.OPEN_COURSE, 'courseList'],
  [RouterTypeEnum.TEACHER_3, 'teacher'],
  [RouterTypeEnum.TEACHER_4, 'teacher'],
  [RouterTypeEnum.NEWS, 'news'],
  [RouterTypeEnum.GOODS, 'goods'],
  [RouterTypeEnum.COURSE_PERIOD_PACKAGE, 'periods'],
  [RouterTypeEnum.COURSE_PACKAGE, 'coursePackage'],
  [RouterTypeEnum.CLASSES, 'classes'],
  [RouterTypeEnum.STUDY_CALENDAR, 'studyCalendar'],
  [RouterTypeEnum.INTEGRAL_MALL, 'integralMall'],
  [RouterTypeEnum.SIGN, 'sign'],
  [RouterTypeEnum.HOMEWORK, 'homework'],
  [RouterTypeEnum.MESSAGE, 'messageList'],
  [RouterTypeEnum.VIP, 'vip'],
]);

/** Which page the server means; an empty text where it means none. */
export class RouterMappingHelper {
  /** A web address has a tab of its own kind. */
  static getRouterByUrl(url = ''): string {
    return isWebAddress(url) ? 'url' : (urlToRouterDict.get(url) ?? '');
  }

  static getRouterByType(type: RouterTypeEnum): string {
    return typeToRouterDict.get(type) ?? '';
  }
}
