import { useTries } from '@common/helper/failure/tries';
import { useLayoutState } from '@shopify/flash-list';
import { useEffect } from 'react';
import { Image } from 'react-native';

/** Asked for once, so that a picture which scrolls back into sight has its place at once. */
const sizes = new Map<string, { width: number; height: number }>();

/** A picture's own size, once it is known. */
export function usePictureSize(uri: string) {
  const [number, tryLater] = useTries();
  // A list makes room for the picture.
  const [, draw] = useLayoutState(uri);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is another try
  useEffect(() => {
    if (sizes.has(uri)) return;
    let isShown = true;
    const keep = (width: number, height: number) => {
      sizes.set(uri, { width, height });
      if (isShown) draw(`${uri} is known`);
    };
    Image.getSize(uri, keep, tryLater);
    return () => {
      isShown = false;
    };
  }, [uri, draw, number, tryLater]);
  return sizes.get(uri);
}
