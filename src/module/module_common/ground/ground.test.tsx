/*
 * Runs the whole app against the demo school and checks which pages stay open, what they keep and
 * what they request when the user, the school, the day or the user's records change. `ask` stands
 * in for fetch, passes requests on to the demo school and notes them in `sent`; where only later
 * requests matter, a test empties that list just before the change. The stores and the router are
 * global, so every test sets its user before it opens the app. After each step `settle` gives
 * requests and drawing time to finish.
 */
import '@common/app/AppModules';
import { AppNavigationContainer } from '@common/app/AppNavigationContainer';
import type { LoginReply } from '@common/login/LoginReply';
import { waitingLogin } from '@common/login/waitingLogin';
import { navigationRef } from '@common/navigation/navigationRef';
import { Refusal } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { CampusBean } from '@common/school/CampusBean';
import { Provider } from '@common/ui';
import { addDays, today } from '@common/view/calendar/days';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { school } from '../../../../demo/school';
import { changing, tellFrontPage } from './ground';

const GUEST = 0;
const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const openApp = () =>
  render(
    <Provider>
      <AppNavigationContainer />
    </Provider>,
  );
/**
 * Waits in real time inside `act`, so `setTimeout` must stay real even where other timers are
 * faked.
 */
const settle = () => act(() => new Promise<void>((done) => setTimeout(done, 300)));

/** Who has asked the school for what, and whether it wanted a login. */
let sent: { user: string; path: string; isRefused: boolean }[];

async function ask(input: string, init?: RequestInit) {
  const reply = await school.request(input, init);
  // The tokens here end in the user's id: 'demo-1' gives '1'. A request without the header counts
  // as a guest's, '0'.
  const user = new Headers(init?.headers).get('authorization')?.split('-')[1] ?? String(GUEST);
  // A body can be read once, so the copy is read here and the app gets the original.
  const { code } = await reply.clone().json();
  sent.push({ user, path: new URL(input).pathname, isRefused: code === 202 });
  return reply;
}

beforeEach(() => {
  sent = [];
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation((input, init) => ask(String(input), init));
  globalRouter.initRouteName = 'home';
});

/**
 * Compared by identity further down: a row that passes this very array also expects the typed text
 * to survive. A copy with the same names would not do.
 */
const kept = ['home', 'courseDetail', 'feedback'];
const text = '希望多一些晚上的课';

test.each([
  { former: 1, next: GUEST, open: ['home', 'courseDetail'] },
  { former: 1, next: 2, open: ['home', 'courseDetail'] },
  { former: 1, next: 1, open: kept },
  { former: GUEST, next: 1, open: kept },
])('$former has gone to the login page, and $next comes back', async ({ former, next, open }) => {
  const { accountStore } = globalStore;
  // For GUEST, which is 0, this does nothing, so the app stays logged out.
  const become = (user: number) => user && accountStore.loginSuccess(`demo-${user}`, user, false);
  accountStore.loginOut(false);
  become(former);
  await openApp();
  await settle();
  await act(async () => globalRouter.push('courseDetail', { id: 5 }));
  await settle();
  await act(async () => globalRouter.push('feedback'));
  await settle();
  await fireEvent.changeText(screen.getByPlaceholderText(/./), text);
  // The pages lie below the login page from here on, and `closeFormerPages` leaves them open until
  // it is known who comes back.
  await act(async () => {
    accountStore.loginOut(false);
    accountStore.goLogin();
  });
  await settle();

  sent = [];
  await act(async () => {
    // The login has to come before the way back: once the login page is gone, pages are judged by
    // the user of that moment. Feedback opened by user 1 closes for user 2 or a guest, while a
    // guest's page passes to user 1.
    become(next);
    globalRouter.goBack();
  });
  await settle();
  expect(names()).toEqual(open);
  expect(screen.queryByDisplayValue(text) !== null).toBe(open === kept);
  // Where the feedback page has stayed it covers the course, which has to be in front before it
  // can be expected to load.
  if (open === kept) await act(async () => globalRouter.goBack());
  await settle();
  // The course tells what it is to whoever looks at it now.
  const asked = sent.filter(({ path }) => path.startsWith('/api/app/courseInfo'));
  // Exactly one: none would leave the former user's view standing, and two would mean a needless
  // second load.
  expect(asked).toHaveLength(1);
  // After the change nothing may go out in the former user's name or be refused for want of a
  // login.
  expect(sent.filter(({ user, isRefused }) => user !== String(next) || isRefused)).toEqual([]);
});

test('a list that an expired login was refused loads after the next one, also with the same token', async () => {
  const { accountStore } = globalStore;
  accountStore.loginSuccess('demo-1', 1, false);
  const path = '/api/app/myOrder';
  let isExpired = true;
  // Strips the headers from the order list's request alone, so the school treats it as a guest's
  // and answers 202, while the other requests still carry the token.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((input, init) =>
      ask(String(input), isExpired && String(input).endsWith(path) ? { ...init, headers: {} } : init),
    );
  await openApp();
  await settle();
  await act(async () => globalRouter.push('orderList'));
  await settle();
  // Nobody called `goLogin`: the refusal itself has opened the login page.
  expect(names()).toEqual(['home', 'orderList', 'login']);
  isExpired = false;
  await act(async () => {
    // Token and id are the same as before, so the list can't learn from a changed user that it
    // should load again.
    accountStore.loginSuccess('demo-1', 1, false);
    globalRouter.goBack();
  });
  await settle();
  // Looks at the last request, as the first was refused on purpose. Had the list not been asked
  // for again, this would still find the refused one and fail.
  expect(sent.findLast((request) => request.path === path)?.isRefused).toBe(false);
});

