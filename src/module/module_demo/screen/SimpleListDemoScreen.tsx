import { StyleSheet, Text, Touchable } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import { afterDelay } from '../afterDelay';
import { DemoRow } from '../view/DemoRow';

const rows = Array<number>(20).fill(0);

export function SimpleListDemoScreen() {
  const [number, setNumber] = useState(1);
  return wrapWithSafe(
    <>
      <Text style={styles.text}>{number}</Text>
      <Touchable onPress={() => setNumber(number + 1)}>
        <Text style={styles.text}>add</Text>
      </Touchable>
      <RefreshListView
        enableRefresh={false}
        onFetch={() => afterDelay(1500, rows)}
        renderItem={({ index }) => <DemoRow text={index} />}
      />
    </>,
  );
}

const styles = StyleSheet.create({ text: { padding: 5, fontSize: 15 } });
