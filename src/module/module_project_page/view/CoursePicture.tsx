/*
 * Makes a picture a button that leads to the detail page of the course with the given id.
 */
import { PictureButton, type PictureButtonProps } from './CampaignPicture';

interface CoursePictureProps extends Omit<PictureButtonProps, 'id' | 'onPress'> {
  id: number;
}

/** Opens a course. */
export const CoursePicture = ({ id, ...picture }: CoursePictureProps) => (
  <PictureButton {...picture} onPress={() => routeTo('courseDetail', { id })} />
);
