/*
 * Draws a bottom sheet that lists the chosen courses with what their number and their total price
 * save. The figures and rows are read from the store within an observer, so a change to its
 * observable fields draws them again. A press on a row's delete icon goes to the store, and the
 * sheet keeps no state of its own. Closing it and the toggle of the bottom bar both end in the
 * global closeModal.
 */
import { BottomSheet, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { DiscountDetailStore } from '../../store/DiscountDetailStore';
import { DiscountBottomBar } from './DiscountBottomBar';

/**
 * Amounts come in fen, a hundredth of a yuan, and always keep two decimals: 12950 gives "129.50"
 * and 0 gives "0.00".
 */
const yuan = (fen: number) => (fen / 100).toFixed(2);

/** What is chosen, and what that saves. */
export const DiscountSheet = observer(({ store }: { store: DiscountDetailStore }) => {
  const { checkedCourse, discountDetail, courseId } = store;
  // The defaults let the length checks below work when a list of rules is undefined. A null is not
  // replaced by a default.
  const { count = [], count_rebate = [], price = [] } = discountDetail.rules;
  // The course of the page itself is drawn first, from store.course and without a delete icon, so
  // it is left out here or it would appear twice. The comparison is strict, so both ids must have
  // the same type.
  const others = checkedCourse.filter(({ shop_id }) => shop_id !== courseId);
  return (
    <BottomSheet title="已选课程" onClose={() => closeModal()}>
      {count.length + count_rebate.length > 0 && (
        <Text style={styles.tip}>
          {`已满${checkedCourse.length}门课程，优惠 `}
          <Text style={styles.saved}>{yuan(store.countDiscountPrice)}</Text>
        </Text>
      )}
      {count.length > 0 && price.length > 0 && (
        <Text style={styles.tip}>
          {`已满${yuan(store.price)}，优惠 `}
          <Text style={styles.saved}>{yuan(store.priceDiscountPrice)}</Text>
        </Text>
      )}
      <ScrollView style={styles.list}>
        <Text style={styles.title}>{store.course.title}</Text>
        {others.map(({ shop_id, title }) => (
          <View key={shop_id} style={globalStyles.rowItemBetweenCenter}>
            <Text numberOfLines={1} style={[styles.title, globalStyles.flex]}>
              {title}
            </Text>
            {!store.isMandatory(shop_id) && (
              <Touchable
                accessibilityLabel={`移除${title}`}
                hitSlop={10}
                onPress={() => store.deleteCheckedCourse(shop_id)}
              >
                <Picture source={globalImages.module_course_ic_delete} style={styles.icon} />
              </Touchable>
            )}
          </View>
        ))}
      </ScrollView>
      <DiscountBottomBar store={store} onToggle={() => closeModal()} />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  tip: {
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 28,
    color: globalColors.contentColor,
    backgroundColor: '#FFF8E6',
  },
  saved: { color: globalColors.mainColor },
  list: { maxHeight: 300, paddingHorizontal: 15 },
  title: { paddingVertical: 12, fontSize: 14, color: globalColors.titleColor },
  icon: { width: 18, height: 18 },
});
