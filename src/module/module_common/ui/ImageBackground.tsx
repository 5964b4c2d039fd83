import { StyleSheet } from '@common/style/ScaledStyleSheet';
import type { ReactNode } from 'react';
import { type ImageProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from './Picture';

interface ImageBackgroundProps extends Pick<ImageProps, 'source' | 'resizeMode' | 'accessibilityLabel'> {
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  children?: ReactNode;
}

/** A picture behind what stands on it, and as large. In browsers the toolkit's keeps a size of its own. */
export const ImageBackground = ({ style, imageStyle, children, ...picture }: ImageBackgroundProps) => (
  <View style={style}>
    <View style={StyleSheet.absoluteFill}>
      <Picture {...picture} style={[styles.whole, imageStyle]} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
