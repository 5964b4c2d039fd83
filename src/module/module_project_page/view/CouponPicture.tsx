/*
 * Makes a picture a button that leads to the page for adding the coupon with the given id.
 */
import { PictureButton, type PictureButtonProps } from './CampaignPicture';

interface CouponPictureProps extends Omit<PictureButtonProps, 'id' | 'onPress'> {
  id: number;
}

/** A coupon to be claimed. */
export const CouponPicture = ({ id, ...picture }: CouponPictureProps) => (
  <PictureButton {...picture} onPress={() => routeTo('couponAdd', { id })} />
);
