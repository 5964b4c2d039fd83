import { Button, StyleSheet } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { View } from 'react-native';

interface AppointmentRecordEmptyProps {
  text: string;
  /** Offers to book a lesson. */
  showButton: boolean;
  onPress(): void;
}

export const AppointmentRecordEmpty = ({ text, showButton, onPress }: AppointmentRecordEmptyProps) => (
  <View style={styles.page}>
    <EmptyStateView
      emptyImage={globalImages.module_appointment_record_empty}
      emptyText={text}
      emptyStyle={styles.words}
      imageStyle={styles.picture}
    />
    {showButton && (
      <Button type="primary" style={styles.button} onPress={onPress}>
        立即约课
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  words: { flex: 0 },
  picture: { width: 218, height: 160 },
  button: { width: 160, marginTop: 24 },
});
