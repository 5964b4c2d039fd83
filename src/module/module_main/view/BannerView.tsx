/*
 * Chooses between nothing, a single picture and slides by the number of banners, and gives either
 * view the same height.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { getCoverWidth } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { BannerPicture } from './BannerPicture';
import { BannerSlides } from './BannerSlides';

/**
 * Serves both the padding and the height; if they differed, the ratio would be off. At a cover
 * width of 375, a ratio of 0.4 gives 0.4 * 339 = 135.6.
 */
const MARGIN = 18;

/** `ratio`: the height for a width of 1. */
export const bannerHeight = (ratio: number) => ratio * (getCoverWidth() - 2 * MARGIN);

/** Its height is known before any picture is. */
export function BannerView({ data, ratio }: { data: BannerBean[]; ratio: number }) {
  if (!data.length) return null;
  const height = bannerHeight(ratio);
  return (
    <View style={styles.band}>
      {data.length > 1 ? (
        <BannerSlides data={data} height={height} />
      ) : (
        <BannerPicture data={data[0]} height={height} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ band: { paddingVertical: 5, paddingHorizontal: MARGIN, backgroundColor: 'white' } });
