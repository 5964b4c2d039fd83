/*
 * Draws one order as a card: when it was placed and how it stands, the product with its price and
 * the user's share, and who bought it. The record is mapped to its bean, then the order type
 * decides which share is shown and whether the seller is named. The words for the state come from
 * getListDescData of the order feature, while their colour is decided here.
 */
import { DistributeOrderBean } from '@common/distribute/distributeBeans';
import { DistributeOrderTypeEnum } from '@common/distribute/distributeEnums';
import { OrderStatusEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum } from '@common/enum/PayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { getListDescData } from '@feature/order/store/orderStates';
import { View } from 'react-native';
import { Money } from './Money';

interface DistributeOrderItemProps {
  data: Partial<DistributeOrderBean>;
  /**
   * Has to match the list that the record came from, as nothing in the card checks it against the
   * record.
   */
  orderType: DistributeOrderTypeEnum;
}

/** An order, and what it earns the user. */
export function DistributeOrderItem({ data, orderType }: DistributeOrderItemProps) {
  const order = mapRecord(DistributeOrderBean, data);
  // For an invited order the share is parent_commission and the foot also names the distributor;
  // for the others it is commission and the buyer stands alone.
  const isInvited = orderType === DistributeOrderTypeEnum.INVITE;
  // Both tests are needed. A paid order that was closed passes the first and fails the second, so
  // its state is drawn in the `failed` colour, as is that of an unpaid order that is still
  // trading. Paid and complete passes both and keeps the normal colour.
  const isOpen = order.pay_status !== PayStatusEnum.UNPAID && order.order_status !== OrderStatusEnum.TRADE_CLOSE;
  // The price includes shipping: 9900 and 1000 are handed to Money as 10900. Both must be numbers,
  // since `+` would join texts.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.text}>下单时间：{formatTime(order.created_at)}</Text>
        <Text style={[styles.text, !isOpen && styles.failed]}>{getListDescData(order).text.list}</Text>
      </View>
      <View style={styles.body}>
        <ImageExt
          source={{ uri: order.cover_img }}
          errorSource={globalImages.module_common_empty}
          style={styles.cover}
        />
        <View style={styles.product}>
          <Text numberOfLines={2} style={styles.title}>
            {order.product_name}
          </Text>
          <View style={globalStyles.rowItemBetweenCenter}>
            <Money price={order.order_price + order.ship_price} fontSize={15} color={globalColors.titleColor} />
            <View style={globalStyles.rowItemCenter}>
              <Text style={styles.text}>分成：</Text>
              <Money price={isInvited ? order.parent_commission : order.commission} fontSize={15} />
            </View>
          </View>
        </View>
      </View>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={[styles.text, globalStyles.flex]}>
          买家：{order.nickname}
        </Text>
        {isInvited && (
          <>
            <Picture source={globalImages.module_distribute_ic_person} style={styles.person} />
            <Text numberOfLines={1} style={[styles.text, styles.seller]}>
              {order.distributor_name}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * `seller` is held to half of the foot, so a long name there cannot push out the buyer. `failed`
 * has to follow `text` in the style list to replace its colour.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 15, backgroundColor: 'white' },
  head: { height: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 13, color: globalColors.supportColor },
  failed: { color: '#EA7A2F' },
  body: { flexDirection: 'row', columnGap: 12 },
  cover: { width: 109, height: 73, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  product: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  foot: {
    height: 42,
    marginTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  seller: { maxWidth: '50%' },
  person: { width: 14, height: 14, marginRight: 4 },
});
