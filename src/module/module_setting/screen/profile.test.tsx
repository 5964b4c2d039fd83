/*
 * Drives the profile pages and personalInfoStore, and checks which bodies reach the school and
 * what the pages show afterwards. Requests are answered from answers, which is built anew before
 * each test. A test may replace or delete an entry midway, and the requests after that follow it,
 * so one test can play a refusal, a lost answer or a change made elsewhere.
 */
import { UserInfoBean } from '@common/account/UserInfoBean';
import { openPage } from '@common/app/openPage';
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { recordHostCalls } from '@common/host/recordHostCalls';
import type { LoginReply } from '@common/login/LoginReply';
import { waitingLogin } from '@common/login/waitingLogin';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SettingApi } from '../api/SettingApi';
import { personalInfoStore } from '../store/PersonalInfoStore';

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
/**
 * Requests without a body, such as those that only load, are left out. The tests count on the
 * order in which the rest were sent.
 */
const bodies = (path: string) =>
  sent.filter((request) => request.path === path && request.body).map(({ body }) => body);
/** A popup that was closed covers the page for a moment. */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * One question for each way to be treated: a line of text, a choice of one, a type that
 * attributeKinds does not know, and a choice of several. Only the first is required.
 */
const definitions = [
  { id: 1, attr: '毕业院校', type: Kind.SINGLE_TEXT, is_required: 1 },
  {
    id: 2,
    attr: '身份',
    type: Kind.SINGLE_SELECT,
    value: [
      { id: 8, name: '学生' },
      { id: 9, name: '在职' },
    ],
  },
  { id: 3, attr: '未知', type: 99 },
  { id: 4, attr: '方向', type: Kind.MULTI_SELECT, value: [{ id: 5, name: '考研' }] },
];

beforeEach(() => {
  recordHostCalls();
  globalStore.accountStore.setLoginStatus(false);
  jest.spyOn(console, 'warn').mockImplementation();
  // The stored answers take different ways through answersOf: 1 is known, 3 is asked in an unknown
  // way and keeps its text, 44 is not asked any more and is sent back empty. Questions 2 and 4
  // start without an answer.
  const attr = [
    { attr_id: 1, attr_val: '中山大学', type: Kind.SINGLE_TEXT },
    { attr_id: 3, attr_val: '未知', type: 99 },
    { attr_id: 44, attr_val: '旧答案', type: Kind.SINGLE_TEXT },
  ];
  answers = {
    'api/app/userInfo': { data: { id: 1, nickname: '晓雨', sex: 1, mobile: '138', attr } },
    'api/app/module/attribute/1': { data: definitions },
    'api/app/user': {},
  };
  sent = answerRequests(answers);
});

test('a change is sent with all other answers; one that was cancelled or refused is forgotten', async () => {
  await openPage('personalInformation');
  await press(/^性别/);
  await press('确认');
  // The editor opens on the stored value, so confirming without a new choice sends sex 1 again.
  expect(bodies('api/app/user')).toEqual([{ sex: 1 }]);

  await press(/^身份/);
  await press('取消');
  answers['api/app/user'] = { code: 201, msg: '暂时不能修改' };
  await press(/^身份/);
  await press('确认');
  // save drops the refused change in its finally block, and the profile falls back to saved, where
  // question 2 has no answer.
  expect(await screen.findByRole('button', { name: /^身份/ })).toHaveTextContent(/请选择/);
  answers['api/app/user'] = {};
  await press(/^方向/);
  await fireEvent.press(screen.getByRole('checkbox', { name: '考研' }));
  await press('确认');
  // Index 2 is the third body: sex came first, the refused answer second, and the cancelled one
  // sent none. Question 2 is absent because its change was dropped. The known answers 1 and 4
  // lead, and the others from the stored list follow.
  expect(JSON.parse(bodies('api/app/user')[2].user_attr)).toEqual([
    { attr_id: 1, attr_val_id: '中山大学' },
    { attr_id: 4, attr_val_id: '5' },
    { attr_id: 3, attr_val_id: '未知' },
    { attr_id: 44, attr_val_id: '' },
  ]);
});

test('an answer takes along what the school has of the others by then, from here and from another device', async () => {
  await openPage('personalInformation');
  const sentAnswers = () => bodies('api/app/user').map(({ user_attr }) => JSON.parse(user_attr));
  const elsewhere = { attr_id: 1, attr_val_id: '暨南大学' };
  // The getter plays a school that keeps what it is sent: each load finds the answer from the
  // other device and then all that went out so far. An id may occur twice in the list, which does
  // no harm, as readProfile takes the first match.
  answers['api/app/userInfo'] = {
    get data() {
      const known = [elsewhere, ...sentAnswers().flat()];
      return { id: 1, attr: known.map(({ attr_id, attr_val_id }) => ({ attr_id, attr_val: attr_val_id })) };
    },
  };
  // The second change starts while the first is still on its way. save queues it, so it asks for
  // the user only after the first answer was sent.
  await act(async () => {
    personalInfoStore.changeAnswer(2, { text: '9' });
    personalInfoStore.changeAnswer(4, { text: '5' });
  });
  const [first, second] = [
    { attr_id: 2, attr_val_id: '9' },
    { attr_id: 4, attr_val_id: '5' },
  ];
  // The first body already has the answer from the other device, which this store had never
  // loaded. The second has that one, the 9 just given to question 2, and its own 5.
  expect(sentAnswers()).toEqual([
    [elsewhere, first],
    [elsewhere, first, second],
  ]);
});

