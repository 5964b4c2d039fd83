import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { StyleSheet, Text } from '@common/ui';
import { PayBar } from '@feature/pay/view/PayBar';
import { observer } from 'mobx-react-lite';
import type { VipStore } from '../store/VipStore';

/** What the chosen membership costs, and the way to buy it. */
export const VipFooterButton = observer(({ store }: { store: VipStore }) => {
  const { curLevel, curPrice } = store;
  const buy = () => {
    if (!globalStore.accountStore.checkLogin()) return;
    globalRouter.push('payConfirm', {
      id: curLevel.id,
      type: ShopTypeEnum.VIP,
      vip_type: curPrice.type,
      isEntityGoods: true,
    });
  };
  return (
    <PayBar button="立即开通" onPress={buy}>
      <Text style={styles.price}>{`${curPrice.price / 100}元`}</Text>
    </PayBar>
  );
});

const styles = StyleSheet.create({
  price: { fontSize: 20, fontWeight: 'bold', color: globalColors.priceColor },
});
