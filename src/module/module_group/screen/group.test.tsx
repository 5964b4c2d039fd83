/*
 * Tests the group pages from the outside: requests get prepared answers, a page is opened by name,
 * and the tests read its texts, press its buttons and compare the calls of `globalRouter.push`.
 * The two tables cover what members and invited people see, and both end in `see`. The other tests
 * follow a shared link, a failed load, buying alone and the renewed counts.
 */
import { openPage } from '@common/app/openPage';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

const PATH = 'api/app/spell/group/detail/3';
/**
 * A group with one seat left, 3 - 2 = 1, in an offer that is running. The cases lay their own
 * fields over it.
 */
const course = {
  spell_id: 8,
  type: 1,
  course: '高等数学',
  course_basis_id: 5,
  course_type: 2,
  user_num: 3,
  join_num: 2,
  spell_group_status: 1,
  order_id: 40,
};
/**
 * Goods have an empty `course` and a `book`, by which the store tells them apart. With both course
 * fields 0, an order falls back to `goods_id` 6 and the shop type for goods, expected as 12.
 */
const goods = {
  ...course,
  type: 2,
  course: '',
  course_basis_id: 0,
  course_type: 0,
  book: '词汇',
  book_id: 6,
  goods_id: 6,
};
const classes = { ...course, type: 3, course_type: 0 };

const ORDER = '查看订单详情';
const push = jest.spyOn(globalRouter, 'push');

// Without a login the right button leads to the login instead of its action.
beforeEach(() => {
  globalStore.accountStore.setLoginStatus(true);
});

// Each row gives a name, the group's fields, the status, the buttons from left to right, and the
// page that the last button pushes. An empty list means no push: inviting opens a sheet, and a
// refunded course only shows a toast.
test.each<[string, object, string, string, unknown[]]>([
  ['a waiting group', { ...course, group_status: 2 }, '仅差1 人拼团成功', `${ORDER} 邀请好友拼团`, []],
  [
    'a complete group',
    { ...course, group_status: 1 },
    ' 恭喜，拼团成功，赶快前往学习吧~',
    `${ORDER} 前往学习`,
    ['studyDetail', { course_id: 5 }],
  ],
  [
    'a complete group, paid back',
    { ...course, group_status: 1, pay_status: 5 },
    ' 恭喜，拼团成功，赶快前往学习吧~',
    `${ORDER} 前往学习`,
    [],
  ],
  [
    'a complete group for goods',
    { ...goods, group_status: 1 },
    '恭喜，拼团成功，可以再开一次团哦~',
    `${ORDER} 重新开团`,
    ['payConfirm', { id: 6, type: 12, spell_id: 8, group_id: 0 }],
  ],
  [
    'a failed group',
    { ...classes, group_status: 3 },
    '还需努力，这个团没拼成功哦~',
    `${ORDER} 重新开团`,
    ['payConfirm', { id: 5, type: 19, spell_id: 8, group_id: 0 }],
  ],
])('members see %s', async (_, data, status, buttons, page) => {
  // `is_join_group` 1 together with a route that names no inviter gives the members' view.
  answerRequests({ [PATH]: { data: { ...data, is_join_group: 1 } }, '*': {} });
  await openPage('groupDetail', { group_id: 3 });
  await see(status, buttons, page);
});

// Starting anew orders with group 0, joining with group 3; the rest of the order is the same.
test.each<[string, object, string, string, unknown[]]>([
  ['an offer that is over', { spell_group_status: 3 }, '来晚了，活动已结束~', '随便逛逛', ['group']],
  ['their own group', { is_join_group: 1 }, '你已经参团了~', '随便逛逛', ['group']],
  ['a sold-out offer', { sold_out: 1 }, '来晚了，拼团课程已售罄啦~', '单独购买 随便逛逛', ['group']],
  [
    'a full group',
    { group_status: 1 },
    '来晚了，该团已满，重新开个团吧~',
    '重新开团',
    ['payConfirm', { id: 5, type: 2, spell_id: 8, group_id: 0 }],
  ],
  [
    'a waiting group',
    {},
    '仅剩1人，快加入我的团吧',
    '立即参团',
    ['payConfirm', { id: 5, type: 2, spell_id: 8, group_id: 3 }],
  ],
])('the invited see %s', async (_, data, status, buttons, page) => {
  // `group_status` 2 stands before `...data`, so that a row such as the full group can replace it.
  answerRequests({ [PATH]: { data: { ...course, group_status: 2, ...data } }, '*': {} });
  // The inviter 9 is enough for the invited view, even in the row where the user is a member
  // already.
  await openPage('groupDetail', { group_id: 3, invite_uid: 9 });
  await see(status, buttons, page);
});

