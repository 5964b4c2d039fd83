/*
 * Attaches `alert` to the modal component itself, so one import offers both.
 */
import { alert } from './alert';
import { ModalLayer } from './ModalLayer';

export type { AlertButton } from './alert';
export type { ModalProps } from './ModalLayer';

export const Modal = Object.assign(ModalLayer, { alert });
