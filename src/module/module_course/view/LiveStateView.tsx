/*
 * Shows the teacher of a live lesson, a coloured chip with its state and a line with its time. The
 * state comes from comparing both times with the server's clock, and one entry of the states table
 * then supplies the words, colours, icon and time pattern together. Without a state only the
 * teacher's name can remain.
 */
import { schoolTime } from '@common/helper/value/date';
import { TimeManager } from '@common/network/TimeManager';
import { GradientView, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/**
 * The constant types keep each icon a literal key of globalImages; the colours become readonly by
 * this and are copied into a new array for the gradient.
 */
const states = {
  LiveUnStart: {
    text: ' 未开始',
    colors: ['#24CAF3', '#40E2DC'],
    icon: 'module_course_ic_live_un_start',
    timeLine: 'MM月dd日 hh:mm开始直播',
  },
  LiveLoading: {
    text: ' 直播中',
    colors: ['#f8a637', '#edbc40'],
    icon: 'module_course_ic_live_inprogress',
    timeLine: 'MM月dd日 hh:mm正在直播',
  },
  LiveEnd: {
    text: ' 已结束',
    colors: ['#b3b3b3', '#b3b3b3'],
    icon: 'module_course_ic_live_end',
    timeLine: 'MM月dd日 hh:mm结束直播',
  },
} as const;

/** A lesson without both times has no state. */
function stateOf(start: number, end: number) {
  // A time of 0 counts as missing.
  if (!start || !end) return undefined;
  // A wrong clock on the device does not shift the state. It is read at each drawing, and no timer
  // here redraws the chip when a lesson begins.
  const now = TimeManager.getInstance().getServerTimeSec();
  if (now < start) return states.LiveUnStart;
  // Both ends belong to the lesson: from 1000 to 2000, the second 999 is before it, 1000 and 2000
  // are live, and 2001 is over.
  return now <= end ? states.LiveLoading : states.LiveEnd;
}

interface LiveStateViewProps {
  teacherName?: string;
  /** In seconds, as the end. */
  start_play_date: number;
  end_play_date: number;
}

/** Who teaches a live lesson, whether it runs, and when. */
export function LiveStateView({ teacherName, start_play_date, end_play_date }: LiveStateViewProps) {
  // Compared by identity with states.LiveEnd below, so stateOf must return the table's own entries
  // and not copies.
  const state = stateOf(start_play_date, end_play_date);
  return (
    <>
      <View style={globalStyles.rowItemCenter}>
        {Boolean(teacherName) && (
          <Text numberOfLines={1} style={styles.teacher}>
            {teacherName}
          </Text>
        )}
        {state && (
          <GradientView colors={[...state.colors]} angle={270} style={styles.chip}>
            <Picture source={globalImages[state.icon]} style={styles.icon} />
            <Text style={styles.state}>{state.text}</Text>
          </GradientView>
        )}
      </View>
      {state && (
        <Text style={styles.time}>
          {schoolTime(state === states.LiveEnd ? end_play_date : start_play_date, state.timeLine)}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  teacher: { maxWidth: 75, marginRight: 6, fontSize: 13, color: globalColors.contentColor },
  chip: { height: 17, paddingHorizontal: 6, borderRadius: 9, ...globalStyles.rowItemCenter },
  icon: { width: 9, height: 9 },
  state: { fontSize: 11, color: 'white' },
  time: { marginTop: 5, fontSize: 11, color: globalColors.supportColor },
});
