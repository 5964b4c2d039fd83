/*
 * Puts a campaign's rules, given as a picture, into a white box with a title and a cross that
 * closes it. `clickTip` is the way in: it hands the picture to the modal, which keeps no state.
 */
import type { Picture as PictureKey } from '@common/res/globalImages';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { CampaignPicture } from './CampaignPicture';

/**
 * The cross is only 16 wide; the slop of 14 on each side makes it 44 to the finger.
 */
const ActivityRulesModal = ({ source }: { source: PictureKey }) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        活动参与须知
      </Text>
      <Touchable accessibilityLabel="关闭" hitSlop={14} style={styles.close} onPress={() => closeModal()}>
        <Picture source={globalImages.module_common_ic_close} style={styles.cross} />
      </Touchable>
    </View>
    <CampaignPicture source={source} name="活动规则" style={styles.rules} />
  </View>
);

/** Shows the rules of a campaign, which are a picture. */
export const clickTip = (source: PictureKey) => showModal(<ActivityRulesModal source={source} />);

/**
 * `close` is absolute so that the title stays centred in the whole width. The head of 50 and the
 * picture of 250 leave 20 of the box's 320 free.
 */
const styles = StyleSheet.create({
  box: {
    width: 285,
    height: 320,
    borderRadius: 10,
    alignSelf: 'center',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  head: { width: '100%', height: 50, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 18, color: globalColors.titleColor },
  close: { position: 'absolute', right: 18 },
  cross: { width: 16, height: 16 },
  rules: { width: 265, height: 250 },
});
