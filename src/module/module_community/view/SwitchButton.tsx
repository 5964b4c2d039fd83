/*
 * Draws a pill with two options and a white knob that glides under the chosen one. A press on the
 * other option changes the state, starts the glide and reports the attrVal at once, without
 * waiting for the animation.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { glide } from '@common/ui/motion';
import { useState } from 'react';
import { Animated, View } from 'react-native';

interface Option {
  /**
   * Reported on a change and used as the React key, so the two options need different ones.
   */
  attrVal: string;
  title: string;
}

interface SwitchButtonProps {
  leftItem?: Option;
  rightItem?: Option;
  onChange(attrVal: string): void;
}

const WIDTH = 44;

/** Two options, one of which holds; first the left one. */
export function SwitchButton({
  leftItem = { attrVal: 'hot', title: '最热' },
  rightItem = { attrVal: 'new', title: '最新' },
  onChange,
}: SwitchButtonProps) {
  // An index, 0 or 1. The first choice is not reported, so the caller has to start from the left
  // option itself.
  const [chosen, setChosen] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  const choose = (index: number, { attrVal }: Option) => {
    if (index === chosen) return;
    setChosen(index);
    glide(place, { toValue: index, duration: 300 }).start();
    onChange(attrVal);
  };
  // The place runs from 0 to 1, so the knob travels from 0 to one scaled option width.
  const translateX = Animated.multiply(place, adapterSize(WIDTH));
  return (
    <View style={styles.pill}>
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      {[leftItem, rightItem].map((option, index) => (
        <Touchable
          key={option.attrVal}
          aria-selected={index === chosen}
          style={styles.option}
          onPress={() => choose(index, option)}
        >
          <Text style={[styles.text, index === chosen && styles.chosen]}>{option.title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * An option takes 44 - 20 = 24 in the layout; with 2 of padding on both sides the pill is 28 high,
 * and the knob's 24 fits inside.
 */
const styles = StyleSheet.create({
  pill: { padding: 2, flexDirection: 'row', borderRadius: 14, backgroundColor: globalColors.indicatorTintColor },
  knob: { position: 'absolute', top: 2, left: 2, width: WIDTH, height: 24, borderRadius: 12, backgroundColor: 'white' },
  // Fingers need more than the pill's height.
  option: { width: WIDTH, height: 44, marginVertical: -10, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 12, color: globalColors.supportColor },
  chosen: { color: globalColors.titleColor },
});
