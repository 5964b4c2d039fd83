/*
 * Starts the whole root store against a table of canned replies and checks which requests go out
 * and what the stores hold afterwards. A test edits `answers` and the storage, calls `startApp`,
 * and then looks at the stores and at `sent`. The task manager is one instance for all tests, so
 * its tasks are emptied before each of them. Behaviour after the start is driven by `noteLoad`, a
 * change of school or a reply that is held back.
 */
import type { AccountStore } from '@common/account/AccountStore';
import { CommonApi } from '@common/api/CommonApi';
import type { Configs } from '@common/config/Configs';
import { CourseType } from '@common/enum/CourseType';
import { ShopType } from '@common/enum/ShopEnums';
import { noteLoad } from '@common/helper/failure/tries';
import { NativeAction } from '@common/host/NativeAction';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { HttpClient } from '@common/network/HttpClient';
import { CampusApi } from '@common/school/CampusApi';
import { leaveClosedSchool } from '@common/school/changeSchool';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import * as dialogs from '@common/ui/modal/dialogs';
import { MainStore } from '@feature/main/store/MainStore';
import { RootStore } from './RootStore';
import { TaskStartManager } from './TaskStartManager';

/**
 * Without an argument `city` is undefined, which makes a province that has no cities at all.
 */
const province = (city?: object[]) => ({ province_name: '广东', city });
/**
 * `city(3, 4)` holds the schools 3校 and 4校; `city()` is a city with an empty list of schools.
 */
const city = (...ids: number[]) => ({
  city_name: '深圳',
  schools: ids.map((school_id) => ({ school_id, school_name: `${school_id}校`, district_name: '南山' })),
});
/**
 * Part of the request's path, and so of the key in `answers`: the names and their order must be
 * exactly those that the app asks for.
 */
const ALL_GROUPS =
  'system_webConfig,project_common_setting,other_setting,point_info,common_setting,course_setting,app_download,community_setting,vip_setting';

/**
 * Tests change this object in place, also after the start. A new object in its stead would not be
 * the one handed to `answerRequests`.
 */
let answers: Answers;
let sent: SentRequest[];
let showToast: jest.SpyInstance;

/**
 * Can be called twice in a test to play a restart: the stores are new, while the storage keeps
 * what the first run has saved.
 */
async function startApp() {
  // A static flag that outlives a start. Left true, it would keep `isSilent` false even when this
  // start gets no reply.
  HttpClient.hasAnswered = false;
  // The stores register their start-up tasks while they are being made, so this must come before
  // `start`.
  globalThis.globalStore = new RootStore();
  await TaskStartManager.getInstance().start();
  // Node comes to this tick only when the promise callbacks already queued are through, so work
  // that no task waited for can settle too.
  await new Promise(process.nextTick);
  return globalStore;
}

beforeEach(() => {
  // A task that fails is put back into its phase; without this, the stores of an earlier test
  // would run again here.
  TaskStartManager.getInstance().initTasks();
  StorageHelper.clear();
  jest.spyOn(console, 'warn').mockImplementation();
  // With true the app asks for all groups of the configuration; the test of the reduced one turns
  // it to false.
  jest.spyOn(NativeAction, 'isAppCompareStatus').mockReturnValue(true);
  showToast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  // A path that has no entry here fails, which is why tests delete keys to make a request go
  // wrong.
  answers = {
    'api/app/getSchool': { data: [province([city(3, 4)])] },
    [`api/app/config/${ALL_GROUPS}`]: { data: { other_setting: { price_svg: '<svg/>' } } },
    'api/app/systemSet/available/oauthConfig': { data: { qqLogin: { is_available: 1 } } },
    'api/app/systemSet/available/shareConfig': { data: { wxShare: { is_available: 1 } } },
    'api/app/userInfo': { data: { id: 7, nickname: '小明' } },
  };
  sent = answerRequests(answers);
});

afterEach(() => jest.restoreAllMocks());

