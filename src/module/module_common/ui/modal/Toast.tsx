import Portal from '@ant-design/react-native/lib/portal';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { View } from 'react-native';
import { Text } from '../Text';

interface Message {
  id: number;
  text: string;
  mask: boolean;
}

let lastId = 0;
let messages: Message[] = [];
let layer: number | undefined;

function show(next: Message[]) {
  messages = next;
  // A new layer each time: messages stand above whatever was opened before them.
  if (layer !== undefined) Portal.remove(layer);
  layer = messages.length > 0 ? Portal.add(<ToastLayer />) : undefined;
}

function info(text: string, seconds = 2, onClose?: () => void, mask = true) {
  const message = { id: ++lastId, text, mask };
  show([...messages, message]);
  setTimeout(() => {
    show(messages.filter((other) => other !== message));
    onClose?.();
  }, seconds * 1000);
}

/** Short messages in the middle of the screen. With `mask` nothing else can be pressed while they show. */
export const Toast = { info, success: info, fail: info };

function ToastLayer() {
  return (
    <View style={styles.layer} pointerEvents={messages.some(({ mask }) => mask) ? 'auto' : 'none'}>
      {messages.map(({ id, text }) => (
        <View key={id} role="alert" style={styles.toast}>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', alignItems: 'center' },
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
