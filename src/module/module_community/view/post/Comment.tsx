/*
 * Draws the box under a post with the names of those who like it and its comments, or nothing when
 * there are neither. As an observer it follows the store's comments and marks. A press on a
 * comment starts an answer, which ends in `store.reactions.addComment`; a long press on the user's
 * own comment offers to delete it.
 */
import { warn } from '@common/helper/failure/warn';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { CommentStore, CommentType } from '@common/view/comment/CommentStore';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CommunityApi } from '../../api/CommunityApi';
import { isAllowed } from '../../bean/groupRecords';
import type { CommentItemBean } from '../../bean/postRecords';
import type { PostStore } from '../../store/PostStore';
import { CommentHelper } from '../CommentHelper';

/** Who likes a post, and what is said about it. */
export const Comment = observer(({ store }: { store: PostStore }) => {
  // Both are read from the store during rendering, which is what lets the observer notice changes.
  // Values copied outside of it would go stale.
  const { comments } = store;
  const { liked_names } = store.reactions.marks;
  if (!liked_names && comments.length === 0) return null;
  return (
    <View style={styles.box}>
      {liked_names !== '' && (
        <View style={styles.likes}>
          <Picture source={globalImages.module_community_ic_like_comment} style={styles.like} />
          <Text style={[styles.text, styles.name, globalStyles.flex]}>{liked_names}</Text>
        </View>
      )}
      {liked_names !== '' && comments.length > 0 && <View style={styles.line} />}
      {comments.map((comment) => (
        <Touchable
          key={comment.id}
          style={styles.comment}
          onPress={() => answer(store, comment)}
          // Held long, another user's comment is not answered either.
          onLongPress={() => undefined}
          longPress={isOwn(comment) ? { name: '删除', open: () => showMenu(store, comment) } : undefined}
        >
          <Text style={styles.text}>
            <Text style={styles.name}>{comment.username}</Text>
            {comment.reply && ' 回复 '}
            {comment.reply && <Text style={styles.name}>{comment.reply.username}</Text>}
            {`：${comment.content}`}
          </Text>
        </Touchable>
      ))}
    </View>
  );
});

/**
 * The right to reply belongs to the plate and is checked at the press, so a comment looks the same
 * to those who may not answer and they get a message instead.
 */
function answer(store: PostStore, item: CommentItemBean) {
  if (!isAllowed(store.post.plate.who_can_reply_comment)) return showToast('暂无回复权限');
  CommentHelper.ShowPopup({ item, reply_name: item.username, send: (sent) => store.reactions.addComment(sent) });
}

/**
 * Without a login no comment counts as the user's own, whatever `user_id` the account store holds.
 * The comparison is strict, so both ids have to be of the same type.
 */
function isOwn({ user_id }: CommentItemBean) {
  const { accountStore } = globalStore;
  return accountStore.isLogin && accountStore.user_id === user_id;
}

function showMenu(store: PostStore, { id, user_id, content }: CommentItemBean) {
  const menu = new CommentStore({
    type: CommentType.COMMUNITY,
    data: { id, uid: user_id, content },
    hideCope: true,
    // `id` is that of the comment, not of the post; a post is deleted through `deleteComment` in
    // the header's menu.
    onDelete: () => CommunityApi.deleteReply(id),
    // Asks for the comments by the id of the post. A failure here ends in a warning, apart from
    // the deletion itself.
    onRefreshList: () => CommunityApi.postComment(store.post.id).catch(warn('deleted comments may be shown')),
  });
  menu.showActionSheet();
}

const styles = StyleSheet.create({
  box: { marginTop: 12, padding: 10, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  likes: { flexDirection: 'row', columnGap: 6 },
  like: { width: 14, height: 14, marginTop: 3 },
  line: { height: 0.5, marginVertical: 6, backgroundColor: globalColors.splitLineDark },
  comment: { paddingVertical: 2 },
  text: { fontSize: 13, lineHeight: 20, color: globalColors.contentColor },
  name: { color: '#576B95' },
});