// The order shows the phases: the configuration is asked for after the list has made 3 the current
// school. Nobody is logged in, so no profile is requested and no token sent.
test('the list is asked for without a school, everything later with the chosen one', async () => {
  await startApp();
  expect(sent.map(({ path, headers }) => [path, headers.schoolid, headers.Authorization])).toEqual([
    ['api/app/getSchool', '0', undefined],
    [`api/app/config/${ALL_GROUPS}`, '3', undefined],
    ['api/app/systemSet/available/oauthConfig', '3', undefined],
    ['api/app/systemSet/available/shareConfig', '3', undefined],
  ]);
  expect(showToast).not.toHaveBeenCalled();
});

describe("the main page's retry", () => {
  const tabs = { index: [{ url: 'Index' }] };
  // Empties `sent` as it reads, so that each call tells only of the requests since the one before.
  const paths = () => sent.splice(0).map(({ path }) => path);
  const configuration = [
    `api/app/config/${ALL_GROUPS}`,
    'api/app/systemSet/available/oauthConfig',
    'api/app/systemSet/available/shareConfig',
  ];

  test('first loads what the start has missed', async () => {
    const { 'api/app/getSchool': schools } = answers;
    delete answers['api/app/getSchool'];
    await startApp();
    const mainStore = new MainStore();
    await expect(mainStore.load()).rejects.toThrow();
    // These are the requests of the start and of the first load together. The list stands here
    // once: the first load does not repeat it, only the second does.
    expect(paths()).toEqual(['api/app/getSchool', ...configuration, 'api/app/nav/bottom']);
    Object.assign(answers, { 'api/app/getSchool': schools, 'api/app/nav/bottom': { data: tabs } });
    expect(await mainStore.load()).toEqual(tabs);
    // What was configured until now was for no school.
    expect(paths()).toEqual(['api/app/getSchool', ...configuration, 'api/app/nav/bottom']);
  });

  // The third column is a part of the address that gets no reply. In the first two rows other
  // requests are still answered, so `isSilent` stays false and the page opens; 'api/' silences
  // them all.
  test.each([
    ['the schools', 'opens', 'getSchool'],
    ['the settings', 'opens', 'config/'],
    ['anything', 'offers a retry', 'api/'],
  ])('while the school never tells of %s, the main page %s', async (_, outcome, question) => {
    // The ticks stay real because `startApp` waits for one.
    jest.useFakeTimers({ doNotFake: ['nextTick'] });
    answers['api/app/nav/bottom'] = { data: tabs };
    const { fetch } = globalThis;
    // A promise that never settles is neither a reply nor a failure: only a time limit of the app
    // can end the wait.
    globalThis.fetch = (url, init) => (String(url).includes(question) ? new Promise(() => {}) : fetch(url, init));
    let result = 'is not there';
    // Not awaited, since the clock has to be moved on while the start is still waiting. If neither
    // outcome is reached in time, `result` keeps its first text and the test fails.
    startApp()
      .then(() => new MainStore().load())
      .then(
        () => (result = 'opens'),
        () => (result = 'offers a retry'),
      );
    await jest.advanceTimersByTimeAsync(13_000);
    expect(result).toBe(outcome);
    // `restoreAllMocks` does not bring the real timers back.
    jest.useRealTimers();
  });
});