/** Then presses the last button. */
async function see(status: string, buttons: string, page: unknown[]) {
  // Long ones stand in two lines.
  const name = new RegExp(status.trim().replaceAll('，', '，\\s?'));
  // Allows a line break after each comma. The leading blank of some texts is trimmed for the
  // search only; the exact comparison below still expects it.
  const header = await screen.findByRole('header', { name });
  expect(header.props.children.replace('\n', '')).toBe(status);
  // The order matters: `filter` keeps it, so a left button comes before a right one and the last
  // name found is the right button.
  const names = ['查看订单详情', '单独购买', '前往学习', '重新开团', '随便逛逛', '立即参团', '邀请好友拼团'];
  const shown = names.filter((name) => screen.queryByText(name));
  expect(shown.join(' ')).toBe(buttons);
  await fireEvent.press(screen.getByText(shown[shown.length - 1]));
  // Compares the whole list of calls, so an additional push fails too.
  expect(push.mock.calls).toEqual(page.length ? [page] : []);
}

test('whoever follows the link that a member shares comes as invited by the member', async () => {
  globalStore.accountStore.user_id = 34;
  globalStore.configStore.setOAutoConfig({ wxLogin: { is_available: 1 } });
  const calls = recordHostCalls({ isWeChatAppInstalled: '1' });
  const poster = { share_url: 'poster.png' };
  answerRequests({ [PATH]: { data: { ...course, group_status: 2, is_join_group: 1 } }, '*': { data: poster } });
  await openPage('groupDetail', { group_id: 3 });
  await fireEvent.press(await screen.findByText('邀请好友拼团'));
  await fireEvent.press(await screen.findByText('微信好友'));
  // The user 34 stands in it twice, as inviter and as source of the share, just as `invitationTo`
  // writes it.
  const url = '/group_detail?group_id=3&invite_uid=34&join_from=7&share_source=34';
  expect(calls.find(([method]) => method === 'AppShareModule.share')?.[1]).toMatchObject({ url });
});

test('nobody reads that a group failed because its page did not load', async () => {
  const answers: Answers = { '*': { code: 201, msg: '稍后再试' } };
  answerRequests(answers);
  await openPage('groupDetail', { group_id: 3 });
  expect(screen.queryByText(/还需努力/)).toBeNull();
  // Changes the object that `answerRequests` was given, so the retry gets a new reply. `sold_out`
  // is set to show that it does not alter what members read.
  answers[PATH] = { data: { ...course, group_status: 1, sold_out: 1, is_join_group: 1 } };
  delete answers['*'];
  await fireEvent.press(await screen.findByText('重试'));
  expect(await screen.findByText(/恭喜/)).toBeOnTheScreen();
});

// The left button leads to the product's own page, by `book_id`, and not to an order.
test('who was invited too late can buy alone, on the page of the product', async () => {
  answerRequests({ [PATH]: { data: { ...goods, sold_out: 1 } }, '*': {} });
  await openPage('groupDetail', { group_id: 3, invite_uid: 9 });
  await fireEvent.press(await screen.findByText('单独购买'));
  expect(push.mock.calls).toEqual([['goodsDetail', { id: 6 }]]);
});

test('the own group buys are counted anew for whoever comes back: others complete them meanwhile', async () => {
  const answers: Answers = { 'api/app/my/spell/group': { data: { spelling: 7 } }, '*': { data: [] } };
  answerRequests(answers);
  await openPage('group', {}, { orderList: <Text>订单</Text> });
  await fireEvent.press(screen.getByRole('button', { name: '我的拼团' }));
  expect(await screen.findByText('7')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: /拼团中/ }));
  // Replaced while the order list covers the page: 8 can show only if the counts are requested
  // again on return.
  answers['api/app/my/spell/group'] = { data: { finished: 8 } };
  await act(async () => globalRouter.goBack());
  expect(await screen.findByText('8')).toBeOnTheScreen();
  expect(screen.queryByText('7')).toBeNull();
});
