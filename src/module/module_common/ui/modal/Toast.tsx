import { presentGround } from '@common/ground/ground';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { observable, reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { Text } from '../Text';

interface Message {
  text: string;
  mask: boolean;
}

const shown = observable.box<Message>(undefined, { deep: false });

/** One at a time: what the user did last counts. */
function info(text: string, seconds = 2, onClose?: () => void, mask = true) {
  const message = { text, mask };
  // The school may refuse without a word.
  shown.set(text ? message : undefined);
  // Browsers say it by themselves.
  if (text) AccessibilityInfo.announceForAccessibility(text);
  setTimeout(() => {
    if (shown.get() === message) shown.set(undefined);
    onClose?.();
  }, seconds * 1000);
}

/** For a message that is over before its time. */
function hide(text: string) {
  if (shown.get()?.text === text) shown.set(undefined);
}

/** Short messages in the middle of the screen. With `mask` nothing else can be pressed while they show. */
export const Toast = { info, success: info, fail: info, hide };

/** Stands once in the root view, above everything. */
export const ToastView = observer(() => {
  // What the login page complained of is over then.
  useEffect(
    () =>
      reaction(
        () => presentGround().user,
        (user) => user && shown.set(undefined),
      ),
    [],
  );
  const message = shown.get();
  return (
    <View style={styles.layer} pointerEvents={message?.mask ? 'auto' : 'none'}>
      {message && (
        <View role="alert" style={styles.toast}>
          <Text style={styles.text}>{message.text}</Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, justifyContent: 'center', alignItems: 'center' },
  toast: {
    maxWidth: 280,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.78)',
  },
  text: { fontSize: 14, lineHeight: 20, color: 'white', textAlign: 'center' },
});
