import { Picture, StyleSheet, Text } from '@common/ui';
import { QvnDatePicker } from '@common/ui/picker';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { ANY_TIME, TeacherListStore } from '../store/TeacherListStore';

interface TimeRangeProps {
  title: string;
  store: TeacherListStore<object>;
}

/** From when to when on the chosen day. */
export const TimeRange = ({ title, store }: TimeRangeProps) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    <View style={globalStyles.rowItemCenter}>
      <TimeOfDay store={store} end="startTime" hint="开始时间" />
      <Text style={styles.dash}>-</Text>
      <TimeOfDay store={store} end="endTime" hint="结束时间" />
    </View>
  </View>
);

interface TimeOfDayProps {
  store: TeacherListStore<object>;
  end: keyof typeof ANY_TIME;
  hint: string;
}

const TimeOfDay = observer(({ store, end, hint }: TimeOfDayProps) => {
  const time = store.studyTime[end];
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return (
    <QvnDatePicker
      accessibilityLabel={`${hint} ${time}`}
      mode="time"
      value={new Date(2020, 0, 1, hours, minutes)}
      onOk={(chosen) => store.setTime(end, chosen)}
    >
      <View style={styles.field}>
        <Text style={[styles.time, time !== '' && globalStyles.color3]}>{time || hint}</Text>
        <Picture source={globalImages.module_study_course_item_time} style={styles.clock} />
      </View>
    </QvnDatePicker>
  );
});

const styles = StyleSheet.create({
  block: { paddingHorizontal: 18 },
  title: { marginBottom: 10, fontSize: 14, color: globalColors.supportColor },
  dash: { marginHorizontal: 10, color: globalColors.supportColor },
  field: {
    width: 130,
    height: 35,
    paddingHorizontal: 12,
    borderRadius: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: globalColors.backgroundColor,
  },
  time: { fontSize: 14, color: globalColors.supportColor },
  clock: { width: 13, height: 13 },
});
