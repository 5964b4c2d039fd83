/*
 * Asks whether a picture is to be taken or chosen, and acts on the answer in one of two ways. With
 * `isFromPractise` the caller's two handlers do the work; otherwise the file is picked here and
 * handed to `showUpload` together with `uploaderSuccess`.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { PickedFile, UploadedFile } from '@common/bean/commonBeans';
import { warn } from '@common/helper/failure/warn';
import { SheetChoices } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { MediaPickerHelper } from './MediaPickerHelper';
import { showUpload } from './UploadSheet';

type ImageAlertPickerProps =
  | {
      isFromPractise?: false;
      /** Gets the picture once the school has it. */
      uploaderSuccess(files: UploadedFile[]): void;
    }
  | {
      /** The caller does what was chosen, and closes the sheet. */
      isFromPractise: true;
      onPhotograph(): void;
      onChoosealbum(): void;
    };

export const noPicture = warn('no picture was picked');

/** What a modal holds that asks where a picture comes from. */
export function ImageAlertPicker(props: ImageAlertPickerProps) {
  const upload = (files: PickedFile[]) =>
    !props.isFromPractise && showUpload(files, CommonApi.uploadImages, props.uploaderSuccess);
  const photograph = () => {
    closeModal();
    MediaPickerHelper.showOpenImageCamera(upload, noPicture);
  };
  const chooseFromAlbum = () => {
    // The sheet is closed only once something is picked, so who leaves the album without a choice
    // can choose again; the camera closes it first.
    const close = (files: PickedFile[]) => {
      closeModal();
      upload(files);
    };
    MediaPickerHelper.showOpenImagePicker(false, close, noPicture);
  };
  // Same order as the options: 0 photographs, 1 opens the album, and the function added on press
  // makes 2 close the sheet.
  const choices = props.isFromPractise ? [props.onPhotograph, props.onChoosealbum] : [photograph, chooseFromAlbum];
  return (
    <SheetChoices
      options={['拍照', '从手机相册选择', '取消']}
      onChoose={(index) => [...choices, () => closeModal()][index]()}
    />
  );
}
