import { isLeft, presentGround } from '@common/ground/ground';
import { isPageCovered, isPageThere } from '@common/navigation/frontPage';
import { useState } from 'react';

/**
 * For an observer: whether what was opened on a page closes by itself, as the page has been left for good, or it was meant
 * for a former user or school. Below the login page it waits: the same user may come back.
 */
export function useIsOver(page: string) {
  const [ground] = useState(presentGround);
  if (page && !isPageThere(page)) return true;
  return isLeft(ground, presentGround()) && !isPageCovered(page);
}
