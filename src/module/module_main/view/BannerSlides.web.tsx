/*
 * Shows the banners as endless slides in the browser, with the same props as the native slides.
 * Each slide is a BannerPicture, which handles its own press.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { Banner, StyleSheet } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { BannerPicture } from './BannerPicture';

/**
 * As an observer it follows isBannerAuto, so the slides can start or stop while they are shown.
 */
export const BannerSlides = observer(({ data, height }: { data: BannerBean[]; height: number }) => (
  <Banner
    infinite
    autoplay={globalStore.indexStore.isBannerAuto}
    autoplayInterval={2000}
    dotStyle={styles.dot}
    dotActiveStyle={styles.current}
    style={{ height }}
  >
    {data.map((banner, index) => (
      <BannerPicture key={index} data={banner} height={height} name={`活动 ${index + 1}/${data.length}`} />
    ))}
  </Banner>
));

const styles = StyleSheet.create({
  dot: { width: 3, height: 3, backgroundColor: '#bbb' },
  current: { backgroundColor: 'white' },
});
