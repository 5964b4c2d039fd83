/*
 * Checks the steps that follow a choice of school: going back, reloading, logging in, and
 * proposing a school to a new user. The router is faked: `front` is the page on top, `goBackTo`
 * changes it, and `steps` records events, replaced pages and logins in order.
 */
import { CampusBean } from '@common/school/CampusBean';
import { DeviceEventEmitter } from 'react-native';
import { proposeSavedSchool, registerWithSchool, visitSchool } from './chooseSchool';

const school = Object.assign(new CampusBean(), { value: '西湖区', school: '文三路校区', type: 'school', id: 3 });
let front: string;
let steps: unknown[];

beforeEach(() => {
  front = 'campus';
  steps = [];
  jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: '', name: front }));
  jest.spyOn(globalRouter, 'replace').mockImplementation((name) => void steps.push(name));
  // Notes the page on top at the time of the login, which shows whether goBack came first.
  jest.spyOn(globalStore.loginStore, 'loginRequest').mockImplementation(async (chosen) => {
    steps.push(`login for ${chosen?.id} on ${front}`);
  });
});

afterEach(() => jest.restoreAllMocks());

const goBackTo = (name: string) =>
  jest.spyOn(globalRouter, 'goBack').mockImplementation(() => {
    front = name;
  });

// Just the index page reloads its parts; back on teacher, nothing is emitted.
test.each([
  ['index', [['INDEXSCREEN_REFRESH', false], ['COURSE_LIST_KEY'], ['CLASS_PACKAGE_LIST_KEY']]],
  ['teacher', []],
])('after a change of school, back on %s, these load again: %j', (page, events) => {
  goBackTo(page);
  jest.spyOn(DeviceEventEmitter, 'emit').mockImplementation((...event: unknown[]) => void steps.push(event));
  visitSchool(school);
  // A second press, while the page is leaving.
  visitSchool(school);
  expect(globalRouter.goBack).toHaveBeenCalledTimes(1);
  expect(globalStore.campusStore.getSchoolId()).toBe(3);
  expect(steps).toEqual(events);
});

// An open login page with a mobile goes on with the login; an empty mobile ends after going back;
// a missing page is opened by replace.
test.each([
  ['open below', true, '13900000000', ['login for 3 on login']],
  ['loaded anew and empty', true, '', []],
  ['missing', false, '', ['login']],
])('a new user registers with the school; with the login page %s', (_, isLoginShow, mobile, expected) => {
  goBackTo('login');
  globalStore.loginStore.setLoginShow(isLoginShow);
  globalStore.loginStore.setMobile(mobile);
  globalStore.campusStore.setRegisterCurrentSchool(school);
  registerWithSchool();
  expect(steps).toEqual(expected);
});

test('a new user starts from the saved school, and keeps the chosen one until the login page opens anew', async () => {
  const { campusStore, loginStore } = globalStore;
  const proposed = async () => {
    await proposeSavedSchool();
    return campusStore.registerCurrentSchool.id;
  };
  campusStore.setCurrentSchool(school);
  loginStore.initLogin();
  expect(await proposed()).toBe(3);
  // Set in the store alone and not through chooseSchool, so initLogin below forgets it and the
  // saved 3 returns.
  campusStore.setRegisterCurrentSchool({ ...school, id: 2 });
  expect(await proposed()).toBe(2);
  loginStore.initLogin();
  expect(await proposed()).toBe(3);
});
