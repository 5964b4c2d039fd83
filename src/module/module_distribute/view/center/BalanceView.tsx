/*
 * Shows the balance and a button that opens the withdrawal page. The balance is not checked first,
 * so the button also works at zero.
 */
import type { DistributeCenterBean } from '@common/distribute/distributeBeans';
import { GradientView, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { Money } from '../Money';

/** What can be withdrawn, on a bar over the lower edge of the user's card. */
export const BalanceView = ({ data }: { data: DistributeCenterBean }) => (
  <View style={styles.bar}>
    <Text style={styles.label}>余额：</Text>
    <Money price={data.with_drawable} containerStyle={globalStyles.flex} />
    <Touchable hitSlop={10} onPress={() => globalRouter.push('distributeWithdraw')}>
      <GradientView colors={['#FF8A7A', '#F0534B']} angle={90} style={styles.button}>
        <Text style={styles.buttonText}>{'distributeWithdraw'.itn()}</Text>
      </GradientView>
    </Touchable>
  </View>
);

/**
 * The margin of -24 is half the height of 48, so the upper half of the bar lies over what is drawn
 * before it; change the two together. It has to come after the card in the same parent, as later
 * siblings are painted on top. The radius of 24 makes the ends round.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    marginTop: -24,
    marginHorizontal: 15,
    paddingLeft: 18,
    paddingRight: 8,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0,0,0,0.08)',
  },
  label: { fontSize: 14, color: globalColors.titleColor },
  button: { height: 32, paddingHorizontal: 20, borderRadius: 16, justifyContent: 'center' },
  buttonText: { fontSize: 14, color: 'white' },
});
