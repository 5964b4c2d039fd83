/*
 * Draws the user's points on a picture, with a link to the rules in the corner and two buttons
 * that open the mall and the ways to earn points. It keeps no state: the caller passes the points,
 * and while they are the empty string only the unit is seen.
 */
import { ImageBackground, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

/** How many points the user has, and what can be done with them. */
export const BalanceCard = ({ points }: { points: number | '' }) => (
  <ImageBackground source={globalImages.module_integral_detail} style={styles.card} imageStyle={styles.ground}>
    <Touchable hitSlop={8} style={styles.rule} onPress={() => globalRouter.push('integralRule')}>
      <Text style={styles.ruleText}>积分规则</Text>
    </Touchable>
    <Text style={styles.points}>
      {points}
      <Text style={styles.unit}>积分</Text>
    </Text>
    <View style={styles.buttons}>
      <Touchable style={styles.button} onPress={() => globalRouter.push('integralMall')}>
        <Text style={styles.text}>积分兑换</Text>
      </Touchable>
      <Touchable style={styles.button} onPress={() => globalRouter.push('integralEarn')}>
        <Text style={styles.text}>积分赚取</Text>
      </Touchable>
    </View>
  </ImageBackground>
);

/**
 * The radius stands on the card and again on its image, which is a layer of its own inside
 * `ImageBackground`. The link to the rules is placed absolutely, so it does not push the points
 * down. Its radius of 13 is half its height of 26, which rounds the left end fully; the buttons do
 * the same with 16 of 32.
 */
const styles = StyleSheet.create({
  card: {
    height: 165,
    margin: 15,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: 10,
    backgroundColor: globalColors.mainColor,
  },
  ground: { borderRadius: 10 },
  rule: {
    position: 'absolute',
    top: 14,
    right: 0,
    height: 26,
    paddingLeft: 12,
    paddingRight: 10,
    justifyContent: 'center',
    borderTopLeftRadius: 13,
    borderBottomLeftRadius: 13,
    backgroundColor: 'rgba(255,255,255,0.25)',
  },
  ruleText: { fontSize: 12, color: 'white' },
  points: { fontSize: 40, fontWeight: 'bold', color: 'white' },
  unit: { fontSize: 14, fontWeight: 'normal' },
  buttons: { marginTop: 14, marginBottom: 20, flexDirection: 'row', columnGap: 24 },
  button: {
    width: 110,
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 16,
  },
  text: { fontSize: 14, color: 'white' },
});
