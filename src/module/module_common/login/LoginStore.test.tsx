/*
 * Tests logging in from the request for it to the page where the user ends, with the real stores
 * and navigation and a replaced server. `answers` maps paths to replies and is changed in the
 * middle of a test to make the server behave differently; a path without an entry acts as a lost
 * network. `start` builds the page stack, `login` fills in the form and presses the button, and
 * `sent`, `names`, `current` and `toasts` tell what came of it.
 */
import { openPage } from '@common/app/openPage';
import { navigationRef } from '@common/navigation/navigationRef';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import * as device from '@common/style/device';
import * as dialogs from '@common/ui/modal/dialogs';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { LoginReply } from './LoginReply';
import { LoginStore } from './LoginStore';
import { waitingLogin } from './waitingLogin';

const Tab = createBottomTabNavigator();
const Page = () => wrapWithSafe(null);
const Home = () => (
  <Tab.Navigator>
    {['index', 'courseList', 'person'].map((name) => (
      <Tab.Screen key={name} name={name} component={Page} options={{ tabBarLabel: name }} />
    ))}
  </Tab.Navigator>
);
/**
 * Stands for the login page by doing only what the store depends on: it prepares the store when it
 * opens and tells it when it closes.
 */
function Login() {
  useEffect(() => {
    store().initLogin();
    return () => store().setLoginShow(false);
  }, []);
  return null;
}

const store = () => globalStore.loginStore;
const user = { remember_token: 'token', id: 7, mobile: '13800000000' };

let answers: Answers;
let sent: SentRequest[];
let toast: jest.SpyInstance;
/**
 * All messages of the test so far, in order, so comparing the whole list also proves that nothing
 * was told twice.
 */
const toasts = () => toast.mock.calls.flat();
/**
 * Leaves out the requests around a login, such as those for a captcha or the profile.
 */
const logins = () => sent.filter(({ path }) => path === 'api/app/login').map(({ body }) => body);

type Step = [name: string, params?: object];
const open = (page: Step) => act(async () => globalRouter.open(...page));
/**
 * Names only the root stack. A tab shows up in `current`, which looks inside home: the stack is
 * still ['home'] while the current page is 'courseList'.
 */
const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const current = () => navigationRef.getCurrentRoute();

const empty = <Page />;
const pages = { home: <Home />, login: <Login />, detail: empty, web: empty, campus: empty, collectUserInfo: empty };

async function start(first: string, ...others: Step[]) {
  await openPage(first as 'home', undefined, pages);
  for (const page of others) await open(page);
}

