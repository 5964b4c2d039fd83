/*
 * Lists the teachers of one-to-one lessons below a search bar and two panels, one for the time and
 * one for the conditions. The panels change only the choices in the store; a search turns them
 * into store.query, with which the list fetches its pages. The number of searches is the list's
 * key, so each search starts a new list from the first page.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text } from '@common/ui';
import { DayTable } from '@common/view/calendar/DayTable';
import { today } from '@common/view/calendar/days';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { AppointmentItem } from '@feature/appointment_record/view/AppointmentItem';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AppointmentApi, type TeacherQuery } from '../api/AppointmentApi';
import { OtoListStore } from '../store/OtoListStore';
import { Panel } from '../store/TeacherListStore';
import { weekdays, weekTime } from '../store/weekTime';
import { TeacherListFrame } from '../view/TeacherListFrame';
import { TimeRange } from '../view/TimeRange';

/**
 * The content of the time panel is passed in below, while the store's `conditions` describe that
 * of the other.
 */
const tabs = [
  { panel: Panel.TIME, title: '选择上课时间', hasArrow: true },
  { panel: Panel.CONDITIONS, title: '选择老师条件', hasArrow: true },
];

/** The teachers of one-to-one lessons. */
export const AppointmentScreen = observer(() => {
  // Making the store also starts the first search.
  const store = usePageStore(() => new OtoListStore());
  // Days are compared as text, which works as long as they keep their leading zeros: 2021-05-07
  // comes before 2021-05-12. Days before today are pale and ignore a press; today itself can be
  // chosen.
  return (
    <TeacherListFrame
      title={'appointment'.itn()}
      searchPage="appointment_search"
      placeholder="搜索名师"
      store={store}
      tabs={tabs}
      timePanel={
        <>
          <View style={styles.days}>
            <Text style={styles.title}>日期</Text>
            <DayTable
              weeks={weekTime()}
              weekdays={weekdays}
              day={store.selectTime}
              isPale={(day) => day < today()}
              todayHint="今天"
              onPress={(day) => day >= today() && store.getSetSelectTime(day)}
            />
          </View>
          <TimeRange title="时段" store={store} />
        </>
      }
    >
      <RefreshListView
        key={store.searches}
        enableRefresh={false}
        query={store.query}
        onFetch={(page, query: TeacherQuery) => AppointmentApi.getSearchList(page, query)}
        onFetchFilters={() => store.getOtoCourseOptions()}
        renderItem={({ item }) => <AppointmentItem data={item} />}
        placeHolderProps={{ emptyText: '暂无一对一约课讲师~' }}
      />
    </TeacherListFrame>
  );
});

const styles = StyleSheet.create({
  days: { paddingHorizontal: 8 },
  title: { marginLeft: 10, fontSize: 14, color: globalColors.supportColor },
});
