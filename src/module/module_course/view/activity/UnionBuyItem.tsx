/*
 * Draws the row that leads to a joint discount, and lends `entranceStyles` to the package row, so
 * a change to those styles shows in both.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';

import type { UnionDiscount } from '../../api/CourseApi';

/** A discount for several courses bought together. */
export function UnionBuyItem({ data, courseId }: { data: UnionDiscount; courseId: number }) {
  const open = () => {
    // The order is the same as in the package row: first the sheet goes, then the page comes.
    closeModal();
    // Both ids go along, since the discount alone does not say for which of its courses the row
    // was shown.
    globalRouter.push('discountDetail', { course_id: courseId, discount_id: data.id });
  };
  return (
    <RightArrowContainer style={entranceStyles.row} onPress={open}>
      <Picture source={globalImages.module_course_ic_union_discount} style={styles.icon} />
      <Text numberOfLines={1} style={entranceStyles.text}>
        {data.title}
      </Text>
    </RightArrowContainer>
  );
}

/** The rows of these sheets look alike. */
export const entranceStyles = StyleSheet.create({
  row: { height: 52, marginHorizontal: 15, paddingHorizontal: 12, borderRadius: 5, backgroundColor: '#f8f8f8' },
  text: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
});

const styles = StyleSheet.create({ icon: { width: 32, height: 17, marginRight: 8 } });
