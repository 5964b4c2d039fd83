import { Picture, Popover, StyleSheet, Text } from '@common/ui';

/** A question mark at the top right that says how to read the figures. */
export const Help = ({ text }: { text: string }) => (
  <Popover accessibilityLabel="说明" triggerStyle={styles.place} overlay={<Text style={styles.text}>{text}</Text>}>
    <Picture source={globalImages.module_distribute_ic_help} style={styles.icon} />
  </Popover>
);

const styles = StyleSheet.create({
  place: { top: 8, right: 8, padding: 8 },
  icon: { width: 16, height: 16 },
  text: { width: 120, fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
});
