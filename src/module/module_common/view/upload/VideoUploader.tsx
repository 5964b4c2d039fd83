/*
 * Fits the shared upload grid for videos: it holds the list, and says how one is chosen, sent and
 * drawn. The grid calls `setFiles` after each addition or deletion, which draws the list again.
 * `send` uploads the first file it gets and wraps the answer in a list, as the grid expects a
 * list. The still of a video is found by adding a suffix to the video's own address.
 */
import { CommonApi } from '@common/api/CommonApi';
import { POSTER_IMAGE_SUFFIX } from '@common/enum/CommonConstants';
import { globalImages } from '@common/res/globalImages';
import { ImageExt, StyleSheet } from '@common/ui';
import { useState } from 'react';
import { noPicture } from './ImageAlertPicker';
import { MediaPickerHelper } from './MediaPickerHelper';
import { type UploaderFile, type UploaderProps, UploadGrid } from './UploadGrid';

interface VideoUploaderProps extends UploaderProps {
  /** 1 chooses from the library, any other value records. */
  type?: number;
  /** The videos to begin with. */
  defautVideos?: UploaderFile[];
  /**
   * Gets the videos that remain after a deletion, not the one that was deleted.
   */
  onDeleteloadComplete?(videos: UploaderFile[]): void;
}

/** Videos that the school has, and a tile to choose or record one more. */
export function VideoUploader({ type = 1, maxCount = 9, defautVideos = [], ...props }: VideoUploaderProps) {
  // `defautVideos` counts at the first render only; another list given later does not replace what
  // is shown.
  const [videos, setVideos] = useState(defautVideos);
  const pick = type === 1 ? MediaPickerHelper.showOpenVideoPicker : MediaPickerHelper.showOpenVideoCamera;
  return (
    <UploadGrid
      {...props}
      files={videos}
      setFiles={setVideos}
      maxCount={maxCount}
      tileStyle={styles.tile}
      closeSize={21}
      renderFile={({ path }) => (
        <ImageExt
          source={{ uri: path + POSTER_IMAGE_SUFFIX }}
          errorSource={globalImages.module_common_empty}
          style={styles.still}
        />
      )}
      add={{ label: '添加视频', image: globalImages.module_common_ic_video, text: maxCount ? '上传视频' : '' }}
      onAdd={(upload) => pick((files) => upload.start(files), noPicture)}
      send={async ([video], options) => [await CommonApi.uploadFile(video, options)]}
      onDelete={props.onDeleteloadComplete}
    />
  );
}

const styles = StyleSheet.create({
  tile: { width: 110, height: 110, borderRadius: 2, overflow: 'hidden' },
  still: { width: '100%', height: '100%' },
});
