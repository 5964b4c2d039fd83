import { isLeft, presentGround } from '@common/ground/ground';
import { isPageCovered } from '@common/navigation/frontPage';
import { useState } from 'react';

/**
 * Whether what is open on a page was meant for a former user or school, for an observer. Below the login page it waits: the
 * same user may come back.
 */
export function useIsFormer(page: string) {
  const [ground] = useState(presentGround);
  return isLeft(ground, presentGround()) && !isPageCovered(page);
}
