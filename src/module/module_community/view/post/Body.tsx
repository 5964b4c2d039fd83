/*
 * Lays out the middle of a post's card: the text, the group it belongs to and its pictures or
 * videos. `refreshKey` decides how much is shown. On the post's own page the text is complete and
 * takes no press; elsewhere it is cut to three lines and opens the post through the store.
 * Pictures go to `BodyImg` together with the whole list, while other resources go to `Video` with
 * their address alone.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { CommunityPostType, RefreshKey } from '../../enum/communityEnums';
import { BodyImg } from './BodyImg';
import type { CardProps } from './CardProps';
import { Video } from './Video';

/** A post's text and what it shows. */
export function Body({ store, refreshKey }: CardProps) {
  const { content, group_name, resources } = store.post;
  const isWhole = refreshKey === RefreshKey.POSTDETAILKEY;
  // Only the first resource is asked, so a list that starts with a video is stacked instead of
  // tiled.
  const isTiled = !isWhole && resources[0]?.type !== CommunityPostType.VIDEO;
  return (
    <>
      {isWhole ? (
        <Text style={styles.text}>{content}</Text>
      ) : (
        <Touchable onPress={() => store.open()}>
          <Text numberOfLines={3} style={styles.text}>
            {content}
          </Text>
        </Touchable>
      )}
      {refreshKey !== RefreshKey.CLASSESCOMMUNITY && (
        <View style={styles.group}>
          <Text numberOfLines={1} style={styles.groupText}>{`# ${group_name}`}</Text>
        </View>
      )}
      {resources.length > 0 && (
        <View style={[styles.media, isTiled && styles.tiles, isTiled && resources.length === 4 && styles.square]}>
          {resources.map(({ type, resource_url }, index) =>
            type === CommunityPostType.IMAGE ? (
              <BodyImg key={index} resources={resources} index={index} isWhole={isWhole} />
            ) : (
              <Video key={index} url={resource_url} />
            ),
          )}
        </View>
      )}
    </>
  );
}

/**
 * In design points three tiles take 3 × 102 + 2 × 6 = 318 of 330. With four pictures the limit of
 * 220 holds two (210) but not a third, which gives two rows of two.
 */
const styles = StyleSheet.create({
  text: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  group: {
    maxWidth: '100%',
    marginTop: 10,
    paddingHorizontal: 10,
    alignSelf: 'flex-start',
    borderRadius: 12,
    backgroundColor: globalColors.backgroundColor,
  },
  groupText: { fontSize: 12, lineHeight: 24, color: globalColors.subColor },
  media: { marginTop: 10, gap: 6 },
  // Three in a row, and four pictures two by two. Each size is rounded: they need a little more room than their sum.
  tiles: { maxWidth: 330, flexDirection: 'row', flexWrap: 'wrap' },
  square: { maxWidth: 220 },
});
