import { isFace } from '@common/enum/CourseType';
import { CourseStatusEnum, IsGoToStudyEnum, ValidStatusEnum } from '@common/enum/StudyConstants';
import type { Rules } from '@common/helper/decide';
import { isLessonOver, isRoomMissing, type LessonPress } from '@common/view/player/lessonRules';
import type { StudyCourseInfoBean } from '../bean/StudyCourseInfoBean';

export interface StudyPress extends LessonPress {
  course: StudyCourseInfoBean;
}

/** Why a lesson does not play: words to show, and what follows them. Without words nothing happens. */
interface Refusal {
  text?: string;
  next?: 'home' | 'offShelf';
}

/** Why a lesson of the student's own course cannot be played. */
export const playGate: Rules<StudyPress, Refusal> = [
  [({ lesson }) => !lesson.id, {}],
  [isRoomMissing, {}],
  [({ course }) => isFace(course.course_type), { text: '此课程不可以播放' }],
  [({ course }) => course.is_buy_order === 0, { text: '您暂未购买该课程，无法观看', next: 'home' }],
  [({ course }) => course.valid_status !== ValidStatusEnum.NOTYETDUE, { text: '该课程已过期，无法继续学习' }],
  [isLessonOver, { text: '直播已结束' }],
  [
    ({ course }) => course.status === CourseStatusEnum.OFFSHELVES && course.is_go_to_study === IsGoToStudyEnum.NO,
    { next: 'offShelf' },
  ],
];
