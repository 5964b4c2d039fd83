/*
 * Lists the store's hints and hands the title of a pressed one to `searchPress`. Each title is
 * split at the typed text, which is put back in red between the parts: 高等数学与线性代数学 split at 数学
 * gives 高等, 与线性代 and an empty end, so two red pieces.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import type { SearchStore } from './SearchStore';

/** Titles that hold the typed text, over the dimmed page. */
export const KeywordListView = observer(({ store }: { store: SearchStore }) => (
  <View style={StyleSheet.absoluteFill}>
    <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
      {store.searchList.map(({ title }, i) => (
        <Touchable key={i} style={styles.row} onPress={() => store.searchPress(title)}>
          <Text numberOfLines={1} style={styles.text}>
            {title.split(store.searchText).map((part, j) => (
              <Fragment key={j}>
                {j > 0 && <Text style={styles.found}>{store.searchText}</Text>}
                {part}
              </Fragment>
            ))}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
    <View style={styles.rest} />
  </View>
));

/**
 * The list does not grow, so a few hints take only their rows' height and `rest` dims what remains
 * below.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, backgroundColor: 'white' },
  row: { height: 40, paddingHorizontal: 15, justifyContent: 'center' },
  text: { fontSize: 14, color: globalColors.titleColor },
  found: { color: 'red' },
  rest: { flex: 1, backgroundColor: 'rgba(0,0,0,0.2)' },
});
