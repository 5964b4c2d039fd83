/*
 * Shows the receiver, phone number and full address of an order in a card, with a button that
 * opens the address editor. An order without an address gets no card.
 */
import { fullAddress } from '@common/bean/AddressItemBean';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { OrderDetailBean } from '../../bean/OrderDetailBean';
import { OrderStyle } from './OrderStyle';

/** Where the order is sent. */
export function SectionAddress({ order }: { order: OrderDetailBean }) {
  // Both ids go to the addressEdit route, address_id as id and the order's id as orderId, so they
  // must not be mixed up.
  const { id, address_id, address_info } = order;
  // An empty object is truthy, so the first test alone would let it by. An address that merely
  // lacks a name still shows, under 无名氏.
  if (!address_info || checkEmpty(address_info)) return null;
  return (
    <View style={[OrderStyle.card, styles.row]}>
      <Picture source={globalImages.module_common_ic_address} style={styles.icon} />
      <View style={globalStyles.flex}>
        <Text style={OrderStyle.title}>
          {address_info.consignee || '无名氏'} {address_info.consignee_mobile}
        </Text>
        <Text style={[OrderStyle.text, styles.place]}>{fullAddress(address_info)}</Text>
      </View>
      <Touchable
        accessibilityLabel="修改地址"
        hitSlop={12}
        onPress={() => globalRouter.push('addressEdit', { id: address_id, orderId: id })}
      >
        <Picture source={globalImages.module_order_icon_order_detail_address} style={styles.edit} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { width: 20, height: 20, marginRight: 10 },
  place: { marginTop: 6 },
  edit: { width: 18, height: 18, marginLeft: 12 },
});
