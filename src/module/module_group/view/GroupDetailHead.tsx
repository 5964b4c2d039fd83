/*
 * Shows the product of a group as a card that opens the product when pressed. The data decides
 * which card: a course text that is not empty gives the course card, a book text that is not empty
 * the goods card. The two tests are independent, so both cards or neither can appear. Only the
 * outer component observes the store; the cards draw what it hands them and do not follow changes
 * inside data by themselves.
 */
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { GroupDetailBean } from '../bean/GroupDetailBean';
import { GroupBuyType } from '../enum/GroupEnums';
import type { GroupDetailStore } from '../store/GroupDetailStore';
import { openProduct } from '../store/groupProduct';

/** What the group buys. */
export const GroupDetailHead = observer(({ store: { data } }: { store: GroupDetailStore }) => (
  <>
    {data.course !== '' && <GroupDetailCourseHead data={data} />}
    {data.book !== '' && <GroupDetailBookHead data={data} />}
  </>
));

/**
 * For CLASSES the count of lessons becomes an empty text and is not left out: space-between needs
 * a first child to keep the price at the right edge.
 */
const GroupDetailCourseHead = ({ data }: { data: GroupDetailBean }) => (
  <Touchable style={styles.card} onPress={() => openProduct(data)}>
    <Text numberOfLines={1} style={styles.course}>
      {data.course}
    </Text>
    <View style={styles.row}>
      <Text style={styles.count}>{data.type === GroupBuyType.CLASSES ? '' : `共${data.period_number}课时`}</Text>
      <PriceView price={data.spell_price} />
    </View>
  </Touchable>
);

/**
 * The column beside the cover has flex 1, so a long title wraps within the width that the cover
 * leaves.
 */
const GroupDetailBookHead = ({ data }: { data: GroupDetailBean }) => (
  <Touchable style={[styles.card, styles.goods]} onPress={() => openProduct(data)}>
    <ImageExt source={{ uri: data.cover_img }} errorSource={globalImages.module_common_empty} style={styles.cover} />
    <View style={styles.name}>
      <Text style={globalStyles.titleStyle}>{data.book}</Text>
      <PriceView price={data.spell_price} isEntityPrice />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0,0,0,0.06)',
  },
  course: { fontSize: 14, color: globalColors.titleColor },
  row: { marginTop: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { fontSize: 12, color: globalColors.contentColor },
  goods: { flexDirection: 'row' },
  cover: { width: 66, height: 92, borderRadius: 4 },
  name: { flex: 1, marginLeft: 12, alignItems: 'flex-start', rowGap: 3 },
});
