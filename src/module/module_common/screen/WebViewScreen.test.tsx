/*
 * Opens the web page screen through the app's own navigation and checks what passes between it and
 * the page inside. Outgoing scripts are really run, against a small made-up browser with a chosen
 * origin, so the tests see what a page there would receive. Incoming messages, steps and links are
 * raised through the props of the web view. The school's address and a token are set before each
 * test opens the page.
 */
import { openPage } from '@common/app/openPage';
import { LoginEvent } from '@common/event/eventNames';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Linking, View } from 'react-native';

const view = { injectJavaScript: jest.fn(), goBack: jest.fn() };
/**
 * Hands its props on to a plain `View`, where tests can read them and fire their events, and gives
 * the ref the spied methods of `view`.
 */
function PhoneView({ ref, ...props }: { ref: Ref<object> }) {
  useImperativeHandle(ref, () => view);
  return <View {...props} />;
}
Object.assign(jest.requireMock('react-native-webview'), { WebView: PhoneView });

const SCHOOL = 'https://m.school.example';
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const goBack = jest.spyOn(globalRouter, 'goBack').mockImplementation();
/**
 * Looked up afresh on each use, since a redraw may have changed the props.
 */
const page = () => screen.getByLabelText('网页');
const navigate = (canGoBack: boolean) => fireEvent(page(), 'navigationStateChange', { canGoBack });

/** What a page that comes from this origin gets by these scripts. */
function heard(origin: string, scripts: string[] = view.injectJavaScript.mock.calls.flat()) {
  const messages: string[] = [];
  // Collects a message by either way a script may deliver it: an event dispatched on `document`,
  // or a value assigned to `window.appMessage`.
  const note = ({ data }: MessageEvent) => messages.push(data);
  const page = {
    location: { origin },
    localStorage: {},
    document: { dispatchEvent: note },
    window: Object.defineProperty({}, 'appMessage', { set: note }),
    // An arrow function would not do here, as scripts call it with `new`.
    MessageEvent: function (this: object, _type: string, init: object) {
      Object.assign(this, init);
    },
  };
  // The keys of `page` become the parameter names of the script's function and so hide the real
  // globals of the same names.
  for (const script of scripts) new Function(...Object.keys(page), script)(...Object.values(page));
  return messages.map((message) => JSON.parse(message));
}

beforeEach(async () => {
  globalStore.configStore.configs = { other_setting: { h5_address: SCHOOL } };
  globalStore.accountStore.token = 'secret';
  // The quotation marks in the remark show later whether it is escaped properly on its way into a
  // script.
  await openPage('web', { uri: `${SCHOOL}/course`, jsremarkKey: '"引号"' });
  await screen.findByLabelText('网页');
});

test("only the school's pages learn who is logged in, on each page and after a login", async () => {
  await navigate(false);
  await act(async () => LoginEvent.HomeLoginSuccess.sendEvent());
  // The same scripts are run for both origins, so this shows that the scripts themselves check
  // where they are.
  expect(heard('https://other.example')).toEqual([]);
  const messages = heard(SCHOOL);
  // One message for the step and one for the login event.
  expect(messages).toHaveLength(2);
  expect(messages[0]).toMatchObject({ type: 'chackLoginAction', UA: 'tvry' });
  // `param` is JSON inside JSON and needs a second parse.
  expect(JSON.parse(messages[0].param)).toMatchObject({ token: 'secret', isLogin: false });
});

test('a page finds the present login as it begins, and hears of a logout: the next one may bring the same token', async () => {
  const tokens = (messages: { param: string }[]) => messages.map(({ param }) => JSON.parse(param).token);
  await act(async () => globalStore.accountStore.loginSuccess('secret-2', 1, false));
  // Read only after the login, because the greeting is built anew when the screen redraws.
  const greeting = [page().props.injectedJavaScriptBeforeContentLoaded];
  expect([SCHOOL, 'https://other.example'].map((origin) => tokens(heard(origin, greeting)))).toEqual([
    ['secret-2'],
    [],
  ]);
  await act(async () => globalStore.accountStore.loginOut(false));
  // Exactly one message: the login above posted none by itself, and the logout posts an empty
  // token.
  expect(tokens(heard(SCHOOL))).toEqual(['']);
});

test("only the school's pages open others", async () => {
  const post = (data: string, url: string) => fireEvent(page(), 'message', { nativeEvent: { data, url } });
  const course = JSON.stringify({ type: 'courseDetail', param: { id: 5 } });
  // This address begins with the school's, but its origin is a different one, so comparing
  // beginnings would not be enough.
  await post(course, 'https://m.school.example.evil.example/');
  // The right origin with text that is not JSON: nothing opens, and nothing is thrown.
  await post('no record', `${SCHOOL}/course`);
  expect(push).not.toHaveBeenCalled();
  await post(course, `${SCHOOL}/course`);
  expect(push.mock.calls).toEqual([['courseDetail', { id: 5 }]]);
});

test('the way back leads through the pages inside first', async () => {
  await navigate(true);
  await fireEvent.press(screen.getByRole('button', { name: '返回' }));
  // The counts add up over the test: first the step inside the page, then, once `canGoBack` is
  // false, the app's own.
  expect([view.goBack.mock.calls.length, goBack.mock.calls.length]).toEqual([1, 0]);
  await navigate(false);
  await fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect([view.goBack.mock.calls.length, goBack.mock.calls.length]).toEqual([1, 1]);
});

// The second column says whether the page itself may load the address. A third names what goes to
// the system instead; without it `opened` is [], so nothing may be handed over.
test.each([
  ['https://pay.example/', true],
  ['about:srcdoc', true],
  ['blob:https://pay.example/1', true],
  ['tel:4001234567', false, 'tel:4001234567'],
  ['javascript:alert()', false],
  ['intent://pay#Intent;end', false],
])('of a link in the page to %s', (url, isShown, ...opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // Drops calls that earlier rows may have left on the spy.
  open.mockClear();
  expect(page().props.onShouldStartLoadWithRequest({ url })).toBe(isShown);
  expect(open.mock.calls.flat()).toEqual(opened);
});

test.each(['injectedJavaScriptBeforeContentLoaded', 'injectedJavaScript'])(
  'a remark arrives in the storage of the page as it is, by %s',
  (moment) => {
    const localStorage = {};
    // Each script must work alone, so the remark has to arrive by either one. With {} as
    // `location` there is no origin that could match the school's.
    new Function('localStorage', 'location', page().props[moment])(localStorage, {});
    expect(localStorage).toEqual({ mantisFormLeaveMsg: '"引号"' });
  },
);

test('what is no address says so below the way back', async () => {
  // Wrapped in `act` because the screen from `beforeEach` is still mounted and may redraw.
  await act(async () => {
    globalStore.configStore.configs = { other_setting: { h5_address: 'http://' } };
  });
  await openPage('web', { uri: 'http://' });
  expect(await screen.findByText('网页地址有误')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '返回' })).toBeOnTheScreen();
});
