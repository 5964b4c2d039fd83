/*
 * Follows a page from the user who shares it to a friend who opens it. Each case opens the page as
 * the sharer, turns its params into an address, shortens that with `sharedLink`, then parses both
 * forms and opens the result as another user. The button on the page tells which role the page has
 * given the visitor.
 */
import '@common/app/AppModules';
import { sharedLink } from '@common/helper/link/sharedLink';
import type { RouteName } from '@common/navigation/routes';
import { answerRequests } from '@common/network/answerRequests';
import { screen } from '@testing-library/react-native';
import { linking } from './linking';
import { openPage } from './openPage';

/**
 * Must differ from the friend's number 3 below: `is_join_group` is 1 for user 2 and 0 for user 3.
 */
const SHARER = 2;
const promoted = { id: 5, promoter_id: SHARER, fromPromotion: true };
const product = { id: 5, price: 100 };

/** How the school describes each product, and a group to which its first member invites. */
const answersFor = (user: number) => ({
  'api/app/courseInfo/*': { data: { info: product } },
  'api/app/goods/detail/5': { data: { ...product, stock: 9 } },
  'api/app/stateSchool/class/show/5': { data: { info: { ...product, compilation_num: 9 } } },
  'api/app/spellGroupInfo/5/class': { data: { id: 3, stock: 9 } },
  'api/app/spell/group/detail/5': {
    data: { course: '四级', group_status: 2, spell_group_status: 1, is_join_group: Number(user === SHARER) },
  },
  '*': { data: [] },
});

/**
 * Answers and login are set before the page opens, and unmounting it keeps its buttons out of the
 * next visit.
 */
async function visit(user: number, { name, params }: { name: string; params?: object }, button: string) {
  answerRequests(answersFor(user));
  globalStore.accountStore.loginSuccess(`demo-${user}`, user, false);
  const page = await openPage(name as RouteName, params as never);
  expect(await screen.findByText(button)).toBeOnTheScreen();
  await page.unmount();
}

// After the params come the sharer's button, the expected link and the friend's button.
// `fromPromotion` must not be in the link, or the friend would be sent the sharer's view.
test.each<[string, string, object, string, string, string]>([
  ['promotes a course', 'courseDetail', promoted, '立即推广', '/course_detail?id=5&promoter_id=2', '立即报名'],
  ['promotes a book', 'goodsDetail', promoted, '立即推广', '/goods_detail?id=5&promoter_id=2', '立即购买'],
  ['promotes a class', 'classesDetail', promoted, '立即推广', '/classes_detail?id=5&promoter_id=2', '单独购买'],
  ['is in a group', 'groupDetail', { group_id: 5 }, '邀请好友拼团', '/group_detail?group_id=5', '立即参团'],
])('who %s passes on a page on which friends buy', async (_, name, params, own, link, button) => {
  await visit(SHARER, { name, params }, own);
  const address = linking.getPathFromState?.({ routes: [{ name, params }] }) ?? '';
  expect(sharedLink(address)).toBe(link);
  // Some pass on the address as it stands.
  for (const shared of [link, address]) {
    const [page] = linking.getStateFromPath?.(shared, undefined)?.routes ?? [];
    await visit(3, page, button);
  }
});
