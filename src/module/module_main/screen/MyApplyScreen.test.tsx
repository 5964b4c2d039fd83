/*
 * Walks through signing an agreement: first the tick and the name are demanded, then a refusal by
 * the server must still load the list again, and at last a success empties it. The replies are
 * changed along the way in the one `answers` object, which is read at each request.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { fireEvent, screen } from '@testing-library/react-native';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('an agreement is signed with name and numbers, once it is ticked as read', async () => {
  const apply = { id: 3, course_name: '双师课', created_at: 1_800_000_000 };
  const answers: Answers = {
    'api/app/acu/index': { data: { list: [apply] } },
    'api/app/acu/getById/3': { data: apply },
    'api/app/acu/add/3': {},
  };
  const sent = answerRequests(answers);
  const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  await openPage('myApply');
  await press('立即签署');
  // The row behind the dialog has a button of the same name, so the last one found is the
  // dialog's.
  const sign = () => fireEvent.press(screen.getAllByRole('button', { name: '立即签署' }).at(-1) as never);

  await sign();
  expect(showToast).toHaveBeenLastCalledWith('请勾选已阅读课程协议！');
  await fireEvent.press(screen.getByRole('checkbox'));
  await sign();
  expect(showToast).toHaveBeenLastCalledWith('请填写姓名！');
  // The stray spaces and the small x are deliberate: the name must be sent trimmed, and '440106
  // 123x' as '440106123X'.
  const values = { 姓名: '林晓雨 ', 身份证: '440106 123x', 手机号: '138' };
  for (const [label, value] of Object.entries(values)) await fireEvent.changeText(screen.getByLabelText(label), value);

  // It may have been signed elsewhere: the list tells.
  answers['api/app/acu/add/3'] = { code: 201, msg: '稍后再试' };
  const countLists = () => sent.filter(({ path }) => path === 'api/app/acu/index').length;
  // Counted just before signing, because opening the page has already asked for lists.
  const before = countLists();
  await sign();
  expect(countLists()).toBeGreaterThan(before);

  answers['api/app/acu/add/3'] = {};
  answers['api/app/acu/index'] = { data: { list: [] } };
  await sign();
  expect(sent.filter(({ path }) => path === 'api/app/acu/add/3').at(-1)?.body).toEqual({
    user_name: '林晓雨',
    id_card: '440106123X',
    mobile: '138',
  });
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
});
