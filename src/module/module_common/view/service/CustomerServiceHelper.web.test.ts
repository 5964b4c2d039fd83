/*
 * Checks what the outside chat is told about the visitor, in a browser and on phones. In a browser
 * the text goes to the chat object on the page and the visitor is also stored; on phones a web
 * page is pushed with the same text. `platform` chooses the branch, and the account store or the
 * host supplies the number.
 */
import * as host from '@common/host/nativeModules';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { CustomerServiceHelper } from './CustomerServiceHelper';

const CHAT_VISITOR = 'mantisFormLeaveMsg';
const { beforUrl, afterUrl, beforAppUrl, afterAppUrl } = globalServer;
const page = globalThis as { mantis?: object };
const platform = jest.spyOn(host, 'platformName');
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const mantis = { pageparam: '', requestChat: jest.fn(), switchProbe: jest.fn() };

/**
 * Sets the login state and replaces the mobile number, while the other user details stay as they
 * are.
 */
function become(isLogin: boolean, mobile = '') {
  const { accountStore } = globalStore;
  accountStore.setLoginStatus(isLogin);
  accountStore.setUserInfo({ ...accountStore.userInfo, mobile });
}

// The chat object is put back before each test, because one test deletes it from the page.
beforeEach(() => {
  platform.mockReturnValue('web');
  page.mantis = mantis;
  StorageHelper.clear();
});

const course = { 访问入口: '课程详情', 课程名称: '高数 "冲刺"', 课程id: 5 };

test('in a browser the chat learns who comes from where', async () => {
  become(true, '13800000001');
  CustomerServiceHelper.openChannel(course, true);
  const visitor = { ...course, 注册手机号: '13800000001' };
  expect(mantis.pageparam).toBe(JSON.stringify(visitor));
  expect(await StorageHelper.get(CHAT_VISITOR)).toEqual(visitor);
  // The flag picks the script: true gives `beforUrl`, false gives `afterUrl`. The phone addresses
  // play no part in a browser.
  CustomerServiceHelper.openChannel(course, false);
  expect(mantis.switchProbe.mock.calls).toEqual([[beforUrl], [afterUrl]]);

  // Logging out must also remove the stored visitor, or the last user's number would stay behind.
  globalStore.accountStore.loginOut();
  expect(await StorageHelper.get(CHAT_VISITOR)).toBeNull();
  CustomerServiceHelper.open();
  expect(mantis.pageparam).toBe('{"访问入口":"普通页面进入","注册手机号":"游客"}');
  expect(mantis.requestChat).toHaveBeenCalledTimes(1);
});

test('a chat that did not load says so', () => {
  delete page.mantis;
  CustomerServiceHelper.open();
  CustomerServiceHelper.openChannel(course, true);
  expect(toast.mock.calls).toEqual([['暂时联系不上客服，请刷新页面后重试'], ['暂时联系不上客服，请刷新页面后重试']]);
});

// An account without a number leaves `undefined`, which `JSON.stringify` drops along with its key.
// The record `null` parses, but reading `mobile` from it throws, and that makes the user a guest.
test.each<[string, boolean, string, string | undefined]>([
  ['the number that the host keeps', true, '{"mobile":"13800000002"}', '13800000002'],
  ['nothing for an account without one', true, '{}', undefined],
  ['a guest where the host keeps nothing', true, '', '游客'],
  ['a guest where the host keeps no record', true, 'null', '游客'],
  ['a guest after the logout', false, '{"mobile":"13800000002"}', '游客'],
])('on phones the chat gets %s', (_, isLogin, account, 注册手机号) => {
  platform.mockReturnValue('android');
  host.nativeModules.AppActionModule = { getNativeAccountInfo: () => account, isHarmonyOs: () => false };
  become(isLogin);
  CustomerServiceHelper.open();
  CustomerServiceHelper.openChannel(course, true);
  const jsremarkKey = JSON.stringify({ 访问入口: '普通页面进入', 注册手机号 });
  // `open` leads to the page for questions after a purchase, `openChannel` with true to the one
  // before it.
  expect(push.mock.calls).toEqual([
    ['web', { uri: afterAppUrl, jsremarkKey }],
    ['web', { uri: beforAppUrl, jsremarkKey: JSON.stringify({ ...course, 注册手机号 }) }],
  ]);
});