test('what one student is still saving reaches nobody who logs in next', async () => {
  const { accountStore } = globalStore;
  accountStore.loginSuccess('token-1', 1, false);
  await personalInfoStore.load();
  // The executor of a promise runs at once, so answer is the real resolve before anyone can call
  // it.
  let answer = (_: UserInfoBean) => {};
  const info = new Promise<UserInfoBean>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(SettingApi, 'getUserInfo').mockReturnValueOnce(info);
  // Both belong to student 1: the first has to ask for the user before it sends, and the second
  // waits in the queue behind it. A change that forget has removed from changes must not be sent
  // when its turn comes.
  const changes = [
    personalInfoStore.changeAnswer(2, { text: '9' }),
    personalInfoStore.changeInfo({ sex: 2 }, () => SettingApi.setSex(2)),
  ];
  await act(async () => accountStore.loginOut(false));
  accountStore.loginSuccess('token-2', 2, false);
  // A late reply for student 1 must not pass for the new user's: changeAnswer compares its id with
  // that of saved and stops when they differ.
  answer({ ...new UserInfoBean(), id: 1 });
  // Waits for both whether they end well or are stopped; what counts is that no body went out.
  await Promise.allSettled(changes);
  expect(bodies('api/app/user')).toEqual([]);
});

test('a nickname that is refused stays in its editor, and the profile keeps the old one', async () => {
  answers['api/app/user'] = { code: 201, msg: '昵称已被使用' };
  await openPage('personalInformation');
  await press(/^昵称/);
  await fireEvent.changeText(screen.getByLabelText('昵称'), '新名字');
  await press('保存');
  expect(screen.getByLabelText('昵称')).toHaveProp('value', '新名字');
  answers['api/app/user'] = {};
  await press('保存');
  // The second press sends the same name without typing it again, so the editor had kept it.
  expect(bodies('api/app/user')).toEqual([{ nickname: '新名字' }, { nickname: '新名字' }]);
  expect(screen.getByText('个人信息')).toBeOnTheScreen();
});

test('without an answer the profile shows what the school has by then', async () => {
  await openPage('personalInformation');
  await press(/^昵称/);
  await fireEvent.changeText(screen.getByLabelText('昵称'), '新名字');
  answers['api/app/userInfo'] = { data: { id: 1, nickname: '新名字' } };
  // From here on a save gets no reply, though userInfo already tells the new name. The change
  // itself is dropped from changes, so the name can reach the profile only by loading it again.
  delete answers['api/app/user'];
  await press('保存');
  await act(async () => globalRouter.goBack());
  expect(await screen.findByRole('button', { name: /^昵称/ })).toHaveTextContent(/新名字/);
});

// The reply of a login waits in waitingLogin while the form is filled in. The account becomes
// logged in only after the profile was sent.
test('a school gets the profile that it wants before the login counts', async () => {
  const reply = { remember_token: 'token-3', id: 3, need_collect_data: 1 };
  waitingLogin.keep(reply as LoginReply);
  answers['api/app/user/collect'] = {
    data: {
      fixed_attr: { nickname: { attr: '昵称', is_required: 1, user_value: '' } },
      attrs: definitions.map((definition) => ({ ...definition, user_value: '' })),
    },
  };
  answers['api/app/user/collect/set'] = {};
  await openPage('collectUserInfo');
  await press('完成');
  expect(showToast).toHaveBeenLastCalledWith('请完善昵称');
  await fireEvent.changeText(screen.getByLabelText('昵称'), '小新');
  await press('完成');
  expect(showToast).toHaveBeenLastCalledWith('请完善毕业院校');
  await fireEvent.changeText(screen.getByLabelText('毕业院校'), '暨南大学');
  expect(globalStore.accountStore.isLogin).toBe(false);
  // A browser may show the form again after its login has been given up.
  waitingLogin.end();
  // No login waits now, so the complete form sends nothing. Once the reply is kept again, the next
  // press sends the text that was typed before.
  await press('完成');
  expect(bodies('api/app/user/collect/set')).toEqual([]);
  waitingLogin.keep(reply as LoginReply);
  await press('完成');
  // Only question 1 travels: 2 and 4 were left empty and are not required, and 3 is of an unknown
  // type. The text goes under attr_val here, not under attr_val_id as in the profile.
  expect(bodies('api/app/user/collect/set')).toEqual([
    { nickname: '小新', attr: JSON.stringify([{ attr_id: 1, attr_val: '暨南大学' }]) },
  ]);
  expect(globalStore.accountStore).toMatchObject({ isLogin: true, token: 'token-3' });
  await screen.unmount();
  expect(waitingLogin.read()).toBeUndefined();
});
