/*
 * Shows the picture whose address came with the route and saves it on a press. No record is
 * requested: the address itself goes through `orGone` as a resolved promise, so the container runs
 * its usual loading path with a message for a missing certificate.
 */
import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { Button, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { Image } from 'react-native';

/** A certificate's picture, to look at and to keep. */
export function CertificateShowScreen(screen: ScreenProps<'certificateShow'>) {
  // An absent `url` becomes an empty string, so the code below has a string in either case.
  const { url = '' } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'certificateShow'.itn()} />
      <LoadDataContainerView style={styles.page} onFetch={() => orGone(Promise.resolve(url), '证书不存在')}>
        <Image source={{ uri: url }} role="img" accessibilityLabel="证书" resizeMode="contain" style={styles.picture} />
        <Button type="primary" style={styles.button} onPress={() => NativeAction.saveToCameraRoll(url)}>
          保存图片
        </Button>
      </LoadDataContainerView>
    </>,
  );
}

/**
 * The button is placed absolutely and so lies over the picture, which fills the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { width: '100%', height: '100%' },
  button: { position: 'absolute', bottom: 50, alignSelf: 'center', width: 195, height: 44, borderRadius: 22 },
});
