/*
 * Lays out the entrances five to a row and reports a press with the item and its index. On layout
 * it measures the grid and hands its vertical band to `onPlace`.
 */
import type { NavItem } from '@common/bean/mainBeans';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useRef } from 'react';
import { View } from 'react-native';

interface NavEntranceViewProps {
  data: NavItem[];
  onItemClick(item: NavItem, index: number): void;
  /** From where to where in the window the entrances stand. */
  onPlace(top: number, bottom: number): void;
}

export function NavEntranceView({ data, onItemClick, onPlace }: NavEntranceViewProps) {
  const grid = useRef<View>(null);
  // `onLayout` itself only knows the place within the parent, hence the measuring in the window.
  // The bottom padding is taken off: a grid at 300 with a height of 170 gives 300 to 460.
  const tellPlace = () =>
    grid.current?.measureInWindow((_x, top, _width, height) => onPlace(top, top + height - styles.grid.paddingBottom));
  return (
    <View ref={grid} style={styles.grid} onLayout={tellPlace}>
      {data.map((item, index) => (
        <Touchable key={index} style={styles.entrance} onPress={() => onItemClick(item, index)}>
          <Picture source={{ uri: item.nav_img }} style={styles.icon} />
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 10, backgroundColor: 'white' },
  entrance: { width: '20%', paddingTop: 14, alignItems: 'center' },
  icon: { width: 44, height: 44 },
  name: { marginTop: 6, fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
});
