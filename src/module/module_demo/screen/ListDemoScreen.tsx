import { StyleSheet } from '@common/ui';
import { RefreshControl } from '@common/view/list/RefreshControl';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { afterDelay } from '../store/afterDelay';
import { DemoRow } from '../view/DemoRow';
import { TextButton } from '../view/TextButton';

export function ListDemoScreen() {
  const [isFirstChecked, setFirstChecked] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    afterDelay(2000, false).then(setRefreshing);
  };
  return (
    <View style={styles.page}>
      <TextButton text="click" onPress={() => setFirstChecked(true)} />
      <FlatList
        data={[isFirstChecked, false]}
        renderItem={({ item }) => <DemoRow text={String(item)} style={styles.row} />}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, marginTop: 100 }, row: { marginTop: 100 } });
