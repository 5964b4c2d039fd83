import { FaceStatusText, LivePlayStatusText, PlayStatus, TeachingType } from '@common/enum/CourseStatus';
import { isLive, isOto } from '@common/enum/CourseType';
import { getStartAndEndTimeString } from '@common/helper/value/date';
import { StyleSheet } from '@common/ui';
import type { RoomSize } from '@common/view/player/Lesson';
import { hasClassroom } from '@feature/schedule/store/attendance';
import { LessonState, TimedLessonCard } from '@feature/schedule/view/TimedLessonCard';
import type { CalendarLesson } from '../../bean/CalendarLesson';
import { toClassLeave } from '../../store/classLeave';
import { playCalendarLesson } from '../../store/playCalendarLesson';
import { showRefusal } from '../alert/showRefusal';
import { ClassLeave } from '../detail/ClassLeave';
import { RoomReplays } from '../detail/RoomReplays';
import { statePicture } from '../detail/statePicture';
import { CalendarMenu } from './CalendarMenu';

function aboutOf(lesson: CalendarLesson) {
  const { type, classify_name, grade_name, course_title } = lesson;
  if (isOto(lesson.realType())) return lesson.oto_desc;
  return type ? `${classify_name} ${grade_name}` : course_title && `《${course_title}》`;
}

/** The title of a lesson, and what else is known of it. */
function textsOf(lesson: CalendarLesson) {
  const { type, teacher_name } = lesson;
  if (lesson.isMeeting()) return { title: lesson.meeting_name, lines: [lesson.class_teacher_name] };
  return {
    title: (type && lesson.sub_name) || lesson.title,
    lines: [
      aboutOf(lesson),
      type || isOto(lesson.realType()) ? teacher_name : '',
      hasClassroom(lesson) ? `上课教室：${lesson.class_name}` : '',
    ],
  };
}

const askLeave = (lesson: CalendarLesson) =>
  toClassLeave({
    class_id: lesson.class_min_id,
    course_id: lesson.course_basis_id,
    course_periods_id: lesson.periods_id,
    course_title: lesson.course_title,
    period_title: lesson.periods_title,
    is_approve: lesson.is_approve,
  });

/** A lesson of the chosen day. */
export function StudyCalenderListView({ data }: { data: CalendarLesson }) {
  const type = data.realType();
  const status = data.playStatus();
  const statusTexts = isLive(type) || data.isMeeting() ? LivePlayStatusText : FaceStatusText;
  const play = (room?: RoomSize) => showRefusal(playCalendarLesson(data, room));
  return (
    <TimedLessonCard
      {...textsOf(data)}
      clock={globalImages.module_study_calendar_time_icon}
      time={getStartAndEndTimeString(data.start_play, data.end_play)}
      state={
        <LessonState text={statusTexts[status]} image={statePicture(status)} isLive={status === PlayStatus.LOADING} />
      }
      tags={data.type ? [data.class_type === TeachingType.FACE ? '面授' : '直播'] : []}
      menu={<CalendarMenu data={data} />}
      onPress={() => play()}
    >
      <ClassLeave
        leave_status={data.leave_status}
        leave_allow={data.leave_allow}
        containerStyle={styles.leave}
        onLeave={() => askLeave(data)}
      />
      <RoomReplays type={type} big={status} small={data.playStatus('min_live_status')} onPress={play} />
    </TimedLessonCard>
  );
}

const styles = StyleSheet.create({ leave: { marginLeft: 0 } });
