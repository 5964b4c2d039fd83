/*
 * Draws a row of equally wide tabs with a line under the chosen one. The chosen number comes from
 * `useGiven(index)`; a press sets it here first and then tells the page through `onTabPress`, so
 * the mark need not wait for the page to answer.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TAB_HEIGHT } from './PositionStore';

interface HeadPositionTabsProps {
  /**
   * The titles serve as React keys too, so no two may be equal.
   */
  tabs: string[];
  index: number;
  onTabPress?(index: number): void;
  /** That of the header above, without which phones show no bar. Browsers have no header. */
  opacity?: number;
  /** Marks the catalogue: it has lessons to try. */
  isAudition?: boolean;
  /**
   * Called once per tab without its number, so each tab gets the same addition.
   */
  renderTabOther?(): ReactNode;
}

export function HeadPositionTabs({
  tabs,
  index,
  onTabPress,
  opacity = 1,
  isAudition,
  renderTabOther,
}: HeadPositionTabsProps) {
  const [selected, setSelected] = useGiven(index);

  const press = (tab: number) => {
    setSelected(tab);
    onTabPress?.(tab);
  };

  // Only exactly 0 removes the bar: at 0.5 it is drawn half transparent, and browsers ignore the
  // value. The return stands after the hook, which must run on every drawing.
  if (!isWeb() && opacity === 0) return null;
  return (
    <View role="tablist" style={[styles.bar, { height: TAB_HEIGHT }, !isWeb() && { opacity }]}>
      {tabs.map((text, tab) => (
        <Touchable
          key={text}
          accessibilityRole="tab"
          aria-selected={tab === selected}
          style={styles.tab}
          onPress={() => press(tab)}
        >
          <Text style={[styles.text, tab === selected && styles.selected]}>{text}</Text>
          {tab === selected && <View style={styles.line} />}
          {isAudition && text === '课程目录' && (
            <Picture source={globalImages.module_course_chapter_test} style={styles.badge} />
          )}
          {renderTabOther?.()}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The line and the badge are placed absolutely, so neither shifts the title. The badge begins 32
 * right of the tab's middle: at 94.5 in a tab 125 wide.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white', zIndex: 10 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, color: globalColors.contentColor },
  selected: { color: globalColors.mainColor },
  line: { position: 'absolute', bottom: 0, width: 60, height: 2, backgroundColor: globalColors.mainColor },
  badge: { position: 'absolute', top: 4, left: '50%', marginLeft: 32 },
});
