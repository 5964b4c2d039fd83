/*
 * Draws a file of a lesson as a row with an icon chosen by its name, or nothing if it has no name.
 * A press asks the server for the file's address, then passes it to a native preview page on
 * Android and to openLink elsewhere. Failures go to showFailure.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Latest } from '@common/helper/load/Latest';
import { notePage } from '@common/helper/page/notePage';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isAndroid } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { fileIcon } from '@common/view/detail/fileIcon';
import { CourseApi } from '../../api/CourseApi';
import type { DatumBean } from '../../bean/outlineBeans';

interface DatumProps {
  data: DatumBean;
  /** Its place among the lesson's files, from 1. */
  position: number;
}

/**
 * One instance for all rows: with one per row, a tap on another file could not replace the request
 * still under way.
 */
const opening = new Latest();

/** Opens the file, unless another one is tapped meanwhile. */
function open({ data, position }: DatumProps) {
  // Taken before the request starts, so that show can tell on its arrival whether the user is
  // still on this page. If not, nothing opens.
  const isHere = notePage();
  const show = ({ file_url }: { file_url: string }) => {
    if (!isHere()) return;
    if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri: file_url });
    else openLink(file_url);
  };
  opening.run(() => CourseApi.download(data.datum_id, position), show, showFailure);
}

/** A file that comes with a lesson. */
export const Datum = (file: DatumProps) =>
  file.data.file_name ? (
    <Touchable style={styles.row} onPress={() => open(file)}>
      <Picture source={fileIcon(file.data.file_name)} style={styles.icon} />
      <Text numberOfLines={3} style={[styles.name, globalStyles.wordBreak]}>
        {file.data.file_name}
      </Text>
    </Touchable>
  ) : null;

const styles = StyleSheet.create({
  row: { marginTop: 10, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 12, height: 15, marginRight: 6 },
  name: { flex: 1, fontSize: 12, color: '#595959' },
});
