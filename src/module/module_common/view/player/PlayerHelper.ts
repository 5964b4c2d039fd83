import {
  CourseTypeEnum,
  isAudio,
  isDoubleTeacher,
  isFace,
  isImgTxt,
  isOto,
  isPublic,
  isVideo,
} from '@common/enum/CourseType';
import { ClassLiveStatus, PlayTyepEnum, RoomTypeEnum } from '@common/enum/PlayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { isWeb } from '@common/style/device';
import type { Lesson, LessonCourse, RoomQuery, RoomSize } from './Lesson';
import { type OnVideoReady, PlayLauncher } from './PlayLauncher';

const RECORDED = [
  CourseTypeEnum.VIDEO_CLASS,
  CourseTypeEnum.AUDIO_CLASS,
  CourseTypeEnum.SYSTEM_CLASS,
  CourseTypeEnum.PICTURE_CLASS,
];

/** Where a lesson takes place that the school arranges, by its `ClassLiveStatus`. */
export const arrangedRoom = (type?: number) =>
  type === ClassLiveStatus.OTO_CLASS || type === ClassLiveStatus.OTD_CLASS
    ? RoomTypeEnum.OTOANDOTC
    : RoomTypeEnum.CLASS;

/** What a tap on a lesson opens. */
export class PlayerHelper {
  static play(lesson: Lesson, course: LessonCourse, size: RoomSize = '', onVideoReady?: OnVideoReady) {
    const read = (content: string) => globalRouter.push('studyPictureCourse', { chapter_id: lesson.id, content });
    if (isImgTxt(course.course_type)) return read('');
    if (isFace(course.course_type)) return lesson.content ? read(lesson.content) : undefined;
    if (!isWeb()) return PlayerHelper.playNativeVideoORLive(lesson, size, onVideoReady);
    lesson.play_type ||= lesson.live_status === 1 ? PlayTyepEnum.PLAYING : 0;
    return PlayerHelper.webPlayChoose(lesson, size, course);
  }

  static webPlayChoose(lesson: Lesson, size: RoomSize, { course_type, ...course }: LessonCourse) {
    const course_id = course.course_id || course.id || 0;
    if (isVideo(course_type) || isAudio(course_type)) {
      const { id: chapter_id, periods_title: title } = lesson;
      return globalRouter.push('video', { chapter_id, course_id, title });
    }
    return PlayLauncher.webPlay({
      course_id,
      chapter_id: isPublic(course_type) ? 0 : lesson.id,
      period_id: lesson.period_id || lesson.periods_id,
      play_type: lesson.play_type,
      live_status: lesson.live_status,
      course_type,
      query: PlayerHelper.getParams(lesson, size, course_type),
      appRoom: lesson.appRoom,
    });
  }

  /** The lesson's own type counts: a course may mix several. */
  static playNativeVideoORLive(lesson: Lesson, size: RoomSize = '', onVideoReady?: OnVideoReady) {
    const { id, course_type = 0 } = lesson;
    if (isOto(course_type)) return PlayLauncher.playOTOLiveMedia(String(lesson.course_basis_id || lesson.course_id));
    const [chapterId, periodsId] = isPublic(course_type) ? ['', String(lesson.periods_id || id)] : [String(id), ''];
    const room = size === 'small' ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER;
    return PlayLauncher.playNormalVideoORLive(chapterId, periodsId, room, '', 0, onVideoReady);
  }

  /** The room that a browser asks for. */
  static getParams(lesson: Lesson, size: RoomSize, courseType: number): RoomQuery {
    switch (courseType) {
      case CourseTypeEnum.DOUBLE_TEACHER_CLASS:
        return { type: size === 'big' ? RoomTypeEnum.OTHER : RoomTypeEnum.SMALLROOM };
      case CourseTypeEnum.SMALL_CLASS:
        return { type: RoomTypeEnum.SMALLROOM };
      case ShopTypeEnum.PERIODS_PACKAGE:
        return { type: arrangedRoom(lesson.type), arrange_id: lesson.arrange_id || lesson.id };
      // A class meeting belongs to no course.
      case CourseTypeEnum.ALL:
        return { type: RoomTypeEnum.CLASSMEETING, meeting_id: lesson.id };
      default:
        return { type: RoomTypeEnum.OTHER };
    }
  }

  /** Whether lessons of this type are live at a certain time. */
  static showPlayType(courseType: number) {
    return !RECORDED.includes(courseType);
  }

  /** Whether a lesson is over and cannot be watched again. */
  static noPlayBcak(playType: number) {
    return playType === PlayTyepEnum.STOPPLAY || playType === PlayTyepEnum.NOREPLAY;
  }

  /** Whether a lesson with two teachers can be watched again, so that the student must first choose a room. */
  static showPlaybackAboutShuangshi(lesson: Omit<Lesson, 'id'> = {}) {
    const { course_type = 0, min_class, min_play_type, play_type } = lesson;
    const isSmallOver = min_class === 1 && min_play_type === PlayTyepEnum.REPLAY;
    return isDoubleTeacher(course_type) && (isSmallOver || play_type === PlayTyepEnum.REPLAY);
  }
}
