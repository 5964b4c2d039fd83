/*
 * Lays the levels out side by side in a strip that scrolls sideways, with a picture for each and a
 * mark on the current one. The first render knows no width and draws no cells. onLayout then
 * stores the measured width, the cells are drawn from it, and the change in content size scrolls
 * the current level into sight.
 */
import type { DistributeLevelBean } from '@common/distribute/distributeBeans';
import { Picture, StyleSheet, Text } from '@common/ui';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

/** How many levels share the width; of more, the current one begins as the last in sight. */
const IN_SIGHT = 4;

interface LevelStripProps {
  levels: DistributeLevelBean[];
  /** -1 while none is known. */
  current: number;
}

export function LevelStrip({ levels, current }: LevelStripProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  // Up to four levels fill the width, and more of them overflow it: at a width of 360, three cells
  // get 120 each and six get 90 each.
  const cell = width / Math.min(levels.length, IN_SIGHT);
  // With six cells of 90 and current 4, x is (4 - 4 + 1) * 90 = 90, which puts cells 1 to 4 in
  // sight. At index 3 x is 0, and below that it is negative, where the first four are in sight
  // without scrolling. It waits for the content size because the cells must exist before the strip
  // can move to them.
  const showCurrent = () => strip.current?.scrollTo({ x: (current - IN_SIGHT + 1) * cell, animated: false });
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={showCurrent}
    >
      {width > 0 &&
        levels.map(({ id, level_name }, index) => (
          <View key={id} style={[styles.level, { width: cell }]}>
            <View style={styles.node}>
              <View style={styles.line} />
              <Picture
                source={nodePicture(index, current)}
                style={[styles.dot, index === current && styles.currentDot]}
              />
            </View>
            <Text numberOfLines={1} style={[styles.name, index === current && styles.currentName]}>
              {level_name}
            </Text>
            {index === current && <Text style={styles.tag}>当前</Text>}
          </View>
        ))}
    </ScrollView>
  );
}

/**
 * With current 2, the indexes 0 and 1 count as before and 3 as after. With -1 no index is equal or
 * lower, so the whole strip shows the picture for after.
 */
function nodePicture(index: number, current: number) {
  if (index === current) return globalImages.module_distribute_ic_level_current;
  return index < current
    ? globalImages.module_distribute_ic_level_before
    : globalImages.module_distribute_ic_level_after;
}

/**
 * The line spans its cell, so the lines of neighbours join into one, and the dot is drawn later
 * and lies on top. The node is as high as the larger dot, which keeps the names level whichever
 * one is current.
 */
const styles = StyleSheet.create({
  strip: { height: 72, marginTop: 20 },
  level: { alignItems: 'center' },
  node: { width: '100%', height: 24, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: globalColors.splitLineDark },
  dot: { width: 16, height: 16 },
  currentDot: { width: 24, height: 24 },
  name: { marginTop: 6, fontSize: 12, color: globalColors.supportColor },
  currentName: { color: globalColors.titleColor },
  tag: {
    marginTop: 2,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 9,
    fontSize: 12,
    color: 'white',
    backgroundColor: globalColors.mainColor,
    transform: [{ scale: 0.75 }],
  },
});
