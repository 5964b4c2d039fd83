import { StyleSheet, Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { fetchMenu } from '../store/menu';
import { DemoRow } from '../view/DemoRow';

export const ListScreen = () => (
  <>
    <RefreshListView onFetch={fetchMenu} renderItem={({ item }) => <DemoRow text={item.title} />} />
    <View style={styles.row}>
      <View style={styles.blue} />
      <View style={styles.red} />
      <Text>Hello World!</Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 100, padding: 20 },
  blue: { flex: 0.3, backgroundColor: 'blue' },
  red: { flex: 0.5, backgroundColor: 'red' },
});
