/*
 * Tests what CourseBuyStore does when one of its three buying buttons is pressed: the page it
 * opens, the message it shows and the order it sends. Spies take the place of navigation and
 * dialogs, and requests are answered from an object, so results are read from the recorded calls.
 * offer builds the input from the few fields a case cares about. A table covers the plain routes,
 * and the tests after it cover guests, members and refusals.
 */
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { mapRecord } from '@common/helper/load/mapRecord';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import * as dialogs from '@common/ui/modal/dialogs';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { CourseBuyStore, type CourseOffer } from './CourseBuyStore';

/**
 * The spies are made once for the whole file, and the exact call lists below hold only if recorded
 * calls are cleared between tests. beforeEach does not do that itself.
 */
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
/**
 * A second toast function, separate from the global one: the refusal test expects one message
 * through each.
 */
const showFailure = jest.spyOn(dialogs, 'showToast').mockImplementation();
const showAlert = jest.spyOn(globalThis, 'showAlert').mockImplementation();

let answers: Answers;
let sent: SentRequest[];

beforeEach(() => {
  globalStore.accountStore.isLogin = true;
  // Built anew for each test, so a changed answer does not leak into the next. The 3 in the
  // checkSpell path is the group id that offer sets.
  answers = { 'api/app/checkSpell/3/0': { data: true }, 'api/app/order/downOrder': {}, 'api/app/courseInfo/*': {} };
  sent = answerRequests(answers);
});

/**
 * The overrides are spread last, so a case can replace any default, even the course type.
 * promoter_id, isPromotion and vipName belong to the offer itself and are changed through more.
 */
const offer = (course: object, group: object = {}, more: Partial<CourseOffer> = {}): CourseOffer => ({
  course: mapRecord(CourseDetailInfo, { id: 8, course_type: Type.BIG_CLASS, title: '四级', ...course }),
  group: mapRecord(SpellGroupInfoBean, { id: 3, ...group }),
  promoter_id: 0,
  isPromotion: false,
  vipName: '年度会员',
  ...more,
});

/**
 * Written as a name and its parameters in one flat array, the form in which the table compares
 * calls.
 */
const confirmation = ['payConfirm', { id: 8, promoter_id: 0, type: Type.BIG_CLASS }];
const promotion = ['promotionNow', { goods_id: 8, goods_type: 1 }];
const byService = { is_allow_sold: 1 };
const forMembers = { vipData: { is_vip_course: 1 } };
/**
 * The user's own group, number 6, which is still waiting for members.
 */
const waiting = { is_join_spell: 1, group_id: 6, group_status: 2 };

type Press = 'buy' | 'buyAlone' | 'buyInGroup';
/**
 * The order matters, as the test takes the values by position: button, description, course fields,
 * expected navigation, then optional group and offer fields.
 */
type Case = [
  press: Press,
  what: string,
  course: object,
  opened: unknown[],
  group?: object,
  more?: Partial<CourseOffer>,
];

// A course the user already has opens the lessons, but a free one or one with valid_end_days -1
// goes to the confirmation again. An empty array means that nothing may open, as for a course that
// only the service sells. Recommending comes before that rule: the same course with isPromotion
// opens the promotion page.
test.each<Case>([
  ['buy', 'a course', {}, confirmation],
  ['buy', 'a free one again', { is_free: 1, is_join_study: 1 }, confirmation],
  ['buy', 'more time', { is_join_study: 1, valid_end_days: -1 }, confirmation],
  ['buy', 'what the user has', { is_join_study: 1 }, ['studyDetail', { course_id: 8, title: '四级' }]],
  [
    'buy',
    'what a member has without having bought it',
    { ...forMembers, is_join_study: 1 },
    ['studyDetail', { course_id: 8, title: '四级' }],
  ],
  ['buy', 'what only the service sells', byService, []],
  ['buy', 'to recommend it', byService, promotion, {}, { isPromotion: true }],
  ['buyAlone', 'a course', {}, confirmation],
  ['buyAlone', 'while the own group waits', {}, [], waiting],
  ['buyAlone', 'what is sold out', { store_num: 5 }, []],
  ['buyAlone', 'to recommend it', {}, promotion, {}, { isPromotion: true }],
  ['buyInGroup', 'while the own group waits', {}, ['groupDetail', { group_id: 6 }], waiting],
  [
    'buyInGroup',
    'by the link of another user',
    {},
    ['payConfirm', { id: 8, type: Type.BIG_CLASS, spell_id: 3, promoter_id: 2, group_id: 0 }],
    {},
    { promoter_id: 2 },
  ],
])('%s: %s', async (press, _, course, opened, group = {}, more = {}) => {
  await new CourseBuyStore(8)[press](offer(course, group, more));
  // flat turns one call [['login', {}]] into ['login', {}] and no call into []. A second
  // navigation would lengthen the array and fail the case.
  expect(push.mock.calls.flat()).toEqual(opened);
});

