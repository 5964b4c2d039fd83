/*
 * Shows a card for a win, with the picture and name of the prize, or another one for no win. The
 * whole card is a button that closes the modal, so its label tells both the result and how to
 * close.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { WonPrize } from '../api/LuckApi';
import { CampaignPicture } from './CampaignPicture';

/** The number of the prize that is none. */
const NOTHING = 99;

/** What the user has won. */
export function StudyBeginPrizeResultModal({ data: { price_id, price_name, price_image } }: { data: WonPrize }) {
  // Converted first, so that 99 and '99' both count as no win. An id that is not a number becomes
  // NaN, differs from 99 and counts as a win.
  const hasWon = Number(price_id) !== NOTHING;
  return (
    <Touchable
      accessibilityLabel={`${hasWon ? `恭喜中奖：${price_name}` : '谢谢参与'}，点击关闭`}
      activeOpacity={1}
      style={styles.card}
      onPress={() => closeModal()}
    >
      {hasWon ? (
        <CampaignPicture source={globalImages.module_Project_StudyBegin2023_LuckyGetPriceBG}>
          <View style={styles.prize}>
            <Picture source={{ uri: price_image }} style={styles.picture} />
            <Text style={styles.name}>{price_name}</Text>
          </View>
        </CampaignPicture>
      ) : (
        <CampaignPicture source={globalImages.module_Project_StudyBegin2023_LuckyNoGetPriceBG} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 304, alignSelf: 'center' },
  prize: { flex: 1, paddingTop: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 67, height: 67 },
  name: { marginTop: 10, fontSize: 12, color: globalColors.titleColor },
});
