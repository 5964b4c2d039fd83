/*
 * Shows a card with a code to scan, closed by an unseen strip along its foot.
 */
import { Picture, StyleSheet, Touchable } from '@common/ui';

import { CampaignPicture } from './CampaignPicture';

/** The code of a course's study group; without one the card stays empty. */
export const CourseQrCodeModal = ({ imgUrl }: { imgUrl: string }) => (
  <CampaignPicture source={globalImages.module_Project_QRbg} name="扫码加入学习群" style={styles.card}>
    {imgUrl !== '' && <Picture accessibilityLabel="学习群二维码" source={{ uri: imgUrl }} style={styles.code} />}
    <Touchable accessibilityLabel="关闭" style={styles.close} onPress={() => closeModal()} />
  </CampaignPicture>
);

/**
 * With width and height both given, the card takes no ratio from its picture. The code ends at 229
 * and the strip begins at 310, so they never overlap.
 */
const styles = StyleSheet.create({
  card: { width: 335, height: 350, alignSelf: 'center', alignItems: 'center' },
  code: { position: 'absolute', top: 149, width: 80, height: 80 },
  close: { position: 'absolute', bottom: 0, width: '100%', height: 40 },
});
