import { StyleSheet } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { StudyBean } from '../bean/StudyBean';
import { CampaignPicture } from './CampaignPicture';

interface TutorFaceProps {
  tutor: StudyBean;
  /** Sets the width. */
  style: StyleProp<ViewStyle>;
  badgeStyle: StyleProp<ViewStyle>;
}

/** A round picture, and over its lower edge the sign for a woman or a man. */
export const TutorFace = ({ tutor: { header, sex }, style, badgeStyle }: TutorFaceProps) => (
  <View style={[styles.face, style]}>
    <CampaignPicture source={header} style={styles.round} />
    <CampaignPicture
      source={sex === 0 ? globalImages.module_Project_202307_L : globalImages.module_Project_202307_N}
      style={[styles.badge, badgeStyle]}
    />
  </View>
);

const styles = StyleSheet.create({
  face: { alignItems: 'center' },
  round: { borderRadius: 100, overflow: 'hidden' },
  badge: { position: 'absolute', bottom: -6 },
});
