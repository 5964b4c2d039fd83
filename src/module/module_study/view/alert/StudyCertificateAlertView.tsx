import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { getWindowHeight } from '@common/style/device';
import { ImageBackground, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { CertBean } from '../../bean/StudyDetailBean';

interface StudyCertificateAlertViewProps {
  data: CertBean;
  /** The alert has gone, whatever closed it. */
  closeCallBack(): void;
}

/** Congratulates on a certificate. */
export function StudyCertificateAlertView({ data, closeCallBack }: StudyCertificateAlertViewProps) {
  const width = Math.min(useWindowDimensions().width, 420) - 30;
  const leave = useEffectEvent(closeCallBack);
  useEffect(() => () => leave(), []);
  const openCertificates = () => {
    closeModal();
    globalRouter.push('certificate');
  };
  return (
    // Nothing beside the card takes a tap.
    <View style={[styles.window, { height: getWindowHeight() }]}>
      <ImageBackground
        source={globalImages.module_study_certification_back_icon}
        style={[styles.card, { width, height: (width * 937) / 900 }]}
      >
        <Text numberOfLines={1} style={styles.name}>
          {data.cert_name}
        </Text>
        <ImageExt source={{ uri: data.cert_url }} resizeMode="contain" style={styles.picture} />
        <Touchable style={styles.link} onPress={openCertificates}>
          <Text style={styles.linkText}>我的证书</Text>
          <Picture source={globalImages.module_study_certification_arrow_icon} />
        </Touchable>
      </ImageBackground>
      <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
        <Picture source={globalImages.module_study_public_ic_upgrade_close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', justifyContent: 'center', alignItems: 'center' },
  card: { alignItems: 'center' },
  name: { marginTop: 100, marginHorizontal: 40, fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  picture: { width: 170, height: 127, marginTop: 14 },
  link: { marginTop: 14, padding: 6, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  linkText: { fontSize: 14, color: globalColors.mainColor },
  close: { marginTop: 20 },
});
