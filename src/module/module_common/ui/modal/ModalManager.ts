import { isLeft, presentGround } from '@common/ground/ground';
import { isPageCovered, isPageThere } from '@common/navigation/frontPage';
import { useState } from 'react';

/** Knows when the dialogs and modals that a page has opened close by themselves. */
export const ModalManager = {
  /**
   * For an observer: whether the page has been left for good, or what it opened was meant for a former user or school. Below
   * the login page it waits: the same user may come back.
   */
  useIsOver(page: string) {
    const [ground] = useState(presentGround);
    if (page && !isPageThere(page)) return true;
    return isLeft(ground, presentGround()) && !isPageCovered(page);
  },
};
