import type { BannerBean } from '@common/bean/mainBeans';
import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import { StyleSheet, Touchable } from '@common/ui';
import { Image } from 'react-native';
import { openBanner } from '../store/openBanner';

export const BannerPicture = ({ data, height }: { data: BannerBean; height: number }) => (
  <Touchable
    accessibilityLabel="活动"
    activeOpacity={1}
    clickEnable={data.link_type !== BannerLinkTypeEnum.NOLINK}
    onPress={() => openBanner(data)}
  >
    <Image source={{ uri: data.banner_img }} resizeMode="stretch" style={[styles.picture, { height }]} />
  </Touchable>
);

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12, backgroundColor: globalColors.backgroundColor },
});
