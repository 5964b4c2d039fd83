/*
 * Shows one message of the talk about a lesson, with its text, pictures and files, and lets the
 * student delete his own. Deleting runs from the press through a confirmation to the request, and
 * then asks the parent to load the messages again. The cell does not remove itself: it goes when
 * the parent's new list lacks it.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { CommunicateBelongEnum } from '@feature/communicate/bean/communicateRecords';
import { useState } from 'react';
import { View } from 'react-native';
import { ScheduleApi } from '../api/ScheduleApi';
import type { ScheduleMessage } from '../bean/ScheduleMessage';
import { ScheduleImage } from './ScheduleImage';

interface ScheduleCommunicateCellProps {
  data: ScheduleMessage;
  /**
   * Used only for the teacher's messages; the student's own picture comes from the account.
   */
  teacher_avatar?: string;
  onRefresh(): void;
}

/** A message: the student's own at the right, the teacher's at the left. */
export function ScheduleCommunicateCell({ data, teacher_avatar, onRefresh }: ScheduleCommunicateCellProps) {
  // Made in the initializer of the state so that one `Once` lasts as long as the cell. One created
  // on each render would know nothing of a deletion already under way.
  const [sending] = useState(() => new Once());
  const isMine = data.belong === CommunicateBelongEnum.ME;
  const time = formatTime(data.created_at);
  // Keeps the order of `img_url`, because the viewer gets this whole list along with the index of
  // the tapped picture.
  const images = data.img_url.map(({ file_url }) => ({ url: file_url }));
  // Reloads after a failure as well, since the message may be gone although no answer came.
  // `finally` passes the failure on, so `showFailure` still reports it.
  const remove = () => ScheduleApi.delete(data.id).finally(onRefresh);
  const askRemove = () =>
    void showConfirm({ message: '确定要删除吗', onConfirm: () => void sending.run(remove).catch(showFailure) });
  // A message without text gets no bubble, so one that holds only pictures or files shows no empty
  // box. Pictures and files use their index as key, as names may repeat.
  return (
    <View style={[styles.message, isMine && styles.mine]}>
      <View style={[styles.author, isMine && styles.myself]}>
        <ImageExt
          source={{ uri: isMine ? globalStore.accountStore.userInfo.avatar : teacher_avatar }}
          style={styles.avatar}
        />
        <Text style={styles.about}>{isMine ? `${time} 我` : `${data.teacher_name}  ${time}`}</Text>
      </View>
      {data.chat_content !== '' && (
        <Text style={[styles.bubble, isMine && { backgroundColor: globalColors.mainColorLight08 }]}>
          {data.chat_content}
        </Text>
      )}
      {data.img_url.map(({ file_name, file_url }, index) => (
        <Touchable
          key={index}
          accessibilityLabel={`图片 ${file_name}`}
          onPress={() => routeTo('bigImage', { images, index })}
        >
          <ScheduleImage img_url={file_url} />
        </Touchable>
      ))}
      {data.file.map(({ file_name, file_url }, index) => (
        <Touchable key={index} style={styles.file} onPress={() => openLink(file_url)}>
          <Picture source={globalImages.module_schedule_chat_fileIcon} />
          <Text numberOfLines={2} style={styles.fileName}>
            {file_name}
          </Text>
        </Touchable>
      ))}
      {isMine && (
        <Touchable hitSlop={10} onPress={askRemove}>
          <Text style={styles.remove}>删除</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'flex-start', rowGap: 8 },
  mine: { alignItems: 'flex-end' },
  author: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  myself: { flexDirection: 'row-reverse' },
  avatar: { width: 30, height: 30, borderRadius: 15 },
  about: { fontSize: 12, color: globalColors.supportColor },
  bubble: {
    maxWidth: 279,
    padding: 12,
    borderRadius: 8,
    fontSize: 15,
    lineHeight: 22,
    color: globalColors.titleColor,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  file: {
    maxWidth: 279,
    padding: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  fileName: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
  remove: { fontSize: 13, color: globalColors.contentColor },
});
