/*
 * Writes one line out of the marks for a pinned or a choice post, the plate and the title, and
 * takes no room when all of them are absent. The divider appears only between a plate and a title
 * that both have text.
 */
import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { Picture, StyleSheet, TagText, Text } from '@common/ui';
import type { CommunityItemBean } from '../../bean/postRecords';

/** What a post is about, led by its marks and its plate. */
export function Title({ post: { is_top, is_fine, plate_name, title } }: { post: CommunityItemBean }) {
  // An unset mark leaves `false` in its place, so the array has two entries in any case and its
  // length tells nothing; `some(Boolean)` below looks for a real one.
  const marks = [
    is_top === YesOrNoExEnum.YES && (
      <Picture source={globalImages.module_community_ic_top} accessibilityLabel="置顶" style={styles.mark} />
    ),
    is_fine === YesOrNoExEnum.YES && (
      <Picture source={globalImages.module_community_ic_perfect} accessibilityLabel="精华" style={styles.mark} />
    ),
  ];
  if (!plate_name && !title && !marks.some(Boolean)) return null;
  return (
    <TagText tags={marks} lineHeight={23} style={styles.title}>
      {plate_name !== '' && <Text style={styles.plate}>{plate_name}</Text>}
      {plate_name !== '' && title !== '' && <Text style={styles.divider}>{'  |  '}</Text>}
      {title}
    </TagText>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 12, fontSize: 15, color: globalColors.titleColor },
  mark: { width: 28, height: 15 },
  plate: { fontWeight: 'bold' },
  divider: { fontSize: 12, color: '#CCC' },
});