/**
 * Calls through to the real clock until `setClock` fixes a value.
 */
const clock = jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec');
/**
 * A time of tomorrow at UTC+8, in seconds: '08:00' is midnight UTC of that date, '00:00' the very
 * start of the day there.
 */
const setClock = (time: string) => clock.mockReturnValue(Date.parse(`${addDays(today(), 1)}T${time}:00+08:00`) / 1000);
afterAll(() => clock.mockRestore());

const COURSE = '/api/app/courseInfo/basis_id=5';
const search = '单词书';

// The last column holds what the course page in front must request: an empty list means that it
// keeps what it shows. A refusal with 201 makes it load again, but 202, the expired login, does
// not.
test.each<[string, () => unknown, string[]]>([
  ['the user buys something there', () => changing(Promise.resolve()), []],
  ['the school refuses what the user does there', () => changing(Promise.reject(new Refusal(201, ''))), [COURSE]],
  ['an expired login refuses it', () => changing(Promise.reject(new Refusal(202, ''))), []],
  [
    'another school is chosen',
    () => globalStore.campusStore.setCurrentSchool({ ...new CampusBean(), id: 4 }),
    [COURSE],
  ],
  ['a phone that slept finds another day', () => setClock('08:00'), [COURSE]],
  ['midnight strikes for everybody', () => setClock('00:00'), []],
])('the page in front loads anew, or not, when %s', async (_, change, asked) => {
  // Timers outside this list, such as intervals, are faked and can be moved on at will. The listed
  // ones stay real because `settle` and the promises of the requests depend on them.
  jest.useFakeTimers({
    doNotFake: ['setTimeout', 'setImmediate', 'Date', 'performance', 'queueMicrotask', 'nextTick'],
  });
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  await openApp();
  await settle();
  await act(async () => globalRouter.push('courseDetail', { id: 5 }));
  await settle();
  sent = [];
  await act(async () => {
    // Some changes return no promise, hence the wrapping; the refusals are expected and must not
    // surface as unhandled rejections.
    Promise.resolve(change()).catch(() => 0);
    // Lets ten seconds pass for the faked timers, so that whatever looks at the clock at intervals
    // notices the new time.
    jest.advanceTimersByTime(10_000);
  });
  await settle();
  // Drops repeats and other paths: what counts is whether the course was requested, not how often.
  expect([...new Set(sent.map(({ path }) => path))].filter((path) => path === COURSE)).toEqual(asked);
  jest.useRealTimers();
});

const choice = { name: '兴趣' };

// The columns after the name open the page, make the choice and look for it.
test.each<[string, () => void, () => Promise<unknown>, () => unknown]>([
  [
    'a goal that was chosen',
    () => globalRouter.push('tagScreen'),
    () => fireEvent.press(screen.getByRole('checkbox', choice)),
    () => screen.queryByRole('checkbox', { ...choice, checked: true }),
  ],
  [
    'what a new student has typed',
    () => globalRouter.push('collectUserInfo'),
    () => fireEvent.changeText(screen.getByLabelText('昵称'), text),
    () => screen.queryByDisplayValue(text),
  ],
])('%s stays when the page loads again', async (_, open, choose, isThere) => {
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  await openApp();
  await settle();
  waitingLogin.keep({ remember_token: 'demo-3', id: 3 } as LoginReply);
  await act(async () => open());
  await settle();
  // The choice must not be there beforehand, or finding it at the end would prove nothing.
  expect(isThere()).toBeFalsy();
  await choose();
  await act(async () => tellFrontPage());
  await settle();
  expect(isThere()).toBeTruthy();
});

test('what a guest has typed on a public page outlives the login and the first school, but not the next one', async () => {
  const { accountStore, campusStore } = globalStore;
  accountStore.loginOut(false);
  // Begins without a school, so that the one set along with the login is the first.
  campusStore.setCurrentSchool();
  await openApp();
  await settle();
  await act(async () => globalRouter.push('integralSearch'));
  await settle();
  await fireEvent.changeText(screen.getByPlaceholderText('搜索课程或实物商品'), search);
  await act(async () => accountStore.goLogin());
  await settle();
  // Login, first school and way back happen in one step, and the search text has to outlast all
  // three.
  await act(async () => {
    accountStore.loginSuccess('demo-1', 1, false);
    campusStore.setCurrentSchool({ ...new CampusBean(), id: 1 });
    globalRouter.goBack();
  });
  await settle();
  expect([names(), screen.queryByDisplayValue(search) !== null]).toEqual([['home', 'integralSearch'], true]);
  // Going from school 1 to school 2 is a real change, unlike the first choice, so the typed text
  // must go.
  await act(async () => campusStore.setCurrentSchool({ ...new CampusBean(), id: 2 }));
  await waitFor(() => expect(screen.queryByDisplayValue(search)).toBeNull());
});