describe('who is logged in', () => {
  // `isGuest` is true here because false is what a store without a login has; only so can the test
  // see that the flag was restored.
  const login = { isLogin: true, isGuest: true, user_id: 7, token: 'token' };

  test('comes from the last run', async () => {
    StorageHelper.save(StorageKeyConstant.LOGIN, login);
    const { accountStore } = await startApp();
    expect(accountStore).toMatchObject({ isLogin: true, isGuest: true, user_id: 7, userInfo: { nickname: '小明' } });
    // This includes the very first request, so the token has to be read from the storage before
    // the phase that asks for the schools.
    expect(sent.every(({ headers }) => headers.Authorization === 'Bearer token')).toBe(true);
  });

  // Besides wrong shapes there are two bad tokens: a number, and a text whose characters an HTTP
  // header cannot carry.
  test.each(['text', [], { isLogin: true }, { ...login, token: 5 }, { ...login, token: '登录' }])(
    'a damaged record %j is none',
    async (record) => {
      StorageHelper.save(StorageKeyConstant.LOGIN, record);
      const { accountStore } = await startApp();
      expect(accountStore).toMatchObject({ isLogin: false, isGuest: false, user_id: 0 });
      expect(accountStore.token).toBeUndefined();
    },
  );

  test('a logout forgets the user, and the school only when told to, until the next login', async () => {
    StorageHelper.save(StorageKeyConstant.LOGIN, login);
    const { accountStore, campusStore } = await startApp();
    accountStore.loginOut(false);
    expect(accountStore).toMatchObject({ isLogin: false, isGuest: false, user_id: 0, token: '', userInfo: { id: 0 } });
    expect(await StorageHelper.get(StorageKeyConstant.LOGIN)).toEqual({ isLogin: false, isGuest: false, token: '' });
    // `loginOut(false)` leaves the saved school alone; the call without an argument, below,
    // deletes it.
    expect(await StorageHelper.get(StorageKeyConstant.SCHOOL)).not.toBeNull();
    accountStore.loginOut();
    expect(await StorageHelper.get(StorageKeyConstant.SCHOOL)).toBeNull();
    // Only the saved record is gone: the running app stays at school 3, and the next login writes
    // that one down again.
    expect(campusStore.getSchoolId()).toBe(3);
    accountStore.loginSuccess('token', 7, false);
    expect(await StorageHelper.get(StorageKeyConstant.SCHOOL)).toMatchObject({ currentSchool: { id: 3 } });
  });

  // The number is the user who logs in after the restart, 0 for nobody. The searches belong to
  // user 7 of `login`, so 7 finds them again, while the login of 8 removes them.
  test.each<[string, (user: AccountStore) => void, number, boolean]>([
    ['who logs out leaves no searches behind', (user) => user.leave(), 0, false],
    ['an expired login keeps them', (user) => user.loginOut(), 0, true],
    ['he finds them when he is back', (user) => user.loginOut(), 7, true],
    ['nobody else does', (user) => user.loginOut(), 8, false],
  ])('%s, also after a new start', async (_, end, next, isKept) => {
    StorageHelper.save(StorageKeyConstant.LOGIN, login);
    StorageHelper.save('COURSEHISTORYSEARCH', ['数学']);
    end((await startApp()).accountStore);
    const { accountStore } = await startApp();
    if (next) accountStore.loginSuccess('token', next, false);
    expect(StorageHelper.read('COURSEHISTORYSEARCH')).toEqual(isKept ? ['数学'] : null);
  });

  // Nothing is awaited between login and logout, so the reply with the nickname can only come when
  // the user is already gone.
  test('a profile that arrives after the logout is dropped', async () => {
    const { accountStore } = await startApp();
    accountStore.loginSuccess('token', 7, false);
    accountStore.loginOut();
    await new Promise(process.nextTick);
    expect(accountStore.userInfo.nickname).toBe('');
  });
});