async function login({ mobile = '13800000000', smsCode = '123456', passWord = '', captcha = '' } = {}) {
  await act(async () => {
    // switchLoginPage toggles, so it may be called only when the wrong form is open. A password
    // asks for the password form, an empty one for the form with a code.
    if (Boolean(passWord) !== store().isPwdPage) store().switchLoginPage();
    store().setMobile(mobile);
    store().setSmsCode(smsCode);
    store().setPassWord(passWord);
    store().setCaptchaText(captcha);
    store().login();
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  // The usual case: a known user whose login succeeds. Tests replace or delete single entries.
  answers = {
    'api/app/login': { data: user },
    'api/app/checkUser/13800000000': { data: { is_new_user: 0 } },
    'api/app/captcha': { data: { img: 'data:image/png;base64,AA', key: 'k1' } },
    'api/app/userInfo': { data: { id: 7, nickname: '小明' } },
  };
  sent = answerRequests(answers);
});

afterEach(async () => {
  // Must come before the real timers return, since what is still waiting on the fake clock would
  // otherwise never run.
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  jest.restoreAllMocks();
  // The stores are global, so the account and the schools would otherwise reach the next test.
  globalStore.accountStore.loginOut();
  globalStore.campusStore.setCampusList([]);
});

describe('after a login the user is back where it was asked for', () => {
  const detail: Step = ['detail', { id: 5 }];
  // Each row holds a name, the pages above home, the way the login is asked for, and the stack and
  // parameters expected afterwards. A push leaves the page under the login page; a replacement
  // removes it, so it has to be opened anew with { id: 5 }.
  test.each<[string, Step[], () => void, string[], object | undefined]>([
    ['a push goes back', [detail], () => globalStore.accountStore.checkLogin(), ['home', 'detail'], { id: 5 }],
    [
      'a replaced page returns',
      [detail],
      () => globalStore.accountStore.goLogin('replace'),
      ['home', 'detail'],
      { id: 5 },
    ],
    [
      'a page that asks for it is there once',
      [detail],
      () => globalStore.accountStore.goLogin('push', true),
      ['home', 'detail'],
      { id: 5 },
    ],
    [
      'a replaced page without parameters stays away',
      [['detail']],
      () => globalStore.accountStore.goLogin('replace'),
      ['home'],
      undefined,
    ],
  ])('%s', async (_, pages, ask, stack, params) => {
    await start('home', ...pages);
    await act(async () => ask());
    expect(current()?.name).toBe('login');
    await login({ passWord: 'secret1' });
    expect(names()).toEqual(stack);
    // The stack alone would not show that a reopened page got its parameters back.
    expect(current()?.params).toEqual(params);
    // The nickname comes from api/app/userInfo, so this also proves that the profile was loaded
    // after the login.
    expect(globalStore.accountStore).toMatchObject({ isLogin: true, user_id: 7, userInfo: { nickname: '小明' } });
  });

  test('a tab that the login page replaced', async () => {
    await start('home');
    await act(async () => globalRouter.switchTab('courseList', { type: 2 }));
    await act(async () => globalStore.accountStore.goLogin('replace'));
    // The tab belongs to home, so home stays below the login page, and both the tab and its
    // parameters have to be restored.
    expect(names()).toEqual(['home', 'login']);
    await login({ passWord: 'secret1' });
    expect(names()).toEqual(['home']);
    expect(current()).toMatchObject({ name: 'courseList', params: { type: 2 } });
  });

  test('a page that a link has opened alone', async () => {
    await start('detail');
    await act(async () => globalStore.accountStore.goLogin('replace'));
    // Home is put below the login page although it was never opened. The page had no parameters,
    // so, as in the last row above, it does not return.
    expect(names()).toEqual(['home', 'login']);
    await login({ passWord: 'secret1' });
    expect(names()).toEqual(['home']);
  });

  test('with nothing below, the user centre', async () => {
    await start('login');
    await login({ passWord: 'secret1' });
    expect(names()).toEqual(['home']);
    expect(current()?.name).toBe('person');
  });
});

test('open pages are told of the login, once', async () => {
  const events = ['HomeLoginSuccess', 'COURSE_LIST_KEY'];
  const heard: string[] = [];
  const listeners = events.map((event) => DeviceEventEmitter.addListener(event, () => heard.push(event)));
  await start('home', ['detail']);
  await act(async () => globalStore.accountStore.goLogin());
  // A second refusal of the same moment.
  await act(async () => globalStore.accountStore.goLogin());
  await login({ passWord: 'secret1' });
  // Compares order and number at once: two requests for a login still give each event a single
  // time.
  expect(heard).toEqual(events);
  // The emitter is shared by the whole app and would keep these listeners after the test.
  for (const listener of listeners) listener.remove();
});

test('who has logged in leaves neither the password nor the name to the next one', async () => {
  const { accountStore } = globalStore;
  await start('home', ['login']);
  await login({ passWord: 'secret1' });
  expect([store().passWord, accountStore.userInfo.nickname]).toEqual(['', '小明']);
  // Without a profile for user 8, a nickname left over from user 7 would remain visible here.
  delete answers['api/app/userInfo'];
  await act(async () => accountStore.loginSuccess('token', 8, false));
  expect(accountStore.userInfo.nickname).toBe('');
});

test('a wrong code brings a captcha, which the next try needs', async () => {
  await start('home', ['login']);
  answers['api/app/login'] = { code: 400, msg: '验证码错误' };
  await login();
  expect(toasts()).toEqual(['验证码错误']);
  expect(store().captcha).toMatchObject({ key: 'k1' });

  // The server would accept the next try, so only the missing captcha can be what holds it back:
  // the number of logins stays at 1.
  answers['api/app/login'] = { data: user };
  await login();
  expect(logins()).toHaveLength(1);
  await login({ captcha: 'ab12' });
  expect(logins()[1]).toMatchObject({ type: 2, sms_code: '123456', captcha: 'ab12', key: 'k1', prefix_mobile: '086' });
  expect(globalStore.accountStore.isLogin).toBe(true);
});

// The third column is the full list of messages. Without an answer the request fails as on a lost
// network; a reply without a user counts as a refusal, told in its own words or, lacking these, in
// the general ones.
test.each([
  ['a refusal that has been shown', { code: 201, msg: '账号已停用' }, ['账号已停用']],
  ['no network', undefined, ['你的手机网络出问题啦~']],
  ['a success without a user', { msg: '账号已注销' }, ['账号已注销']],
  ['a success without a word', {}, ['你的手机网络出问题啦~']],
])('%s is told once and logs nobody in', async (_, answer, messages) => {
  await start('home', ['login']);
  if (answer) answers['api/app/login'] = answer;
  else delete answers['api/app/login'];
  await login({ passWord: 'secret1' });
  expect(toasts()).toEqual(messages);
  expect(globalStore.accountStore.isLogin).toBe(false);
  expect(current()?.name).toBe('login');
});

const schools = [1, 2].map((school_id) => ({ school_id, school_name: `${school_id}校`, district_name: '' }));

test('a new number chooses among several schools, then reads its initial password', async () => {
  answers['api/app/checkUser/13800000000'] = { data: { is_new_user: 1 } };
  await start('home', ['login']);
  // The start has missed the schools, and they are still out of reach.
  await login();
  expect(toasts()).toEqual(['你的手机网络出问题啦~']);
  // Now the schools can be loaded, so the same press leads to the choice instead of a failure.
  answers['api/app/getSchool'] = { data: [{ province_name: '', city: [{ city_name: '', schools }] }] };
  await login();
  expect(current()).toMatchObject({ name: 'campus', params: { source: 'register' } });
  // Nothing may be sent yet: a login of a new number registers it, and the school is not chosen.
  expect(logins()).toHaveLength(0);

  const { campusStore } = globalStore;
  // Plays the page of schools: it goes back to the login page and hands over the chosen row. The
  // press that follows at once must not start a login of its own.
  const choose = async (id: number) => {
    // Emptied in place, because the replaced server keeps adding to this same array.
    sent.length = 0;
    const school = campusStore.campusList.find((row) => row.id === id);
    await act(async () => {
      globalRouter.goBack();
      store().loginRequest(school);
      store().login();
    });
    // The chosen school travels with this request alone; the app's present school changes only
    // after a success.
    expect(sent.find(({ path }) => path === 'api/app/login')?.headers.schoolid).toBe(String(id));
  };
  // A closed school takes nobody. The captcha that follows a refusal says so, and would not help.
  answers['api/app/login'] = { code: 201, msg: '该校区已停止招生' };
  // This reply carries both a closed school's message and a usable picture, so the test can tell
  // whether the message is kept quiet.
  answers['api/app/captcha'] = {
    code: 205,
    msg: '该校区已停止服务',
    data: { img: 'data:image/png;base64,AA', key: 'k1' },
  };
  await choose(2);
  expect(campusStore.getSchoolId()).toBe(1);
  // Skips the network message of the very first try.
  expect(toasts().slice(1)).toEqual(['该校区已停止招生']);
  expect(screen.queryByText('该校区已停止服务')).toBeNull();
  await act(async () => store().login());
  // The refused school is not remembered as chosen: the next press asks again.
  expect(current()?.name).toBe('campus');

  // One that has taken the new user before it closed has.
  const closed = { code: 205, msg: '该校区已停止服务' };
  // The code says closed, yet the reply holds a token, and that is what makes it a login.
  answers['api/app/login'] = { ...closed, data: { ...user, first_login: 1, default_pass: 'abc999' } };
  await choose(2);
  expect(current()?.name).toBe('login');
  expect(screen.getByText('abc999')).toBeTruthy();
  // While the initial password is on show the login is not stored; confirming the dialog completes
  // it.
  expect(await StorageHelper.get(StorageKeyConstant.LOGIN_INFO)).toBeNull();
  await fireEvent.press(screen.getByText('确定'));
  expect([globalStore.accountStore.isLogin, campusStore.getSchoolId()]).toEqual([true, 2]);
  // The comparison is exact, so it also proves that default_pass is not written to the storage.
  expect(await StorageHelper.get(StorageKeyConstant.LOGIN_INFO)).toEqual({
    ...user,
    first_login: 1,
    isVisitorLogin: false,
  });
});

// Each row holds the number that logs in next and the school expected then. The lost request was
// for 13800000000 at school 2, so only that number may be moved there.
test.each([
  ['somebody else stays at the present school', '13900000000', 1],
  ['its new user is at the chosen one', '13800000000', 2],
])('after a registration that got no answer, %s', async (_, mobile, school) => {
  const { campusStore } = globalStore;
  // The server now knows the number, so no choice of schools comes up, even for the one just
  // registered.
  answers[`api/app/checkUser/${mobile}`] = { data: { is_new_user: 0 } };
  campusStore.setCampusList(campusStore.handleCampusList([{ province_name: '', city: [{ city_name: '', schools }] }]));
  // Rows 2 and 3 of the list are schools 1 and 2, as the ids expected below show.
  campusStore.setCurrentSchool(campusStore.campusList[2]);
  await start('home', ['login']);
  delete answers['api/app/login'];
  await act(async () => {
    store().setMobile('13800000000');
    store().loginRequest(campusStore.campusList[3]);
  });
  // Without an answer nobody knows whether the registration worked, so the present school stays.
  expect(campusStore.getSchoolId()).toBe(1);
  answers['api/app/login'] = { data: user };
  await login({ mobile, captcha: 'ab12' });
  expect([globalStore.accountStore.isLogin, campusStore.getSchoolId()]).toEqual([true, school]);
});

test('whoever goes back instead of confirming the initial password is logged in too', async () => {
  answers['api/app/login'] = { data: { ...user, first_login: 1, default_pass: 'abc999' } };
  await start('home', ['detail'], ['login']);
  await login();
  expect(screen.getByText('abc999')).toBeTruthy();
  // Nothing beside the button closes the dialog.
  expect(screen.queryByLabelText('关闭')).toBeNull();
  await act(async () => {
    globalRouter.goBack();
    // As a page does that leaves.
    dialogs.closeModal();
  });
  // Lets a second pass on the fake clock for whatever the closing has put on a timer.
  await act(async () => jest.advanceTimersByTime(1000));
  // The user has already left the login page. Going back once more at the end of the login would
  // take away 'detail' as well.
  expect(names()).toEqual(['home', 'detail']);
  expect(globalStore.accountStore.isLogin).toBe(true);
});

test('a school that wants the profile first gets it before the login counts', async () => {
  answers['api/app/login'] = { data: { ...user, need_collect_data: 1 } };
  await start('home', ['detail', { id: 5 }]);
  await act(async () => globalStore.accountStore.goLogin('replace'));
  await login({ passWord: 'secret1' });
  // The profile page lies on top of the login page, and the account still counts as logged out.
  expect(names()).toEqual(['home', 'login', 'collectUserInfo']);
  expect(globalStore.accountStore.isLogin).toBe(false);
  // Whoever gives up leaves no password on the page below.
  expect(store().passWord).toBe('');

  // Plays the end of the profile page: the reply was kept in waitingLogin and only now goes
  // through the handler that completes a login. Both pages above home then give way to the
  // replaced one.
  await act(async () => LoginStore.loginSuccessHandler(waitingLogin.read() as LoginReply, true));
  expect(names()).toEqual(['home', 'detail']);
  expect(await StorageHelper.get(StorageKeyConstant.LOGIN)).toEqual({
    isLogin: true,
    isGuest: false,
    user_id: 7,
    token: 'token',
  });
});

test('a second press while the first works sends nothing', async () => {
  await start('home', ['detail'], ['login']);
  await act(async () => {
    store().setMobile('13800000000');
    store().setSmsCode('123456');
    // Neither call is awaited, so the second one comes while the first is still under way.
    store().login();
    store().login();
  });
  expect(logins()).toHaveLength(1);
  // A login completed twice could have gone back twice and lost 'detail'.
  expect(names()).toEqual(['home', 'detail']);
});

test('outside iOS the user agrees first, again for each form', async () => {
  jest.spyOn(device, 'isIOS').mockReturnValue(false);
  await start('home', ['login']);
  // Agrees on the form with a code. The password given below makes `login` switch forms, and that
  // takes the agreement back.
  await act(async () => store().switchCheckProtocol());
  await login({ passWord: 'secret1' });
  expect(toasts()).toEqual(['请同意并勾选《服务协议》和《隐私政策》']);
  // Empty since the start of the test: the missing agreement stops the login before any request,
  // even the check of the number.
  expect(sent).toEqual([]);
});
