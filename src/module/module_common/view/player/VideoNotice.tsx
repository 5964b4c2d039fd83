import { Button, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

interface VideoNoticeProps {
  text: string;
  button?: string;
  onPress?(): void;
}

/** In a video's place: why it does not play, and what to do about it. */
export const VideoNotice = ({ text, button, onPress }: VideoNoticeProps) => (
  <View style={styles.box}>
    <Text style={styles.text}>{text}</Text>
    {button && (
      <Button type="primary" size="middle" style={styles.button} onPress={onPress}>
        {button}
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'black' },
  text: { fontSize: 14, color: 'white' },
  button: { marginTop: 16 },
});
