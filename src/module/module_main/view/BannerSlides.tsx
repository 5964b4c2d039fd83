/*
 * Shows several banners in a native slide view, which receives only the picture addresses and
 * reports a press by position; the banner itself is then found in `data`.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { nativeView } from '@common/host/nativeView';
import { isIOS } from '@common/style/device';
import type { NativeSyntheticEvent, ViewProps } from 'react-native';
import { openBanner } from '../store/openBanner';

interface RCTBannerViewProps extends ViewProps {
  /** The pictures' addresses, as JSON text. */
  data: string;
  /**
   * The position counts within the list of addresses, so that list must keep the order and length
   * of `data`. A position outside it does nothing.
   */
  onItemClick(event: NativeSyntheticEvent<{ position: number }>): void;
}

/** The phone's own slides. */
const RCTBannerView = nativeView<RCTBannerViewProps>(isIOS() ? 'RNTScrollBannerView' : 'RCTBannerManager');

export const BannerSlides = ({ data, height }: { data: BannerBean[]; height: number }) => (
  <RCTBannerView
    data={JSON.stringify(data.map(({ banner_img }) => banner_img))}
    style={{ height }}
    onItemClick={({ nativeEvent }) => data[nativeEvent.position] && openBanner(data[nativeEvent.position])}
  />
);
