/*
 * Draws the row under a post: the read count, then collect, like and comment. Counts and marks
 * come from the store during render, and observer redraws the row when observable ones change. The
 * three buttons get their handlers through press, which swaps the action for opening the post when
 * the card is shown under MYCOMMUNITY. Posts of a CLASSES group have no collect button.
 */
import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { isAllowed } from '../../bean/groupRecords';
import { GroupType, RefreshKey } from '../../enum/communityEnums';
import { CommentHelper } from '../CommentHelper';
import type { CardProps } from './CardProps';

/** How often a post was read, and what the user can do with it. */
export const Action = observer(({ store, refreshKey }: CardProps) => {
  const { post, comments } = store;
  const { is_liked, like_num, is_collected } = store.reactions.marks;
  const isLiked = is_liked === YesOrNoExEnum.YES;
  // Unlike is_liked, this is tested as a number: anything above 0 counts as collected.
  const isCollected = is_collected > 0;
  // There the card only leads to the post.
  const press = (act: () => void) => (refreshKey === RefreshKey.MYCOMMUNITY ? () => store.open() : act);
  // Permission is checked at the press, so the button looks the same to a user who may not reply
  // and answers with a toast. Otherwise the popup opens for this post and hands what was sent to
  // addComment. Under MYCOMMUNITY neither step runs.
  const comment = () => {
    if (!isAllowed(post.plate.who_can_reply_post)) return showToast('暂无评论权限');
    CommentHelper.ShowPopup({ item: { post_id: post.id }, send: (sent) => store.reactions.addComment(sent) });
  };
  // The read count is no button; accessible makes the icon and number one element for a screen
  // reader, with one label.
  return (
    <View style={styles.row}>
      <View accessible aria-label={`浏览${post.click_num}`} style={styles.action}>
        <Picture source={globalImages.module_community_ic_eye} style={styles.icon} />
        <Text style={styles.count}>{post.click_num}</Text>
      </View>
      {post.group_type !== GroupType.CLASSES && (
        <Touchable
          accessibilityLabel="收藏"
          aria-selected={isCollected}
          hitSlop={10}
          onPress={press(() => store.collect())}
        >
          <Picture
            source={
              isCollected ? globalImages.module_community_ic_collect_active : globalImages.module_community_ic_collect
            }
            style={styles.icon}
          />
        </Touchable>
      )}
      <Touchable
        accessibilityLabel={`点赞 ${like_num}`}
        aria-selected={isLiked}
        hitSlop={10}
        style={styles.action}
        onPress={press(() => store.like())}
      >
        <Picture
          source={isLiked ? globalImages.module_community_ic_like_active : globalImages.module_community_ic_like}
          style={styles.icon}
        />
        <Text style={[styles.count, isLiked && styles.liked]}>{like_num}</Text>
      </Touchable>
      <Touchable
        accessibilityLabel={`评论 ${comments.length}`}
        hitSlop={10}
        style={styles.action}
        onPress={press(comment)}
      >
        <Picture source={globalImages.module_community_ic_comment} style={styles.icon} />
        <Text style={styles.count}>{comments.length}</Text>
      </Touchable>
    </View>
  );
});

/**
 * The least width of 16 gives short counts the same room, so a like that turns 0 into 1 does not
 * shift the row.
 */
const styles = StyleSheet.create({
  row: { marginTop: 14, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  action: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  icon: { width: 18, height: 18 },
  count: { minWidth: 16, fontSize: 12, color: globalColors.supportColor },
  liked: { color: globalColors.mainColor },
});
