import { NativeAction } from '@common/host/NativeAction';
import { StyleSheet, Tabs, Text } from '@common/ui';
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';

const tabs = [{ title: '1st' }, { title: '2nd Tab' }, { title: '3rd Tab12' }];
const items = ['First', 'Second', 'Third', 'First', 'Second', 'Third'].map((word, i) => ({
  id: `item${i}`,
  title: `${word} Item`,
}));

export function TabsDemoScreen() {
  // On every drawing.
  useEffect(() => {
    NativeAction.nativeLinkToAppPage();
    NativeAction.appLinkToMainSuccess();
  });
  return (
    <View style={styles.page}>
      <Tabs tabs={tabs}>
        {tabs.map(({ title }) => (
          <FlatList
            key={title}
            data={items}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <Text style={styles.item}>{item.title}</Text>}
          />
        ))}
      </Tabs>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 80 },
  item: { marginVertical: 8, marginHorizontal: 16, padding: 20, fontSize: 32, backgroundColor: 'pink' },
});
