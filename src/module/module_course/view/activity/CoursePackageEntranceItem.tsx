/*
 * Draws a row with a tag and the name of a package; a press closes the open modal and then pushes
 * the package's page with its id.
 */
import { StyleSheet, Text } from '@common/ui';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';
import { entranceStyles } from './UnionBuyItem';

/** A package that holds the course. */
export function CoursePackageEntranceItem({ data }: { data: { id: number; package_name: string } }) {
  const open = () => {
    // Closing comes first, so that the sheet is not left lying over the page pushed next.
    closeModal();
    globalRouter.push('packageCourseDetail', { id: data.id });
  };
  return (
    <RightArrowContainer style={entranceStyles.row} onPress={open}>
      <PackageTag />
      <Text numberOfLines={1} style={entranceStyles.text}>
        {data.package_name}
      </Text>
    </RightArrowContainer>
  );
}

export const PackageTag = () => <Text style={styles.tag}>课程包</Text>;

/**
 * On iOS a `Text` clips its background to rounded corners only with `overflow: 'hidden'`.
 */
const styles = StyleSheet.create({
  tag: {
    marginRight: 8,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    color: 'white',
    backgroundColor: '#FF7A1A',
    overflow: 'hidden',
  },
});
