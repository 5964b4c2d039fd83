import { StyleSheet, Text } from '@common/ui';
import { isStill } from '@common/ui/motion';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Drifting } from './Drifting';

const between = (least: number, most: number) => least + Math.round(Math.random() * (most - least));
const newPace = () => 2 * between(5000, 9000);

/** The first laps start together; this is when everyone gets a new pace. */
const NEW_PACE_AFTER = 10_000;

/** Of the same size on every screen, as the width is that they need. */
const letters = { fontSize: 14 };

function BarrageItem({ text }: { text: string }) {
  const [lap, setLap] = useState(newPace);
  useEffect(() => {
    const timer = setTimeout(() => setLap(newPace()), NEW_PACE_AFTER);
    return () => clearTimeout(timer);
  }, []);
  const wish = (
    <View style={[styles.item, { width: 16 * text.length + 10, transform: [{ translateY: between(0, 10) }] }]}>
      <Text style={[styles.text, letters]}>{text}</Text>
    </View>
  );
  return isStill() ? wish : <Drifting lap={lap}>{wish}</Drifting>;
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
