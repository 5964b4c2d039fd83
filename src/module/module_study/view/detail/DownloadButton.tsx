/*
 * Draws one press target whose look follows a lesson's download: an icon before it starts, a ring
 * while it runs, another icon once it is done. It starts nothing itself, since a press in any
 * state goes to onPress.
 */
import { DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { ProgressCircle } from '@common/view/download/ProgressCircle';
import { useDownloadProgress } from '@common/view/download/useDownloadProgress';

/** Puts a lesson on the phone, and tells how far that is. */
export function DownloadButton({ videoId, onPress }: { videoId: number; onPress(): void }) {
  // Undefined means there is no figure yet, which is not the same as 0: undefined draws the
  // download icon, 0 or 40 the ring, 100 the done icon.
  const percent = useDownloadProgress(videoId, DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD);
  const isDone = percent === 100;
  return (
    <Touchable accessibilityLabel={isDone ? '已下载' : '下载'} hitSlop={10} style={styles.button} onPress={onPress}>
      {percent === undefined || isDone ? (
        <Picture
          source={isDone ? globalImages.module_study_download_done : globalImages.module_study_course_download}
        />
      ) : (
        <ProgressCircle percent={percent} color={globalColors.mainColor} size={18} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { paddingTop: 14, paddingLeft: 10 } });
