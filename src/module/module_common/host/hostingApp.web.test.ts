/*
 * Plays the app around the page: messages are sent to the document as a web view would, and the
 * tests look at the login in accountStore and at what goes back through postMessage or to the
 * router. The listener is added once for all tests, while login, storage, isApp and the address
 * are reset before each. Storage matters because the hash of the app's last login lies there and
 * decides whether a message counts as new.
 */
import { answerRequests } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { hostingApp } from './hostingApp';

const postMessage = jest.fn();
// hostingApp looks this up at each call, so the last test can take it away again.
Object.assign(globalThis, { ReactNativeWebView: { postMessage } });
const push = jest.spyOn(globalRouter, 'open').mockImplementation();
const goLogin = jest.spyOn(globalStore.accountStore, 'goLogin').mockImplementation();
const { accountStore, campusStore } = globalStore;

const message = (token?: string, user_id = 1) => ({
  type: 'chackLoginAction',
  param: JSON.stringify({ token, user_id, isGuest: false }),
  UA: 'tvry',
});
/**
 * Message events don't bubble, so the window hears one sent to the document only because listen()
 * asks for the capture phase.
 */
const hear = (data: unknown, source: Window | null = null, origin = '') =>
  document.dispatchEvent(new MessageEvent('message', { data, source, origin }));
const say = (token?: string, user_id?: number) => hear(JSON.stringify(message(token, user_id)));
const start = async () => {
  await accountStore.tokenTask();
  await accountStore.userInfoTask();
};

beforeAll(() => hostingApp.listen());
beforeEach(() => {
  answerRequests({});
  accountStore.loginOut(false);
  // With the hash of the last login left in place, the next test's 'demo-1' would pass for a
  // repetition and log nobody in.
  StorageHelper.clear();
  hostingApp.isApp = -1;
  window.history.replaceState(null, '', '/');
});

test('the app says who is logged in, and opens its own pages', () => {
  expect(hostingApp.checkLogin()).toBe(false);
  expect(goLogin).toHaveBeenCalledTimes(1);
  // Nobody is logged in, but the message has a UA, so isApp becomes 1 and the next check asks the
  // app for its login page instead of calling goLogin.
  say('');
  expect(hostingApp.checkLogin()).toBe(false);
  say('demo-1');
  expect(hostingApp.checkLogin()).toBe(true);
  hostingApp.open('courseDetail', { id: 5 });
  expect(postMessage.mock.calls).toEqual([['{"type":"login"}'], ['{"type":"courseDetail","param":{"id":5}}']]);
  expect(push).not.toHaveBeenCalled();
});

test.each<[string, unknown, (Window | null)?, string?]>([
  ['no text', undefined],
  ['no record', '"chackLoginAction"'],
  ['another matter', JSON.stringify({ ...message('demo-1'), type: 'setHeight' })],
  ['nobody in particular', JSON.stringify({ ...message(), param: 'demo-1' })],
  [
    'something from another window',
    JSON.stringify(message('demo-1')),
    document.body.appendChild(document.createElement('iframe')).contentWindow as Window,
  ],
  [
    'something from a window that has closed since',
    JSON.stringify(message('demo-1')),
    null,
    'https://elsewhere.example',
  ],
])('a message with %s changes nothing', (_, ...sent) => {
  hear(...sent);
  // Each of these is dropped before isApp is set, so it stays -1 and open() below goes to the
  // router.
  expect([hostingApp.isApp, accountStore.isLogin]).toEqual([-1, false]);
  hostingApp.open('courseDetail', { id: 5 });
  expect(push).toHaveBeenCalledWith('courseDetail', { id: 5 });
});

test.each<[string, string | undefined, number]>([
  ['nobody', undefined, 0],
  ['the next student', 'demo-2', 2],
])('before the page has read the login of a former student, the app may name %s', async (_, token, user) => {
  StorageHelper.save(StorageKeyConstant.LOGIN, { isLogin: true, isGuest: false, user_id: 1, token: 'demo-1' });
  StorageHelper.save(StorageKeyConstant.SCHOOL, { currentSchool: { id: 2 } });
  // The message comes before start() reads the saved login of user 1, which must not overwrite
  // what the app has said.
  say(token, user);
  await start();
  await campusStore.task().catch(() => undefined);
  // An empty token counts as undefined here, to match the case of nobody.
  expect([accountStore.isLogin, accountStore.user_id, accountStore.token || undefined]).toEqual([
    user > 0,
    user,
    token,
  ]);
  expect(campusStore.getSchoolId()).toBe(2);
});

test("only the app's new logins and logouts count: it repeats itself, also with a login that has expired", async () => {
  say('demo-1');
  accountStore.loginOut(false);
  // The hash of 'demo-1' is still saved after the logout, so the repetition changes nothing.
  say('demo-1');
  await start();
  expect([accountStore.isLogin, hostingApp.isApp]).toEqual([false, 1]);

  accountStore.loginSuccess('own', 3, false);
  say('demo-1');
  expect(accountStore.token).toBe('own');
  // An empty token differs from the saved hash, so this is a new logout and ends even the page's
  // own login; the second one below is a repetition and leaves it alone.
  say('');
  expect(accountStore.isLogin).toBe(false);
  accountStore.loginSuccess('own', 3, false);
  say('');
  expect(accountStore.token).toBe('own');
  say('demo-1');
  expect(accountStore.token).toBe('demo-1');
  // The entry named login may hold the token; everything else in storage may hold no more than its
  // hash.
  expect(JSON.stringify({ ...localStorage, login: '' })).not.toContain('demo-1');
});

test('a page that only leads on logs nobody in, and the next one does', () => {
  window.history.replaceState(null, '', '/liveToClass?id=5');
  say('demo-1');
  // The message is heard, but its hash is not saved on this page; that is why the same message
  // still counts as new on the next one.
  expect([hostingApp.isApp, accountStore.isLogin]).toEqual([1, false]);
  window.history.replaceState(null, '', '/vip');
  say('demo-1');
  expect(accountStore.isLogin).toBe(true);
});

test('where no app is around the page, what it was to open opens in place', () => {
  // Stays removed for whatever runs afterwards, so this test has to come last.
  Object.assign(globalThis, { ReactNativeWebView: undefined });
  hostingApp.post('studyDetail', { course_id: 5 });
  expect(push).toHaveBeenCalledWith('studyDetail', { course_id: 5 });
});
