import type { ReactNode } from 'react';
import { type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from './Picture';

interface ImageBackgroundProps extends Pick<ImageProps, 'source' | 'resizeMode'> {
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  children?: ReactNode;
}

/** A picture behind what stands on it, and as large. In browsers the toolkit's keeps a size of its own. */
export const ImageBackground = ({ source, resizeMode, style, imageStyle, children }: ImageBackgroundProps) => (
  <View style={style}>
    <Picture source={source} resizeMode={resizeMode} style={[styles.ground, imageStyle]} />
    {children}
  </View>
);

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
