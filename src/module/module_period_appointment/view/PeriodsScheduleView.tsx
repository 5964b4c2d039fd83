/*
 * Shows the lessons it is given as rows with a time, a way of teaching and one button. Each lesson
 * is reduced to a label, and that label alone decides whether its button can be pressed and how it
 * looks. Pressing a free one checks the login and then opens the next page with the lesson's data;
 * no request is sent from here.
 */
import { Button, StyleSheet, Text } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { InviteCourseBean } from '../bean/inviteRecords';
import type { TimedLesson } from '../store/PeriodsTeacherDetailStore';

const FREE = '立即预约';

/**
 * The order matters: an expired lesson reads as expired even if this student holds it. Otherwise,
 * with an own id of 7, `user_id` 7 gives 已预约 and 8 gives 约满, while 0 counts as free only if
 * `confirm_at` is 0 too.
 */
function stateOf({ is_expired, user_id, confirm_at }: InviteCourseBean) {
  if (is_expired === 1) return '过期';
  if (user_id === 0 && confirm_at === 0) return FREE;
  return user_id === globalStore.accountStore.userInfo.id ? '已预约' : '约满';
}

interface PeriodsScheduleViewProps {
  data: TimedLesson[];
  /** The lesson hours that one lesson costs. */
  section_price: number;
}

/** The lessons of a day. */
export const PeriodsScheduleView = observer(({ data, section_price }: PeriodsScheduleViewProps) => {
  const book = ({ id, teacher_id, type, start_play, end_play }: InviteCourseBean) => {
    if (!globalStore.accountStore.checkLogin()) return;
    const times = { start_play, end_play };
    // `section_price` is the same for all rows; the other values come from the pressed lesson.
    globalRouter.push('periodsClassAction', { invite_course_id: id, teacher_id, section_price, type, ...times });
  };
  if (data.length === 0) return <EmptyStateView emptyText="暂无约课数据" emptyStyle={styles.empty} />;
  return data.map(({ lesson, time_name }) => {
    const state = stateOf(lesson);
    const isFree = state === FREE;
    return (
      <View key={lesson.id} style={styles.row}>
        <View style={globalStyles.flex}>
          <Text style={styles.time}>{time_name}</Text>
          <Text style={styles.way}>{lesson.type === 1 ? '直播' : '线下面授'}</Text>
        </View>
        <Button
          size="small"
          disabled={!isFree}
          style={[styles.button, isFree && styles.free]}
          fontStyle={isFree ? styles.freeText : styles.text}
          onPress={() => book(lesson)}
        >
          {state}
        </Button>
      </View>
    );
  });
});

const styles = StyleSheet.create({
  empty: { minHeight: 230 },
  row: {
    marginHorizontal: 15,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  time: { fontSize: 15, color: globalColors.titleColor },
  way: { marginTop: 5, fontSize: 12, color: globalColors.supportColor },
  button: { width: 80, paddingHorizontal: 0, borderWidth: 0, backgroundColor: globalColors.backgroundColor },
  text: { color: globalColors.supportColor },
  free: { backgroundColor: globalColors.mainColor },
  freeText: { color: 'white' },
});
