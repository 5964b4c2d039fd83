/*
 * Draws a short text with an arrow behind it, as one pressable row that leaves the action to its
 * owner.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';

/**
 * The default is worked out at each render without a `text`, so the word is looked up then and not
 * once at loading.
 */
export const MoreView = ({ text = itnFormat('more'), onPress }: { text?: string; onPress?(): void }) => (
  <Touchable style={styles.row} hitSlop={10} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
    <Picture source={globalImages.module_main_go} style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 13, color: globalColors.supportColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
});
