/*
 * Draws one banner as a picture that leads to its target through openBanner, with presses switched
 * off for a banner that has no link.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { openBanner } from '../store/openBanner';

interface BannerPictureProps {
  data: BannerBean;
  /**
   * The picture is stretched to the full width and this height, so one with other proportions is
   * distorted rather than cropped.
   */
  height: number;
  /** What screen readers say: banners have no text of their own. */
  name?: string;
}

export const BannerPicture = ({ data, height, name = '活动' }: BannerPictureProps) => (
  <Touchable
    accessibilityLabel={name}
    activeOpacity={1}
    clickEnable={data.link_type !== BannerLinkTypeEnum.NOLINK}
    onPress={() => openBanner(data)}
  >
    <Picture source={{ uri: data.banner_img }} resizeMode="stretch" style={[styles.picture, { height }]} />
  </Touchable>
);

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12, backgroundColor: globalColors.backgroundColor },
});
