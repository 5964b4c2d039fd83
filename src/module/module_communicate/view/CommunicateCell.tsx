/*
 * Draws one message with its pictures and files, and lets students delete their own. Pictures open
 * in the app's big view, files through `openFile`. A deletion goes from the button to a question,
 * then through the cell's `Once` to the server, and ends with `onRefresh`, by which the parent
 * fetches the list again.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isAndroid } from '@common/style/device';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CommunicateApi } from '../api/CommunicateApi';
import { CommunicateBelongEnum } from '../bean/communicateRecords';
import type { CommunicateRecordItemBean } from '../store/CommunicateStore';

/** Android's own viewer shows all files but these. */
const isMedia = (address: string) => /\.mp[34]$/.test(address);

/**
 * On Android "notes.pdf" goes to the native viewer and "song.mp3" is opened as a link; elsewhere
 * both are links. The check looks for a lower-case ending at the very end of the address.
 */
function openFile(uri: string) {
  if (isAndroid() && !isMedia(uri)) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri });
  else openLink(uri);
}

interface CommunicateCellProps {
  data: CommunicateRecordItemBean;
  onRefresh(): void;
}

/** A message: the student's own at the right, the teacher's at the left. */
export function CommunicateCell({ data: { info, imgList, fileList }, onRefresh }: CommunicateCellProps) {
  // Created once and kept through later renders, so that all deletions from this cell pass through
  // the same object.
  const [sending] = useState(() => new Once());
  // Decides the side, the order of name and time, the colours, and whether there is a delete
  // button.
  const isMine = info.belong === CommunicateBelongEnum.ME;
  const time = formatTime(info.created_at);
  // Keeps the order of `imgList`, because a pressed thumbnail hands over its index in that list:
  // the third one opens at index 2.
  const images = imgList.map(({ path }) => ({ url: path }));
  // `finally` refreshes the list after a failure too, and still passes the error on, so that
  // `showFailure` below can tell the user.
  const remove = () => CommunicateApi.delete(info.id).finally(onRefresh);
  // Nothing is sent before the user confirms. Both `void`s drop results that no one waits for;
  // errors of the deletion are caught inside.
  const askRemove = () =>
    void showConfirm({ message: '确定要删除吗', onConfirm: () => void sending.run(remove).catch(showFailure) });
  return (
    <View style={isMine && styles.mine}>
      <Text style={styles.author}>{isMine ? `${time} 我` : `${info.teacher_name} ${time}`}</Text>
      <View style={styles.line}>
        {isMine && (
          <Touchable accessibilityLabel="删除" hitSlop={10} onPress={askRemove}>
            <Picture source={globalImages.module_communicate_ic_del} style={styles.delete} />
          </Touchable>
        )}
        <View style={[styles.bubble, isMine && styles.myBubble]}>
          <Text style={[styles.text, isMine && styles.myText]}>{info.content}</Text>
          {imgList.length > 0 && (
            <View style={styles.pictures}>
              {imgList.map(({ path, name }, index) => (
                <Touchable
                  key={index}
                  accessibilityLabel={`图片 ${name}`}
                  onPress={() => routeTo('bigImage', { images, index })}
                >
                  <ImageExt
                    source={{ uri: path }}
                    errorSource={globalImages.module_common_empty}
                    style={styles.picture}
                  />
                </Touchable>
              ))}
            </View>
          )}
          {fileList.map(({ path, name }, index) => (
            <Touchable key={index} style={styles.file} onPress={() => openFile(path)}>
              <Picture source={globalImages.module_communicate_ic_file} style={styles.fileIcon} />
              <Text numberOfLines={2} style={[styles.fileName, globalStyles.wordBreak, isMine && styles.myText]}>
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * `myBubble` and `myText` belong together: the common bubble is white, so white text can be read
 * only on the coloured one. File names take `myText` as well, for the same reason.
 */
const styles = StyleSheet.create({
  mine: { alignItems: 'flex-end' },
  author: { marginBottom: 8, fontSize: 12, color: globalColors.supportColor },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  delete: { width: 18, height: 18 },
  bubble: { maxWidth: 279, padding: 12, rowGap: 10, borderRadius: 8, backgroundColor: 'white' },
  myBubble: { backgroundColor: globalColors.mainColor },
  text: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  myText: { color: 'white' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  picture: { width: 80, height: 80, borderRadius: 4 },
  file: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  fileIcon: { width: 20, height: 20 },
  fileName: { flexShrink: 1, fontSize: 14, color: globalColors.contentColor },
});
