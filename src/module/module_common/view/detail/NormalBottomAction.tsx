import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface NormalBottomActionProps {
  buyText: string;
  buyPress(): void;
  clickServer(): void;
  /** Looks as if it could not be pressed; a press says why. */
  slotOus?: boolean;
  /** What the last press has sent is on its way. */
  isBusy?: boolean;
}

/** One button to buy, and the way to the customer service. */
export const NormalBottomAction = ({ buyText, buyPress, clickServer, slotOus, isBusy }: NormalBottomActionProps) => (
  <View style={styles.row}>
    <Touchable style={styles.service} onPress={clickServer}>
      <Picture source={globalImages.module_common_server} style={styles.icon} />
      <Text style={styles.serviceText}>客服</Text>
    </Touchable>
    <Touchable isBusy={isBusy} style={[styles.button, slotOus && styles.dimmed]} onPress={buyPress}>
      <Text style={styles.text}>{buyText}</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  service: { width: 50, alignItems: 'center' },
  icon: { width: 25, height: 25 },
  serviceText: { fontSize: 11, color: globalColors.contentColor },
  button: {
    flex: 1,
    height: 44,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.mainColor,
  },
  dimmed: { opacity: 0.5 },
  text: { fontSize: 14, color: 'white' },
});
