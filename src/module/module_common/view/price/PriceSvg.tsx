import { lazy, Suspense } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Few schools have a mark of their own. Where its code can't be loaded, the price stands without it. */
const SvgXml = lazy(async () => {
  const drawing = await import('react-native-svg').catch(() => null);
  return { default: drawing?.SvgXml ?? (() => null) };
});

interface PriceSvgProps {
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** The school's currency mark. */
export function PriceSvg({ color, style }: PriceSvgProps) {
  const painted = globalStore.configStore.getOtherPriceText().replace(/fill="#[^"]*"/gi, () => `fill="${color}"`);
  return (
    <View style={style}>
      <Suspense>
        <SvgXml xml={painted} width="100%" height="100%" fill="red" />
      </Suspense>
    </View>
  );
}
