/*
 * Checks how server names, push messages and shop links become navigation. Four methods of
 * globalRouter are replaced by recorders that note the method's name before its arguments, so a
 * test sees how a page was opened as well as which one. A made-up root state lists the tabs, which
 * lets the tests decide what counts as a tab.
 */
import * as device from '@common/style/device';
import { MainRouterHelper } from './MainRouterHelper';
import { openShopLink } from './openShopLink';
import { PushRouterHelper } from './PushRouterHelper';
import { RouterMappingHelper } from './RouterMappingHelper';

let opened: unknown[][];
let tabs: string[];

beforeEach(() => {
  opened = [];
  tabs = ['url', 'index', 'courseList', 'news'];
  for (const way of ['push', 'navigate', 'switchTab', 'popToRoute'] as const) {
    jest.spyOn(globalRouter, way).mockImplementation((...target: unknown[]) => void opened.push([way, ...target]));
  }
  // Reads `tabs` when it is called, so a test can still replace the list after this setup. The
  // tabs belong to 'home', which is not the top route here.
  const getRootState = () => ({ routes: [{ name: 'home', state: { routeNames: tabs } }, { name: 'list' }] });
  jest.spyOn(globalRouter, 'getNavigation').mockReturnValue({ getRootState } as any);
});

// Also undoes the isWeb mock of the browser test; otherwise later tests that expect a push could
// meet a navigate.
afterEach(() => jest.restoreAllMocks());

// 'constructor' must not find the property that every plain object inherits. A query is not cut
// off here, so 'Course?course_type=4' has no route; callers remove it first.
test.each([
  ['IntegralStore', 'integralMall'],
  ['Course?course_type=4', ''],
  ['constructor', ''],
  [undefined, ''],
  ['https://school.example/Course', 'url'],
])('the server calls %s what the app calls "%s"', (url, route) => {
  expect(RouterMappingHelper.getRouterByUrl(url)).toBe(route);
});

// courseList is pushed although it is among the tabs, while news switches to its tab. A web
// address takes only its uri and leaves the given id out.
test.each([
  ['News', ['switchTab', 'news', { id: 1 }]],
  ['Course', ['push', 'courseList', { id: 1 }]],
  ['Vip', ['push', 'vip', { id: 1 }]],
  ['https://school.example', ['push', 'web', { uri: 'https://school.example' }]],
  ['Alumni', undefined],
])('%s opens as a tab only where it is one', (url, target) => {
  MainRouterHelper.mainRouter(url, { id: 1 });
  expect(opened).toEqual(target ? [target] : []);
});

test('in a browser a page that is open already comes back to the front', () => {
  jest.spyOn(device, 'isWeb').mockReturnValue(true);
  MainRouterHelper.mainRouter('Vip');
  expect(opened).toEqual([['navigate', 'vip', {}]]);
});

// jump_type works as a number or as text, and 0 or a missing one opens nothing. An unknown
// template_type and a missing payload must pass without an error.
test.each([
  [{ template_type: 'refund_fail' }, ['messageList', undefined]],
  [{ template_type: 'live_open_course', id: 5 }, ['studyDetail', { course_id: 5 }]],
  [{ template_type: 'order_no_pay', order_type: 2 }, ['orderList', { order_type: 2 }]],
  [{ template_type: 'oto_before_start', id: 5 }, ['appointmentRecordList', {}]],
  [{ template_type: 'oto_connect_new_msg', id: 5, teacher_id: 6 }, ['communicate', { id: 5, teacher_id: 6 }]],
  [{ template_type: 'open_web_url', url: 'https://a.example' }, ['web', { uri: 'https://a.example' }]],
  [{ template_type: 'detail', jump_type: 1, id: 5 }, ['courseDetail', { id: 5 }]],
  [{ template_type: 'detail', jump_type: '3', id: 5 }, ['newsDetail', { id: 5 }]],
  [{ template_type: 'detail', jump_type: 0, id: 5 }, undefined],
  [{ template_type: 'detail', id: 5 }, undefined],
  [{ template_type: 'something_new' }, undefined],
  [undefined, undefined],
])('the message %j opens %j', (payload, target) => {
  PushRouterHelper.handlePushMessageRouter(payload);
  expect(opened).toEqual(target ? [['push', ...target]] : []);
});

// 'url' is passed over because it has no page, so 'index7' is the first choice. The number belongs
// to the name by which the navigator knows the tab. The stack goes back to home before the tab is
// switched.
test('a message about the school leads to the first tab with a page, under the name that it has', () => {
  tabs = ['url', 'index7', 'news'];
  PushRouterHelper.handlePushMessageRouter({ template_type: 'open_index' });
  expect(opened).toEqual([
    ['popToRoute', 'home'],
    ['switchTab', 'index7'],
  ]);
});

// An id comes from the query if the link contains 'm.' and has a query, else from the end of the
// path, and it stays text. '/course/classes/25' contains both words, and classes is looked for
// first. '/sale' yields 'sale' as its id but matches no kind, so the whole link opens as a web
// page.
test.each([
  ['https://www.a.example/classes_detail/25', ['classesDetail', { id: '25', dis_type: 2 }]],
  ['https://www.a.example/course/classes/25?from=live', ['classesDetail', { id: '25', dis_type: 2 }]],
  ['https://m.a.example/course_detail?from=live&id=9', ['courseDetail', { id: '9' }]],
  ['https://m.a.example/goods_detail/9', ['goodsDetail', { id: '9' }]],
  ['https://m.a.example/course_detail?from=live', ['web', { uri: 'https://m.a.example/course_detail?from=live' }]],
  ['https://www.a.example/sale', ['web', { uri: 'https://www.a.example/sale' }]],
])('the shop link %s opens %j', (link, target) => {
  openShopLink(link);
  expect(opened).toEqual([['push', ...target]]);
});
