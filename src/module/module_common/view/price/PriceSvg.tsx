/*
 * Draws the currency mark from the school's settings in the colour of the price.
 */
import { SvgXml } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface PriceSvgProps {
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** The school's currency mark. */
export function PriceSvg({ color, style }: PriceSvgProps) {
  // Replaces hex fills only, in upper or lower case; a fill of "none" stays.
  const painted = globalStore.configStore.getOtherPriceText().replace(/fill="#[^"]*"/gi, () => `fill="${color}"`);
  return (
    <View style={style}>
      <SvgXml xml={painted} width="100%" height="100%" fill="red" />
    </View>
  );
}
