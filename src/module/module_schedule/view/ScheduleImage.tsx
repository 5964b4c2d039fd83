import { useTries } from '@common/helper/tries';
import { Picture, StyleSheet } from '@common/ui';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

const LONGEST = 279;

/** In its own size, or as large as a message can be. */
export function sizeOf(width: number, height: number) {
  const scale = Math.min(1, LONGEST / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}

export function ScheduleImage({ img_url: uri }: { img_url: string }) {
  const [number, tryLater] = useTries();
  const [size, setSize] = useState({ width: 0, height: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is another try
  useEffect(() => {
    let isCurrent = true;
    Image.getSize(uri, (width, height) => isCurrent && setSize(sizeOf(width, height)), tryLater);
    return () => {
      isCurrent = false;
    };
  }, [uri, number, tryLater]);
  return <Picture source={{ uri }} resizeMode="contain" style={[styles.picture, size]} />;
}

const styles = StyleSheet.create({ picture: { marginBottom: 5, borderRadius: 8 } });
