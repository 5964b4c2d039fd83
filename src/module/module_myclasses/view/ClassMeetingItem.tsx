/*
 * Draws one class meeting as a card and leads into its room or its replay. `live_status` decides
 * first, and `qvn_encode_status` counts only once the meeting is over. `stateOf` and `enter` judge
 * by the same two fields, so the words on the card and what a press does have to be changed
 * together.
 */
import { CourseTypeEnum } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { getTimeRange } from '@common/helper/value/date';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { PlayLauncher } from '@common/view/player/PlayLauncher';
import { View } from 'react-native';
import { ClassMeeting, LiveStatus } from '../bean/classRecords';

function stateOf({ live_status, qvn_encode_status }: ClassMeeting): { text: string; picture: number } {
  if (live_status === LiveStatus.PLAYING) {
    return { text: '上课中', picture: globalImages.module_course_ic_course_live_loading };
  }
  // Whatever is neither playing nor finished counts as not begun, also a status the enum does not
  // name.
  if (live_status !== LiveStatus.FINISH) {
    return { text: '未开始', picture: globalImages.module_course_ic_course_status_unstart };
  }
  // From here on the meeting is over: 1 means that a replay can be watched, another value that
  // there is none yet.
  return qvn_encode_status === 1
    ? { text: '回放', picture: globalImages.module_study_play_back_icon }
    : { text: '暂无回放', picture: globalImages.module_course_ic_course_status_end };
}

/** The school decides who may enter, also before the meeting begins. */
function enter({ id: meeting_id, live_status, qvn_encode_status }: ClassMeeting) {
  const type = RoomTypeEnum.CLASSMEETING;
  // A finished meeting without a replay has nothing to play, so the press does nothing. One that
  // has not begun goes on to the player.
  if (live_status === LiveStatus.FINISH && qvn_encode_status !== 1) return;
  if (!isWeb()) return PlayLauncher.playNormalVideoORLive('0', '0', type, '', meeting_id);
  // No course is named here: `course_id` is 0, and `meeting_id` in the query says which meeting is
  // meant.
  return PlayLauncher.webPlay({
    course_id: 0,
    course_type: CourseTypeEnum.SMALL_CLASS,
    query: { type, meeting_id },
  });
}

export function ClassMeetingItem({ data }: { data: Partial<ClassMeeting> }) {
  // Both the drawing and the press work on the mapped record, so they can count on the fields that
  // `data` may lack.
  const meeting = mapRecord(ClassMeeting, data);
  const { text, picture } = stateOf(meeting);
  return (
    <Touchable style={styles.card} onPress={() => enter(meeting)}>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.name}>{meeting.meeting_name}</Text>
        <Picture source={picture} style={styles.sign} />
        <Text style={[styles.text, meeting.live_status === LiveStatus.PLAYING && styles.live]}>{text}</Text>
      </View>
      <Text style={styles.text}>{getTimeRange(meeting.start_time, meeting.end_time)}</Text>
      <Text style={styles.text}>{meeting.teacher_name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, rowGap: 8, borderRadius: 8, backgroundColor: 'white' },
  name: { flex: 1, marginRight: 10, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  sign: { width: 15, height: 15, marginRight: 5 },
  text: { fontSize: 12, color: globalColors.supportColor },
  live: { color: globalColors.mainColor },
});
