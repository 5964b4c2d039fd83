/*
 * A sheet with a title bar, a close button and the list of what the coupon covers. It closes
 * through `closeModal`, so it has to be opened as a modal.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { CouponGoodsList } from './CouponGoodsList';

/** What a coupon that can be claimed is good for. */
export const CouponAddTypeView = ({ id, type }: { id: number; type: number }) => (
  <View style={styles.sheet}>
    <View style={styles.bar}>
      <Text style={styles.title}>适用范围</Text>
      <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
        <Picture source={globalImages.module_coupon_Add_typClose} style={styles.icon} />
      </Touchable>
    </View>
    <CouponGoodsList id={id} type={type} />
  </View>
);

/**
 * The height is fixed: 380 less the bar's 44 leaves 336 for the list. The close button is placed
 * absolutely, so that the title stays centred.
 */
const styles = StyleSheet.create({
  sheet: { height: 380, backgroundColor: 'white' },
  bar: { height: 44, justifyContent: 'center', alignItems: 'center', backgroundColor: globalColors.mainColor },
  title: { fontSize: 16, color: 'white' },
  close: { position: 'absolute', right: 15 },
  icon: { width: 18, height: 18 },
});
