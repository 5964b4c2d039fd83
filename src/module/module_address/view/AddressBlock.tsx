/*
 * Shows an address as a block, or a picture that asks for one. Both can be pressed and call the
 * same `onPress`, so whoever uses the block decides where it leads. It holds no state and loads
 * nothing.
 */
import { type AddressItemBean, fullAddress } from '@common/bean/AddressItemBean';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface AddressBlockProps {
  /**
   * An address without a `user_name` is treated like none at all, so an empty record also leads to
   * the picture that asks for one.
   */
  address?: AddressItemBean;
  /** Leads to the user's addresses. */
  onPress(): void;
}

/** Where something will be sent, or a place that asks for an address. */
export const AddressBlock = ({ address, onPress }: AddressBlockProps) =>
  address?.user_name ? (
    <Touchable style={styles.block} onPress={onPress}>
      <Picture source={globalImages.module_pay_address} style={styles.icon} />
      <View style={globalStyles.flex}>
        <Text style={styles.name}>
          {address.user_name} {address.mobile}
        </Text>
        <Text style={styles.place}>{fullAddress(address)}</Text>
        <Text style={styles.note}>此地址只用于邮寄实体教材，请准确填写</Text>
      </View>
      <Picture source={globalImages.module_pay_purchase} style={styles.arrow} />
    </Touchable>
  ) : (
    <Touchable accessibilityLabel="添加收货地址" style={styles.missing} onPress={onPress}>
      <Picture source={globalImages.module_pay_pay_address} style={styles.picture} />
    </Touchable>
  );

/**
 * The block grows with the text of the place, as no height is set. The picture with its padding
 * takes 15 + 64 + 15 = 94.
 */
const styles = StyleSheet.create({
  block: { padding: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  icon: { width: 20, height: 20, marginRight: 10 },
  name: { fontSize: 15, fontWeight: '600', color: globalColors.titleColor },
  place: { marginTop: 6, fontSize: 13, lineHeight: 19, color: globalColors.contentColor },
  note: { marginTop: 6, fontSize: 12, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 12 },
  missing: { padding: 15, alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 315, height: 64 },
});
