import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { Image, View } from 'react-native';

/** A certificate's picture, to look at and to keep. */
export function CertificateShowScreen(screen: ScreenProps<'certificateShow'>) {
  const { url = '' } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'certificateShow'.itn()} />
      <View style={styles.page}>
        <Image source={{ uri: url }} role="img" accessibilityLabel="证书" resizeMode="contain" style={styles.picture} />
        <Button type="primary" style={styles.button} onPress={() => NativeAction.saveToCameraRoll(url)}>
          保存图片
        </Button>
      </View>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { width: '100%', height: '100%' },
  button: { position: 'absolute', bottom: 50, alignSelf: 'center', width: 195, height: 44, borderRadius: 22 },
});
