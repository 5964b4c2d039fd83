import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { UPDATE_COURSE_CALENDAR_LIST } from '@common/event/eventNames';
import { mapRecords } from '@common/helper/load/mapRecord';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { Button, StyleSheet, Text } from '@common/ui';
import { secondsOf, today } from '@common/view/calendar/days';
import { MonthView } from '@common/view/calendar/MonthView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { LoadState } from '@common/view/state/LoadState';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CalendarLesson } from '../../bean/CalendarLesson';
import type { StudyCalendarStore } from '../../store/StudyCalendarStore';
import { StudyCalenderListView } from './StudyCalenderListView';

/** A calendar, and the lessons of its chosen day. It stands on a page that scrolls. */
export const StudyCalendarView = observer(({ store }: { store: StudyCalendarStore }) => {
  const { selectDate: day } = store;
  useEffect(() => {
    const listener = EventListenerHelper.addEventListener(UPDATE_COURSE_CALENDAR_LIST, () => store.renew());
    return () => listener.remove();
  }, [store]);
  return (
    <View style={styles.calendar}>
      <MonthView day={day} marked={store.markedDays} onChange={(other) => store.choose(other)} />
      <DayLessons key={day} day={day} load={() => store.source.lessons(secondsOf(day))} />
    </View>
  );
});

const DayLessons = ({ day, load }: { day: string; load(): Promise<object[]> }) => {
  const [lessons, setLessons] = useState<CalendarLesson[]>();
  return (
    <>
      <Text style={styles.head}>
        {day === today() ? '当日课程' : `${day.slice(5, 7)}月${day.slice(8)}号`}
        {lessons && (
          <>
            {'   当天'}
            <Text style={styles.count}>{lessons.length}</Text>节课
          </>
        )}
      </Text>
      <LoadDataContainerView
        refreshKeys={UPDATE_COURSE_CALENDAR_LIST}
        onFetch={load}
        onLoadSuccess={(reply, setLoadState) => {
          setLessons(mapRecords(CalendarLesson, reply));
          if (checkEmpty(reply)) setLoadState(LoadState.Empty);
        }}
        emptyView={NoLessons}
        style={styles.lessons}
      >
        {lessons?.map((lesson, index) => (
          <StudyCalenderListView key={index} data={lesson} />
        ))}
      </LoadDataContainerView>
    </>
  );
};

const NoLessons = observer(() => (
  <View style={styles.empty}>
    {!globalStore.accountStore.isLogin && (
      <Button type="primary" onPress={() => globalStore.accountStore.goLogin()}>
        登录/注册
      </Button>
    )}
    <EmptyStateView
      emptyImage={globalImages.module_common_new_empty}
      imageStyle={styles.picture}
      emptyText="暂无课程安排"
    />
  </View>
));

const styles = StyleSheet.create({
  calendar: { flexGrow: 1 },
  head: {
    marginTop: 12,
    padding: 15,
    fontSize: 15,
    fontWeight: 'bold',
    color: globalColors.titleColor,
    backgroundColor: 'white',
  },
  count: { color: globalColors.mainColor },
  lessons: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', minHeight: 240 },
  picture: { width: 218, height: 160 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
});
