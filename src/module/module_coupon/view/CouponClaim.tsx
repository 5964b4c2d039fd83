/*
 * Shows one campaign coupon as a whole page: a card with its value and terms, a main button, a
 * link to what it applies to, and notes on claiming. The parent owns `state`, which picks the
 * card's picture, the colours and what the button does. A press on an unclaimed coupon runs
 * `claim` through `sending`, whose running flag and notice feed the button. Once the request
 * succeeds, `onClaimed` tells the parent.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { ImageBackground, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CouponApi } from '../api/CouponApi';
import type { CouponBean } from '../bean/CouponBean';
import { CouponStatusEnum as Status } from '../enum/CouponEnums';
import { couponClaim, NOT_CLAIMED } from '../store/couponClaim';
import { claimWords } from '../store/couponWords';
import { CouponAddTypeView } from './CouponAddTypeView';

/**
 * A function, so `globalImages` is read at render time and not while the module loads. A state
 * without an entry leaves the card without a picture.
 */
const pictures = (): Record<number, number> => ({
  [NOT_CLAIMED]: globalImages.module_coupon_ADD_couponBg,
  [Status.UNUSED]: globalImages.module_coupon_ADD_couponBgHasGet,
  [Status.USED]: globalImages.module_coupon_ADD_couponBgHasUse,
  [Status.EXPIRE]: globalImages.module_coupon_ADD_couponExBg,
});

interface CouponClaimProps {
  coupon: CouponBean;
  /** -1, or a `CouponStatusEnum`. */
  state: number;
  /**
   * `state` is a prop, so the page shows the claimed look only after the parent answers this call
   * with a new state.
   */
  onClaimed(): void;
}

/** One coupon of a campaign, and what the user can do with it. */
export const CouponClaim = observer(({ coupon, state, onClaimed }: CouponClaimProps) => {
  // The initialiser runs on mount only, so the same helper keeps its running flag and notice
  // across renders.
  const [sending] = useState(() => couponClaim(coupon.id, onClaimed));
  const { value, threshold, scope, validity } = claimWords(coupon);
  const isOver = state === Status.EXPIRE;
  // An unused or used coupon is neither `canClaim` nor `isOver`; that third case turns the button
  // into the way to the user's own coupons.
  const canClaim = state === NOT_CLAIMED;
  const color = isOver ? '#A7A7A7' : 'white';

  // If the request rejects, neither the toast nor `onClaimed` runs, and the rejection travels on
  // to the `catch` in `press`.
  const claim = async () => {
    await sending.send(() => CouponApi.receiveCoupon(coupon.id));
    showToast('领取成功');
    onClaimed();
  };
  const press = () => {
    // Nobody awaits `press`, so a rejection has to be caught here. An expired coupon matches
    // neither branch: its button can be pressed, but nothing happens.
    if (canClaim) sending.run(claim).catch(showFailure);
    else if (!isOver) globalRouter.push('couponList');
  };
  const showScope = () => {
    // Goes by the record's own `status` and not by `state`: any value but 0 or none ends with the
    // toast.
    if (coupon.status) return showToast('请领取优惠券！');
    if (!isOver) showBottomModal(<CouponAddTypeView id={coupon.id} type={coupon.dis_type} />);
  };
  return (
    <ScrollView style={styles.page}>
      <ImageBackground source={globalImages.module_coupon_ADD_BG} resizeMode="stretch" style={styles.ground}>
        <ImageBackground source={pictures()[state]} resizeMode="stretch" style={styles.card}>
          <View style={styles.left}>
            <Text style={[styles.value, { color }]}>{value}</Text>
            <Text style={[styles.small, { color }]}>{threshold}</Text>
          </View>
          <View style={styles.right}>
            <Text style={[styles.text, { color }]}>{scope}</Text>
            <Text style={[styles.small, { color }]}>{validity}</Text>
          </View>
        </ImageBackground>
        <Touchable
          isBusy={sending.isRunning}
          style={[styles.button, canClaim && styles.claim, isOver && styles.over]}
          onPress={press}
        >
          <Text style={[styles.buttonText, canClaim && styles.claimText, isOver && styles.overText]}>
            {sending.notice ?? (canClaim || isOver ? '点击领取' : '我的优惠券')}
          </Text>
        </Touchable>
        <Text accessibilityRole="button" style={styles.link} onPress={showScope}>
          查看适用范围
        </Text>
      </ImageBackground>
      <View style={styles.notes}>
        <Text style={styles.note}>领取说明：</Text>
        <Text style={styles.note}>1.优惠券领取成功后请到TolveryAPP—“我的”—“优惠券”中查看</Text>
        <Text style={styles.note}>2.领取遇到问题？请联系首页左下角咨询小助手</Text>
      </View>
    </ScrollView>
  );
});

/**
 * `claim`, `over` and their text counterparts hold only what differs from `button` and
 * `buttonText`. They must come later in the style arrays, where the later entry wins.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  ground: { height: 380, padding: 15, paddingTop: 120, alignItems: 'center' },
  card: { width: 345, height: 100, flexDirection: 'row', alignItems: 'center' },
  left: { width: 138, alignItems: 'center' },
  right: { flex: 1, paddingHorizontal: 12, rowGap: 8 },
  value: { fontSize: 24, fontWeight: 'bold' },
  text: { fontSize: 14 },
  small: { fontSize: 11 },
  button: {
    width: 240,
    height: 44,
    marginTop: 30,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: globalColors.mainColor,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  claim: { backgroundColor: globalColors.mainColor },
  over: { borderColor: '#e7e7e7', backgroundColor: '#e7e7e7' },
  buttonText: { fontSize: 16, color: globalColors.mainColor },
  claimText: { color: 'white' },
  overText: { color: '#333333' },
  link: { padding: 12, fontSize: 13, color: globalColors.contentColor, textDecorationLine: 'underline' },
  notes: { padding: 15 },
  note: { fontSize: 12, lineHeight: 22, color: globalColors.supportColor },
});
