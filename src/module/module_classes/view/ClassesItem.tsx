/*
 * Draws a class as a row of a list, on the course row that it shares with courses, and words the
 * number of takers for free classes. salesText also serves the heading of the class's page. It
 * cuts to two decimals by flooring at hundreds: 12399 becomes 123, then 1.23.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { CourseItemStyles, CourseRow } from '@feature/course/view/CourseRow';
import { courseTags } from '@feature/course/view/courseTags';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ClassesBean } from '../bean/ClassesBean';

export const ClassesItem = observer(({ data }: { data: Partial<ClassesBean> }) => {
  // The text for the count is drawn for paid classes too, only without content, so the price stays
  // second in its row.
  const group = mapRecord(ClassesBean, data);
  return (
    <CourseRow
      cover={group.cover_image}
      title={group.name}
      tags={courseTags(group)}
      isBought={Boolean(group.has_buy)}
      hasLine={!group.isLastItem}
      coverStyle={styles.cover}
      badgeStyle={styles.badge}
      onPress={() => {
        // Closed before the push, so that an open modal doesn't stay above the class's page.
        closeModal();
        globalRouter.push('classesDetail', { id: group.id });
      }}
    >
      <View style={styles.former}>
        <PriceView price={group.underlined_price} isMidLinePrice />
      </View>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={CourseItemStyles.count}>{group.price === 0 && salesText(group.sales_num)}</Text>
        <PriceView price={group.price} />
      </View>
    </CourseRow>
  );
});

/** Cut, not rounded: a class never claims students that it doesn't have. */
export const salesText = (sales: number) =>
  sales > 9999 ? `已领${(Math.floor(sales / 100) / 100).toFixed(2)}万份+` : `已领${sales}份`;

/**
 * The least height keeps room for the former price even if its view takes none.
 */
const styles = StyleSheet.create({
  cover: { width: 125, height: 83 },
  badge: { right: 18 },
  former: { minHeight: 12, alignSelf: 'flex-end' },
});
