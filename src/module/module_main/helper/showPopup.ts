import type { ReactNode } from 'react';

/** Slides a picture over the whole page; `key` names the modal that shows it. */
export const showPopup = (popup: ReactNode, key?: string) =>
  showModal(popup, { popup: true, transparent: false, animationType: 'slide-up' }, key);
