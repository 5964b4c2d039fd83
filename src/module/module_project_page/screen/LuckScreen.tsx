/*
 * Runs the wheel of fortune on the same LuckStore as the September grid, but answers a win with a
 * modal from which the prize can be used at once. The store moves the wheel through the ref it
 * owns and is told by `onEnd` when the turning is over. The result modal and the prize list share
 * the same two follow-ups, the coupon list and the address form.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { usePageTitle } from '@common/helper/page/usePageTitle';
import { hostingApp } from '@common/host/hostingApp';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { PrizeKind, type WonPrize } from '../api/LuckApi';
import { LuckStore } from '../store/LuckStore';
import { CampaignPicture, drawGround, PictureButton } from '../view/CampaignPicture';
import { LuckMyListView } from '../view/LuckMyListView';
import { LuckQuitModal } from '../view/LuckQuitModal';
import { LuckResultModal } from '../view/LuckResultModal';
import { LuckyWheel } from '../view/LuckyWheel';
import { PrizeAddressForm } from '../view/PrizeAddressForm';

const gotoCoupon = () => globalRouter.push('couponList');
const askAddress = (activeAwardId: number) =>
  showBottomModal(<PrizeAddressForm activeAwardId={activeAwardId} />, { isListenerKeybord: true });

/**
 * What the button in the result modal does for each kind of prize. Kinds without an entry are
 * allowed: the optional call in `tell` then does nothing.
 */
const uses: { [Kind in PrizeKind]?: (prize: WonPrize) => void } = {
  [PrizeKind.COUPON]: gotoCoupon,
  // A fresh win carries its award number as `active_award_id`, while an entry of the prize list
  // carries it as `id`. Both end up as the form's activeAwardId, so the two must not be mixed up.
  [PrizeKind.GOODS]: ({ active_award_id }) => askAddress(active_award_id),
};

/**
 * `maskClosable: false` keeps a tap beside the modal from closing it, so the result can't be
 * dismissed by accident.
 */
const tell = (prize: WonPrize) =>
  showModal(<LuckResultModal data={prize} onUse={() => uses[prize.price_type]?.(prize)} />, { maskClosable: false });

/** The wheel of fortune: three turns for everybody. */
export const LuckScreen = observer(() => {
  // No activity is named here, unlike on the September screen, which passes 3.
  const store = usePageStore(() => new LuckStore({ chances: 3, steps: 2, tell }));
  // Follows changes of the window, so the panel's top margin stays a quarter of the height: 200
  // for a window of 800. That's why this margin is set inline and not in the style sheet.
  const { height } = useWindowDimensions();
  usePageTitle('大转盘');
  // Asks for the login on arrival without blocking the page; turning the wheel and opening the
  // prizes check once more.
  useEffect(() => void hostingApp.checkLogin(), []);

  const showPrizes = () =>
    hostingApp.checkLogin() &&
    showBottomModal(<LuckMyListView selectAddress={({ id }) => askAddress(id)} gotoCoupon={gotoCoupon} />);
  return wrapWithSafe(
    <CampaignPicture source={globalImages.module_Project_LuckScreenBg} style={styles.page}>
      <ScrollView contentContainerStyle={styles.column}>
        <PictureButton
          source={globalImages.module_Project_LuckHomeBack}
          name="退出"
          style={styles.back}
          onPress={() => showModal(<LuckQuitModal num={store.stautNum} />)}
        />
        <CampaignPicture source={globalImages.module_Project_LuckyBG} style={[styles.panel, { marginTop: height / 4 }]}>
          <LuckyWheel
            ref={store.lottery}
            prizes={store.prizes}
            size={adapterSize(270)}
            onStart={() => hostingApp.checkLogin() && store.start()}
            onEnd={() => store.rest()}
          />
          <Text style={styles.chances}>{`您还有${store.stautNum}次机会`}</Text>
        </CampaignPicture>
        <PictureButton
          source={globalImages.module_Project_LuckPrizeBG}
          name="我的奖品"
          style={styles.prizes}
          onPress={showPrizes}
        />
      </ScrollView>
    </CampaignPicture>,
    true,
    drawGround,
  );
});

/**
 * At a scale of 1 the wheel ends at 12 + 270 = 282 within the panel's 335. The line with the
 * chances begins at 335 - 11 - 32 = 292, just below it, so a larger wheel would run into the text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, aspectRatio: 'auto' },
  column: { paddingBottom: 24, alignItems: 'center' },
  back: { width: 22, height: 35, marginTop: 15, marginLeft: 15, alignSelf: 'flex-start' },
  panel: { width: 300, height: 335, paddingTop: 12, alignItems: 'center' },
  chances: { position: 'absolute', bottom: 11, lineHeight: 32, fontSize: 14, color: 'white' },
  prizes: { width: 120, height: 53, marginTop: 24 },
});
