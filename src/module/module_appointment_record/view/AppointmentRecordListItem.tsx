/*
 * Shows a booked lesson as a card whose contents depend on `status` and on the lesson's own
 * fields. The row is first made into a bean; getHandout and enterRoom open its handout and room,
 * and useLessonActions supplies cancelling and rating. A cancelled lesson shows the time of
 * cancelling in place of the bar, so it offers neither room nor rating; its handout and the
 * teacher's comment can still appear. With CLASSED the bar offers the replay and the rating, with
 * other values the room and the cancelling.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { isWeb } from '@common/style/device';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { AppointmentRecordBean } from '../bean/AppointmentRecordBean';
import { AppointmentRecordStatusEnum as Status } from '../enum/AppointmentEnums';
import { enterRoom, getHandout } from '../store/openLesson';
import { useLessonActions } from './useLessonActions';

interface AppointmentRecordListItemProps {
  /**
   * May lack fields; mapRecord below turns it into the bean that the actions expect.
   */
  data: Partial<AppointmentRecordBean>;
  /**
   * Comes from the caller, not from `data`; it picks the buttons and is also handed to enterRoom
   * as live_status.
   */
  status: Status;
  /**
   * Passed on to useLessonActions, which calls it after cancelling, failed or not, and after
   * rating.
   */
  onRefresh(): void;
}

/** A booked lesson, and what the student can do with it. */
export function AppointmentRecordListItem({ data, status, onRefresh }: AppointmentRecordListItemProps) {
  const lesson = mapRecord(AppointmentRecordBean, data);
  const { id, teacher_id, comment_info } = lesson;
  // A hook, so it must run at each render, above any early return that may be added.
  const { cancel, rate } = useLessonActions(lesson, onRefresh);
  // Hides course_tips too, besides swapping the bar.
  const isCancelled = status === Status.CANCELLED;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <ImageExt source={{ uri: lesson.avatar }} style={styles.avatar} />
        <View style={globalStyles.flex}>
          <Text style={styles.time}>{lesson.course_time}</Text>
          <Text style={styles.teacher}>{`${lesson.nickname}（${lesson.chapter_time}分钟）`}</Text>
        </View>
        {lesson.file_status === 1 && (
          <Touchable hitSlop={10} onPress={() => getHandout(lesson)}>
            <Text style={styles.handout}>{isWeb() ? '查看讲义' : '下载讲义'}</Text>
          </Touchable>
        )}
      </View>
      {!isCancelled && Boolean(lesson.course_tips) && <Text style={styles.tips}>{lesson.course_tips}</Text>}
      {comment_info && (
        <Text style={styles.comment}>
          老师对我的点评：
          {comment_info.content}
        </Text>
      )}
      {isCancelled ? (
        <View style={styles.cancelled}>
          <Picture source={globalImages.module_appointment_record_ic_time} style={styles.clock} />
          <Text style={styles.tips}>{`于${formatTime(lesson.cancel_at, 'yyyy.MM.dd hh:mm')}取消`}</Text>
        </View>
      ) : (
        <View style={styles.bar}>
          <Action
            icon={globalImages.module_appointment_record_ic_concat}
            name="沟通记录"
            onPress={() => globalRouter.push('communicate', { id, teacher_id })}
          />
          <Action
            icon={globalImages.module_appointment_record_ic_enter}
            name={status === Status.CLASSED ? '查看回放' : '进入教室'}
            onPress={() => enterRoom(lesson, status)}
          />
          {status === Status.CLASSED ? (
            <Action
              icon={globalImages.module_appointment_record_ic_cancel}
              name={lesson.is_comment ? '已评价' : '评价老师'}
              onPress={rate}
            />
          ) : (
            <Action icon={globalImages.module_appointment_record_ic_cancel} name="取消约课" onPress={cancel} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Shares the bar's width equally with its neighbours through flex: 1. As a const it may stand
 * below its use, since it is read when a card renders, after the module has loaded.
 */
const Action = ({ icon, name, onPress }: { icon: number; name: string; onPress(): void }) => (
  <Touchable style={styles.action} onPress={onPress}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.actionText}>{name}</Text>
  </Touchable>
);

/**
 * rowGap spaces the blocks, so one left out leaves no hole. The card has no padding at the bottom:
 * the bar reaches its edge, and the cancelled row brings its own 15.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, paddingTop: 15, rowGap: 12, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  time: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  teacher: { marginTop: 6, fontSize: 13, color: globalColors.contentColor },
  handout: { fontSize: 13, color: globalColors.mainColor },
  tips: { fontSize: 12, lineHeight: 18, color: globalColors.supportColor },
  comment: {
    padding: 10,
    borderRadius: 6,
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.contentColor,
    backgroundColor: globalColors.backgroundColor,
  },
  cancelled: { paddingBottom: 15, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  clock: { width: 14, height: 14 },
  bar: { height: 48, flexDirection: 'row', borderTopWidth: 0.5, borderColor: globalColors.splitLine },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 5 },
  icon: { width: 18, height: 18 },
  actionText: { fontSize: 13, color: globalColors.contentColor },
});
