/*
 * Follows one upload in a bottom sheet until it succeeds or the user closes the sheet.
 * `showUpload` creates the upload, opens the sheet on it and only then starts sending. The sheet
 * observes the upload, so its title, bar and button follow the progress and the sending state.
 */
import type { PickedFile, UploadedFile } from '@common/bean/commonBeans';
import { globalColors } from '@common/style/colors';
import { BottomSheet, StyleSheet } from '@common/ui';
import { showBottomModal } from '@common/ui/modal/dialogs';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Upload, type UploadProps } from './Upload';

interface UploadSheetProps {
  upload: Upload;
  onClose(): void;
}

const UploadSheet = observer(({ upload, onClose }: UploadSheetProps) => {
  // A progress of 0.426 gives "43%", used both in the title and as the bar's width. `as const`
  // keeps the type a percentage, which a style's width accepts where it refuses a plain string.
  const percent = `${Math.round(upload.progress * 100)}%` as const;
  const { isRunning } = upload.sending;
  return (
    <BottomSheet
      title={isRunning ? `正在上传 ${percent}` : '上传失败'}
      button={isRunning ? undefined : { text: '重新上传', onPress: () => upload.start() }}
      onClose={onClose}
    >
      {isRunning && (
        <View style={styles.bar}>
          <View style={[styles.sent, { width: percent }]} />
        </View>
      )}
    </BottomSheet>
  );
});

/** Uploads files that no tile stands for: a sheet shows how far they are, and offers another try when they fail. */
export function showUpload(files: PickedFile[], send: UploadProps['send'], onDone: (files: UploadedFile[]) => void) {
  const upload = new Upload({
    send,
    onUploaded(uploaded) {
      // An upload that can be tried again keeps the sheet open for its button, and `onDone` waits.
      if (upload.canRetry) return;
      // Instead of one that is too large, another is chosen where this one was.
      close();
      if (uploaded.length > 0) onDone(uploaded);
    },
  });
  const giveUp = () => {
    close();
    upload.giveUp();
  };
  // The callbacks above use `close`, which can't be read before this line has run, so the upload
  // must start after it.
  const close = showBottomModal(<UploadSheet upload={upload} onClose={giveUp} />, { maskClosable: false });
  upload.start(files);
}

const styles = StyleSheet.create({
  bar: {
    height: 4,
    marginHorizontal: 18,
    marginVertical: 24,
    borderRadius: 2,
    backgroundColor: globalColors.splitLine,
  },
  sent: { height: 4, borderRadius: 2, backgroundColor: globalColors.mainColor },
});
