/*
 * Shows what is about to be bought and lets the buyer submit it as an order. A `PayConfirmStore`
 * holds the state of the page: the load container fetches with `getInfo`, passes the result to
 * `setBean` through `show`, and `Order` then draws from the store's purchase, quote and address.
 * Address, group and coupon row appear only where the purchase calls for them.
 */
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import type { OrderPreparation } from '@common/pay/payBeans';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { askForAddress } from '@feature/address/store/chooseAddress';
import { AddressBlock } from '@feature/address/view/AddressBlock';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { isMixed } from '../bean/PayConfirmBean';
import { PayConfirmStore } from '../store/PayConfirmStore';
import { needsAddress, takesCoupons } from '../store/quote';
import { PayButton } from '../view/confirm/PayButton';
import { PayCouponUse } from '../view/confirm/PayCouponUse';
import { PayGroup } from '../view/confirm/PayGroup';
import { PaySettlement } from '../view/confirm/PaySettlement';
import { ProductSection } from '../view/confirm/ProductSection';

const openAddresses = () => askForAddress({ needback: 1 });

/** An order before it is one: what is bought, where it is sent, and what it costs. */
export const PayConfirmScreen = observer((screen: ScreenProps<'payConfirm'>) => {
  const store = usePageStore(() => new PayConfirmStore(screen));
  const show = (order: OrderPreparation, setLoadState: (state: LoadState) => void) => {
    // Where the store does not accept the reply, the page turns empty and goes back after 1000 ms,
    // which gives the buyer a moment to read the notice.
    if (store.setBean(order)) return;
    setLoadState(LoadState.Empty);
    laterOnPage(1000, () => globalRouter.goBack());
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'confirmOrder'.itn()} />
      <LoadDataContainerView onFetch={() => store.getInfo()} onLoadSuccess={show}>
        <Order store={store} />
      </LoadDataContainerView>
    </>,
  );
});

const Order = observer(({ store }: { store: PayConfirmStore }) => {
  // `askedNum` is compared with undefined below and not tested for truth, so a number of 0 would
  // count as asked as well.
  const { data, quote, address, askedNum } = store;
  // Without a price there is nothing to show or submit; the blocks below rely on a quote.
  if (!quote) return null;
  const { info } = quote;
  // Where each item has a coupon of its own, one row for the whole order would not fit, so it is
  // left out.
  return (
    <>
      <ScrollView style={globalStyles.flex}>
        {needsAddress(data, info) && <AddressBlock address={address} onPress={openAddresses} />}
        {data.spell_id !== 0 && <PayGroup avatars={info.spell_avatar} />}
        <ProductSection store={store} info={info} />
        {takesCoupons(data) && !isMixed(data) && <PayCouponUse store={store} quote={quote} />}
        <View style={askedNum !== undefined && styles.asked}>
          <PaySettlement data={data} quote={quote} />
        </View>
      </ScrollView>
      <PayButton store={store} quote={quote} openAddresses={openAddresses} />
    </>
  );
});

/** The price of another quantity or coupon is on its way. */
const styles = StyleSheet.create({ asked: { opacity: 0.3 } });
