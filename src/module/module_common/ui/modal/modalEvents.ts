import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { ModalProps } from './ModalLayer';

/** The modal that every page shares; pages that need one more place a `ModalView` with a key of their own. */
export const MODAL_KEY = 'modal_visible';
/** The picture captcha, which can come while a sheet is open on the shared modal. */
export const SMS_CODE_VERIFY = 'SmsCodeVerify';
/** The popup advert, on the pages that have one. */
export const ADVERT_KEY = 'indexAdd';
/** Changes the style of the open modal. */
export const MODAL_STYLE_KEY = 'modal_style';

export interface ModalOptions extends Omit<ModalProps, 'onClose' | 'afterClose'> {
  transparent?: boolean;
  /** Stays above the keyboard. */
  isListenerKeybord?: boolean;
  children?: ReactNode;
}

export const openModal = (key: string, options: ModalOptions) => DeviceEventEmitter.emit(key, options);

export const closeModal = (key = MODAL_KEY) => openModal(key, { visible: false });
