import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { Button, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface StudyQrcodeViewProps {
  imageUrl: string;
  headerTitle?: string;
  /** The picture that stands out above the card. */
  showTopImages?: boolean;
}

export const showQrcode = (poster: StudyQrcodeViewProps) =>
  showFullScreenModal(<StudyQrcodeView {...poster} />, { animationType: 'slide-up', maskClosable: true });

/** A QR code to scan with WeChat. */
export const StudyQrcodeView = ({ imageUrl, headerTitle, showTopImages }: StudyQrcodeViewProps) => (
  <View style={styles.window}>
    <View style={styles.card}>
      {showTopImages && <Picture source={globalImages.module_study_qrcode_top} style={styles.top} />}
      {Boolean(headerTitle) && <Text style={styles.title}>{headerTitle}</Text>}
      <ImageExt source={{ uri: imageUrl }} accessibilityLabel="二维码" style={styles.code} />
      {!isWeb() && (
        <Button
          type="primary"
          style={styles.button}
          onPress={() => NativeAction.saveToCameraRollCallBack(imageUrl, NativeAction.gotoNavWx)}
        >
          保存跳转到微信
        </Button>
      )}
    </View>
    <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
      <Picture source={globalImages.module_study_public_ic_upgrade_close} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  card: { width: 280, paddingVertical: 24, alignItems: 'center', borderRadius: 12, backgroundColor: 'white' },
  top: { marginTop: -64, marginBottom: 12 },
  title: { marginHorizontal: 20, marginBottom: 12, fontSize: 16, textAlign: 'center', color: globalColors.titleColor },
  code: { width: 210, height: 210 },
  button: { marginTop: 20 },
  close: { marginTop: 24 },
});
