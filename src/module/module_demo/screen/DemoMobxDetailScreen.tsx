/*
 * Shows a record of the shared demo store and lets a button raise its age. As an observer, the
 * screen draws again when a value it read changes.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { TextButton } from '../view/TextButton';

export const DemoMobxDetailScreen = observer((screen: ScreenProps<'demoDetail'>) => {
  const { demoMapStore } = globalStore;
  const id = globalRouter.getParamsByKey(screen, 'id', 0);

  const changeAge = () => {
    // An unknown id ends here, without a change or a toast.
    if (!demoMapStore.has(id)) return;
    const record = demoMapStore.get(id);
    // Assigned directly to the store's record, with no setter needed.
    record.age += 1;
    demoMapStore.saveSerialize({ id: 1, age: record.age + 1 }, 'test1');
    showToast('success');
  };

  return wrapWithSafe(
    <>
      <TextButton text="changeAGe" onPress={changeAge} />
      <TextButton text="back" onPress={() => globalRouter.goBack()} />
      <Text>age is{demoMapStore.get(id).age}</Text>
      <Text>{demoMapStore.get(1).age}</Text>
      <Text> id is{demoMapStore.get(id).name}</Text>
    </>,
  );
});
