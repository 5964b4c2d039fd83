/*
 * Lets the user add and remove the files of a post, as a grid of up to 30 pictures or a single
 * video. It stores nothing itself: files come in as plain paths, are wrapped for the grids, and
 * each change goes back through uploadSuccess as paths again.
 */
import { CommonApi } from '@common/api/CommonApi';
import { StyleSheet } from '@common/ui';
import { noPicture } from '@common/view/upload/ImageAlertPicker';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { MediaPickerHelper } from '@common/view/upload/MediaPickerHelper';
import type { Upload } from '@common/view/upload/Upload';
import { type UploaderFile, UploadGrid } from '@common/view/upload/UploadGrid';
import { CommunityPostType } from '../enum/communityEnums';
import { Video } from './post/Video';

interface PostUploaderProps {
  /** What the school calls those that it has. */
  files: string[];
  type: CommunityPostType;
  /**
   * Comes from the caller; adding a video starts it here, and the grid gets the same object.
   */
  upload: Upload;
  /** Gets what is there after an upload or a deletion. */
  uploadSuccess(files: string[]): void;
}

/** The pictures of a post that is being written, or its video. */
export function PostUploader({ files, type, upload, uploadSuccess }: PostUploaderProps) {
  // The grids want objects, the caller strings: 'a.jpg' becomes { path: 'a.jpg', name: '' }, and
  // tell turns it back.
  const known = files.map((path): UploaderFile => ({ path, name: '' }));
  const tell = (changed: UploaderFile[]) => uploadSuccess(changed.map(({ path }) => path));
  // Any type other than IMAGE falls through to the video grid.
  if (type === CommunityPostType.IMAGE) {
    const on = { onUploadComplete: tell, onDelete: tell };
    return <ImageUploader multiple maxCount={30} upload={upload} uploaderImages={known} {...on} />;
  }
  return (
    <UploadGrid
      files={known}
      setFiles={tell}
      maxCount={1}
      tileStyle={styles.video}
      closeSize={30}
      renderFile={({ path }) => <Video url={path} />}
      add={{ label: '添加视频', image: globalImages.module_community_upload_video, text: '上传视频' }}
      upload={upload}
      onAdd={() => MediaPickerHelper.showOpenVideoPicker((picked) => upload.start(picked), noPicture)}
      send={async ([video], options) => [await CommonApi.uploadFile(video, options)]}
    />
  );
}

const styles = StyleSheet.create({ video: { width: 226, minHeight: 162, borderRadius: 4, overflow: 'hidden' } });
