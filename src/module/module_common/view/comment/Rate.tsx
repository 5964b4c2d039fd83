/*
 * Draws a row of stars, the first ones lit up to the rate. With `readonly` the row is a single
 * image for screen readers; otherwise each star is a button that stores its number as the new rate
 * and reports it through `onGetRate`.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalImages } from '@common/res/globalImages';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { type ImageSourcePropType, type ImageStyle, type StyleProp, View } from 'react-native';

interface RateProps {
  rate: number | string;
  readonly?: boolean;
  starLen?: number;
  starImg?: ImageSourcePropType;
  starImgHover?: ImageSourcePropType;
  starStyle?: StyleProp<ImageStyle>;
  /** Gets the chosen rate, from 1. */
  onGetRate?(rate: number): void;
}

/** A grade in stars, to look at or to choose. */
export function Rate({ readonly, starLen = 5, starStyle, onGetRate, ...props }: RateProps) {
  const { starImg = globalImages.module_common_icon_ques_collect } = props;
  const { starImgHover = globalImages.module_common_icon_ques_collect_hover } = props;
  // Accepts text such as "4.3" as well as numbers. A new rate from the parent takes the place of a
  // chosen one.
  const [rate, setRate] = useGiven(Number(props.rate));
  const choose = (chosen: number) => {
    setRate(chosen);
    onGetRate?.(chosen);
  };
  // Stars count from 0 here, so a rate of 3 lights the indexes 0, 1 and 2. A fraction lights the
  // whole next star: 4.3 lights all five.
  const stars = Array.from({ length: starLen }, (_, index) => (
    <Picture key={index} source={index < rate ? starImgHover : starImg} style={[styles.star, starStyle]} />
  ));
  if (readonly) {
    return (
      <View accessible role="img" aria-label={`${rate}星`} style={styles.row}>
        {stars}
      </View>
    );
  }
  // Index 0 stands for a rate of 1, hence the `index + 1` in label, selection and choice.
  return (
    <View style={styles.row}>
      {stars.map((star, index) => (
        <Touchable
          key={star.key}
          accessibilityLabel={`${index + 1}星`}
          aria-selected={index + 1 === rate}
          onPress={() => choose(index + 1)}
        >
          {star}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { width: 12, height: 12, marginRight: 2 },
});