describe('the school', () => {
  // No list in these tests has a school 12, so that number can only come from the saved record.
  const saved = { currentSchool: { id: 12, school: '旧校', type: 'school', value: '福田' } };
  // The columns are the list, the saved record, the expected school and `isSingleSchool`. The last
  // depends on the list, not on the choice: 3 and 4 give false, while one school, none or a failed
  // list give true.
  test.each<[string, unknown, unknown, number, boolean]>([
    ['the first of the list', [province([city(3, 4)])], null, 3, false],
    ['the first, even behind an empty city', [province([city(), city(5)]), province()], null, 5, true],
    ['none in a list without schools', [province([city()])], null, 0, true],
    ['the saved one, though the list lacks it', [province([city(3, 4)])], saved, 12, false],
    ['the saved one without a list', undefined, saved, 12, true],
    ['not a saved one without a number', [province([city(3)])], { currentSchool: { id: 0 } }, 3, true],
    ['not a damaged record', [province([city(3)])], 'text', 3, true],
    ['none when the reply is no list', { message: 'closed' }, null, 0, true],
  ])('%s', async (_, list, record, id, isSingle) => {
    if (list) answers['api/app/getSchool'] = { data: list };
    else delete answers['api/app/getSchool'];
    if (record) StorageHelper.save(StorageKeyConstant.SCHOOL, record);
    const { campusStore } = await startApp();
    expect(campusStore.getSchoolId()).toBe(id);
    expect(campusStore.isSingleSchool).toBe(isSingle);
  });

  test('that is saved opens the app without the list, for which leaving a closed school waits', async () => {
    StorageHelper.save(StorageKeyConstant.SCHOOL, saved);
    let answerLate = (_: object[]) => {};
    const list = new Promise<any>((resolve) => {
      answerLate = resolve;
    });
    jest.spyOn(CampusApi, 'getCampusNav').mockReturnValue(list);
    const { accountStore, campusStore } = await startApp();
    // The list is mocked and sends nothing, so the first request is already one that names the
    // saved school.
    expect([sent[0].headers.schoolid, campusStore.isListAwaited]).toEqual(['12', true]);
    accountStore.setUserInfo({ ...accountStore.userInfo, origin_school_id: 4 });
    // Awaiting this here would never end, because it waits for the list that the next line
    // delivers. School 12 is not in that list, so the user moves to 4, where he registered.
    const hasLeft = leaveClosedSchool();
    answerLate([province([city(3, 4)])]);
    await hasLeft;
    expect([campusStore.getSchoolId(), campusStore.isListAwaited]).toEqual([4, false]);
  });

  test.each([
    ['a newcomer gets the first', null, 3],
    ['whoever has one stays there, though an expired login has deleted it', saved, 12],
  ])('waits for a list that fails at the start: %s', async (_, record, id) => {
    const { 'api/app/getSchool': schools } = answers;
    delete answers['api/app/getSchool'];
    StorageHelper.save(StorageKeyConstant.SCHOOL, record);
    const { accountStore, campusStore } = await startApp();
    // This deletes the saved school, but not the one in memory. In the second row 12 therefore has
    // to survive the late list without its record.
    accountStore.loginOut();
    answers['api/app/getSchool'] = schools;
    // Tells that a page has loaded, which sets off the repeat of what failed; the list can be
    // answered by now.
    noteLoad();
    await new Promise(setImmediate);
    expect([campusStore.getSchoolId(), campusStore.isSingleSchool]).toEqual([id, false]);
  });

  test('goes back to the one where the user registered, or to none', async () => {
    const { campusStore } = await startApp();
    campusStore.setCurrentSchoolById(4);
    expect(await StorageHelper.get(StorageKeyConstant.SCHOOL)).toMatchObject({
      currentSchool: { id: 4, school: '4校' },
    });
    // The list has no 99, so the id becomes 0, which stands for no school, while the name of the
    // one before remains.
    campusStore.setCurrentSchoolById(99);
    expect(campusStore.currentSchool).toMatchObject({ id: 0, school: '4校' });
  });
});

