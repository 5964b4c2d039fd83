/*
 * Shows an advert's picture in a `PicturePopup`; a press on it closes the modal `ADVERT_KEY` first
 * and then runs `clickImg`, the close mark only closes.
 */
import { closeModal } from '@common/ui/modal/dialogs';
import { ADVERT_KEY } from '@common/ui/modal/modalEvents';
import { PicturePopup } from './PicturePopup';

interface AdvertPopupProps {
  imageUrl: string;
  clickImg(): void;
}

/** An advertisement, shown on the modal `ADVERT_KEY`. */
export const AdvertPopup = ({ imageUrl, clickImg }: AdvertPopupProps) => (
  <PicturePopup name="查看活动" source={{ uri: imageUrl }} onPress={clickImg} onClose={() => closeModal(ADVERT_KEY)} />
);
