import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '../Text';

interface Message {
  text: string;
  mask: boolean;
}

const messages = observable.array<Message>([], { deep: false });

function info(text: string, seconds = 2, onClose?: () => void, mask = true) {
  const message = { text, mask };
  messages.push(message);
  setTimeout(() => {
    messages.remove(message);
    onClose?.();
  }, seconds * 1000);
}

/** Short messages in the middle of the screen. With `mask` nothing else can be pressed while they show. */
export const Toast = { info, success: info, fail: info };

/** Stands once in the root view, above everything. */
export const ToastView = observer(() => (
  <View style={styles.layer} pointerEvents={messages.some(({ mask }) => mask) ? 'auto' : 'none'}>
    {messages.map(({ text }, index) => (
      <View key={index} role="alert" style={styles.toast}>
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
));

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, justifyContent: 'center', alignItems: 'center' },
  toast: {
    maxWidth: 280,
    marginVertical: 4,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.78)',
  },
  text: { fontSize: 14, lineHeight: 20, color: 'white', textAlign: 'center' },
});
