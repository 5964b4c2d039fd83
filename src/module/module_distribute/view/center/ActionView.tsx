/*
 * Offers two pictures to press, one for inviting friends and one for goods to recommend. The
 * labels give screen readers words for what is otherwise only a picture.
 */
import { InviteSourceEnum } from '@common/distribute/distributeEnums';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { View } from 'react-native';

/** The two ways to earn. */
export const ActionView = () => (
  <View style={styles.row}>
    <Touchable
      accessibilityLabel={'inviteFriend'.itn()}
      onPress={() => globalRouter.push('distributeInvitePost', { source: InviteSourceEnum.INVITE_FRIEND })}
    >
      <Picture source={globalImages.module_distribute_bg_invite} style={styles.picture} />
    </Touchable>
    <Touchable accessibilityLabel={'distributeGoods'.itn()} onPress={() => globalRouter.push('distributeGoods')}>
      <Picture source={globalImages.module_distribute_bg_shop} style={styles.picture} />
    </Touchable>
  </View>
);

/**
 * Two pictures of 165 and two margins of 15 need 360 across; what is left becomes the gap.
 */
const styles = StyleSheet.create({
  row: { marginVertical: 15, marginHorizontal: 15, flexDirection: 'row', justifyContent: 'space-between' },
  picture: { width: 165, height: 106 },
});
