/*
 * Fills in the advice form of the new year page step by step, and tries the voice samples of
 * teachers on the `DoubleTwelve` page. In both tests the server refuses first with code 203, and
 * its message has to appear on the screen. Only the form is then sent again with a good answer.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { fireEvent, screen } from '@testing-library/react-native';

const toast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const press = async (name: string) => fireEvent.press(screen.getByLabelText(name));

test('the new year takes a wish for advice once it is complete, and then shows whom to ask', async () => {
  const answers = { 'api/app/activity2023/addActivity': { code: 203, msg: '活动已结束' } };
  const sent = answerRequests(answers);
  await openPage('NewYearAdv');
  const send = () => press('免费领取规划');
  const write = async (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
  await send();
  await write('姓名', '林晓雨');
  await send();
  await write('专业', '教育学');
  // One digit short of eleven, so the page still asks for a phone number.
  await write('手机号', '1380000000');
  await send();
  await write('手机号', '13800000001');
  await send();
  await press('我已接受并阅读隐私政策');
  // One toast for each incomplete press, in the order of the fields, with the consent last.
  // Nothing was sent meanwhile.
  expect(toast.mock.calls.flat()).toEqual(['请输入姓名！', '请输入专业！', '请输入手机号！', '请输入同意隐私条例']);
  expect(sent).toEqual([]);

  await send();
  expect(await screen.findByText('活动已结束')).toBeOnTheScreen();
  expect(screen.queryByLabelText('添加规划老师，点击关闭')).toBeNull();
  answers['api/app/activity2023/addActivity'] = { code: 200, msg: '' };
  await send();
  await screen.findByLabelText('添加规划老师，点击关闭');
  // The test never entered a year, so `year_kaoyan` is added by the page itself.
  expect(sent.at(-1)?.body).toEqual({
    name: '林晓雨',
    professional: '教育学',
    mobile: '13800000001',
    year_kaoyan: '23',
  });
});

test('a teacher is heard only if the school lets his video play', async () => {
  answerRequests({ 'api/app/clockIn/take/videoToken/179254890': { code: 203, msg: '视频已下架' } });
  await openPage('DoubleTwelve');
  await press('英语');
  // Choosing 英语 hides the teachers of other subjects.
  expect(screen.queryByLabelText('试听白老师')).toBeNull();
  await press('试听林老师');
  expect(await screen.findByText('视频已下架')).toBeOnTheScreen();
});