describe('the configuration', () => {
  // Replaces the whole reply, so groups left out are missing from it. Called after the start, it
  // affects only the next time the configuration is asked for.
  const configure = (groups: object) => {
    answers[`api/app/config/${ALL_GROUPS}`] = { data: groups };
  };

  test('what arrives counts although another part fails, which is asked for once more when a page has loaded', async () => {
    const share = 'api/app/systemSet/available/shareConfig';
    delete answers[share];
    const { configStore } = await startApp();
    expect(showToast.mock.calls).toEqual([['加载配置失败']]);
    expect(configStore.getOtherPriceText()).toBe('<svg/>');
    // The reply allows this login, so what remains to decide is whether the app is installed.
    expect(configStore.isShowQqLogin()).toBe(NativeAction.isQQAppInstalled());
    expect(configStore.oauthConfig.isQqAvailable()).toBe(true);
    expect(configStore.shareConfig.isWeChatShareAvailable()).toBe(false);

    sent.length = 0;
    // The reply is still missing, so the repeat on the first page fails as well. The second page
    // must not ask again, and the user is not told a second time.
    for (let page = 0; page < 2; page++) {
      noteLoad();
      await new Promise(setImmediate);
    }
    expect(sent.map(({ path }) => path)).toEqual([share]);
    expect(showToast).toHaveBeenCalledTimes(1);
  });

  // The reply may be wrong as a whole or only in single groups; both must end in the defaults,
  // such as '¥' for the price text.
  test.each([null, [], 'text', { project_common_setting: [], common_setting: null }])(
    '%j switches nothing on',
    async (groups) => {
      configure(groups as object);
      const { configStore } = await startApp();
      expect(configStore.getSwitch('coupon')).toBe(false);
      expect(configStore.isShowSendSmsVerify()).toBe(false);
      expect(configStore.getOtherPriceText()).toBe('¥');
    },
  );

  test('a reduced configuration asks for fewer groups and fills the others', async () => {
    jest.spyOn(NativeAction, 'isAppCompareStatus').mockReturnValue(false);
    // Four of the nine groups are not asked for. As the reply is empty, the switches that are on
    // below come from the app's own values.
    answers['api/app/config/system_webConfig,other_setting,point_info,app_download,vip_setting'] = { data: {} };
    const { configStore } = await startApp();
    expect(showToast).not.toHaveBeenCalled();
    const on = ['integral', 'coupon', 'cert', 'grade', 'classify', 'contract', 'offline'].filter((name) =>
      configStore.getSwitch(name),
    );
    expect(on).toEqual(['integral', 'classify', 'contract', 'offline']);
    expect(configStore.isShowSendSmsVerify()).toBe(true);
  });

  test('the school names its kinds of courses', async () => {
    configure({ common_setting: { course_name: { 5: '录播课', 12: '教材', 99: '无' } } });
    // The start changes the enum objects themselves, so the copy has to be taken before it. Kind 5
    // is in both enums, 12 only in `ShopType`, and 99 in neither, so that name is dropped.
    const names = { ...CourseType };
    await startApp();
    expect(CourseType).toEqual({ ...names, 5: '录播课' });
    expect([ShopType[5], ShopType[12], ShopType[99]]).toEqual(['录播课', '教材', undefined]);
  });

  test('follows the user to another school', async () => {
    const { campusStore, configStore } = await startApp();
    // Set after the start, so the switch can only be on if the change of school has loaded the
    // configuration anew. The text '1' counts as on.
    configure({ common_setting: { is_send_sms: '1' } });
    campusStore.setCurrentSchoolById(4);
    await new Promise(setImmediate);
    expect(sent.at(-1)?.headers.schoolid).toBe('4');
    expect(configStore.isShowSendSmsVerify()).toBe(true);
  });

  test('of the school before is dropped when it comes too late', async () => {
    const { campusStore, configStore } = await startApp();
    let answerLate = (_: Configs) => {};
    // Holds back one reply only, the one for school 4; the request for school 3 is answered as
    // usual.
    jest.spyOn(CommonApi, 'getConfigs').mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    campusStore.setCurrentSchoolById(4);
    campusStore.setCurrentSchoolById(3);
    await new Promise(setImmediate);
    // By now the user is back at school 3, so this price text must not replace the one in force.
    answerLate({ other_setting: { price_svg: '4校' } });
    await new Promise(setImmediate);
    expect(configStore.getOtherPriceText()).toBe('<svg/>');
  });

  test('a closed download banner stays away for the day', async () => {
    // One hour before midnight, local time: the banner comes back with the next calendar day, not
    // after 24 hours.
    jest.useFakeTimers({ now: new Date('2027-03-01T23:00:00'), doNotFake: ['nextTick'] });
    configure({ app_download: { h5_banner_open: 1 } });
    const { configStore } = await startApp();
    expect(configStore.isShowAppDownload()).toBe(true);
    configStore.closeAppDownload();
    expect(configStore.isShowAppDownload()).toBe(false);
    expect(await StorageHelper.get(StorageKeyConstant.APP_DOWNLOAD_INFO)).toEqual({ date: '2027/03/01' });
    // A new store knows of the closing only through the saved date.
    expect((await startApp()).configStore.isShowAppDownload()).toBe(false);
    jest.setSystemTime(new Date('2027-03-02T00:00:00'));
    expect(configStore.isShowAppDownload()).toBe(true);
    jest.useRealTimers();
  });
});
