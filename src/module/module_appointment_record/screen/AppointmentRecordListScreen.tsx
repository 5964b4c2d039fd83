import { refreshList } from '@common/event/refresh';
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { AppointmentRecordApi } from '../api/AppointmentRecordApi';
import type { AppointmentRecordBean } from '../bean/AppointmentRecordBean';
import { AppointmentRecordStatusEnum as Status } from '../enum/AppointmentEnums';
import { AppointmentRecordEmpty } from '../view/AppointmentRecordEmpty';
import { AppointmentRecordListItem } from '../view/AppointmentRecordListItem';

/** All tabs load again: what is cancelled on one appears on another. */
const RECORDS_REFRESH = 'APPOINTMENT_RECORDS_REFRESH';

interface RecordTab {
  title: string;
  type: Status;
  emptyText: string;
}

const tabs: RecordTab[] = [
  { title: '待上课', type: Status.WAIT_FOR_CLASS, emptyText: '还没有待上课记录哦' },
  { title: '已上课', type: Status.CLASSED, emptyText: '还没有上课记录哦' },
  { title: '已取消', type: Status.CANCELLED, emptyText: '还没有取消上课记录哦' },
];

/** The one-to-one lessons that the user has booked. */
export const AppointmentRecordListScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'appointmentRecord'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map((tab) => (
          <AppointmentRecordList key={tab.type} tab={tab} />
        ))}
      </Tabs>
    </>,
  );

function AppointmentRecordList({ tab: { type, emptyText } }: { tab: RecordTab }) {
  return (
    <RefreshListView
      refreshKeys={RECORDS_REFRESH}
      onFetch={(page) => AppointmentRecordApi.getList<Partial<AppointmentRecordBean>>({ page, limit: 10, type })}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => (
        <AppointmentRecordListItem data={item} status={type} onRefresh={() => refreshList(RECORDS_REFRESH)} />
      )}
      placeHolderProps={{
        emptyView: (
          <AppointmentRecordEmpty
            text={emptyText}
            showButton={type !== Status.CANCELLED}
            onPress={() => globalRouter.push('appointment')}
          />
        ),
      }}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 10 } });
