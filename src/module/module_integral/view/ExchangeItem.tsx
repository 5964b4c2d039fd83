/*
 * Draws one record of an exchange with its time, state, product and price. `stateOf` decides which
 * label is shown and whether the buttons for a parcel appear. Confirming the receipt goes from a
 * dialog through `sending` to the request, and then has the order lists refreshed.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { IntegralApi } from '../api/IntegralApi';
import { ExchangeBean } from '../bean/mallBeans';
import { IntegralRecordType, IntegralRecordTypeEnum } from '../enum/IntegralEnums';
import { stateOf, validityText } from '../store/exchanges';
import { ExchangeStyles } from './MallsGoodsView';

/** Something that the user got for points. */
export function ExchangeItem({ data }: { data: Partial<ExchangeBean> }) {
  // The record may be partial, so it is mapped to a bean before its fields are read.
  const exchange = mapRecord(ExchangeBean, data);
  const { order_id, logistics_number } = exchange;
  const isGoods = exchange.shop_type === ShopTypeEnum.GOODS;
  // Undefined hides the label. Only SHIPPED brings the buttons: order status 1, `is_virtual` 2 and
  // ship status 3 lead there.
  const state = stateOf(exchange);
  // Created once for this row; a new one at each render would know nothing of a confirmation that
  // is still running.
  const [sending] = useState(() => new Once());
  // `finally` refreshes after a failure too, as the shown state may be out of date, and passes the
  // rejection on to the `catch` in `confirm`.
  const receive = () => IntegralApi.confirmReceiving(order_id).finally(() => refreshList(ORDER_LIST_REFRESH, true));
  const confirm = () =>
    showConfirm({
      message: '确认收货后，订单将会完成，是否确认？',
      onConfirm: () => sending.run(receive).catch(showFailure),
    });
  // `product_price` is divided by 100, so 30000 reads as 300积分. What is not goods gets a line
  // about its validity, which is empty for an unknown `valid_type`.
  return (
    <View style={styles.card}>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={globalStyles.contentStyle}>{`兑换时间：${formatTimeByType(exchange.created_at)}`}</Text>
        {state !== undefined && <Text style={styles.state}>{IntegralRecordType[state]}</Text>}
      </View>
      <View style={styles.product}>
        <ImageExt
          source={{ uri: exchange.cover_img }}
          errorSource={globalImages.module_common_empty}
          style={isGoods ? ExchangeStyles.goods : ExchangeStyles.course}
        />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.name}>
            {exchange.product_name}
          </Text>
          <Text style={ExchangeStyles.price}>{exchange.product_price / 100}积分</Text>
          {state === IntegralRecordTypeEnum.SHIPPED && (
            <View style={styles.buttons}>
              <Button size="small" onPress={() => globalRouter.push('orderLogisticsDetail', { logistics_number })}>
                物流详情
              </Button>
              <Button size="small" type="ghost" onPress={confirm}>
                确认收货
              </Button>
            </View>
          )}
        </View>
      </View>
      {!isGoods && <Text style={styles.validity}>{validityText(exchange)}</Text>}
    </View>
  );
}

/**
 * The facts stretch to the height of the picture beside them, so the automatic margin pushes the
 * buttons to their foot.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, padding: 15, backgroundColor: 'white' },
  state: { fontSize: 13, color: globalColors.mainColor },
  product: { marginTop: 12, flexDirection: 'row', columnGap: 12 },
  facts: { flex: 1, rowGap: 8 },
  name: { fontSize: 15, lineHeight: 21, color: globalColors.titleColor },
  buttons: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'flex-end', columnGap: 10 },
  validity: { marginTop: 10, fontSize: 12, color: globalColors.supportColor },
});
