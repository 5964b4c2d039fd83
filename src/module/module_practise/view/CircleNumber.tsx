/*
 * Draws a number in the middle of a ring picture. When the number changes, an effect counts from
 * the value last shown to the new one and turns the ring meanwhile. The text is there from the
 * start, and a screen reader gets the final number rather than the steps.
 */
import { StyleSheet, Text } from '@common/ui';
import { glide } from '@common/ui/motion';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

interface CircleNumberProps {
  image: number;
  number?: number;
  text?: string;
}

/**
 * The place is the count of digits: 1234 takes 57, 12345 takes 45, and six digits or more fall
 * back to 38.
 */
const fontSizes = [62, 62, 62, 62, 57, 45];

/** A count in a ring that turns while it changes. */
export function CircleNumber({ image, number = 0, text = '' }: CircleNumberProps) {
  const [shown, setShown] = useState(0);
  // Follows the counter, so a change in the middle of a count goes on from the value reached
  // instead of from 0.
  const from = useRef(0);
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (from.current === number) return;
    const counter = new Animated.Value(from.current);
    counter.addListener(({ value }) => {
      from.current = value;
      setShown(Math.floor(value));
    });
    const spin = (toValue: number, duration: number, easing: (value: number) => number) =>
      glide(turn, { toValue, duration, easing });
    const animation = Animated.parallel([
      glide(counter, { toValue: number, duration: 1500, useNativeDriver: false }),
      Animated.sequence([spin(0.4, 800, Easing.in(Easing.quad)), spin(1, 1200, Easing.out(Easing.quad))]),
    ]);
    // At 1 the ring has made seven full turns (2520 degrees), so going back to 0 cannot be seen. A
    // stopped animation leaves the ring where it is.
    animation.start(({ finished }) => finished && turn.setValue(0));
    return () => animation.stop();
  }, [number, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '2520deg'] });
  return (
    <View accessible accessibilityLabel={`${text}${number}`} style={styles.box}>
      <Animated.Image source={image} style={[styles.ring, { transform: [{ rotate }] }]} />
      <Text style={[styles.number, { fontSize: adapterSize(fontSizes[String(shown).length] ?? 38) }]}>{shown}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 200, height: 200, justifyContent: 'center', alignItems: 'center' },
  ring: { position: 'absolute', width: 200, height: 200 },
  number: { fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 14, color: globalColors.supportColor },
});
