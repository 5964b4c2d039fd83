/*
 * Checks which dialogs and sheets can be seen after a push, a return, a late close or a change of
 * user, on pages opened by `openPage`. The cases turn on the page key and the id that a modal gets
 * at the moment it opens. Plain queries skip hidden content, while `includeHiddenElements` also
 * finds what is merely covered: the first shows that something is out of sight, the second that it
 * is gone.
 */
import { openPage } from '@common/app/openPage';
import { ProtocolType } from '@common/enum/CommonEnums';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Modal } from './Modal';
import { Portal } from './Portal';

/**
 * Holds its text in its own state, so the text outlives a trip to the login page only if the sheet
 * stays mounted while hidden.
 */
function Comment() {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel="评论" value={text} onChangeText={setText} />;
}

/** A page that draws its sheet itself, as those with a picker do. */
const Wheel = () => (
  <Modal visible>
    <Text>年份</Text>
  </Modal>
);

const Tab = createBottomTabNavigator();

/** The main page: the school says which tabs it has. */
function Home() {
  // A press swaps the plain text for a nested navigator while the alert is already open, so the
  // page key taken before has to hold afterwards too.
  const [hasTabs, setTabs] = useState(false);
  if (!hasTabs) return <Text onPress={() => setTabs(true)}>主页</Text>;
  return (
    <Tab.Navigator>
      <Tab.Screen name="index" getComponent={() => View} />
    </Tab.Navigator>
  );
}

test('a sheet is out of sight while its user logs in again, and keeps what was written', async () => {
  const loginPages = { login: <Text>登录</Text>, agreement: <Text>服务协议</Text> };
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>高等数学</Text>, ...loginPages });
  await act(async () => showBottomModal(<Comment />));
  await fireEvent.changeText(screen.getByLabelText('评论'), '讲得真好');
  await act(async () => globalRouter.push('login'));
  expect(screen.queryByLabelText('评论')).toBeNull();
  await act(async () => globalRouter.push('agreement', { source: ProtocolType.REGISTER }));
  expect(screen.queryByLabelText('评论')).toBeNull();
  await act(async () => globalRouter.goBack());
  let close = () => {};
  await act(async () => {
    close = showModal(<Text>请先同意协议</Text>);
  });
  expect(screen.getByText('请先同意协议')).toBeOnTheScreen();
  await act(async () => close());
  await act(async () => globalRouter.goBack());
  expect(await screen.findByLabelText('评论')).toHaveDisplayValue('讲得真好');
});

test('a slow reply closes the sheet that it belongs to, and none that has opened since', async () => {
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>高等数学</Text> });
  await act(async () => showBottomModal(<Text>评价</Text>));
  // Notes the id of 评价 as the newest. 分享 gets a higher id, so the late `close` finds no visible
  // modal up to the noted id and changes nothing.
  const close = noteModal();
  await act(async () => closeModal());
  await act(async () => showBottomModal(<Text>分享</Text>));
  await act(async () => close());
  // Longer than a sheet takes to go.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText('分享')).toBeOnTheScreen();
});

test('what was open over a page is out of sight while another is in front, but not what concerns every page', async () => {
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Wheel />, messageList: <Text>消息</Text> });
  const texts = ['年份', '评价', '分享', '确认交卷吗？', '学校已停用', '消息'];
  /** Gives what a screen reader finds after each: of what is open it is the topmost. */
  const findAfter = async (...actions: (() => unknown)[]) => {
    const found = [];
    for (const action of actions) {
      // `void` drops the result: `showConfirm` gives a promise that stays pending until the user
      // agrees, and `act` would wait for it.
      await act(async () => void action());
      // Longer than a sheet takes to go.
      await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
      found.push(...texts.filter((text) => screen.queryByText(text)));
    }
    return found;
  };
  const press = (name: string) => () => fireEvent.press(screen.getByText(name));
  let closeNoted = () => {};
  const onClear = jest.fn();
  const before = await findAfter(
    () => showBottomModal(<Text>评价</Text>),
    () => {
      // Taken between the two sheets, so it knows 评价 and the course page but not 分享. Called later
      // from the message page, it still closes 评价 out of sight.
      closeNoted = noteModal();
      showBottomModal(<Text>分享</Text>);
    },
    () => showConfirm({ message: '确认交卷吗？' }),
    () => showAlert('学校已停用', 'tip', undefined, false),
  );
  expect(before).toEqual(['评价', '分享', '确认交卷吗？', '学校已停用']);
  const above = await findAfter(
    () => {
      // Once `messageList` is in front, the alert without a page is the last layer in sight. The
      // wait therefore ends with its 确定, although the covered layers are still mounted.
      Portal.whenClear().then(onClear);
      globalRouter.push('messageList');
    },
    () => expect(onClear).not.toHaveBeenCalled(),
    press('确定'),
    () => expect(onClear).toHaveBeenCalled(),
    () => closeModal(),
    () => closeNoted(),
  );
  expect(above).toEqual(['学校已停用', '学校已停用', '消息', '消息', '消息', '消息']);
  // `closeModal` on the message page left the course page's sheets alone and `closeNoted` took 评价,
  // so closing 分享 uncovers 年份.
  const after = await findAfter(() => globalRouter.goBack(), press('取消'), closeModal);
  expect(after).toEqual(['确认交卷吗？', '分享', '年份']);
});

test('what a page has opened goes with it, also where both have opened together', async () => {
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>高等数学</Text>, messageList: <Text>消息</Text> });
  await act(async () => {
    // The sheet and the question must take `messageList` as their page right after the push. Tied
    // to the course page, they would come into sight on return instead of going.
    globalRouter.push('messageList');
    showBottomModal(<Text>分享</Text>);
    void showConfirm({ message: '确认要清除吗？' });
  });
  expect(screen.getByText('确认要清除吗？')).toBeOnTheScreen();
  await act(async () => globalRouter.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByText(/分享|确认要清除吗？/, { includeHiddenElements: true })).toBeNull();
});

test('what opens before the main page has its tabs stays in sight once they are there', async () => {
  await openPage('home', undefined, { home: <Home /> });
  await act(async () => void showAlert('服务器维护中'));
  await fireEvent.press(screen.getByText('主页', { includeHiddenElements: true }));
  expect(screen.getByText('服务器维护中')).toBeOnTheScreen();
});

test('no student answers a question that was for another one, only what concerns everybody', async () => {
  const logIn = (id: number) => act(async () => globalStore.accountStore.loginSuccess(`token-${id}`, id, false));
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>高等数学</Text> });
  await logIn(1);
  await act(async () => void showConfirm({ message: '确定要再提交一次吗？' }));
  // `false` for `autoClose` gives it the page '', which exempts it from closing when the user
  // changes; the confirmation keeps the course page and goes.
  await act(async () => void showAlert('学校已停用', 'tip', undefined, false));
  await logIn(2);
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByText('确定要再提交一次吗？', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('学校已停用')).toBeOnTheScreen();
});
