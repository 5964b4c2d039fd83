/*
 * Shows the outcome of a draw as a card that depends on the kind of prize: one background for a
 * win and another for none, with a coupon or a picture and name inside where the kind calls for
 * it. Amounts come in fen and become yuan on their way into the texts of the coupon. Both ways out
 * close the modal, and the use button then also calls the handler of the caller.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { PrizeKind, type WonPrize } from '../api/LuckApi';
import { CampaignPicture, PictureButton } from './CampaignPicture';

interface LuckResultModalProps {
  data: WonPrize;
  /** Leads to where the prize can be used or claimed; some need neither. */
  onUse?(): void;
}

/**
 * Turns fen into yuan with two decimals: 1250 gives 12.50. A missing amount counts as 0 and gives
 * 0.00.
 */
const yuan = (fen = 0) => (fen / 100).toFixed(2);

/** What a coupon takes off. */
function worthOf({ type, discounted_price }: WonPrize) {
  // Type 1 takes off a fixed sum: 500 gives 5.00元优惠券.
  if (type === 1) return `${yuan(discounted_price)}元优惠券`;
  // Type 3 is a rate: 8500 gives 8.5折优惠券 and 8000 gives 8折优惠券. Other types get an empty text.
  return type === 3 ? `${discounted_price / 1000}折优惠券` : '';
}

const Coupon = ({ prize }: { prize: WonPrize }) => (
  <CampaignPicture source={globalImages.module_Project_LuckyTipCouBg} style={styles.coupon}>
    <View style={styles.terms}>
      <Text style={styles.worth}>{worthOf(prize)}</Text>
      <Text style={styles.condition}>{`满${yuan(prize.full_reduction)}可使用`}</Text>
    </View>
    <Text style={styles.amount}>{yuan(prize.discounted_price)}</Text>
  </CampaignPicture>
);

/** What the user has won. */
export function LuckResultModal({ data, onUse }: LuckResultModalProps) {
  // Decides background, title and button together. A kind other than NONE, COUPON and GOODS still
  // gets the winning card and its button, just without details inside.
  const isNothing = data.price_type === PrizeKind.NONE;
  // Closes first, so that a modal which onUse opens comes after this one has been closed. Without
  // onUse the button merely closes.
  const use = () => {
    closeModal();
    onUse?.();
  };
  return (
    <View style={styles.modal}>
      <CampaignPicture
        source={isNothing ? globalImages.module_Project_LuckyTipNoLuckBg : globalImages.module_Project_LuckyTipBG}
        name={isNothing ? '很遗憾，没有中奖' : `恭喜中奖：${data.price_name}`}
        style={styles.card}
      >
        {data.price_type === PrizeKind.COUPON && <Coupon prize={data} />}
        {data.price_type === PrizeKind.GOODS && (
          <View style={globalStyles.rowItemCenter}>
            <Picture source={{ uri: data.price_image }} style={styles.picture} />
            <Text numberOfLines={2} style={styles.name}>
              {data.price_name}
            </Text>
          </View>
        )}
        {!isNothing && (
          <PictureButton
            source={globalImages.module_Project_LuckyUse}
            name="立即使用"
            style={styles.use}
            onPress={use}
          />
        )}
      </CampaignPicture>
      <Touchable accessibilityLabel="关闭" hitSlop={10} onPress={() => closeModal()}>
        <Picture source={globalImages.module_study_public_ic_upgrade_close} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  modal: { alignItems: 'center' },
  card: { width: 214, height: 253, paddingTop: 112, alignItems: 'center' },
  coupon: { width: 167, height: 63, flexDirection: 'row', alignItems: 'center' },
  terms: { width: 108, alignItems: 'center' },
  worth: { fontSize: 13, fontWeight: 'bold', color: '#a70c1b' },
  condition: { marginTop: 4, fontSize: 10, color: '#a70c1b' },
  amount: { flex: 1, textAlign: 'center', fontSize: 13, fontWeight: 'bold', color: 'white' },
  picture: { width: 64, height: 64, marginRight: 10 },
  name: { maxWidth: 90, fontSize: 13, color: globalColors.titleColor },
  use: { position: 'absolute', bottom: 28, width: 115, height: 25 },
  close: { width: 25, height: 25, marginTop: 16 },
});
