/*
 * Asks in a bottom sheet how many questions of each type a paper should have. The store owns
 * everything: whether the sheet is open, the entries with their counts, the sum and the sending.
 * Each entry becomes a SliderBox that reports a new count, which goes to the store under the
 * entry's key. The button at the bottom submits, and both the mask and the sheet's own close
 * action end in store.close().
 */
import { BottomSheet, MeantInput, Modal, StyleSheet, Text } from '@common/ui';
import { QvnSlider } from '@common/view/form/QvnSlider';
import { observer } from 'mobx-react-lite';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { CountEntry, PractiseFreedomStore } from '../../store/PractiseFreedomStore';

/** How many questions the paper gets. */
export const FreeModal = observer(({ store }: { store: PractiseFreedomStore }) => {
  // Taken from the hook rather than read once, so the sheet stays at 70% of the window when its
  // size changes: a height of 800 gives 560.
  const { height } = useWindowDimensions();
  // The sum at the bottom appears only from two entries on, since with a single one it would
  // repeat that entry's count.
  const { listType, showModal } = store;
  return (
    <Modal popup maskClosable visible={showModal} onClose={() => store.close()}>
      <BottomSheet
        title="考试条件"
        style={{ height: height * 0.7 }}
        button={{ text: '开始考试', isBusy: store.sending.isRunning, onPress: () => void store.onSubmit() }}
        onClose={() => store.close()}
      >
        <ScrollView style={globalStyles.flex} keyboardShouldPersistTaps="handled">
          {listType.map((entry) => (
            <SliderBox key={entry.key} item={entry} onChange={(count) => store.changeListType(entry.key, count)} />
          ))}
        </ScrollView>
        {listType.length > 1 && <Text style={styles.sum}>{`共计：${store.chosenCount}道`}</Text>}
      </BottomSheet>
    </Modal>
  );
});

/**
 * The input and the slider both show item.count and report through the same onChange, so neither
 * holds a number of its own that could drift from the other. A count of 0 is shown as an empty
 * field with the placeholder 0, which lets the student type 5 without deleting a zero first.
 * Clearing the field reports 0, because Number('') is 0. The slider ends at totalCount, the figure
 * printed at its right end.
 */
const SliderBox = ({ item, onChange }: { item: CountEntry; onChange(count: number): void }) => (
  <View style={styles.box}>
    <View style={styles.line}>
      <Text style={styles.title}>{item.title}</Text>
      <View style={globalStyles.rowItemCenter}>
        <MeantInput
          meaning="amount"
          accessibilityLabel={`${item.title}数量`}
          keyboardType="numeric"
          value={item.count ? String(item.count) : ''}
          placeholder="0"
          placeholderTextColor={globalColors.supportColor}
          style={styles.input}
          onChangeText={(text) => onChange(Number(text))}
        />
        <Text style={styles.text}>题</Text>
      </View>
    </View>
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.text}>0</Text>
      <View style={styles.slider}>
        <QvnSlider accessibilityLabel={item.title} max={item.totalCount} value={item.count} onChange={onChange} />
      </View>
      <Text style={styles.text}>{item.totalCount}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 15, paddingVertical: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 14, color: globalColors.titleColor },
  input: {
    width: 56,
    height: 30,
    marginRight: 6,
    borderRadius: 4,
    fontSize: 14,
    textAlign: 'center',
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  text: { fontSize: 12, color: globalColors.supportColor },
  slider: { flex: 1, marginHorizontal: 10 },
  sum: { padding: 12, textAlign: 'right', fontSize: 13, color: globalColors.mainColor },
});