test.each([
  ['已售罄，你来晚了哦~', { store_num: 5, stock: 0 }],
  ['报名时间已结束哦', { course_type: Type.FACE_CLASS, enter_end_date: 1 }],
])('%s', (reason, course) => {
  // Not awaited, so the reason has to be shown within the press itself, before any request could
  // be answered.
  new CourseBuyStore(8).buy(offer(course));
  expect(showToast.mock.calls).toEqual([[reason]]);
  expect(push).not.toHaveBeenCalled();
});

test('a guest is asked to log in, but not to recommend a course', () => {
  globalStore.accountStore.isLogin = false;
  const store = new CourseBuyStore(8);
  // The course is one that members get without paying, yet a guest must reach the login first; the
  // empty sent list below proves that no order was tried.
  for (const press of ['buy', 'buyAlone', 'buyInGroup'] as const) store[press](offer(forMembers));
  store.buy(offer({}, {}, { isPromotion: true }));
  expect(push.mock.calls.map(([name]) => name)).toEqual(['login', 'login', 'login', 'promotionNow']);
  expect(sent).toEqual([]);
});

test('members take a course once, however often they press', async () => {
  const store = new CourseBuyStore(8);
  // Both presses start before the first order is answered, and from different buttons. Just one
  // request may go out, so the store has to remember the running order across its methods.
  await Promise.all([store.buy(offer(forMembers)), store.buyAlone(offer(forMembers))]);
  const item = { shop_id: 8, promoter_id: 0, shop_type: Type.BIG_CLASS, product_number: 1 };
  // Requests without a body are dropped by the empty array. shop_infos is compared as a JSON
  // string, so the order of the keys in item matters too.
  expect(sent.flatMap(({ body }) => body ?? [])).toEqual([{ order_type: 1, shop_infos: JSON.stringify([item]) }]);
  expect(showAlert).toHaveBeenCalledWith('您当前是年度会员已免费报名当前课程，会员有效期内可以持续学习～');
  expect(push).not.toHaveBeenCalled();
});

test('a member whose membership has ended is led to the payment of the order', async () => {
  // The order is created but is not free, and its detail reports pay_status 1. The member is then
  // led to pay order 9, where the empty default answer would count as enrolled.
  answers['api/app/order/downOrder'] = { data: { id: 9, is_zero_buy: false } };
  answers['api/app/myOrder/detail'] = { data: { pay_status: 1 } };
  await new CourseBuyStore(8).buy(offer(forMembers));
  expect(push.mock.calls).toEqual([['pay', { order_id: 9, shop_id: 8 }]]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('what the school refuses is neither taken nor ordered', async () => {
  // The msg of the reply is itself JSON with a message and data inside. The user must see just the
  // inner message, not the raw string.
  const refusal = { code: 203, msg: JSON.stringify({ msg: '您有待支付的拼团订单', data: { order_id: 4 } }) };
  answers['api/app/order/downOrder'] = refusal;
  answers['api/app/checkSpell/3/0'] = refusal;
  const store = new CourseBuyStore(8);
  // The first call is refused when ordering, the second when the group is checked. Neither may
  // open a page or announce that the course was taken.
  await store.buy(offer(forMembers));
  await store.buyInGroup(offer({}));
  for (const said of [showFailure, showToast]) expect(said.mock.calls).toEqual([['您有待支付的拼团订单']]);
  expect(showAlert).not.toHaveBeenCalled();
  expect(push).not.toHaveBeenCalled();
});
