import { getWindowWidth, isBrowser } from '@common/style/device';
import { StyleSheet, Text } from '@common/ui';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

const between = (least: number, most: number) => least + Math.round(Math.random() * (most - least));

/** The first laps start together; this is when everyone gets a new pace. */
const NEW_PACE_AFTER = 10_000;

/** Of the same size on every screen, as the width is that they need. */
const letters = { fontSize: 14 };

function BarrageItem({ text }: { text: string }) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = () => {
      place.setValue(0);
      const lap = { toValue: 1, duration: 2 * between(5000, 9000), easing: Easing.linear, isInteraction: false };
      Animated.loop(Animated.timing(place, { ...lap, useNativeDriver: !isBrowser })).start();
    };
    run();
    const timer = setTimeout(run, NEW_PACE_AFTER);
    return () => {
      clearTimeout(timer);
      place.stopAnimation();
    };
  }, [place]);
  const width = getWindowWidth();
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [width, -width] });
  return (
    <Animated.View
      style={[
        styles.item,
        { width: 16 * text.length + 10, transform: [{ translateX }, { translateY: between(0, 10) }] },
      ]}
    >
      <Text style={[styles.text, letters]}>{text}</Text>
    </Animated.View>
  );
}

/** Short texts that drift by without end, one in each row. */
export const BarrageView = ({ list }: { list: string[] }) => (
  <View style={styles.barrage}>
    {list.map((text) => (
      <BarrageItem key={text} text={text} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  barrage: { alignItems: 'center', pointerEvents: 'none' },
  item: { height: 25, borderRadius: 12.5, backgroundColor: '#FFE3EE' },
  text: { lineHeight: 25, textAlign: 'center', color: '#A8265C' },
});
