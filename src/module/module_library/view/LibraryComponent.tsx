/*
 * Draws one row of the library list and opens its document on a press. `mapRecord` completes the
 * partial record, the file extension picks the icon, and the press runs `openDocument` through a
 * `Once` that belongs to the row. Errors from the opening end in `showFailure`.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { formatTime } from '@common/helper/value/date';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { DocumentBean } from '../bean/DocumentBean';
import { openDocument } from '../store/openDocument';

/**
 * A function, so that `globalImages` is read when a row is drawn and not already when this module
 * loads.
 */
const pictures = (): Record<string, number> => ({
  doc: globalImages.module_library_icon_doc,
  docx: globalImages.module_library_icon_doc,
  xls: globalImages.module_library_icon_xls,
  xlsx: globalImages.module_library_icon_xls,
  pdf: globalImages.module_common_ic_file_pdf,
  ppt: globalImages.module_common_ic_file_ppt,
  pptx: globalImages.module_common_ic_file_ppt,
});

export const LibraryComponent = observer(({ data }: { data: Partial<DocumentBean> }) => {
  // Kept in state, because a new `Once` on every draw would forget that an opening is still
  // running and the row would not look busy.
  const [opening] = useState(() => new Once());
  const document = mapRecord(DocumentBean, data);
  // The extension has to match a key exactly. An unlisted one, such as `txt`, gives undefined: no
  // picture is drawn, but the icon's box keeps its width of 23, so the names stay in line.
  const picture = pictures()[document.file_ext];
  return (
    <Touchable
      isBusy={opening.isRunning}
      style={styles.row}
      onPress={() => void opening.run(() => openDocument(document.id)).catch(showFailure)}
    >
      <View style={styles.icon}>{picture !== undefined && <Picture source={picture} style={styles.picture} />}</View>
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.name}>
          {document.name}
        </Text>
        <Text style={styles.text}>{`作者：${document.author}`}</Text>
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={styles.text}>{formatTime(document.created_at, 'yyyy/MM/dd hh:mm')}</Text>
          <Text style={styles.text}>{'browser_fmt'.itn({ number: document.views })}</Text>
        </View>
      </View>
    </Touchable>
  );
});

/**
 * The dividing line belongs to `body` and not to `row`, so it starts beside the icon. The space
 * below the text is also in `body`, which puts the line at the very bottom of the row.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 15, paddingHorizontal: 18, flexDirection: 'row', backgroundColor: 'white' },
  icon: { width: 23, marginRight: 18 },
  picture: { width: 23, height: 27 },
  body: { flex: 1, paddingBottom: 15, rowGap: 8, borderBottomWidth: 0.5, borderColor: globalColors.splitLine },
  name: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
});
