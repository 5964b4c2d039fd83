/*
 * Shows a picture of a message without enlarging it, and with no area until its size is known.
 */
import { Picture, StyleSheet } from '@common/ui';
import { usePictureSize } from '@common/view/image/usePictureSize';

const LONGEST = 279;

/** In its own size, or as large as a message can be. */
export function sizeOf(width: number, height: number) {
  // A picture of 558 by 279 is halved to 279 by 139.5; one of 100 by 50 keeps scale 1.
  const scale = Math.min(1, LONGEST / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}

export function ScheduleImage({ img_url: uri }: { img_url: string }) {
  const own = usePictureSize(uri);
  const size = own ? sizeOf(own.width, own.height) : { width: 0, height: 0 };
  return <Picture source={{ uri }} resizeMode="contain" style={[styles.picture, size]} />;
}

const styles = StyleSheet.create({ picture: { marginBottom: 5, borderRadius: 8 } });
