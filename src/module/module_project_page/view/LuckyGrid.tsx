import type { Picture as PictureKey } from '@common/res/globalImages';
import { Picture, StyleSheet, Text } from '@common/ui';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Lottery } from '../store/LuckStore';
import { PictureButton } from './CampaignPicture';

interface LuckyGridProps {
  /** Up to eight, row by row around the middle. One without a picture shows its name. */
  prizes: { price_name: string; price_image?: string; color?: string }[];
  /** Its width and height, in points. */
  size: number;
  /** The picture of the button in the middle. */
  button: PictureKey;
  /** The button was pressed; the light waits for `play`. */
  onStart(): void;
  /** The light rests on the prize at this place, as it was told. */
  onEnd(place: number): void;
  ref: Ref<Lottery>;
}

/** The places of the prizes in the order in which the light visits them. */
const ROUND = [0, 1, 2, 4, 7, 6, 5, 3];

/** Milliseconds on each prize, and how much longer on each of the last ones. */
const STEP = 70;
const SLOWER = 35;
const SLOW_STEPS = 8;

/** A light that runs around the prizes. What it rests on, is won. */
export function LuckyGrid({ prizes, size, button, onStart, onEnd, ref }: LuckyGridProps) {
  /** Not its place: that may show another prize by now. */
  const [lit, setLit] = useState<LuckyGridProps['prizes'][number]>();
  const [isRunning, setRunning] = useState(false);
  const position = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // They may change while the light runs.
  const shown = useRef(prizes);
  shown.current = prizes;
  const round = ROUND.filter((place) => place < prizes.length);
  const run = (left: number) => {
    position.current = (position.current + 1) % round.length;
    const place = round[position.current];
    setLit(shown.current[place]);
    if (left > 0) {
      timer.current = setTimeout(() => run(left - 1), STEP + SLOWER * Math.max(0, SLOW_STEPS - left));
      return;
    }
    setRunning(false);
    onEnd(place);
  };
  useImperativeHandle(ref, () => ({
    play() {
      if (!round.length) return;
      setRunning(true);
      run(Number.POSITIVE_INFINITY);
    },
    stop(place) {
      clearTimeout(timer.current);
      if (place !== undefined)
        return run(((round.indexOf(place) - position.current + round.length) % round.length) + round.length - 1);
      setRunning(false);
      setLit(undefined);
    },
  }));

  const cell = { width: size / 3, height: size / 3 };
  const cells = prizes.map(({ price_name, price_image, color }, place) => (
    <View key={place} style={[cell, styles.cell]}>
      <View style={[styles.prize, color && { backgroundColor: color }, prizes[place] === lit && styles.lit]}>
        {price_image ? (
          <Picture accessibilityLabel={price_name} source={{ uri: price_image }} style={styles.picture} />
        ) : (
          <Text style={styles.name}>{price_name}</Text>
        )}
      </View>
    </View>
  ));
  const start = (
    <View key="start" style={[cell, globalStyles.center]}>
      <PictureButton source={button} name="开始抽奖" style={styles.start} onPress={() => !isRunning && onStart()} />
    </View>
  );
  // The button stays in the middle also before the prizes are there.
  const before = [0, 1, 2, 3].map((place) => cells[place] ?? <View key={place} style={cell} />);
  return <View style={[styles.grid, { width: size, height: size }]}>{[...before, start, ...cells.slice(4)]}</View>;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  cell: { padding: 4 },
  start: { width: 'auto', height: '100%' },
  prize: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 8,
    backgroundColor: '#fff3dc',
  },
  lit: { borderColor: '#DF1B1B', backgroundColor: '#ffd099' },
  picture: { width: '90%', height: '90%' },
  name: { fontSize: 12, color: '#a70c1b' },
});
