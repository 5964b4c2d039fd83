/*
 * Offers the coupons of a product: a card shows the first one, and a press opens a sheet in which
 * each can be claimed. The card and the sheet each hold a list of their own. A claimed coupon
 * comes back from its item, replaces the old one in the sheet's list and is then reported to the
 * card, which draws it and passes the new list on at the next opening. The foot of the sheet leads
 * to the rules of use.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { mapRecord } from '@common/helper/load/mapRecord';
import { countDownTimeFormat } from '@common/helper/value/duration';
import { ImageBackground, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { BottomListModalView } from '@common/view/detail/BottomListModalView';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { CouponBean } from '@feature/coupon/bean/CouponBean';
import { offerWords } from '@feature/coupon/store/couponWords';
import { useState } from 'react';
import { View } from 'react-native';

/** The first coupon for a product; a press shows all of them. */
export function CouponCard({ coupons }: { coupons: CouponBean[] }) {
  // Claimed ones stay so when the sheet opens again.
  const [known, setKnown] = useGiven(coupons);
  // There must be at least one coupon; CourseActivity leaves the card out when its list is empty.
  const coupon = mapRecord(CouponBean, known[0]);
  const { value, threshold, saving, validity } = offerWords(coupon);
  // The sheet starts from the list as it is at the press, with earlier claims included.
  const show = () => showBottomModal(<CouponSheet coupons={known} onChange={setKnown} />);
  // A coupon without a validity text shows a countdown to valid_end instead; an end that is
  // missing or not a number becomes 0.
  return (
    <Touchable style={styles.card} onPress={show}>
      <ImageBackground source={globalImages.module_classes_coupLeft} resizeMode="stretch" style={styles.left}>
        <Text style={styles.value}>{value}</Text>
      </ImageBackground>
      <ImageBackground source={globalImages.module_classes_coupBG} resizeMode="stretch" style={styles.body}>
        <View style={globalStyles.flex}>
          <Text style={styles.terms}>
            {threshold}
            <Text style={styles.bold}>{saving}</Text>
          </Text>
          {validity ? (
            <Text style={styles.time}>{validity}</Text>
          ) : (
            <TimeLeft end={Number(coupon.valid_end) || 0}>
              {(seconds) => <Text style={styles.time}>{`限时抢券: ${countDownTimeFormat(seconds)}`}</Text>}
            </TimeLeft>
          )}
        </View>
        <Text style={styles.claim}>{'领取\n优惠券'}</Text>
      </ImageBackground>
    </Touchable>
  );
}

interface CouponSheetProps {
  coupons: CouponBean[];
  /**
   * Receives the whole list after each change, not just the changed coupon.
   */
  onChange(coupons: CouponBean[]): void;
}

function CouponSheet({ coupons, onChange }: CouponSheetProps) {
  // Looked up by name when the sheet is drawn, not imported, so a component must be registered as
  // CouponItem by then.
  const CouponItem = globalComponentManager.get('CouponItem');
  // The sheet is drawn apart from the page, so it keeps what has changed.
  const [list, setList] = useState(coupons);
  // Binds a row's place first and takes its new coupon later, so each item can report a change
  // without knowing where it stands.
  const change = (index: number) => (coupon: CouponBean) => {
    // Builds a new list, as changing the old one in place would not make React redraw. With [a, b,
    // c], change(1)(d) gives [a, d, c].
    const changed = list.map((other, i) => (i === index ? coupon : other));
    // Both calls are needed: the first redraws the open sheet, the second updates the card behind
    // it and the list for the next opening.
    setList(changed);
    onChange(changed);
  };
  // The place can serve as key because a change replaces a coupon where it stands and never moves
  // or removes one.
  return (
    <BottomListModalView
      title="优惠券"
      data={list}
      renderItem={(coupon, i) => (
        <CouponItem key={i} data={coupon} isGet style={styles.item} onChangeData={change(i)} />
      )}
      BottomComponent={<CouponBottom />}
    />
  );
}

export function CouponBottom() {
  const open = () => {
    // The sheet is closed first, so that it does not stay over the page of rules.
    closeModal();
    globalRouter.push('couponUseRules');
  };
  return (
    <Touchable style={styles.rules} onPress={open}>
      <Picture source={globalImages.module_common_ic_info} style={styles.info} />
      <Text style={styles.rulesText}>使用协议</Text>
    </Touchable>
  );
}

/**
 * The claim label needs its hidden overflow for the round corners to clip the background on iOS.
 * Its two lines of 17 and the padding make 42, which fits the card's least height of 66.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 15, minHeight: 66, flexDirection: 'row' },
  left: { width: 108, justifyContent: 'center', alignItems: 'center' },
  value: { fontSize: 22, fontWeight: 'bold', color: 'white' },
  body: { flex: 1, paddingLeft: 15, paddingRight: 10, flexDirection: 'row', alignItems: 'center' },
  terms: { fontSize: 14, color: globalColors.titleColor },
  bold: { fontWeight: 'bold' },
  time: { marginTop: 5, fontSize: 11, color: globalColors.supportColor },
  claim: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: 'white',
    backgroundColor: globalColors.mainColor,
    overflow: 'hidden',
  },
  item: { marginHorizontal: 15 },
  rules: { height: 47, paddingRight: 15, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  info: { width: 13, height: 13, marginRight: 5 },
  rulesText: { fontSize: 13, color: globalColors.supportColor },
});
