/*
 * Runs OauthLoginHandler against a replaced fetch and spied surroundings. Two records carry the
 * result: logins holds the bodies sent to the school, and outcome holds the visible effects in
 * their order. Each test first sets the replies with answer(), then starts a login and compares
 * both records or the one that matters. beforeEach empties them and puts the router back on the
 * login page.
 */
import { NativeAction } from '@common/host/NativeAction';
import { LoginStore } from '@common/login/LoginStore';
import { LoginType, OauthLoginType } from '@common/login/LoginType';
import * as dialogs from '@common/ui/modal/dialogs';
import { OauthLoginHandler } from './OauthLoginHandler';

const user = { remember_token: 'token', id: 7 };
const envelope = (data: unknown, code = 200, msg = '') => JSON.stringify({ code, msg, data });
/**
 * The record sits inside a script call, as in callback( {"openid":"o1"} ); and the handler has to
 * cut from the first brace to the last.
 */
const qqSays = (record: object) => `callback( ${JSON.stringify(record)} );`;

let logins: Record<string, unknown>[];
/**
 * A flat list: the name of each call, followed by its arguments. A guest's login therefore reads
 * 'login', user, false, true.
 */
let outcome: unknown[];
let page: string;

/** What the school and QQ answer; without an answer they cannot be reached. */
function answer(school?: string, qq?: string) {
  globalThis.fetch = async (url, init) => {
    // The comparison also checks the question put to QQ. An address with another token or without
    // unionid=1 would be taken for a request to the school.
    const isQq = String(url).endsWith('/oauth2.0/me?unionid=1&access_token=t1');
    // Recorded before the reply is chosen, so a login that fails offline still shows what was
    // sent.
    if (!isQq) logins.push(JSON.parse(String(init?.body)));
    const reply = isQq ? qq : school;
    if (reply === undefined) throw new TypeError('Network request failed');
    return new Response(reply);
  };
}

beforeEach(() => {
  logins = [];
  outcome = [];
  page = 'login';
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void outcome.push(name, ...values);
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(dialogs, 'showToast').mockImplementation(note('toast'));
  jest.spyOn(globalRouter, 'replace').mockImplementation(note('replace'));
  // The route is worked out at each call, so a test can change page halfway and the handler sees
  // the user somewhere else.
  jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: page, name: page }));
  jest.spyOn(LoginStore, 'loginSuccessHandler').mockImplementation(note('login'));
});

// This undoes the spies only. fetch is assigned directly and stays replaced until the next
// answer().
afterEach(() => jest.restoreAllMocks());

const weChat = (handler: OauthLoginHandler) =>
  handler.oauthLogin({ access_token: 't1', openId: 'o1', unionid: 'u1' }, OauthLoginType.weChat);
/**
 * QQ's authorisation comes as text and WeChat's as an object, so the two cover both forms that
 * oauthLogin accepts.
 */
const qq = (handler: OauthLoginHandler) => handler.oauthLogin('{"access_token":"t1"}', OauthLoginType.qq);
const apple = (handler: OauthLoginHandler) =>
  handler.appleLogin('{"jwt_token":"t1","apple_openid":"o1","password":""}');
/**
 * An empty jwt_token makes the handler log in with the password instead.
 */
const savedApple = (handler: OauthLoginHandler) =>
  handler.appleLogin('{"jwt_token":"","apple_openid":"o1","password":"p1"}');
const guest = (handler: OauthLoginHandler) => handler.touristLogin();

const bind = (type: LoginType, unionid = '') => [
  'replace',
  'bindMobile',
  { type, openid: 'o1', unionid, access_token: 't1' },
];
/**
 * A success code with no account in the data. With WeChat, QQ or an Apple token it leads to the
 * page that binds a mobile number.
 */
const unknown = envelope([]);
/**
 * Code 201 counts as an unknown account only for an Apple login with a token; elsewhere its
 * message is shown and the login ends.
 */
const refused = envelope(null, 201, '账号未绑定');
const offline = ['toast', '你的手机网络出问题啦~'];

// Each row gives the login, the replies of the school and QQ, the expected part of the request,
// and the outcome. In the QQ row 'UID_AUID_B' becomes 'AUID_B', because only the first 'UID_' is
// removed. Without a unionid that removal throws, so the user sees the offline message and the
// school is asked nothing.
test.each<[string, typeof weChat, Parameters<typeof answer>, object | undefined, unknown[]]>([
  ['WeChat', weChat, [envelope(user)], { type: 4, openid: 'o1', unionid: 'u1', access_token: 't1' }, ['login', user]],
  ['WeChat, unknown', weChat, [unknown], { type: 4 }, bind(LoginType.WE_CHAT, 'u1')],
  ['WeChat, refused', weChat, [refused], { type: 4 }, ['toast', '账号未绑定']],
  [
    'QQ',
    qq,
    [envelope(user), qqSays({ openid: 'o1', unionid: 'UID_AUID_B' })],
    { type: 3, openid: 'o1', unionid: 'AUID_B', access_token: 't1' },
    ['login', user],
  ],
  ['QQ, unknown', qq, [unknown, qqSays({ openid: 'o1', unionid: '' })], { type: 3 }, bind(LoginType.QQ)],
  ['QQ without a union id', qq, [envelope(user), qqSays({ openid: 'o1' })], undefined, offline],
  ['QQ out of reach', qq, [envelope(user)], undefined, offline],
  ['Apple', apple, [envelope(user)], { type: 9, jwt_token: 't1', apple_openid: 'o1' }, ['login', user]],
  ['Apple, unknown', apple, [unknown], { type: 9 }, bind(LoginType.APPLE)],
  ['Apple, refused as unknown', apple, [refused], { type: 9 }, ['toast', '账号未绑定', ...bind(LoginType.APPLE)]],
  ['Apple, offline', apple, [], { type: 9 }, offline],
  [
    'Apple with a saved password',
    savedApple,
    [envelope(user)],
    { type: 9, password: 'p1', apple_openid: 'o1' },
    ['login', user],
  ],
  ['Apple with a wrong password', savedApple, [refused], { type: 9 }, ['toast', '账号未绑定']],
  ['a guest', guest, [envelope(user)], { type: 8 }, ['login', user, false, true]],
])('%s', async (_, logIn, answers, sent, expected) => {
  answer(...answers);
  await logIn(new OauthLoginHandler());
  // The body may hold further fields, but the number of requests must match: one, or none where
  // sent is undefined.
  expect(logins).toEqual(sent ? [expect.objectContaining(sent)] : []);
  expect(outcome).toEqual(expected);
});

test('an account is bound under its own ids only, and only by who still waits on the login page', async () => {
  answer(unknown);
  // One handler serves all three attempts, so the union id 'u1' left by WeChat would show up in
  // Apple's binding if appleLogin did not clear it.
  const handler = new OauthLoginHandler();
  await weChat(handler);
  outcome = [];
  await apple(handler);
  expect(outcome).toEqual(bind(LoginType.APPLE));
  outcome = [];
  page = 'home';
  await weChat(handler);
  expect(outcome).toEqual([]);
});

test('a cancelled authorisation ends quietly', async () => {
  answer(envelope(user));
  jest.spyOn(NativeAction, 'authorLogin').mockRejectedValue(new Error('cancelled'));
  await new OauthLoginHandler().authorLogin(OauthLoginType.weChat);
  expect([logins, outcome]).toEqual([[], []]);
});
