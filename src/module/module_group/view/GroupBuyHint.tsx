/*
 * Turns the offer's stock and sales into one line of text, or into nothing where the context shows
 * no group.
 */
import { StyleSheet, Text } from '@common/ui';
import { useContext } from 'react';
import { GroupContextContext } from './GroupContextContext';

/** How many places a product's group price has left. */
export function GroupBuyHint() {
  const { isShowGroup, spellGroupData, product } = useContext(GroupContextContext);
  if (!isShowGroup) return null;
  // With stock 10 and sales_num 8 the text names 2 places; at 0 or below it says that they are
  // sold out.
  const left = spellGroupData.stock - spellGroupData.sales_num;
  // Only a course or class page gives a product, so on a page of goods the sentence ends without
  // the mark.
  const end = product ? '~' : '';
  return (
    <Text style={styles.strip}>
      {left > 0 ? `拼团名额剩余${left}个，请尽快开团抢购哦${end}` : `拼团名额已售罄，可单独购买学习哦${end}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 27,
    lineHeight: 27,
    fontSize: 13,
    textAlign: 'center',
    color: globalColors.contentColor,
    backgroundColor: '#f2f2f2',
  },
});
