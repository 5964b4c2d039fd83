import { StyleSheet } from '@common/style/ScaledStyleSheet';
// @ts-expect-error Only the browser's half of the toolkit has it.
import { unstable_createElement as createElement, type ImageProps } from 'react-native';

const FITS = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};

/** The browser's own picture: the toolkit's draws three times and measures itself for each one that it shows. */
export function Picture({ source, resizeMode, accessibilityLabel = '', style, onError }: ImageProps) {
  const { uri } = source as { uri?: string };
  return createElement('img', {
    // A row that is used again must not show its former picture until the new one is there.
    key: uri,
    src: uri,
    alt: accessibilityLabel,
    draggable: false,
    onError,
    style: [styles.picture, resizeMode && { objectFit: FITS[resizeMode] }, style],
  });
}

// Like every view of the toolkit it covers those that stand before it.
const styles = StyleSheet.create({ picture: { position: 'relative', flexShrink: 0, objectFit: 'cover' } });
