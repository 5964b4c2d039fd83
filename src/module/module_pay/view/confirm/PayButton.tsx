/*
 * Fills the `PayBar` for the order page with the price of the quote and the way to customer
 * service, under a strip of discount rules where there are some. The button hands `openAddresses`
 * to `store.submit`. While an order is under way or a price is being asked for, the bar is busy; a
 * notice from the submission takes the place of both price and service link.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { DiscountRule } from '../../bean/ShopInfoBean';
import type { PayConfirmStore } from '../../store/PayConfirmStore';
import type { Quote } from '../../store/quote';
import { PayBar } from '../PayBar';
import { DiscountRules } from './DiscountRules';

interface PayButtonProps {
  store: PayConfirmStore;
  quote: Quote;
  openAddresses(): void;
}

/** The foot of the page: what is left to pay, and the button that orders. */
export const PayButton = observer(({ store, quote, openAddresses }: PayButtonProps) => {
  const { data, submitting } = store;
  // Compared with undefined, so that any number asked for counts as pending. The old price then
  // stays in place but is dimmed, as it belongs to the former number.
  const isPricing = store.askedNum !== undefined;
  const { info, order_price } = quote;
  // Rules are read only for an order with a discount id. The raw records become `DiscountRule`
  // objects first, and an empty result leaves out the strip.
  const rules = data.discountId ? mapRecords(DiscountRule, info.discount?.rules) : [];
  // Tells the service which page and which courses the question is about, with the titles of all
  // items joined into one text.
  const ask = () =>
    CustomerServiceHelper.choose({
      访问入口: '课程购买页',
      课程名称: info.items.map(({ title }) => title).join('、'),
      课程id: data.id,
    });
  return (
    <>
      {rules.length > 0 && <DiscountRules rules={rules} />}
      <PayBar
        button="提交订单"
        isBusy={submitting.isRunning || isPricing}
        notice={submitting.notice}
        onPress={() => store.submit(openAddresses)}
      >
        <Touchable style={styles.service} onPress={ask}>
          <Picture source={globalImages.module_common_server} style={styles.icon} />
          <Text style={styles.serviceText}>客服</Text>
        </Touchable>
        <Text style={styles.label}>应付金额：</Text>
        <View style={isPricing && styles.asked}>
          <PriceView price={order_price} isNeedShowFree={false} isEntityPrice={data.isEntityGoods} />
        </View>
      </PayBar>
    </>
  );
});

const styles = StyleSheet.create({
  service: { minWidth: 40, marginRight: 12, alignItems: 'center' },
  icon: { width: 25, height: 25 },
  serviceText: { fontSize: 11, color: globalColors.contentColor },
  label: { fontSize: 14, color: globalColors.titleColor },
  asked: { opacity: 0.3 },
});
