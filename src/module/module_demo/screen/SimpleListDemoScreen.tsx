import { Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import { afterDelay } from '../store/afterDelay';
import { DemoRow } from '../view/DemoRow';
import { TextButton } from '../view/TextButton';

const rows = Array<number>(20).fill(0);

export function SimpleListDemoScreen() {
  const [number, setNumber] = useState(1);
  return wrapWithSafe(
    <>
      <Text>{number}</Text>
      <TextButton text="add" onPress={() => setNumber(number + 1)} />
      <RefreshListView
        enableRefresh={false}
        onFetch={() => afterDelay(1500, rows)}
        renderItem={({ index }) => <DemoRow text={index} />}
      />
    </>,
  );
}
