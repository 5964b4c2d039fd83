/*
 * Draws a chapter's title row with an arrow up or down, and switches the chapter on a press.
 * Whether it is open is kept in the StudyChapter and not in this view, so the row relies on
 * observer to be drawn again after toggle.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';

import type { StudyChapter } from '../../store/StudyChapter';

interface StudyChapterHeaderViewProps {
  data: StudyChapter;
  /**
   * Changes the look alone: the row of a class course takes the page's backgroundColor, others are
   * white.
   */
  isClassCourse: boolean;
}

/** Opens and closes a chapter. */
export const StudyChapterHeaderView = observer(({ data, isClassCourse }: StudyChapterHeaderViewProps) => (
  <Touchable
    aria-expanded={data.isExpand}
    style={[styles.row, { backgroundColor: isClassCourse ? globalColors.backgroundColor : 'white' }]}
    onPress={() => data.toggle()}
  >
    <Text numberOfLines={1} style={styles.title}>
      {data.title}
    </Text>
    <Picture
      source={data.isExpand ? globalImages.module_common_ic_filter_up : globalImages.module_common_ic_filter_down}
      style={styles.arrow}
    />
  </Touchable>
));

const styles = StyleSheet.create({
  row: { height: 50, marginBottom: 10, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  arrow: { width: 10, height: 7.5 },
});
