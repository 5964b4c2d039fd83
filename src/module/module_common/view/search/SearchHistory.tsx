/*
 * Shows the store's earlier searches as chips and redraws when that list changes, as it is an
 * observer. A press on a chip's text goes to the caller through `onPress`, while the cross and the
 * button that empties the list act on the store directly. With no searches only the title remains.
 */
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { SearchStore } from './SearchStore';

interface SearchHistoryProps {
  /**
   * The texts of `historySearch` are the chips' React keys, so the list must hold none twice.
   */
  store: SearchStore;
  /**
   * Gets the text just as it was kept. SearchScreen either shows its results or hands it on and
   * closes.
   */
  onPress(text: string): void;
}

/** The searches before, each to repeat or to forget. */
export const SearchHistory = observer(({ store, onPress }: SearchHistoryProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.block}>
    <View style={styles.head}>
      <Text style={styles.title}>历史搜索</Text>
      {store.historySearch.length > 0 && (
        <Touchable accessibilityLabel="清空历史搜索" hitSlop={12} onPress={() => store.deleteAll()}>
          <Picture source={globalImages.module_common_clear} style={styles.clear} />
        </Touchable>
      )}
    </View>
    <View style={styles.chips}>
      {store.historySearch.map((text) => (
        <View key={text} style={styles.chip}>
          <Touchable style={styles.search} onPress={() => onPress(text)}>
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Touchable>
          <Touchable
            accessibilityLabel={`删除${text}`}
            style={styles.delete}
            onPress={() => store.deleteHistorySearchStorage(text)}
          >
            <Picture source={globalImages.module_course_delete_small} style={styles.cross} />
          </Touchable>
        </View>
      ))}
    </View>
  </ScrollView>
));

/**
 * A chip is never wider than the row. Only its text part may shrink, so a long search is cut to
 * one line while the cross keeps its width and stays within reach.
 */
const styles = StyleSheet.create({
  block: { padding: 15 },
  head: { height: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 15, fontWeight: '500', color: globalColors.titleColor },
  clear: { width: 18, height: 18 },
  chips: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    height: 32,
    borderRadius: 16,
    flexDirection: 'row',
    backgroundColor: globalColors.backgroundColor,
  },
  search: { flexShrink: 1, paddingLeft: 14, justifyContent: 'center' },
  text: { fontSize: 13, color: globalColors.contentColor },
  delete: { paddingLeft: 8, paddingRight: 10, justifyContent: 'center' },
  cross: { width: 14, height: 14 },
});
