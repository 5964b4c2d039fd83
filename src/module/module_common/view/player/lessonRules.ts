import { isFace, isMultipleClass } from '@common/enum/CourseType';
import type { Lesson, RoomSize } from './Lesson';
import { PlayerHelper } from './PlayerHelper';

/** A press on a lesson, or on the button of one of its two rooms. */
export interface LessonPress {
  lesson: Lesson & { course_type: number; play_type: number; realType(): number };
  /** Empty for a press on the lesson itself. */
  room: RoomSize;
}

/** The recording of a lesson with two teachers plays by the button of a room only. */
export const isRoomMissing = ({ lesson, room }: LessonPress) =>
  !room && PlayerHelper.showPlaybackAboutShuangshi({ ...lesson, course_type: lesson.realType() });

/** The lesson was held, and nothing of it can be watched. */
export const isLessonOver = ({ lesson, room }: LessonPress) =>
  !room &&
  PlayerHelper.showPlayType(lesson.realType()) &&
  PlayerHelper.noPlayBcak(lesson.play_type) &&
  !(isMultipleClass(lesson.course_type) && isFace(lesson.realType()));
