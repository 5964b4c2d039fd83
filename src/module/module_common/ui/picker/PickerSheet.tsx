/*
 * Draws what opens a picker, and the sheet with its wheels between a cancelling and a confirming
 * button. It knows only whether it is open; what the wheels stand on stays with the picker that
 * passes them in, which resets them in `onOpen` and reads them in `onOk`.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { BottomSheet } from '../BottomSheet';
import { Modal } from '../modal/Modal';
import { pressedByEnter } from '../pressedByEnter';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface PickerSheetProps {
  /** What is pressed to open the picker. */
  children: ReactNode;
  /** For what does not say by itself what is chosen there. */
  accessibilityLabel?: string;
  okText?: string;
  dismissText?: string;
  onOpen?(): void;
  /**
   * Called by the cancelling button and when the modal itself asks to close, but not after
   * confirming.
   */
  onDismiss?(): void;
}

interface Props extends PickerSheetProps {
  wheels: ReactNode;
  /**
   * Gets no value, as the caller made the wheels and knows where they stand.
   */
  onOk(): void;
}

export function PickerSheet({ children, accessibilityLabel, wheels, onOpen, onOk, onDismiss, ...texts }: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    // Comes with the opening in one press, so the sheet appears with the wheels already put back.
    onOpen?.();
    setOpen(true);
  };
  // All ways out pass here, and differ only in the callback that follows.
  const close = (action?: () => void) => {
    setOpen(false);
    action?.();
  };
  return (
    <>
      <Touchable accessibilityLabel={accessibilityLabel} aria-expanded={isOpen} onPress={open}>
        {children}
      </Touchable>
      <Modal popup maskClosable visible={isOpen} onClose={() => close(onDismiss)}>
        <BottomSheet
          left={
            <Touchable style={styles.button} onPress={() => close(onDismiss)}>
              <PickerText title={texts.dismissText ?? itnFormat('cancel')} />
            </Touchable>
          }
          right={
            <Touchable {...pressedByEnter} style={styles.button} onPress={() => close(onOk)}>
              <PickerText title={texts.okText ?? itnFormat('confirm')} />
            </Touchable>
          }
        >
          {wheels}
        </BottomSheet>
      </Modal>
    </>
  );
}

const PickerText = ({ title }: { title: string }) => (
  <Text style={[styles.text, title !== itnFormat('cancel') && styles.right]}>{title}</Text>
);

const styles = StyleSheet.create({
  button: { paddingHorizontal: 15 },
  text: { width: 100, lineHeight: 48, fontSize: 16, color: globalColors.mainColor },
  right: { textAlign: 'right' },
});
