import { isStudyPlayBackEnd } from '@common/enum/CourseStatus';
import { isDoubleTeacher, isFace, isImgTxt, isOto } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { decide } from '@common/helper/value/decide';
import { isWeb } from '@common/style/device';
import type { RoomSize } from '@common/view/player/Lesson';
import { arrangedRoom, PlayerHelper } from '@common/view/player/PlayerHelper';
import { PlayLauncher } from '@common/view/player/PlayLauncher';
import type { CalendarLesson } from '../bean/CalendarLesson';
import { calendarGate, type Refusal } from './playGate';

/** Opens a lesson of the calendar, or the recording of one of its rooms; or answers why not. */
export function playCalendarLesson(lesson: CalendarLesson, room: RoomSize = ''): Refusal | undefined {
  if (room && !isStudyPlayBackEnd(lesson.playStatus(room === 'small' ? 'min_live_status' : 'live_status'))) return;
  const refusal = decide(calendarGate, { course: lesson });
  if (!refusal) open(lesson, room || (isDoubleTeacher(lesson.realType()) ? 'small' : ''));
  return refusal;
}

function open(lesson: CalendarLesson, size: RoomSize) {
  const { id, arrange_id, type, course_basis_id, course_chapter_id } = lesson;
  const course_type = lesson.realType();
  const room = course_chapter_id || lesson.student_times_id;
  if (isWeb() || isImgTxt(course_type) || isFace(course_type)) {
    return PlayerHelper.play(
      {
        ...lesson,
        id: course_chapter_id || id,
        course_type,
        play_type: lesson.playStatus(),
        ...(arrange_id && { appRoom: { chapter_id: room, arrange_id } }),
      },
      { course_type: arrange_id ? ShopTypeEnum.PERIODS_PACKAGE : course_type, course_id: course_basis_id },
      size,
    );
  }
  if (type && !isOto(course_type)) {
    return PlayLauncher.playNormalVideoORLive(String(room), '', arrangedRoom(type), arrange_id);
  }
  if (lesson.isMeeting())
    return PlayLauncher.playNormalVideoORLive(String(room), '', RoomTypeEnum.CLASSMEETING, '', id);
  return PlayerHelper.playNativeVideoORLive({ id: room, course_type, course_basis_id }, size);
}
