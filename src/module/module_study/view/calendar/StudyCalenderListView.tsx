import { FaceStatusText, LivePlayStatusText, PlayStatus, TeachingType } from '@common/enum/CourseStatus';
import { isLive, isOto } from '@common/enum/CourseType';
import { getStartAndEndTimeString } from '@common/helper/date';
import { StyleSheet, Text, Touchable } from '@common/ui';
import type { RoomSize } from '@common/view/player/Lesson';
import { hasClassroom } from '@feature/schedule/store/attendance';
import { Image, View } from 'react-native';
import type { CalendarLesson } from '../../bean/CalendarLesson';
import { toClassLeave } from '../../store/classLeave';
import { playCalendarLesson } from '../../store/playCalendarLesson';
import { showRefusal } from '../alert/showRefusal';
import { ClassLeave } from '../detail/ClassLeave';
import { RoomReplays } from '../detail/RoomReplays';
import { statePicture } from '../detail/statePicture';
import { CalendarMenu } from './CalendarMenu';

function titleOf(lesson: CalendarLesson) {
  if (lesson.isMeeting()) return lesson.meeting_name;
  return (lesson.type && lesson.sub_name) || lesson.title;
}

function aboutOf(lesson: CalendarLesson) {
  const { type, classify_name, grade_name, course_title } = lesson;
  if (lesson.isMeeting()) return '';
  if (isOto(lesson.realType())) return lesson.oto_desc;
  return type ? `${classify_name} ${grade_name}` : course_title && `《${course_title}》`;
}

function teacherOf(lesson: CalendarLesson) {
  if (lesson.isMeeting()) return lesson.class_teacher_name;
  return lesson.type || isOto(lesson.realType()) ? lesson.teacher_name : '';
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
  const state = data.playStatus();
  const stateTexts = isLive(type) || data.isMeeting() ? LivePlayStatusText : FaceStatusText;
  const classroom = !data.isMeeting() && hasClassroom(data) ? `上课教室：${data.class_name}` : '';
  const play = (room?: RoomSize) => showRefusal(playCalendarLesson(data, room));
  return (
    <View style={styles.card}>
      <Touchable style={styles.lesson} onPress={() => play()}>
        <View style={globalStyles.rowItemCenter}>
          <Image source={globalImages.module_study_calendar_time_icon} style={styles.icon} />
          <Text style={styles.time}>{getStartAndEndTimeString(data.start_play, data.end_play)}</Text>
        </View>
        <View style={globalStyles.rowItemCenter}>
          {data.type > 0 && <Text style={styles.chip}>{data.class_type === TeachingType.FACE ? '面授' : '直播'}</Text>}
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(data)}
          </Text>
          <Image source={statePicture(state)} style={styles.icon} />
          <Text style={[styles.text, state === PlayStatus.LOADING && { color: globalColors.mainColor }]}>
            {stateTexts[state]}
          </Text>
        </View>
        {[aboutOf(data), teacherOf(data), classroom].map(
          (line, index) =>
            line.trim() !== '' && (
              <Text key={index} style={styles.text}>
                {line}
              </Text>
            ),
        )}
      </Touchable>
      <CalendarMenu data={data} />
      <RoomReplays type={type} big={state} small={data.playStatus('min_live_status')} onPress={play} />
      <ClassLeave
        leave_status={data.leave_status}
        leave_allow={data.leave_allow}
        containerStyle={styles.leave}
        onLeave={() => askLeave(data)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 1, paddingBottom: 14, paddingHorizontal: 15, backgroundColor: 'white' },
  lesson: { paddingTop: 14, rowGap: 8 },
  icon: { width: 15, height: 15, marginRight: 5 },
  time: { fontSize: 13, color: globalColors.contentColor },
  chip: {
    marginRight: 6,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: globalColors.mainColor2,
    fontSize: 11,
    color: globalColors.mainColor2,
  },
  title: { flex: 1, marginRight: 10, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
  leave: { marginLeft: 0 },
});
