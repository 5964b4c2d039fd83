/*
 * Shows a floating button that hands the page's file to `DownloadHelper.downloadFile`, and whose
 * label and colour tell whether the file is already on the phone. The button keeps no state of its
 * own; `useIsFileDownloaded` supplies the answer for the address.
 */
import { DOWNLOAD_FILE_TYPE } from '@common/host/constants';
import type { RouteParams } from '@common/navigation/routes';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { DownloadHelper } from './DownloadHelper';
import { useIsFileDownloaded } from './useDownloadProgress';

/** Keeps the lesson's file that the page below shows. */
export function CoursewareButton({ uri, title = '', className = '', id, warkType }: RouteParams['web']) {
  const isThere = useIsFileDownloaded(uri);
  // The helper decides whether the address is downloaded, opened or refused. The button stays
  // active when the file is there, so a further press ends up here too.
  const download = () =>
    DownloadHelper.downloadFile(uri, title, className, id, warkType, DOWNLOAD_FILE_TYPE.QVN_CLASSWARE_FILE);
  return (
    <Touchable style={[styles.button, isThere && styles.done]} onPress={download}>
      <Text style={styles.text}>{isThere ? '课件已下载' : '下载课件'}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 80,
    alignSelf: 'center',
    height: 40,
    paddingHorizontal: 24,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: globalColors.mainColor,
  },
  done: { backgroundColor: globalColors.supportColor },
  text: { fontSize: 15, color: 'white' },
});
