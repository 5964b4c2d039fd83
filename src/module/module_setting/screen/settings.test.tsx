/*
 * Walks through the pages behind the settings: cache, verification, password, deletion of the
 * account and feedback. Each test starts logged in as user 1 and adds the answers that it needs.
 * Requests are collected in sent, and a path without an entry gets no answer, which some tests use
 * on purpose. Most of them end by checking what was sent, which page is open or whether the login
 * still holds.
 */
import { openPage } from '@common/app/openPage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { recordHostCalls } from '@common/host/recordHostCalls';
import type { RouteParams } from '@common/navigation/routes';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { deletion } from '../store/deletion';

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  answers = { 'api/app/userInfo': { data: { id: 1, mobile: '13800000001' } } };
  sent = answerRequests(answers);
  globalStore.accountStore.loginSuccess('token', 1, false);
});

test('the settings clear the cache once, and tell when the user was verified', async () => {
  const calls = recordHostCalls({ getCacheSize: '12M', getVersionName: '1.2' });
  await openPage('setting');
  expect(screen.getByText('V1.2')).toBeOnTheScreen();
  await press(/^清除缓存/);
  await press(/^清除缓存/);
  // The first press sets cacheSize to an empty text, and clearCacheSize returns early on that, so
  // the second never reaches the phone.
  expect(calls.filter(([method]) => method === 'AppActionModule.clearCache')).toHaveLength(1);
  expect(screen.getByText('去认证')).toBeOnTheScreen();
  await press(/^实名认证/);
  // The school has done it, and its answer is lost.
  answers['api/app/userInfo'] = { data: { auth_name: '林晓雨', auth_num: '440' } };
  // This request has no entry in answers. The row can change only because the settings ask for the
  // user again, and they find both the name and the number there.
  await press('保存');
  await act(async () => globalRouter.goBack());
  expect(screen.getByText('已认证')).toBeOnTheScreen();
});

// The columns are the title, the route's parameters, the placeholder of the password field, the
// number to be sent and the page at the end. With setPwd the number is that of the logged-in user,
// and success leads to the login. Otherwise it comes from the parameters, and the page goes back
// to home.
test.each<[string, RouteParams['passWord'], string, string, string]>([
  ['the own password', { setPwd: true }, '请输入新密码', '13800000001', 'login'],
  ['a forgotten password', { mobile: '13900000002' }, '请输入密码', '13900000002', 'home'],
])('%s is set with the code that came by SMS', async (_, params, placeholder, mobile, next) => {
  recordHostCalls();
  answers['api/app/password'] = {};
  await openPage('home', undefined, { home: <Text>首页</Text>, login: <Text>登录</Text> });
  await act(async () => globalRouter.push('passWord', params));
  await fireEvent.changeText(screen.getByPlaceholderText('请输入验证码'), '123456');
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
  // These are 19 characters, above the limit of 16. A field that cut them would leave "a password
  // of 20", which is exactly 16 long and would pass the check of length unnoticed.
  await type('a password of 20 on');
  await press('确认');
  expect(screen.getByText('密码过长，最多16位')).toBeOnTheScreen();
  await type('secret1');
  await press('确认');
  // One body only: the password that was too long was stopped before any request.
  expect(sent.flatMap(({ path, body }) => (path === 'api/app/password' ? [body] : []))).toEqual([
    { mobile, password: 'secret1', sms_code: '123456' },
  ]);
  expect(globalRouter.getCurrentRoute()?.name).toBe(next);
});

// Nothing answers api/app/password, so the failure is a NoAnswer, and changePwd shows its alert in
// place of an ordinary failure.
test('without an answer nobody is told that the old password still holds', async () => {
  await openPage('passWord', { mobile: '13900000002' });
  await fireEvent.changeText(screen.getByPlaceholderText('请输入验证码'), '123456');
  await fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), 'secret1');
  await press('确认');
  expect(screen.getByText(/新密码可能已经生效/)).toBeOnTheScreen();
});

// In the second row the deletion itself gets no answer. The app must then find out from checkUser,
// which calls the number a new user's once the account has gone.
test.each([
  ['says so', { 'api/app/cancel/account': {} }],
  ['only knows the number no more', {}],
])('an account is deleted with the code that proved its owner, and the school %s', async (_, answer) => {
  recordHostCalls();
  const stack = { home: <Text>首页</Text> };
  const isDeleted = () => sent.some(({ path }) => path === 'api/app/cancel/account');
  // The getter looks at sent whenever it is read: is_new_user is 0 before the deletion was sent
  // and 1 after it.
  const user = {
    get data() {
      return { is_new_user: Number(isDeleted()) };
    },
  };
  Object.assign(answers, { 'api/app/checkCancelAccount/code': {}, 'api/app/checkUser/13800000001': user, ...answer });
  await openPage('mobileVerify', {}, stack);
  expect(screen.getByText('当前绑定手机号:138****0001')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByPlaceholderText('请输入验证码'), '123456');
  await press('确认');
  await press('确认注销');
  // The code is checked first and then goes along again with the deletion. The filter leaves out
  // the requests without a body, such as the check of the number.
  expect(sent.filter(({ body }) => body).map(({ path, body }) => [path, body])).toEqual([
    ['api/app/checkCancelAccount/code', { sms_code: '123456' }],
    ['api/app/cancel/account', { sms_code: '123456' }],
  ]);
  expect(globalStore.accountStore.isLogin).toBe(false);
  expect(screen.getByText('首页')).toBeOnTheScreen();
});

test('whoever reloads the page while the account is deleted learns that it is gone', async () => {
  recordHostCalls();
  const user = { is_new_user: 0 };
  answers['api/app/checkUser/13800000001'] = { data: user };
  await globalStore.accountStore.loadUseInfo();
  // Plays the page before the reload: it shares deletion with the page opened below, and its
  // request never ends.
  const left = new SendOnce(deletion);
  const isSent = new Promise<void>((resolve) => {
    // Not awaited, as the inner promise stays open for good. Its executor resolves isSent, which
    // tells that the sending has begun.
    left.run(() => left.send(() => new Promise(() => resolve())));
  });
  await isSent;
  // answers holds this same object, so checks of the number from now on say that the account has
  // gone.
  user.is_new_user = 1;
  await openPage('mobileVerify');
  await waitFor(() => expect(globalStore.accountStore.isLogin).toBe(false));
});

test('who has left a form before the answer comes stays on the next page', async () => {
  recordHostCalls();
  answers['api/app/feedback'] = {};
  await openPage('setting');
  await press('意见反馈');
  const submit = screen.getByRole('button', { name: '提交' });
  // The handler is called directly and the next page pushed in the same step, before an answer can
  // arrive. Waiting for the press would let the form finish first and prove nothing.
  await act(async () => {
    submit.props.onClick();
    globalRouter.push('aboutUs');
  });
  // Without this the test would also pass if the press had sent nothing at all.
  expect(sent.some(({ path }) => path === 'api/app/feedback')).toBe(true);
  expect(globalRouter.getCurrentRoute()?.name).toBe('aboutUs');
});
