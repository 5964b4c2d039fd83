/*
 * Draws one chapter of the outline as a row to press, with its lessons below while it is open. It
 * holds no state: the parent passes isExpand and changes it in onPress, and the arrow, the
 * accessibility state and the lessons all follow that one value.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ChapterBean } from '../../bean/outlineBeans';
import { CourseHelper } from '../../store/CourseHelper';

interface ChapterProps {
  data: ChapterBean;
  /** Its place in the outline, from 0. */
  place: number;
  /**
   * The children are mounted only while this is true. Closing a chapter thus drops the state
   * inside them, and a long list of lessons starts again with its first rows when reopened.
   */
  isExpand: boolean;
  onPress(): void;
  /** Its lessons, shown while it is open. */
  children: ReactNode;
}

export const Chapter = ({ data, place, isExpand, onPress, children }: ChapterProps) => (
  <>
    <Touchable aria-expanded={isExpand} activeOpacity={0.8} style={styles.row} onPress={onPress}>
      <Text style={styles.number}>{CourseHelper.getShowIndex(place)}</Text>
      <Text numberOfLines={2} style={styles.title}>
        {data.title}
      </Text>
      <Picture
        source={isExpand ? globalImages.module_common_ic_filter_up : globalImages.module_common_ic_filter_down}
        style={styles.arrow}
      />
    </Touchable>
    {isExpand && <View style={styles.lessons}>{children}</View>}
  </>
);

const styles = StyleSheet.create({
  row: {
    height: 60,
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: '#eee',
    backgroundColor: '#FAFAFA',
  },
  number: { width: 56, flexShrink: 0, fontSize: 19, textAlign: 'center', color: globalColors.titleColor },
  title: { flexShrink: 1, fontSize: 15, color: globalColors.titleColor },
  arrow: { width: 10, height: 7.5, marginLeft: 8 },
  lessons: { paddingBottom: 19 },
});
