import { TeachingType } from '@common/enum/CourseStatus';
import { isFace } from '@common/enum/CourseType';
import { CourseStatusEnum, IsGoToStudyEnum, ValidStatusEnum } from '@common/enum/StudyConstants';
import type { Rules } from '@common/helper/value/decide';
import { isLessonOver, isRoomMissing, type LessonPress } from '@common/view/player/lessonRules';
import type { CalendarLesson } from '../bean/CalendarLesson';
import type { StudyCourseInfoBean } from '../bean/StudyCourseInfoBean';

export interface StudyPress extends LessonPress {
  course: StudyCourseInfoBean;
}

/** Why a lesson does not play: words to show, and what follows them. Without words nothing happens. */
export interface Refusal {
  text?: string;
  next?: 'home' | 'offShelf';
}

type CourseState = Pick<StudyCourseInfoBean, 'is_buy_order' | 'valid_status' | 'status' | 'is_go_to_study'>;
type CourseRule = Rules<{ course: CourseState }, Refusal>[number];

const onSite: Refusal = { text: '此课程不可以播放' };
const isNotBought: CourseRule = [
  ({ course }) => course.is_buy_order === 0,
  { text: '您暂未购买该课程，无法观看', next: 'home' },
];
const isExpired: CourseRule = [
  ({ course }) => course.valid_status !== ValidStatusEnum.NOTYETDUE,
  { text: '该课程已过期，无法继续学习' },
];
const isOffShelf: CourseRule = [
  ({ course }) => course.status === CourseStatusEnum.OFFSHELVES && course.is_go_to_study === IsGoToStudyEnum.NO,
  { next: 'offShelf' },
];

/** Why a lesson of the student's own course cannot be played. */
export const playGate: Rules<StudyPress, Refusal> = [
  [({ lesson }) => !lesson.id, {}],
  [isRoomMissing, {}],
  [({ course }) => isFace(course.course_type), onSite],
  isNotBought,
  isExpired,
  [isLessonOver, { text: '直播已结束' }],
  isOffShelf,
];

/** And one of the calendar, which tells the state of its course itself. */
export const calendarGate: Rules<{ course: CalendarLesson }, Refusal> = [
  [({ course }) => isFace(course.course_type) || course.class_type === TeachingType.FACE, onSite],
  isNotBought,
  isExpired,
  isOffShelf,
];
