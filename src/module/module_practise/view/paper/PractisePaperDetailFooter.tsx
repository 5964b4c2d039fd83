/*
 * Shows the bar at the bottom of a package's page, with a price and the button that unlocks it.
 * The show type picks one of three bars or none: a plain price, free, or a member price beside the
 * original one. Buying and looking up the member prices run through the same claim, so the button
 * is busy during both and their failures are handled in one place. The member prices open in a
 * popup that also leads those without membership to the vip page.
 */
import { VipApi } from '@common/api/VipApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { TimeManager } from '@common/network/TimeManager';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PractiseApi } from '../../api/PractiseApi';
import { type PractisePaperDetailBean, showTypeEnum as Show } from '../../bean/paperRecords';
import { buyPaper, paperClaim } from '../../store/buyPaper';

/**
 * One line of the popup, which uses the name as React key, so names must not repeat within a
 * package.
 */
interface MemberPrice {
  name: string;
  vip_price: number;
}

/**
 * Both requests start together because neither needs the other's answer. If one fails, no popup
 * opens and the rejection travels through the claim to showFailure.
 */
async function showMemberPrices(id: number) {
  // Has to be taken before the await, while the page of the tap is still the current one. Asked
  // afterwards, it keeps a late answer from opening a popup over some other page.
  const isHere = notePage();
  const [vip, prices] = await Promise.all([VipApi.getVipInfo(), PractiseApi.paperVipDiscount<MemberPrice>(id)]);
  if (!isHere()) return;
  // Compares seconds with the server's clock, so a wrong clock on the device does not matter.
  // Without vip info the left side becomes NaN, and a comparison with NaN is false, so the student
  // counts as no member. A membership that ends exactly now is over too.
  const isMember = Number(vip?.end_at) > TimeManager.getInstance().getServerTimeSec();
  // An answer without prices still opens the popup, with the heading and the buttons but no rows.
  showModal(<MemberPrices isMember={isMember} prices={prices ?? []} />);
}

/** The price of a package, and the button to get it. */
export const PractisePaperDetailFooter = observer(({ data }: { data: PractisePaperDetailBean }) => {
  // The claim is made from the id at the first render and kept as long as the footer is mounted.
  const [sending] = useState(() => paperClaim(data.id));
  // Wraps an action into a press handler. Nothing runs until the press, and run decides then
  // whether the action starts.
  const send = (action: () => Promise<unknown>) => () => void sending.run(action).catch(showFailure);
  // The claim is used twice: it runs the purchase and is handed to buyPaper as well.
  const buy = send(() => buyPaper(sending, data));
  const { type, price, original_price } = data.show;
  // This bar prints original_price and not price. The amount is in hundredths of a yuan, so 1990
  // reads 19.9元.
  if (type === Show.Price) {
    return (
      <View style={styles.bar}>
        <Button type="primary" isBusy={sending.isRunning} style={globalStyles.flex} onPress={buy}>
          {`${original_price / 100}元 立即解锁`}
        </Button>
      </View>
    );
  }
  // A free package goes through the same buy action as a paid one. Only here can the claim's
  // notice take the place of the button's text.
  if (type === Show.Free) {
    return (
      <View style={styles.bar}>
        <Text style={styles.free}>免费</Text>
        <Button type="primary" isBusy={sending.isRunning} style={globalStyles.flex} onPress={buy}>
          {sending.notice ?? '立即解锁'}
        </Button>
      </View>
    );
  }
  // A type not handled so far gets no bar at all. The two that are left share the bar below, where
  // price is the lowest member price, hence the 起 behind it.
  if (type !== Show.UpPrice && type !== Show.VipPirce) return null;
  return (
    <View style={styles.bar}>
      <View style={globalStyles.flex}>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>会员价：</Text>
          <PriceView price={price} />
          <Text style={styles.text}>起</Text>
          <Touchable accessibilityLabel="会员价说明" hitSlop={10} onPress={send(() => showMemberPrices(data.id))}>
            <Picture source={globalImages.module_practise_ic_vip_tro} style={styles.info} />
          </Touchable>
        </View>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>原价：</Text>
          <PriceView price={original_price} color={globalColors.supportColor} />
        </View>
      </View>
      <Button type="primary" isBusy={sending.isRunning} onPress={buy}>
        立即解锁
      </Button>
    </View>
  );
});

/**
 * Members have nothing to decide and get a single button that closes the popup. Others may cancel
 * or go on to the vip page.
 */
const MemberPrices = ({ isMember, prices }: { isMember: boolean; prices: MemberPrice[] }) => (
  <View style={styles.popup}>
    <View style={styles.row}>
      <Text style={styles.head}>会员等级</Text>
      <Text style={styles.head}>享受会员价</Text>
    </View>
    <ScrollView style={styles.prices}>
      {prices.map(({ name, vip_price }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.cell}>{name}</Text>
          <View style={styles.price}>
            <PriceView price={vip_price} color="#C49A55" />
          </View>
        </View>
      ))}
    </ScrollView>
    <View style={styles.buttons}>
      {isMember ? (
        <Button type="primary" style={globalStyles.flex} onPress={() => closeModal()}>
          确定
        </Button>
      ) : (
        <>
          <Button style={globalStyles.flex} onPress={() => closeModal()}>
            取消
          </Button>
          <Button
            type="primary"
            style={globalStyles.flex}
            onPress={() => {
              // The popup is closed before the push, so it does not stay open over the vip page.
              closeModal();
              globalRouter.push('vip');
            }}
          >
            开通会员
          </Button>
        </>
      )}
    </View>
  </View>
);

/**
 * A ScrollView grows to fill its parent by default; flexGrow 0 keeps a short list as tall as its
 * rows. At 42 each, nine rows take 378 and fit under the maximum of 380, and from the tenth on the
 * list scrolls.
 */
const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 20,
    backgroundColor: 'white',
    boxShadow: '0 -2px 6px rgba(0,0,0,0.06)',
  },
  free: { fontSize: 18, color: globalColors.priceColor },
  text: { fontSize: 12, color: globalColors.supportColor },
  info: { width: 14, height: 14, marginLeft: 6 },
  popup: { width: 300, alignSelf: 'center', padding: 15, borderRadius: 10, backgroundColor: 'white' },
  prices: { maxHeight: 380, flexGrow: 0 },
  row: { height: 42, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 0.5, borderColor: '#eee' },
  head: { flex: 1, textAlign: 'center', fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  cell: { flex: 1, textAlign: 'center', fontSize: 14, color: globalColors.titleColor },
  price: { flex: 1, alignItems: 'center' },
  buttons: { marginTop: 15, flexDirection: 'row', columnGap: 12 },
});
