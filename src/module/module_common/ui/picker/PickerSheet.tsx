import { itnFormat } from '@common/i18n/translations';
import { SafeAreaBottomView } from '@common/navigation/WrapWithSafe';
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Modal } from '../modal/Modal';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface PickerSheetProps {
  /** What is pressed to open the picker. */
  children: ReactNode;
  okText?: string;
  dismissText?: string;
  onOpen?(): void;
  onDismiss?(): void;
}

interface Props extends PickerSheetProps {
  wheels: ReactNode;
  onOk(): void;
}

export function PickerSheet({ children, wheels, onOpen, onOk, onDismiss, ...texts }: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    onOpen?.();
    setOpen(true);
  };
  const close = (action?: () => void) => {
    setOpen(false);
    action?.();
  };
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={open}>
        {children}
      </Touchable>
      <Modal popup maskClosable visible={isOpen} style={styles.sheet} onClose={() => close(onDismiss)}>
        <View style={styles.bar}>
          <Touchable onPress={() => close(onDismiss)}>
            <PickerText title={texts.dismissText ?? itnFormat('cancel')} />
          </Touchable>
          <Touchable onPress={() => close(onOk)}>
            <PickerText title={texts.okText ?? itnFormat('confirm')} />
          </Touchable>
        </View>
        {wheels}
        <SafeAreaBottomView isBottomSafe />
      </Modal>
    </>
  );
}

const PickerText = ({ title }: { title: string }) => (
  <Text style={[styles.text, title !== itnFormat('cancel') && styles.right]}>{title}</Text>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: 'white', overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  text: { width: 100, lineHeight: 48, fontSize: 16, color: globalColors.mainColor },
  right: { textAlign: 'right' },
});
