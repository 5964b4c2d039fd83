/*
 * Lists the records of the shared demo store and opens the detail page of the one pressed.
 */
import { Text, Touchable } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import type { TestBean } from '../bean/TestBean';
import { afterDelay } from '../store/afterDelay';

/**
 * Takes the place of a request: two fixed records arrive after 2 seconds.
 */
const fetchRecords = () =>
  afterDelay(2000, [
    { id: 1, name: 'te', age: 0 },
    { id: 2, name: 't2', age: 2 },
  ]);

export const DemoMobxStoreScreen = observer(() => {
  const { demoMapStore } = globalStore;
  return wrapWithSafe(
    <>
      <Text>age is {demoMapStore.getSerialize(1, 'test1').age}</Text>
      <RefreshListView
        openObservable
        mapStore={demoMapStore}
        refreshKeys="testKey"
        onFetch={fetchRecords}
        renderItem={({ item }) => <AgeRow record={item} />}
      />
    </>,
  );
});

/**
 * An observer of its own, because the list calls renderItem outside the screen's render. The age
 * is thus tracked here, and a change redraws just this row.
 */
const AgeRow = observer(({ record }: { record: Pick<TestBean, 'id' | 'age'> }) => (
  <Touchable onPress={() => globalRouter.push('demoDetail', { id: record.id })}>
    <Text>{`  age is:${record.age}`}</Text>
  </Touchable>
));
