/*
 * Joins a searchable frame with filter panels to a paged list, through one store that belongs to
 * the page. The panels write the day and the time range to the store, and the list takes its query
 * from there. The list is keyed by store.searches, so a changed value mounts a new list instead of
 * adding to the old results.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { today } from '@common/view/calendar/days';
import { MonthView } from '@common/view/calendar/MonthView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { Panel } from '@feature/appointment/store/TeacherListStore';
import { TeacherListFrame } from '@feature/appointment/view/TeacherListFrame';
import { TimeRange } from '@feature/appointment/view/TimeRange';
import { observer } from 'mobx-react-lite';
import { type InviteTeacherQuery, PeriodAppointmentApi } from '../api/PeriodAppointmentApi';
import { PeriodTeacherListStore } from '../store/PeriodTeacherListStore';
import { PeriodAppointmentTeacherItem } from '../view/PeriodAppointmentTeacherItem';

/**
 * Made once outside the component, so each render hands the frame the same array.
 */
const tabs = [
  { panel: Panel.TIME, title: '上课时间', hasArrow: true },
  { panel: Panel.CONDITIONS, title: '筛选', hasArrow: false },
];

/** The teachers whose lessons are paid by lesson hours. */
export const PeriodAppointmentScreen = observer(() => {
  // The store's constructor already calls search(), so nothing here has to start the first one.
  const store = usePageStore(() => new PeriodTeacherListStore());
  return (
    <TeacherListFrame
      title={'period_appointment'.itn()}
      searchPage="periodAppointmentSearch"
      placeholder="搜索约课讲师"
      store={store}
      tabs={tabs}
      timePanel={
        <>
          <MonthView day={store.selectDate || today()} onChange={(day) => store.setDate(day)} />
          <TimeRange title="时间段" store={store} />
        </>
      }
    >
      <RefreshListView
        key={store.searches}
        query={store.query}
        onFetch={(page, query: InviteTeacherQuery) => PeriodAppointmentApi.getSearchList(page, query)}
        onFetchFilters={() => store.getPeriodsTeacherOptions()}
        renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
        placeHolderProps={{ emptyText: '暂无课时约课讲师~' }}
      />
    </TeacherListFrame>
  );
});
