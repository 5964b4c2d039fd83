/*
 * Draws a coupon as a card in a list; a press claims it or opens what it can be spent on,
 * depending on `isGet`. The card is drawn from `record`, which comes from `data` and can be
 * changed here, so a claim shows at once. `show` makes that change and passes it to the list.
 * Claims run through `sending`, and their failures end in `press`.
 */
import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { useGiven } from '@common/helper/keep/useGiven';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageBackground, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CouponApi } from '../api/CouponApi';
import { CouponBean } from '../bean/CouponBean';
import { CouponStatusEnum, DiscountTypeEnum } from '../enum/CouponEnums';
import { couponClaim } from '../store/couponClaim';
import { cardWords } from '../store/couponWords';
import { openCouponGoods } from '../store/openCouponGoods';

interface CouponItemProps {
  data: Partial<CouponBean>;
  /** Claims the coupon instead of spending it. */
  isGet?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The coupon was claimed: the list keeps the changed record. */
  onChangeData?(coupon: CouponBean): void;
}

export const CouponItem = observer(({ data, isGet = false, style, onChangeData }: CouponItemProps) => {
  const [record, setRecord] = useGiven(data);
  const coupon = mapRecord(CouponBean, record);
  // Puts the new flag into a copy and gives that same copy to the card and to the list, so both
  // agree. The next render maps it into a `CouponBean` again.
  const show = (is_can_get: YesOrNoExEnum) => {
    const claimed = { ...coupon, is_can_get };
    setRecord(claimed);
    onChangeData?.(claimed);
  };
  const [sending] = useState(() => couponClaim(coupon.id, () => show(YesOrNoExEnum.NO)));
  // `discounted_price` has two meanings, chosen by `type`. For an amount it is in fen: 1250 shows
  // as ¥12.50. For a rate it is divided by 1000: 8500 shows as 8.5折, so 85 % is left to pay.
  const { type, discounted_price, status } = coupon;
  const { threshold, scope, validity } = cardWords(coupon);
  const { isLogin } = globalStore.accountStore;
  // Grey for an expired coupon, and for every coupon while nobody is logged in; a used one stays
  // white.
  const color = isLogin && status !== CouponStatusEnum.EXPIRE ? '#fff' : '#A7A7A7';

  const claim = async () => {
    // A coupon that cannot be claimed ends here quietly, without a request or a toast.
    if (coupon.is_can_get !== 1) return;
    const reply = await sending.send(() => CouponApi.receiveCoupon(coupon.id));
    // The reply says whether the same coupon can be claimed once more. Without a reply, or without
    // that field, it counts as no longer claimable.
    show(reply?.is_continue_get ?? YesOrNoExEnum.NO);
    showToast('领取成功');
  };
  const press = () => {
    if (!isGet) return openCouponGoods(coupon);
    const close = noteModal();
    // What `noteModal` opened is closed first, and the failure is shown after that.
    sending.run(claim).catch((failure) => {
      close();
      showFailure(failure);
    });
  };

  return (
    <Touchable isBusy={sending.isRunning} style={style} onPress={press}>
      <ImageBackground source={backgroundOf(coupon, isGet, isLogin)} resizeMode="stretch" style={styles.card}>
        <View style={styles.value}>
          {type === DiscountTypeEnum.AMOUNT && (
            <Text style={[styles.unit, { color }]}>
              ¥<Text style={styles.amount}>{(discounted_price / 100).toFixed(2)}</Text>
            </Text>
          )}
          {type === DiscountTypeEnum.RATE && (
            <Text style={[styles.unit, { color }]}>
              <Text style={styles.amount}>{discounted_price / 1000}</Text>折
            </Text>
          )}
          <Text style={[styles.line, { color }]}>{threshold}</Text>
        </View>
        <View style={styles.terms}>
          {scope !== '' && <Text style={[styles.scope, { color }]}>{scope}</Text>}
          <Text style={[styles.line, { color }]}>{sending.notice ?? validity}</Text>
        </View>
      </ImageBackground>
    </Touchable>
  );
});

/**
 * The picture for used coupons is kept for lists where coupons are spent; with `isGet` a used one
 * looks like any other. Without a login the status is ignored and the ordinary picture is shown.
 */
function backgroundOf({ status }: CouponBean, isGet: boolean, isLogin: boolean) {
  if (isLogin && !isGet && status === CouponStatusEnum.USED) return globalImages.module_coupon_List_ItemHasGetBG;
  if (isLogin && status === CouponStatusEnum.EXPIRE) return globalImages.module_coupon_List_ItemDeltBG;
  return globalImages.module_coupon_List_ItemBG;
}

const styles = StyleSheet.create({
  card: { height: 100, flexDirection: 'row' },
  value: { width: '40%', justifyContent: 'center', alignItems: 'center' },
  terms: { flex: 1, paddingHorizontal: 15, justifyContent: 'center', rowGap: 8 },
  unit: { fontSize: 14 },
  amount: { fontSize: 24, fontWeight: 'bold' },
  scope: { fontSize: 13 },
  line: { fontSize: 11 },
});
