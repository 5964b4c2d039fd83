/*
 * Shows a teacher's lessons for the chosen day under the days of its week. The arrows, the link to
 * today and the days themselves all set the day in the store. The content is keyed by that day's
 * Monday, so a move to another week loads afresh, while another day of the same week filters the
 * lessons already there.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { DayTable } from '@common/view/calendar/DayTable';
import { mondayOf, today } from '@common/view/calendar/days';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PeriodsTeacherDetailStore } from '../store/PeriodsTeacherDetailStore';
import { PeriodsScheduleView } from './PeriodsScheduleView';

/** When a teacher has time, week by week. */
export const LecturerSchedule = observer(({ store }: { store: PeriodsTeacherDetailStore }) => {
  // dates is empty until a week is loaded, and the row of days is left out until then. Days with a
  // lesson are marked and those before today are pale: on 2021-05-12 these are the 10th and 11th.
  // Comparing them as text works because they are written year first with leading zeros.
  const { dates, selectTime, inviteTeacher } = store;
  return (
    <View style={globalStyles.flex}>
      <View style={styles.head}>
        <Text style={styles.month}>{store.curDate}</Text>
        <Touchable hitSlop={10} onPress={() => store.setSelectTime(today())}>
          <Text style={styles.back}>返回今天</Text>
        </Touchable>
        <Touchable accessibilityLabel="上一周" style={styles.arrow} onPress={() => store.turnWeek(-1)}>
          <Picture source={globalImages.module_period_appointment_last_week} style={styles.icon} />
        </Touchable>
        <Touchable accessibilityLabel="下一周" style={styles.arrow} onPress={() => store.turnWeek(1)}>
          <Picture source={globalImages.module_period_appointment_next_week} style={styles.icon} />
        </Touchable>
      </View>
      {/* The lessons of one week never stand under another. */}
      <LoadDataContainerView
        key={mondayOf(selectTime)}
        enableRefresh
        onFetch={() => store.getCourse()}
        onLoadSuccess={(week) => store.setTable(week)}
      >
        {dates.length > 0 && (
          <DayTable
            weeks={[dates]}
            day={selectTime}
            marked={dates.filter((day) => store.lessonsOn(day).length > 0)}
            isPale={(day) => day < today()}
            todayText="今"
            onPress={(day) => store.setSelectTime(day)}
          />
        )}
        <PeriodsScheduleView data={store.lessonsOn(selectTime)} section_price={inviteTeacher.section_price} />
      </LoadDataContainerView>
    </View>
  );
});

/**
 * The arrows are much larger than their icons, 36 by 44 against 10 by 16, to give the finger
 * enough room.
 */
const styles = StyleSheet.create({
  head: { height: 44, paddingLeft: 15, paddingRight: 5, flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  back: { marginRight: 5, fontSize: 13, color: globalColors.mainColor },
  arrow: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 10, height: 16 },
});
