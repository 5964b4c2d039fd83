/*
 * Puts the tabs of the schedule page above either the lessons or the packages of hours.
 * `store.init` runs inside the loading container and yields the tabs; afterwards `store.tab`,
 * `store.showsPackages` and the store's queries decide what is drawn. The lists do not keep
 * choices themselves: a press changes the store, and the query reaches `onFetch` together with the
 * page number.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet } from '@common/ui';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScheduleApi } from '../api/ScheduleApi';
import { ScheduleStore } from '../store/ScheduleStore';
import { PeriodListView } from '../view/PeriodListView';
import { PeriodSelectTypeView } from '../view/PeriodSelectTypeView';
import { ScheduleListView } from '../view/ScheduleListView';

/** The lessons that the school arranges for the student, and the packages of hours that pay for them. */
export const ScheduleScreen = observer(() => {
  const store = usePageStore(() => new ScheduleStore());
  // `store.tab` is an id, not a position, so it is translated both ways: with the ids 1 and 3, id
  // 3 is at index 1, and a press on index 1 selects 3 again. Without tabs the content still shows.
  const { scheduleTabs: tabs } = store;
  return wrapWithSafe(
    <>
      <HeaderView title={'schedule'.itn()} />
      <LoadDataContainerView onFetch={() => store.init()}>
        {tabs.length > 0 && (
          <HeadPositionTabs
            tabs={tabs.map(({ text }) => text)}
            index={tabs.findIndex(({ id }) => id === store.tab)}
            onTabPress={(index) => store.selectTabs(tabs[index].id)}
          />
        )}
        {store.showsPackages ? <Packages store={store} /> : <Lessons store={store} />}
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The ref lets a row refresh the whole list after a leave. A retry calls `store.init` again only
 * while there are no filters; otherwise they are taken as loaded.
 */
const Lessons = observer(({ store }: { store: ScheduleStore }) => {
  const list = useRef<RefreshListRef<object>>(null);
  return (
    <DropdownMenuWrapper data={store.downTabs}>
      <RefreshListView
        ref={list}
        query={store.query}
        onFetch={(page, query: ScheduleStore['query']) => ScheduleApi.getArrangeList({ page, ...query })}
        renderItem={({ item }) => <ScheduleListView data={item} onLeave={() => list.current?.handlerScrollRefresh()} />}
        placeHolderProps={{
          emptyImage: globalImages.module_common_new_empty,
          imageStyle: styles.empty,
          emptyText: '当前没有排课数据~',
        }}
        onRetryCallBack={() => store.downTabs.tabs.length > 0 || void store.init()}
      />
    </DropdownMenuWrapper>
  );
});

/**
 * The choice of kinds is left out when the store offers none; the list still asks with
 * `periodType`.
 */
const Packages = observer(({ store }: { store: ScheduleStore }) => (
  <>
    {store.packageTabs.length > 0 && (
      <PeriodSelectTypeView
        data={store.packageTabs}
        selected={store.periodType}
        onTabPress={(kind) => store.selectPackages(kind)}
      />
    )}
    <RefreshListView
      query={{ type: store.periodType }}
      onFetch={(page, query: { type: number }) => ScheduleApi.getArrangePeriods({ page, ...query })}
      renderItem={({ item }) => <PeriodListView data={item} />}
    />
  </>
));

const styles = StyleSheet.create({ empty: { width: 290, height: 213 } });
