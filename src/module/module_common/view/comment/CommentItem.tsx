/*
 * Lays out one comment of a list: the avatar at the left, and beside it the name, stars, time and
 * text. The row keeps no state. A press on the arrow builds a `CommentStore` from the row's props,
 * which opens the action sheet; after a deletion the store calls `onRefreshList`, so the list
 * reloads and not the row itself.
 */
import { formatDateSecond } from '@common/helper/value/date';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { CommentBean, CommentTypeEnun } from './CommentBean';
import { CommentStore } from './CommentStore';
import { Rate } from './Rate';

interface CommentItemProps {
  type: CommentTypeEnun;
  data: CommentBean;
  /** The comment was deleted. */
  onRefreshList(): void;
}

/**
 * An empty `user_name` falls back to `nickname`, since `||` skips empty strings too.
 */
export const CommentItem = ({ type, data, onRefreshList }: CommentItemProps) => (
  <View style={styles.row}>
    <ImageExt source={{ uri: data.avatar }} size={37} style={styles.avatar} />
    <View style={styles.right}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {data.user_name || data.nickname}
        </Text>
        <Touchable
          accessibilityLabel="更多"
          hitSlop={12}
          onPress={() => new CommentStore({ data, type, onRefreshList }).showActionSheet()}
        >
          <Picture source={globalImages.module_common_course_detail_comment_down} style={styles.more} />
        </Touchable>
      </View>
      <View style={styles.line}>
        <Rate readonly rate={data.grade} />
        <Text style={styles.time}>{formatDateSecond(data.created_at, 'yyyy-MM-dd hh:mm')}</Text>
      </View>
      <Text style={styles.content}>{data.content}</Text>
    </View>
  </View>
);

/**
 * 18.5 is half of the avatar's size of 37 and makes it round. The name has `flex: 1`, so a long
 * one is cut to one line and leaves the button its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 15 },
  avatar: { borderRadius: 18.5 },
  right: { flex: 1, marginLeft: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 6 },
  name: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  more: { width: 14, height: 14 },
  time: { fontSize: 11, color: globalColors.supportColor },
  content: { fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
});
