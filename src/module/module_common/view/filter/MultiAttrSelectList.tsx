import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type FilterGroup, textOf } from './FilterTab';

interface MultiAttrSelectListProps {
  data: FilterGroup[];
  /** The option chosen in each group, -1 for none. */
  selectIndex?: number[];
  contentWidth?: number;
  itemLeftRightMargin?: number;
  itemSpace?: number;
  columns?: number;
  itemTopMargin?: number;
  onResetCallBack?(): void;
  onConfirmCallBack?(selectIndex: number[]): void;
}

/** Choices count once they are confirmed. */
export function MultiAttrSelectList({ data, selectIndex, columns = 2, ...props }: MultiAttrSelectListProps) {
  const none = data.map(() => -1);
  const [chosen, setChosen] = useState(selectIndex?.length === data.length ? selectIndex : none);
  const toggle = (group: number, option: number) =>
    setChosen(chosen.map((old, i) => (i !== group ? old : old === option ? -1 : option)));

  const isAboveTabBar = useContext(NavigationContext)?.getState().type === 'tab';
  const homeIndicator = useContext(SafeAreaInsetsContext)?.bottom;
  const width = adapterSize(props.contentWidth ?? 300);
  const margin = adapterSize(props.itemLeftRightMargin ?? 18);
  const space = adapterSize(props.itemSpace ?? 6);
  const chip = {
    // Rounded down, or the last one of a line would not fit.
    width: Math.floor((width - 2 * margin - space * (columns - 1)) / columns),
    marginTop: adapterSize(props.itemTopMargin ?? 10),
  };
  return (
    <View style={[styles.panel, { width }]}>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {data.map((group, i) => (
          <View key={i}>
            <Text style={styles.title}>{textOf(group)}</Text>
            <View style={[styles.chips, { paddingHorizontal: margin, columnGap: space }]}>
              {group.children?.map((option, j) => {
                const isChosen = chosen[i] === j;
                return (
                  <Touchable
                    key={j}
                    aria-selected={isChosen}
                    style={[styles.chip, chip, isChosen && styles.chosen]}
                    onPress={() => toggle(i, j)}
                  >
                    <Text numberOfLines={1} style={[styles.chipText, isChosen && styles.chosenText]}>
                      {textOf(option)}
                    </Text>
                  </Touchable>
                );
              })}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.bar, !isAboveTabBar && { paddingBottom: homeIndicator }]}>
        <Touchable
          style={styles.button}
          onPress={() => {
            setChosen(none);
            props.onResetCallBack?.();
          }}
        >
          <Text style={styles.resetText}>{itnFormat('reset')}</Text>
        </Touchable>
        <Touchable style={[styles.button, styles.confirm]} onPress={() => props.onConfirmCallBack?.(chosen)}>
          <Text style={styles.confirmText}>{itnFormat('confirm')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  list: { flex: 1, backgroundColor: 'white' },
  content: { paddingTop: 12, paddingBottom: 30, rowGap: 10 },
  title: { marginLeft: 18, fontSize: 14, color: globalColors.supportColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    height: 35,
    paddingHorizontal: 4,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: '#FFEFEB' },
  chipText: { fontSize: 14, color: globalColors.contentColor },
  chosenText: { color: globalColors.mainColor },
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: '#e6e6e6',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  button: { flex: 1, height: 44, justifyContent: 'center', alignItems: 'center' },
  resetText: { fontSize: 14, color: globalColors.titleColor },
  confirm: { backgroundColor: globalColors.mainColor },
  confirmText: { fontSize: 14, color: 'white' },
});
