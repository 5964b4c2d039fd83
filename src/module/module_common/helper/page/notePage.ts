import { presentGround } from '@common/ground/ground';

const frontPage = () => globalRouter.getCurrentRoute()?.key;

/**
 * Notes the page in front, and tells later whether it still is, and is no other user's by now: a late reply must not lead
 * away from another page. A guest who logs in goes on.
 */
export function notePage() {
  const page = frontPage();
  const { user } = presentGround();
  return () => frontPage() === page && [0, presentGround().user].includes(user);
}
