/*
 * Lists classes as pictures with a dividing line under each, and opens a class when pressed. One
 * Touchable holds both pictures, so the line and the space between belong to the press, and the
 * class title is spoken once for the pair.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet, Touchable } from '@common/ui';
import { classTitles } from '../store/classTitles';
import { CampaignPicture } from './CampaignPicture';
import type { ClassPicture } from './ClassPictures';

/** Classes, each with a line below it. */
export const LinedClasses = ({ classes, line }: { classes: ClassPicture[]; line: Picture }) =>
  classes.map(([source, id]) => (
    <Touchable key={id} accessibilityLabel={classTitles[id]} onPress={() => routeTo('classesDetail', { id })}>
      <CampaignPicture source={source} style={styles.class} />
      <CampaignPicture source={line} style={styles.line} />
    </Touchable>
  ));

const styles = StyleSheet.create({
  class: { width: 305, marginTop: 10 },
  line: { width: 305, marginTop: 5 },
});
