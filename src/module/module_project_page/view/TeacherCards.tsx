/*
 * Draws the teachers as pictures in a column, with a play button over those that have a `vid`; a
 * press hands that `vid` to `clickAudition`. The test is against undefined, so a `vid` of 0 still
 * gets its button. Cards are keyed by index, which fits a list that keeps its order.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DoubleTImageBean } from '../bean/cards';
import { clickAudition } from './AuditionVideoModal';
import { CampaignPicture, PictureButton } from './CampaignPicture';

interface TeacherCardsProps {
  cards: DoubleTImageBean[];
  style: StyleProp<ViewStyle>;
  /** The button that plays a teacher's video, and its place on the card. */
  play: Picture;
  /**
   * Comes after the shared absolute position in the style list, so the offsets given here place
   * the button on the card.
   */
  playStyle: StyleProp<ViewStyle>;
}

/** Teachers, one below the other. */
export const TeacherCards = ({ cards, style, play, playStyle }: TeacherCardsProps) =>
  cards.map(({ img, name, vid }, index) => (
    <CampaignPicture key={index} source={img} name={name} style={[styles.card, style]}>
      {vid !== undefined && (
        <PictureButton
          source={play}
          name={`试听${name}`}
          style={[styles.play, playStyle]}
          onPress={() => clickAudition(vid)}
        />
      )}
    </CampaignPicture>
  ));

const styles = StyleSheet.create({ card: { marginVertical: 5 }, play: { position: 'absolute' } });
