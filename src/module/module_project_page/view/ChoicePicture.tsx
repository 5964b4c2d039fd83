/*
 * Draws one class picture and lays its kinds over it as a column of buttons, each leading to its
 * own class.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { CampaignPicture } from './CampaignPicture';
import { type ClassPicture, ClassPictures } from './ClassPictures';

/** A class in several kinds: its picture, and the buttons on it. */
export type Choice = [source: Picture, kinds: ClassPicture[]];

export const ChoicePicture = ({ name, data: [source, kinds] }: { name: string; data: Choice }) => (
  <CampaignPicture source={source} name={name} style={styles.offer}>
    <View style={styles.kinds}>
      <ClassPictures classes={kinds} style={styles.kind} />
    </View>
  </CampaignPicture>
);

/**
 * The column starts at 204 and its buttons are 64 wide, so they end at 268, 18 short of the
 * picture's right edge at 286.
 */
const styles = StyleSheet.create({
  offer: { width: 286, marginBottom: 12 },
  kinds: { position: 'absolute', left: 204, height: '100%', justifyContent: 'center', gap: 5 },
  kind: { width: 64 },
});
