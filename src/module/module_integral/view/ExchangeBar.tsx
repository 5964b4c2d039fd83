/*
 * Offers what fits the item in the store: a course that the user has can be studied, everything
 * else can be looked at in detail or exchanged. The exchange starts at once or by way of the
 * address sheet, and the button shows its progress from `exchanging`.
 */
import { NoOrYesEnum } from '@common/enum/CommonEnums';
import { Button, StyleSheet } from '@common/ui';
import { BottomBuyAction } from '@common/view/detail/BottomBuyAction';
import { useAddressSheet } from '@feature/address/view/useAddressSheet';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ItemTypeEnum } from '../enum/IntegralEnums';
import type { GoodsStore } from '../store/GoodsStore';

/** The foot of an item's page: to exchange it, or to study what the user has already. */
export const ExchangeBar = observer(({ store }: { store: GoodsStore }) => {
  const askAddress = useAddressSheet(store);
  const { exchanging } = store;
  const { goods_id, goods_type, is_check, is_materials } = store.GoodsDetails;
  // Decides both the way to study and which detail page opens; goods never offer studying, even if
  // `is_check` is YES.
  const isCourse = goods_type === ItemTypeEnum.COURSE;
  const exchange = () => {
    // Guests stop here, before a sheet opens or an order is sent.
    if (!globalStore.accountStore.checkLogin()) return;
    // What is sent by post needs an address first, so the sheet comes before the order.
    if (is_materials) askAddress();
    else store.exchange();
  };
  return (
    <BottomBuyAction isNeedCustomer={false}>
      {isCourse && is_check === NoOrYesEnum.YES ? (
        <Button type="primary" onPress={() => globalRouter.push('studyDetail', { course_id: goods_id })}>
          立即学习
        </Button>
      ) : (
        <View style={styles.halves}>
          <Button
            style={globalStyles.flex}
            onPress={() => globalRouter.push(isCourse ? 'courseDetail' : 'goodsDetail', { id: goods_id })}
          >
            查看详情信息
          </Button>
          <Button type="primary" isBusy={exchanging.isRunning} style={globalStyles.flex} onPress={exchange}>
            {exchanging.notice ?? '立即兑换'}
          </Button>
        </View>
      )}
    </BottomBuyAction>
  );
});

const styles = StyleSheet.create({
  halves: { flexDirection: 'row', columnGap: 12 },
});
