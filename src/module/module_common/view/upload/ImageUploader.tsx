/*
 * Keeps a list of pictures and lets the user view and add to them. `UploadGrid` gets the list with
 * its setter, and is told how to draw a picture, what the tile for adding says and how files are
 * sent. Adding leads through `choosePictures` to a sheet, then to the camera or the library, and
 * the files picked end in `Upload.start`.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { PickedFile } from '@common/bean/commonBeans';
import { useGiven } from '@common/helper/keep/useGiven';
import { itnFormat } from '@common/i18n/translations';
import { routeTo } from '@common/navigation/routeTo';
import { globalImages } from '@common/res/globalImages';
import { isWeb } from '@common/style/device';
import { globalStyles } from '@common/style/globalStyles';
import { ImageExt, StyleSheet, Touchable } from '@common/ui';
import { showBottomModal } from '@common/ui/modal/dialogs';
import { ImageAlertPicker, noPicture } from './ImageAlertPicker';
import { MediaPickerHelper } from './MediaPickerHelper';
import type { Upload } from './Upload';
import { type UploaderFile, type UploaderProps, UploadGrid } from './UploadGrid';

/**
 * `maxCount` is 9 unless given, which the tile shows as “最多9张”; 0 leaves that text out.
 */
interface ImageUploaderProps extends UploaderProps {
  /** Lets the user of a browser choose several at once, as phones always do. */
  multiple?: boolean;
  /** The pictures to begin with. Others that come later replace those shown. */
  uploaderImages?: UploaderFile[];
  onDelete?(images: UploaderFile[]): void;
  /** Shows a picture large; a page does so, unless a popup would cover it. */
  onWatch?(path: string): void;
}

/**
 * The page takes a list, so the one picture becomes a list of one, opened at index 0.
 */
const openPicture = (url: string) => routeTo('bigImage', { images: [{ url }], index: 0 });

/** Pictures that the school has, and a tile to take or choose more. */
export function ImageUploader({
  maxCount = 9,
  multiple,
  uploaderImages = [],
  onWatch = openPicture,
  ...props
}: ImageUploaderProps) {
  const [images, setImages] = useGiven(uploaderImages);
  return (
    <UploadGrid
      {...props}
      files={images}
      setFiles={setImages}
      maxCount={maxCount}
      tileStyle={styles.tile}
      closeSize={30}
      renderFile={({ path }) => (
        <Touchable accessibilityLabel={itnFormat('watchImage')} style={globalStyles.flex} onPress={() => onWatch(path)}>
          <ImageExt source={{ uri: path }} errorSource={globalImages.module_common_empty} style={styles.picture} />
        </Touchable>
      )}
      add={{
        label: '添加图片',
        image: globalImages.module_common_ic_camera,
        text: maxCount ? `最多${maxCount}张` : '',
      }}
      onAdd={(upload) => choosePictures(upload, multiple || !isWeb())}
      send={CommonApi.uploadImages}
    />
  );
}

function choosePictures(upload: Upload, several: boolean) {
  // Given files, `start` puts them in place of those that wait.
  const send = (files: PickedFile[]) => upload.start(files);
  // With `isFromPractise` the sheet neither closes nor uploads after a choice of source, so both
  // handlers have to. `close` has its value by the time a button can be pressed.
  const close = showBottomModal(
    <ImageAlertPicker
      isFromPractise
      onPhotograph={() => {
        close();
        MediaPickerHelper.showOpenImageCamera(send, noPicture);
      }}
      onChoosealbum={() => {
        close();
        MediaPickerHelper.showOpenImagePicker(several, send, noPicture);
      }}
    />,
  );
}

/**
 * Hiding the overflow lets the radius cut the corners of the picture too.
 */
const styles = StyleSheet.create({
  tile: { width: 100, height: 100, borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
