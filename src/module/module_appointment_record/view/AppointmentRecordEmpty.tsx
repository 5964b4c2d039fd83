/*
 * Fills the page with a centred picture and a text, and adds a button below them when the caller
 * wants one.
 */
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

interface AppointmentRecordEmptyProps {
  text: string;
  /** Offers to book a lesson. */
  showButton: boolean;
  /**
   * Called by the button alone, so it has no effect while showButton is false, though it must
   * still be given.
   */
  onPress(): void;
}

export const AppointmentRecordEmpty = ({ text, showButton, onPress }: AppointmentRecordEmptyProps) => (
  <View style={styles.page}>
    <Picture source={globalImages.module_appointment_record_empty} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
    {showButton && (
      <Button type="primary" style={styles.button} onPress={onPress}>
        立即约课
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  picture: { width: 218, height: 160 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.supportColor },
  button: { width: 160, marginTop: 24 },
});
