/*
 * Draws the top of a card: picture, name, role badge and time of the writer, and a button for the
 * menu. The menu is a `CommentStore` that is given the post as its data and two callbacks, one
 * that deletes and one that brings the screens up to date. What the second does depends on whether
 * the card stands on the post's own page.
 */
import { notePage } from '@common/helper/page/notePage';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { CommentStore, CommentType } from '@common/view/comment/CommentStore';
import { View } from 'react-native';
import { CommunityApi } from '../../api/CommunityApi';
import type { CommunityItemBean } from '../../bean/postRecords';
import { RefreshKey, UseTypeEnum } from '../../enum/communityEnums';
import { postTime } from '../../store/postTime';
import { CommunityPostHelper } from '../../store/refreshCommunity';
import type { CardProps } from './CardProps';

/**
 * Keyed by `user_type`. A role without an entry gives undefined, and the name then stands without
 * a badge. `isWide` stretches the badge from 28 to 36 for an image that needs it.
 */
const badges: { [role: number]: { name: string; image: number; isWide?: boolean } | undefined } = {
  [UseTypeEnum.TEACHER]: { name: '老师', image: globalImages.module_community_ic_tag_teacher },
  [UseTypeEnum.ASSIST]: { name: '助教', image: globalImages.module_community_ic_tag_assist },
  [UseTypeEnum.OFFICIAL]: { name: '官方', image: globalImages.module_community_ic_tag_official },
  [UseTypeEnum.MASTER]: { name: '圈主', image: globalImages.module_community_ic_tag_master, isWide: true },
};

/**
 * Opens for any post, with the writer's id handed over as `uid`; whether the post is the user's
 * own is not decided here.
 */
function showMenu({ id, user_id, content }: CommunityItemBean, isWhole: boolean) {
  // Has to be taken before the menu opens, while the post's page is still the current one.
  const isHere = notePage();
  const menu = new CommentStore({
    type: CommentType.COMMUNITY,
    data: { id, uid: user_id, content },
    hideCope: true,
    onDelete: () => CommunityApi.deleteComment(id),
    onRefreshList() {
      // The page of a deleted post has nothing left to show, so it is left. If the user has moved
      // on meanwhile, going back would close some other page, hence the question to `isHere`.
      if (isWhole && isHere()) globalRouter.goBack();
      // Runs in both cases, since the lists hold the post too.
      CommunityPostHelper.RefreshList();
    },
  });
  menu.showActionSheet();
}

/** Who wrote a post, and when. */
export function Header({ store: { post }, refreshKey }: CardProps) {
  const badge = badges[post.user_type];
  return (
    <View style={styles.head}>
      <ImageExt source={{ uri: post.avatar }} size={40} style={styles.avatar} />
      <View style={globalStyles.flex}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {post.nickname}
          </Text>
          {badge && (
            <Picture
              source={badge.image}
              accessibilityLabel={badge.name}
              style={[styles.badge, badge.isWide && styles.wide]}
            />
          )}
        </View>
        <Text style={styles.time}>{postTime(post.created_at)}</Text>
      </View>
      <Touchable
        accessibilityLabel="更多"
        hitSlop={12}
        onPress={() => showMenu(post, refreshKey === RefreshKey.POSTDETAILKEY)}
      >
        <Picture source={globalImages.module_community_icon_down} style={styles.menu} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  avatar: { borderRadius: 20 },
  line: { marginBottom: 4, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  badge: { width: 28, height: 15 },
  wide: { width: 36 },
  time: { fontSize: 12, color: globalColors.supportColor },
  menu: { width: 14, height: 14 },
});
