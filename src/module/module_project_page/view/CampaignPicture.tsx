import type { Picture as PictureKey } from '@common/res/globalImages';
import { isBrowser } from '@common/style/device';
import { ImageBackground, StyleSheet, Touchable } from '@common/ui';
import type { TouchableProps } from '@common/ui/Touchable';
import type { ReactNode } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';

interface CampaignPictureProps {
  source: PictureKey;
  /** The words in the picture that matter, or what a press does. */
  name?: string;
  /** May set a width, and a height where it does not follow from the picture. */
  style?: StyleProp<ViewStyle>;
  /** What lies on the picture. */
  children?: ReactNode;
}

export interface PictureButtonProps
  extends Omit<CampaignPictureProps, 'children'>,
    Omit<TouchableProps, 'style' | 'children' | 'clickEnable'> {
  name: string;
  onPress(): void;
}

/** Browsers get the app's pictures together with their sizes. Those of 2021 round a ratio that is no fraction. */
function ratioOf(source: PictureKey) {
  const { width, height } = isBrowser
    ? (source as unknown as { width: number; height: number })
    : Image.resolveAssetSource(source);
  return `${width} / ${height}`;
}

function placeOf({ source, style }: CampaignPictureProps) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  // Where both are given, phones would still reckon one by the other.
  const isSized = height !== undefined && width !== 'auto';
  return [styles.wide, !isSized && { aspectRatio: ratioOf(source) }, style];
}

/** Of the pages to draw on, where their picture ends above the buttons of a phone. */
export const drawGround = { backgroundColor: '#C4121A' };

/** One of the pictures that a campaign is made of. It keeps its place while it loads. */
export function CampaignPicture({ source, name, style, children }: CampaignPictureProps) {
  const { paddingTop, gap = 0 } = StyleSheet.flatten(style) ?? {};
  return (
    <ImageBackground
      source={source}
      resizeMode="stretch"
      accessibilityLabel={name}
      style={[placeOf({ source, style }), styles.unpadded]}
    >
      {/* Browsers of 2021 add a padding to the height that follows from the picture. */}
      {paddingTop !== undefined && <View style={{ height: paddingTop, marginBottom: -gap }} />}
      {children}
    </ImageBackground>
  );
}

/** The same, to be pressed. */
export const PictureButton = ({ source, name, style, ...props }: PictureButtonProps) => (
  <Touchable {...props} accessibilityLabel={name} activeOpacity={0.8} style={placeOf({ source, style })}>
    <ImageBackground source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />
  </Touchable>
);

const styles = StyleSheet.create({ wide: { width: '100%' }, unpadded: { paddingTop: 0 } });
