/*
 * Runs the September lucky grid: LuckStore holds the prizes and drives the grid through a shared
 * ref, while the screen supplies the login check and the messages. A press on the grid's button
 * goes to `store.start`, and the end of the animation is reported back through `store.rest`. Won
 * prizes are claimed from a separate list, by address form or by customer service.
 */
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { usePageStore } from '@common/helper/page/usePageStore';
import { usePageTitle } from '@common/helper/page/usePageTitle';
import { hostingApp } from '@common/host/hostingApp';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet } from '@common/ui';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { MyPrize, WonPrize } from '../api/LuckApi';
import { LuckStore } from '../store/LuckStore';
import { CampaignPicture, drawGround, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { Lucky202309AddressForm } from '../view/Lucky202309AddressForm';
import { Lucky202309MyListView } from '../view/Lucky202309MyListView';
import { LuckyGrid } from '../view/LuckyGrid';

/**
 * Only the exact name 谢谢惠顾 counts as a blank. Any other name, even a similar one such as 谢谢参与, is
 * announced as a prize.
 */
const tell = ({ price_name }: WonPrize) =>
  showToast(price_name === '谢谢惠顾' ? '很遗憾，未能中奖' : `恭喜您抽到了：${price_name}`);

/** Once the list has gone. */
const selectAddress = ({ id }: MyPrize) =>
  laterOnPage(1000, () => showBottomModal(<Lucky202309AddressForm activeAwardId={id} />, { isListenerKeybord: true }));
const clickServe = () => CustomerServiceHelper.openChannel({ 访问入口: '抽奖详情' }, true);
const showCode = () =>
  clickGotoQCTip({ source: globalImages.module_Project_lucky_qc, name: '添加抽奖客服', closedBy: 'cross' });

/** The lucky grid of September: two draws for everybody. */
export const Luck202309Screen = observer(() => {
  // The store is given `tell` and calls back with the result, so it needs no knowledge of how this
  // screen shows it. The activity number 3 turns up as act_id=3 in the request for the prize list.
  const store = usePageStore(() => new LuckStore({ chances: 2, steps: 2, activity: 3, tell }));
  usePageTitle('开学季大转盘');
  // `void` drops the result of checkLogin, since React would take a returned value for a cleanup.
  // This check doesn't hold back the page, which is why drawing and the prize list each check
  // again.
  useEffect(() => void hostingApp.checkLogin(), []);

  const myPrizse = () =>
    hostingApp.checkLogin() &&
    showModal(<Lucky202309MyListView selectAddress={selectAddress} gotoServe={clickServe} />);
  // The names of the picture buttons are also the labels by which the screen's test finds them.
  return wrapWithSafe(
    <CampaignPicture source={globalImages.module_Project_lucky_bg} style={styles.page}>
      <ScrollView contentContainerStyle={styles.column}>
        <CampaignPicture source={globalImages.module_Project_lucky_bg2} style={styles.frame}>
          <LuckyGrid
            ref={store.lottery}
            prizes={store.prizes}
            size={adapterSize(250)}
            button={globalImages.module_Project_lucky_begin}
            onStart={() => hostingApp.checkLogin() && store.start()}
            onEnd={() => store.rest()}
          />
        </CampaignPicture>
        <View style={styles.buttons}>
          <PictureButton
            source={globalImages.module_Project_lucky_btn1}
            name="扫码咨询"
            style={styles.button}
            onPress={showCode}
          />
          <PictureButton
            source={globalImages.module_Project_lucky_btn2}
            name="在线客服"
            style={styles.button}
            onPress={clickServe}
          />
          <PictureButton
            source={globalImages.module_Project_lucky_address}
            name="我的奖品"
            style={styles.button}
            onPress={myPrizse}
          />
        </View>
      </ScrollView>
    </CampaignPicture>,
    true,
    drawGround,
  );
});

/**
 * `aspectRatio: 'auto'` leaves the size of the background to `flex: 1` instead of a fixed ratio.
 * The three buttons take 3 × 83 = 249 of 315, so 33 remain for each of the two gaps.
 */
const styles = StyleSheet.create({
  page: { flex: 1, aspectRatio: 'auto' },
  column: { paddingBottom: 15, alignItems: 'center' },
  frame: { width: 315, marginTop: 250, alignItems: 'center', justifyContent: 'center' },
  buttons: { width: 315, marginTop: 15, flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 83 },
});
