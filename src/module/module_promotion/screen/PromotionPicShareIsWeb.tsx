/*
 * Shows one picture, whose address comes with the route, and saves it on a long press. The address
 * passes through orGone before the page is drawn, with 图片不存在 as its message. `save` then takes one
 * of two ways: the native host, or a link that the browser is made to click.
 */
import { isWebAddress } from '@common/helper/link/openLink';
import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { isWeb } from '@common/style/device';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { Image, View } from 'react-native';

/** Browsers share the picture of a product by saving it. */
export function PromotionPicShareIsWeb(screen: ScreenProps<'PromotionPicShareIsWeb'>) {
  // A route without `img` gives an empty address, which orGone gets to judge below.
  const { img = '' } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <LoadDataContainerView style={styles.page} onFetch={() => orGone(Promise.resolve(img), '图片不存在')}>
      <Touchable
        accessibilityLabel="长按保存图片"
        activeOpacity={1}
        style={globalStyles.flex}
        onLongPress={() => save(img)}
      >
        <ImageExt
          source={{ uri: img }}
          errorSource={globalImages.module_common_empty}
          resizeMode="contain"
          style={styles.picture}
        />
      </Touchable>
      <View style={styles.hint}>
        <Image
          source={globalImages.module_group_fingerprint}
          tintColor={globalColors.supportColor}
          style={styles.finger}
        />
        <Text style={globalStyles.normalText}>长按图片保存至相册</Text>
      </View>
    </LoadDataContainerView>,
  );
}

/**
 * Outside a browser the host gets the address as it is; the check of its form concerns only the
 * link.
 */
function save(address: string) {
  if (!isWeb()) return NativeAction.saveToCameraRoll(address);
  // What isWebAddress turns down never becomes the target of a link; the press then ends without a
  // message.
  if (!isWebAddress(address)) return;
  // The link is not put into the document, since a click works without that. Object.assign returns
  // the link itself, so it can be clicked at once.
  const link = document.createElement('a');
  // Browsers open pictures of other servers in place of downloading them.
  Object.assign(link, { href: address, download: '推广分享图片', target: '_blank', rel: 'noopener' }).click();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { flex: 1, width: '100%' },
  hint: { height: 80, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  finger: { width: 25, height: 25 },
});
