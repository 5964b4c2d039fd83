import { openPage } from '@common/app/openPage';
import { ProtocolType } from '@common/enum/CommonEnums';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { leaveModals } from './modalEvents';

function Comment() {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel="评论" value={text} onChangeText={setText} />;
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
  const close = noteModal();
  await act(async () => closeModal());
  await act(async () => showBottomModal(<Text>分享</Text>));
  await act(async () => close());
  // Longer than a sheet takes to go.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText('分享')).toBeOnTheScreen();
});

test('a page that the phone opens lies below no sheet, only below what has to be read', async () => {
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>高等数学</Text> });
  await act(async () => showModal(<Text>初始密码</Text>, { maskClosable: false }));
  await act(async () => showBottomModal(<Text>评价</Text>));
  await act(async () => showBottomModal(<Text>分享</Text>));
  await act(async () => leaveModals());
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(['初始密码', '评价', '分享'].map((text) => screen.queryByText(text) !== null)).toEqual([true, false, false]);
});
