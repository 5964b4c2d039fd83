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
  const [size, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    let isCurrent = true;
    Image.getSize(
      uri,
      (width, height) => isCurrent && setSize(sizeOf(width, height)),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return <Picture source={{ uri }} resizeMode="contain" style={[styles.picture, size]} />;
}

const styles = StyleSheet.create({ picture: { marginBottom: 5, borderRadius: 8 } });
