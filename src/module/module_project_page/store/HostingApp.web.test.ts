/*
 * Plays the part of the phone app around a `HostingApp`: messages are dispatched on the document,
 * and what the page answers is caught by a mocked `postMessage`. The tests cover the login taken
 * over from the app, messages that must be ignored, and one that came before the page's code. Each
 * test starts logged out with a fresh instance.
 */
import { answerRequests } from '@common/network/answerRequests';
import { HostingApp } from './HostingApp';

const postMessage = jest.fn();
Object.assign(globalThis, { ReactNativeWebView: { postMessage } });
const push = jest.spyOn(globalRouter, 'open').mockImplementation();
const goLogin = jest.spyOn(globalStore.accountStore, 'goLogin').mockImplementation();

const param = JSON.stringify({ token: 'demo-1', user_id: 1, isGuest: false });
const message = { type: 'chackLoginAction', param, UA: 'tvry' };
/**
 * A message event doesn't bubble, so the listener on the window hears it only because it listens
 * in the capture phase. The empty defaults for `source` and `origin` pass its check.
 */
const hear = (data: unknown, source: Window | null = null, origin = '') =>
  document.dispatchEvent(new MessageEvent('message', { data, source, origin }));

let app: HostingApp;
beforeEach(() => {
  answerRequests({});
  globalStore.accountStore.loginOut(false);
  app = new HostingApp();
});
// Otherwise the listener of an earlier instance would go on hearing messages and log users in
// during later tests.
afterEach(() => app.dispose());

test('the app says who is logged in, and opens its own pages', () => {
  expect(app.checkLogin()).toBe(false);
  expect(goLogin).toHaveBeenCalledTimes(1);
  // An empty token logs nobody in, but `UA` still marks the app. So the next check posts `login`
  // to the app instead of opening the page's own login.
  hear(JSON.stringify({ ...message, param: '{"token":""}' }));
  expect(app.checkLogin()).toBe(false);
  hear(JSON.stringify(message));
  expect(app.checkLogin()).toBe(true);
  app.open('courseDetail', { id: 5 });
  expect(postMessage.mock.calls).toEqual([['{"type":"login"}'], ['{"type":"courseDetail","param":{"id":5}}']]);
  expect(push).not.toHaveBeenCalled();
});

test.each<[string, unknown, Window | null]>([
  ['no text', undefined, null],
  ['no record', '"chackLoginAction"', null],
  ['another matter', JSON.stringify({ ...message, type: 'setHeight' }), null],
  ['nobody in particular', JSON.stringify({ ...message, param: 'demo-1' }), null],
  [
    'something from another window',
    JSON.stringify(message),
    document.body.appendChild(document.createElement('iframe')).contentWindow as Window,
  ],
])('a message with %s changes nothing', (_, data, source) => {
  hear(data, source);
  expect([app.isApp, globalStore.accountStore.isLogin]).toEqual([-1, false]);
  app.open('courseDetail', { id: 5 });
  expect(push).toHaveBeenCalledWith('courseDetail', { id: 5 });
});

test('a message of a window that has closed since changes nothing', () => {
  // The source is null, as for the app, so only the foreign origin gives this message away.
  hear(JSON.stringify(message), null, 'https://elsewhere.example');
  expect([app.isApp, globalStore.accountStore.isLogin]).toEqual([-1, false]);
});

test('what the app said before the page was there counts too, and the login page is not needed any more', async () => {
  const closeLogin = jest.spyOn(globalStore.loginStore, 'closeLogin').mockImplementation();
  const appMessage = new MessageEvent('message', { data: JSON.stringify(message) });
  Object.assign(globalThis, { appMessage });
  const later = new HostingApp();
  // The constructor handles the early message in a microtask, so one has to pass before anything
  // has changed.
  await Promise.resolve();
  expect([later.isApp, globalStore.accountStore.isLogin]).toEqual([1, true]);
  expect(closeLogin).toHaveBeenCalledTimes(1);
  later.dispose();
  // Left in place, it would log in every instance created afterwards.
  Object.assign(globalThis, { appMessage: undefined });
});

test('a page that only wants to know where it is logs nobody in, and a closed one hears nothing', () => {
  app.dispose();
  app = new HostingApp(-1, false);
  hear(JSON.stringify(message));
  expect([app.isApp, globalStore.accountStore.isLogin]).toEqual([1, false]);
  app.dispose();
  // Had it been heard, the empty `UA` would have turned `isApp` to 0.
  hear(JSON.stringify({ ...message, UA: '' }));
  expect(app.isApp).toBe(1);
});
