import { useTries } from '@common/helper/failure/tries';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import type { SyntheticEvent } from 'react';
// @ts-expect-error Only the browser's half of the toolkit has it.
import { unstable_createElement as createElement, type ImageProps } from 'react-native';
import { BLANK, tendPicture } from './web/waitingPictures';

const FITS = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};

/**
 * What is out of sight waits until somebody scrolls towards it. Browsers without `scrollMargin` would wait until it is
 * in sight, and show rows and slides empty at first.
 */
const loading = 'scrollMargin' in (globalThis.IntersectionObserver?.prototype ?? {}) ? 'lazy' : 'eager';

// Whoever comes back from a cashier finds the page as it was left. What was on its way then has ended without a word,
// and Safari draws a frame in its place.
globalThis.addEventListener?.('pageshow', ({ persisted }) => {
  if (!persisted) return;
  for (const image of document.images) if (image.complete && !image.naturalWidth) image.setAttribute('src', image.src);
});

const tendNew = (picture: HTMLImageElement | null) => picture && tendPicture(picture);

/** The browser's own picture: the toolkit's draws three times and measures itself for each one that it shows. */
export function Picture({ source, resizeMode, accessibilityLabel = '', style, onError }: ImageProps) {
  // The app's own pictures bring their size.
  const { uri, width, height } = (source ?? {}) as { uri?: string; width?: number; height?: number };
  const [number, tryLater] = useTries();
  return createElement('img', {
    // A row that is used again must not show its former picture until the new one is there.
    key: `${number} ${uri}`,
    ref: tendNew,
    loading,
    src: uri || BLANK,
    alt: accessibilityLabel,
    draggable: false,
    onError(event: SyntheticEvent<HTMLImageElement>) {
      // A site may forbid pictures within the page, and this one would fail for ever.
      if (event.currentTarget.getAttribute('src') === BLANK) return;
      event.currentTarget.src = BLANK;
      tryLater();
      onError?.(event as any);
    },
    style: [styles.picture, { width, height }, resizeMode && { objectFit: FITS[resizeMode] }, style],
  });
}

const styles = StyleSheet.create({
  picture: {
    // Like every view of the toolkit it covers those that stand before it.
    position: 'relative',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
    objectFit: 'cover',
    // Whoever selects text would paint it blue.
    userSelect: 'none',
  },
});
