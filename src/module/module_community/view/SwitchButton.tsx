import { isBrowser } from '@common/style/device';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { Animated, View } from 'react-native';

const WIDTH = 44;

const orders = [
  { tab: 'hot', title: '最热' },
  { tab: 'new', title: '最新' },
];

/** Whether the hottest or the newest posts come first. */
export function SwitchButton({ onChange }: { onChange(tab: string): void }) {
  const [chosen, setChosen] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  const choose = (index: number) => {
    if (index === chosen) return;
    setChosen(index);
    Animated.timing(place, { toValue: index, duration: 300, useNativeDriver: !isBrowser }).start();
    onChange(orders[index].tab);
  };
  const translateX = Animated.multiply(place, adapterSize(WIDTH));
  return (
    <View style={styles.pill}>
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      {orders.map(({ tab, title }, index) => (
        <Touchable key={tab} aria-selected={index === chosen} style={styles.option} onPress={() => choose(index)}>
          <Text style={[styles.text, index === chosen && styles.chosen]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { padding: 2, flexDirection: 'row', borderRadius: 14, backgroundColor: globalColors.indicatorTintColor },
  knob: { position: 'absolute', top: 2, left: 2, width: WIDTH, height: 24, borderRadius: 12, backgroundColor: 'white' },
  option: { width: WIDTH, height: 24, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 12, color: globalColors.supportColor },
  chosen: { color: globalColors.titleColor },
});
