/*
 * Lists the user's prizes in a sheet, with a button on each that can be had or used. The list
 * fetches the prizes itself, and renderItem picks the button's words by the kind of prize and by
 * whether an address is set. A press goes through take, which closes the sheet and hands over to
 * one of the two callbacks of the parent.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { LuckApi, type MyPrize, PrizeKind } from '../api/LuckApi';

interface LuckMyListViewProps {
  /**
   * Called only for goods that have no address yet.
   */
  selectAddress(prize: MyPrize): void;
  gotoCoupon(): void;
}

/** What the user has won so far, and the way to have it. */
export function LuckMyListView({ selectAddress, gotoCoupon }: LuckMyListViewProps) {
  // Goods without an address go on to selectAddress; for goods that have one, the press just
  // closes the sheet. Whatever is not goods leads to the coupons, but PrizeKind.NONE never gets
  // here, as its row has no button.
  const take = (prize: MyPrize) => {
    closeModal();
    if (prize.price_type !== PrizeKind.GOODS) gotoCoupon();
    else if (!prize.address) selectAddress(prize);
  };
  const renderItem = ({ item: prize }: { item: MyPrize }) => {
    // The coupon is tested first, so an address plays no part in its words. Goods read 已领取 with an
    // address and 去领取 without.
    const text = prize.price_type === PrizeKind.COUPON ? '去使用' : prize.address ? '已领取' : '去领取';
    return (
      <View style={styles.row}>
        <Picture source={{ uri: prize.price_image }} style={styles.picture} />
        <Text numberOfLines={2} style={styles.name}>
          {prize.price_name}
        </Text>
        {prize.price_type !== PrizeKind.NONE && (
          <Touchable style={[styles.button, Boolean(prize.address) && styles.done]} onPress={() => take(prize)}>
            <Text style={prize.address ? globalStyles.supportText : styles.buttonText}>{text}</Text>
          </Touchable>
        )}
      </View>
    );
  };
  // The prizes come in one fetch, so loading more is switched off.
  return (
    <View style={styles.sheet}>
      <View style={styles.bar}>
        <Text accessibilityRole="header" style={styles.title}>
          我的奖品
        </Text>
        <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
          <Picture source={globalImages.module_coupon_Add_typClose} style={styles.cross} />
        </Touchable>
      </View>
      <RefreshListView<MyPrize>
        onFetch={() => LuckApi.getPriList()}
        enableLoadMore={false}
        placeHolderProps={{ emptyText: '还没有奖品，快去抽奖吧' }}
        renderItem={renderItem}
      />
    </View>
  );
}

/**
 * The bar takes 44 of the sheet's 380, which leaves 336 for the list: five rows of 60 and part of
 * a sixth. The cross is placed absolutely so that it does not push the title off the middle.
 */
const styles = StyleSheet.create({
  sheet: { height: 380, backgroundColor: 'white' },
  bar: { height: 44, justifyContent: 'center', alignItems: 'center', backgroundColor: globalColors.mainColor },
  title: { fontSize: 16, color: 'white' },
  close: { position: 'absolute', right: 15 },
  cross: { width: 20, height: 20 },
  row: {
    height: 60,
    marginHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  picture: { width: 40, height: 32 },
  name: { flex: 1, marginHorizontal: 12, fontSize: 14, color: globalColors.titleColor },
  button: {
    width: 87,
    height: 30,
    borderRadius: 15,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.mainColor,
  },
  done: { backgroundColor: '#eee' },
  buttonText: { fontSize: 13, color: 'white' },
});
