/*
 * Draws one course of a joint discount as a checkbox with title, price or state, and validity. The
 * row keeps no state: it asks the store what is ticked or disabled and hands each change back to
 * it.
 */
import { StyleSheet, Text } from '@common/ui';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { DiscountDetailBean } from '../../bean/discountBeans';
import type { DiscountDetailStore } from '../../store/DiscountDetailStore';

interface DiscountCourseRowProps {
  data: DiscountDetailBean;
  store: DiscountDetailStore;
}

/** A course that can, or must, be bought along. */
export const DiscountCourseRow = observer(({ data, store }: DiscountCourseRowProps) => {
  // Dims the row as well as locking it. A required course is locked too, but stays at full
  // strength unless the store disables it.
  const isDisabled = store.isDisabled(data);
  // For a required course the tick does not come from the store: it is set unless `has_buy` is 1.
  // In the text, too, a purchase goes before being sold out.
  const isFixed = data.is_required === 1;
  return (
    <CheckboxItem
      checked={isFixed ? data.has_buy !== 1 : store.isChecked(data.id)}
      disabled={isFixed || isDisabled}
      style={isDisabled && styles.disabled}
      onChange={() => store.onChange(data)}
    >
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        {data.has_buy === 1 || data.is_sold_out === 1 ? (
          <Text style={styles.text}>{data.has_buy === 1 ? '已报名' : '已售罄'}</Text>
        ) : (
          <PriceView price={data.price} isNeedShowFree={false} />
        )}
      </View>
      <Text style={styles.text}>{`学习有效期: ${store.validTime(data)}`}</Text>
    </CheckboxItem>
  );
});

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  title: { flex: 1, marginRight: 10, fontSize: 14, color: globalColors.titleColor },
  text: { marginTop: 5, fontSize: 12, color: globalColors.supportColor },
});
