/*
 * Makes a text pressable; the padding belongs to the text, inside the touchable, so it widens the
 * area to press.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';

export const TextButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({ text: { padding: 5, fontSize: 15 } });
