import type { Picture } from '@common/res/globalImages';
import { StyleSheet, Touchable } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { CrossBelow } from './CrossBelow';

interface CampaignQrPopupProps {
  source: Picture;
  /** What the code is good for. */
  name: string;
  style?: StyleProp<ViewStyle>;
  /** What closes it: a press on the picture, on the word at its foot, or on a cross below it. */
  closedBy?: 'picture' | 'foot' | 'cross';
}

const close = () => closeModal();

const CampaignQrPopup = ({ source, name, style, closedBy = 'picture' }: CampaignQrPopupProps) => (
  <View style={styles.popup}>
    {closedBy === 'picture' ? (
      <PictureButton source={source} name={`${name}，点击关闭`} style={[styles.code, style]} onPress={close} />
    ) : (
      <CampaignPicture source={source} name={name} style={[styles.code, style]}>
        {closedBy === 'foot' && <Touchable accessibilityLabel="关闭" style={styles.foot} onPress={close} />}
      </CampaignPicture>
    )}
    {closedBy === 'cross' && <CrossBelow />}
  </View>
);

/** Shows a code to scan over the page. */
export const clickGotoQCTip = (popup: CampaignQrPopupProps) => showModal(<CampaignQrPopup {...popup} />);

const styles = StyleSheet.create({
  popup: { alignItems: 'center' },
  code: { width: 300 },
  foot: { position: 'absolute', bottom: 0, width: '100%', height: 40 },
});
