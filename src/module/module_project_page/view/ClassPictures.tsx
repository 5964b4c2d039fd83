/*
 * Turns pairs of picture and class id into buttons that open the class's page.
 */
import type { Picture } from '@common/res/globalImages';
import type { StyleProp, ViewStyle } from 'react-native';
import { classTitles } from '../store/classTitles';
import { PictureButton } from './CampaignPicture';

/** A picture and the class that it opens. */
export type ClassPicture = [source: Picture, id: number];

interface ClassPicturesProps {
  classes: ClassPicture[];
  /** Of each picture. */
  style: StyleProp<ViewStyle>;
}

/**
 * The buttons come without a frame, so the parent's layout and gap apply to them directly. The id
 * is also the key, hence no id twice in one list.
 */
export const ClassPictures = ({ classes, style }: ClassPicturesProps) =>
  classes.map(([source, id]) => (
    <PictureButton
      key={id}
      source={source}
      name={classTitles[id]}
      style={style}
      onPress={() => routeTo('classesDetail', { id })}
    />
  ));
