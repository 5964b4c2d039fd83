import { frontPage } from '@common/navigation/frontPage';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { ModalProps } from './ModalLayer';

/** The modals that every page shares; pages that need their own place a `ModalView` with another key. */
export const MODAL_KEY = 'modal_visible';
/** The picture captcha, which can come while a sheet is open on the shared modal. */
export const SMS_CODE_VERIFY = 'SmsCodeVerify';
/** The popup advert, on the pages that have one. */
export const ADVERT_KEY = 'indexAdd';
/** Changes the style of the open modal. */
export const MODAL_STYLE_KEY = 'modal_style';

export interface ModalOptions extends Omit<ModalProps, 'onClose' | 'afterClose'> {
  transparent?: boolean;
  children?: ReactNode;
}

/** Closes the modal with this id; without one the topmost of the page's, up to the newest that was known. */
export interface Closing {
  visible: false;
  id?: number;
  newest: number;
  page: string;
}

let lastId = 0;

/** Opens a modal above the others, and gives what closes this one and no other. */
export function openModal(key: string, options: ModalOptions) {
  lastId += 1;
  const id = lastId;
  const page = frontPage();
  DeviceEventEmitter.emit(key, { page, ...options, id });
  return () => DeviceEventEmitter.emit(key, { visible: false, id, newest: id, page } satisfies Closing);
}

/** Gives what closes the modal in front, and none that opens later: a slow reply must not close what it does not know. */
export function noteModal(key = MODAL_KEY) {
  const newest = lastId;
  const page = frontPage();
  return () => DeviceEventEmitter.emit(key, { visible: false, newest, page } satisfies Closing);
}

/** Closes the topmost modal; one that was open below it stays as it was. */
export const closeModal = (key?: string) => noteModal(key)();
