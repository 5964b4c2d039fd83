/*
 * Draws a card with the name, the number and the picture of a verified user. Name and number come
 * as route parameters, while the picture is read from the account store, so `observer` redraws the
 * card when it changes there. Nothing is fetched here: whoever opens the route has to pass both
 * texts.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { Image, View } from 'react-native';

/** The card of a verified user. */
export const CertificationPassedScreen = observer((screen: ScreenProps<'certificationPassed'>) => {
  // Both are `secret` and optional, so after a reload they can be undefined. The card is drawn all
  // the same, without them.
  const { auth_name, auth_num } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'realName'.itn()} />
      <View style={styles.card}>
        <Picture source={globalImages.module_setting_certify_pass_bg} style={styles.ground} />
        <ImageExt source={{ uri: globalStore.accountStore.userInfo.avatar }} style={styles.avatar} />
        <View style={styles.names}>
          <View style={globalStyles.rowItemCenter}>
            <Text style={[styles.text, styles.name]}>{auth_name}</Text>
            <Image source={globalImages.module_setting_certified} tintColor="white" style={styles.badge} />
          </View>
          <Text style={[styles.text, styles.number]}>{auth_num}</Text>
        </View>
        <View style={styles.promise}>
          <Picture source={globalImages.module_setting_certify_pass_protect} style={styles.shield} />
          <Text style={styles.text}>个人隐私信息安全保障中</Text>
        </View>
      </View>
      <View style={styles.help}>
        <Picture source={globalImages.module_setting_question_to_cs} style={styles.question} />
        <Text style={styles.helpText}>如有疑问请联系客服</Text>
      </View>
    </>,
    undefined,
    styles.page,
  );
});

/**
 * `ground` fills the card and is its first child, so whatever follows is drawn over it. The avatar
 * lies outside the flow as well: it ends 30 + 59 = 89 from the left, and `names` therefore starts
 * at 102, which leaves a gap of 13. Its radius of 30 is just over half of 59 and makes it a
 * circle. `flexShrink` lets a long name give way to the badge beside it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  card: {
    height: 205,
    marginTop: 8,
    marginHorizontal: 5,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: globalColors.mainColor,
  },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  avatar: { position: 'absolute', top: 35, left: 30, width: 59, height: 59, borderRadius: 30 },
  names: { marginTop: 35, marginLeft: 102, marginRight: 20 },
  name: { flexShrink: 1 },
  text: { fontSize: 14, color: 'white' },
  badge: { width: 25, height: 18, marginLeft: 8 },
  number: { marginTop: 15 },
  promise: { position: 'absolute', left: 30, bottom: 34, flexDirection: 'row', alignItems: 'center' },
  shield: { width: 11, height: 14, marginRight: 6 },
  help: {
    position: 'absolute',
    bottom: 52,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
  },
  question: { width: 14, height: 14, marginRight: 5 },
  helpText: { fontSize: 13, color: globalColors.supportColor },
});
