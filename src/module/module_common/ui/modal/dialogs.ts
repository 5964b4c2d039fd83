/*
 * Offers ready-made toasts, dialogs and sheets to code that has no view of its own for them.
 * Alerts and confirmations go through `openAlert` into a `Portal` layer and give a promise with a
 * `close`. Modals go through `openModal` as an event to the `ModalView` with the same key, and
 * give a function that closes just that one. Both paths take the front page as owner unless told
 * otherwise.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { createStyle } from '@common/style/ScaledStyleSheet';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type AlertButton, alert, removeAlert } from './alert';
import { MODAL_KEY, type ModalOptions, openModal } from './modalEvents';
import { Toast } from './Toast';

export { closeModal, noteModal } from './modalEvents';

const darkMask = { backgroundColor: 'rgba(0,0,0,0.5)' };
const full = { width: '100%', height: '100%' } as const;

/**
 * `false` for the mask keeps the page below pressable during the two seconds.
 */
export const showToast = (text: string) => Toast.info(text, 2, undefined, false);

/** Fulfilled when the user agrees, else never. Whoever opened the alert may take it away unanswered. */
interface OpenAlert extends Promise<void> {
  close(): void;
}

interface AlertOptions {
  title: string;
  /** A `Text` in it can make words bold. */
  message: ReactNode;
  cancel?: AlertButton;
  other?: AlertButton;
  confirm: AlertButton;
  /** Belongs to the page that opened it, and closes when that leaves. Else it stands over all. */
  autoClose?: boolean;
}

function openAlert({ title, message, cancel, other, confirm, autoClose = true }: AlertOptions): OpenAlert {
  // Replaced before it is handed out, since a promise runs its executor at once.
  let close = () => {};
  const answer = new Promise<void>((resolve) => {
    // The handler runs before the promise is fulfilled, so whoever awaits the alert continues
    // after it; if it throws, the promise stays pending.
    const agree = () => {
      confirm.onPress?.();
      resolve();
    };
    // `flatMap` drops the buttons that are undefined and keeps the order, with the confirming one
    // last.
    const buttons = [cancel, other, { ...confirm, onPress: agree }].flatMap((button) => button ?? []);
    // `undefined` lets `alert` take the front page; '' ties the dialog to no page.
    const key = alert(title, message, buttons, autoClose ? undefined : '');
    close = () => removeAlert(key);
  });
  return Object.assign(answer, { close });
}

const okButton = (onPress?: () => void): AlertButton => ({ text: itnFormat('confirm'), style: 'cancel', onPress });

export const showNoTitleAlert = (message: ReactNode, onOk?: () => void) =>
  openAlert({ title: '', message, confirm: okButton(onOk) });

/** `title` is a text key. */
export const showAlert = (message: ReactNode, title = 'tip', onOk?: () => void, autoClose = true) =>
  openAlert({ title: itnFormat(title || 'tip'), message, confirm: okButton(onOk), autoClose });

interface ConfirmOptions {
  message: ReactNode;
  /**
   * Ready text, unlike the text key that `showAlert` takes. '' leaves the heading out.
   */
  title?: string;
  cancelText?: string;
  confirmText?: string;
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  onConfirm?(): void;
  onCancel?(): void;
  /** A third way, between the two. */
  other?: AlertButton;
  autoClose?: boolean;
}

export const showConfirm = ({ title = itnFormat('tip'), message, autoClose, ...options }: ConfirmOptions) =>
  openAlert({
    title,
    message,
    autoClose,
    other: options.other,
    cancel: {
      text: options.cancelText ?? itnFormat('cancel'),
      style: options.cancelStyle ?? createStyle({ color: globalColors.contentColor, fontSize: 16 }),
      onPress: options.onCancel,
    },
    confirm: {
      text: options.confirmText ?? itnFormat('confirm'),
      style: options.confirmStyle ?? createStyle({ color: globalColors.mainColor, fontSize: 16 }),
      onPress: options.onConfirm,
    },
  });

/** In the middle of the screen. */
export function showModal(children: ReactNode, options?: ModalOptions, key = MODAL_KEY) {
  // Used whole or not at all: given `options` replace it, so they have to bring their own mask
  // style and width.
  const plain: ModalOptions = {
    transparent: true,
    maskStyle: darkMask,
    style: { width: '100%', ...(!isWeb() && { justifyContent: 'center' }) },
  };
  // `visible` and `children` come last and can't be overridden, while `options` may turn
  // `maskClosable` off.
  return openModal(key, { maskClosable: true, ...(options ?? plain), visible: true, children });
}

/** Slides up from the bottom. */
export function showBottomModal(children: ReactNode, options?: ModalOptions, key = MODAL_KEY) {
  const sheet: ModalOptions = { maskClosable: true, popup: true, animationType: 'slide-up', maskStyle: darkMask };
  // Here `options` are merged over the defaults: `{ popup: false }` changes that one and keeps the
  // dark mask.
  return openModal(key, { ...sheet, visible: true, children, ...options });
}

/**
 * Sets no `maskClosable`, so a press beside the content leaves it open unless `options` say
 * otherwise.
 */
export const showFullScreenModal = (children: ReactNode, options?: ModalOptions, key = MODAL_KEY) =>
  openModal(key, { visible: true, maskStyle: darkMask, style: full, styles: { wrap: full }, children, ...options });

/** Fades in; stands over all pages. */
export const showStudyCustomAlertView = (children: ReactNode) =>
  openModal(MODAL_KEY, {
    maskClosable: true,
    transparent: true,
    style: { width: '100%', justifyContent: 'center', alignItems: 'center' },
    visible: true,
    animationType: 'fade',
    page: '',
    children,
  });
