/*
 * Draws a heading that leads to the full list of groups and, under it, a sideways row of group
 * cards. The list has three states: undefined keeps an empty block open, an empty array leaves
 * only the heading, and a filled one draws the cards. A card's picture and name open that group by
 * id; the join button sits beside that touch area, not inside it, so the two presses stay apart.
 * The button gets no updateList here, so a join is not reported to this strip.
 */
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { ScrollView, View } from 'react-native';
import type { GroupItemBean } from '../bean/groupRecords';
import { GroupButton } from './GroupButton';

/** The groups that many are in, side by side; until these are known the posts below stand where they will be. */
export const CommunityGroupView = ({ groupList }: { groupList?: GroupItemBean[] }) => (
  <View style={styles.strip}>
    <Touchable style={styles.head} onPress={() => globalRouter.push('communityGroup')}>
      <Text style={styles.title}>热门圈子</Text>
      <Text style={styles.more}>更多</Text>
      <Picture source={globalImages.module_community_icon_fourm_right_arrow} style={styles.arrow} />
    </Touchable>
    {!groupList && <View style={styles.unknown} />}
    {groupList && groupList.length > 0 && (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.groups}>
        {groupList.map(({ id, image, name, is_user_add }) => (
          <View key={id} style={styles.group}>
            <Touchable style={styles.link} onPress={() => globalRouter.push('communityGroupDetail', { id })}>
              <ImageExt source={{ uri: image }} errorSource={globalImages.module_common_empty} style={styles.cover} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </Touchable>
            <GroupButton id={id} is_user_add={is_user_add} />
          </View>
        ))}
      </ScrollView>
    )}
  </View>
);

/**
 * The unknown block must stay as high as a loaded row, or the posts below jump: 24 of card padding
 * + 56 cover + 36 name (8 + 18 + 10) + 26 button + 16 below the row = 158. Change one of these and
 * the 158 has to follow.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: 'white' },
  head: { height: 48, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  more: { marginRight: 5, fontSize: 13, color: globalColors.supportColor },
  arrow: { width: 6, height: 10 },
  unknown: { height: 158 },
  groups: { paddingHorizontal: 15, paddingBottom: 16, columnGap: 10 },
  group: {
    width: 104,
    paddingVertical: 12,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  link: { alignItems: 'center' },
  cover: { width: 56, height: 56, borderRadius: 8 },
  name: { maxWidth: 92, marginTop: 8, marginBottom: 10, fontSize: 13, lineHeight: 18, color: globalColors.titleColor },
});
