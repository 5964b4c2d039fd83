import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { createStyle } from '@common/style/ScaledStyleSheet';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type AlertButton, alert } from './alert';
import { ModalManager } from './ModalManager';
import { MODAL_KEY, type ModalOptions, openModal } from './modalEvents';
import { Toast } from './Toast';

export { closeModal } from './modalEvents';

const darkMask = { backgroundColor: 'rgba(0,0,0,0.5)' };
const full = { width: '100%', height: '100%' } as const;

export const showToast = (text: string) => Toast.info(text, 2, undefined, false);

/** `autoClose`: the alert closes when the page that opened it leaves. */
function openAlert(title: string, text: string, buttons: AlertButton[], autoClose: boolean) {
  const key = alert(title, text, buttons);
  if (autoClose) ModalManager.setAlertKey(key);
}

const confirmation = (onOk: (() => void) | undefined, resolve: () => void): AlertButton => ({
  text: itnFormat('confirm'),
  style: 'cancel',
  onPress() {
    onOk?.();
    resolve();
  },
});

export const showNoTitleAlert = (text: string, onOk?: () => void) =>
  new Promise<void>((resolve) => openAlert('', text, [confirmation(onOk, resolve)], true));

/** `title` is a text key. */
export const showAlert = (text: string, title = 'tip', onOk?: () => void, autoClose = true) =>
  new Promise<void>((resolve) => openAlert(itnFormat(title || 'tip'), text, [confirmation(onOk, resolve)], autoClose));

interface ConfirmOptions {
  message: string;
  title?: string;
  cancelText?: string;
  confirmText?: string;
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  onConfirm?(): void;
  onCancel?(): void;
  autoClose?: boolean;
}

/** The promise waits for ever when the user cancels. */
export const showConfirm = ({ title, cancelText, confirmText, autoClose = true, ...options }: ConfirmOptions) =>
  new Promise<void>((resolve) => {
    const cancel: AlertButton = {
      text: cancelText ?? itnFormat('cancel'),
      style: options.cancelStyle ?? createStyle({ color: globalColors.contentColor, fontSize: 16 }),
      onPress: options.onCancel,
    };
    const confirm: AlertButton = {
      text: confirmText ?? itnFormat('confirm'),
      style: options.confirmStyle ?? createStyle({ color: globalColors.mainColor, fontSize: 16 }),
      onPress() {
        options.onConfirm?.();
        resolve();
      },
    };
    openAlert(title ?? itnFormat('tip'), options.message, [cancel, confirm], autoClose);
  });

function openRecorded(key: string, options: ModalOptions) {
  openModal(key, options);
  ModalManager.setModalKey(key);
}

/** In the middle of the screen. */
export function showModal(children: ReactNode, options?: ModalOptions, key = MODAL_KEY) {
  const plain: ModalOptions = {
    transparent: true,
    maskStyle: darkMask,
    style: { width: '100%', ...(!isWeb() && { justifyContent: 'center' }) },
  };
  openRecorded(key, { maskClosable: true, ...(options ?? plain), visible: true, children });
}

/** Slides up from the bottom. */
export function showBottomModal(children: ReactNode, options?: ModalOptions, key = MODAL_KEY) {
  const sheet: ModalOptions = { maskClosable: true, popup: true, animationType: 'slide-up', maskStyle: darkMask };
  openRecorded(key, { ...sheet, visible: true, children, ...options });
}

export const showFullScreenModal = (children: ReactNode, options?: ModalOptions, key = MODAL_KEY) =>
  openRecorded(key, { visible: true, maskStyle: darkMask, style: full, styles: { wrap: full }, children, ...options });

/** Fades in; stays when the page that opened it leaves. */
export const showStudyCustomAlertView = (children: ReactNode) =>
  openModal(MODAL_KEY, {
    maskClosable: true,
    transparent: true,
    style: { width: '100%', justifyContent: 'center', alignItems: 'center' },
    visible: true,
    animationType: 'fade',
    children,
  });
