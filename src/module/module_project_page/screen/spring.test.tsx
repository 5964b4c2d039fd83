/*
 * Opens `StudyBegin2023` as a visitor or as a user with some draws used, then checks the class
 * filters, the draw and the address form for prizes. The number given to `open` decides both: -1
 * is a visitor, and from 0 on it is the count of used draws, so 0 shows three left and 3 shows
 * none.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

const ACTIVITY = 'api/app/activity';
/**
 * Silences the toast and records its calls. The last test compares the full list, so calls must
 * not carry over between tests.
 */
const toast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const press = async (name: string) => fireEvent.press(screen.getByLabelText(name));
const classCount = () => screen.queryAllByLabelText(/(标准|领学|题名|全程)班$/).length;

async function open(drawn: number, prizes: object[] = []) {
  globalStore.accountStore.isLogin = drawn >= 0;
  const sent = answerRequests({
    [`${ACTIVITY}/getActiveStatus`]: { data: { result: drawn } },
    [`${ACTIVITY}/getPriceFromStep/3`]: { data: [{ price_id: 1, price_name: '书包', price_image: 'a.png' }] },
    [`${ACTIVITY}/getList`]: { data: { list: prizes } },
  });
  await openPage('StudyBegin2023', {}, { login: <Text>登录</Text> });
  return sent;
}

test('a visitor sees prizes and finds classes, but draws only after a login', async () => {
  await open(-1);
  expect(await screen.findByLabelText('书包')).toBeOnTheScreen();
  expect(classCount()).toBe(12);
  await press('数学');
  expect(classCount()).toBe(6);
  await press('四六级');
  expect(classCount()).toBe(2);
  expect(screen.queryByLabelText('数学')).toBeNull();
  await press('24考研');
  // Still 6 and not 12: the choice of 数学 outlived the visit to 四六级. Pressing it again lifts the
  // filter.
  expect(classCount()).toBe(6);
  await press('数学');
  expect(classCount()).toBe(12);
  await press('开始抽奖');
  expect(globalRouter.getCurrentRoute()?.name).toBe('login');
});

test('nobody has prizes before the first draw', async () => {
  const sent = await open(0);
  await screen.findByText('我的抽奖次数:3');
  await press('我的奖品');
  expect(toast).toHaveBeenCalledWith('请先抽奖！');
  expect(sent.some(({ path }) => path.endsWith('getList'))).toBe(false);
});

test.each([
  [1, '您的产品不包含实物，无需填写地址信息'],
  [2, '请输入姓名'],
])('a prize of the kind %d is sent only if it is a thing', async (price_type, message) => {
  const sent = await open(3, [{ id: 7, price_type, price_name: '奖品', price_image: 'a.png' }]);
  await screen.findByText('我的抽奖次数:0');
  await press('我的奖品');
  // The form appears only after the list of prizes has arrived. `press` throws until then, and
  // `waitFor` stops at the first press that works.
  await waitFor(() => press('保存地址'));
  expect(toast.mock.calls).toEqual([[message]]);
  expect(sent.some(({ path }) => path.endsWith('updateFormByActiveId'))).toBe(false);
});
