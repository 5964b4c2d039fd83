/*
 * Opens both kinds of page against canned replies and uses them as a visitor would. The first test
 * walks through the form, from each complaint in turn to a successful submission, and the second
 * checks the HTML that phones get for frames and forms.
 */
import { openPage } from '@common/app/openPage';
import { tellFrontPage } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { NativeAction } from '@common/host/NativeAction';
import { answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const add = 'api/app/linkAttr/add';
/**
 * The first type comes as text and must go out as the number 1. Type 9 is not in
 * `LandingTypeEnum`, so `load` drops that field and two values are submitted.
 */
const detail = {
  btn_title: '免费领取',
  land_page_attr: [
    { id: 1, type: '1', title: '手机号' },
    { id: 2, type: 2, title: '姓名' },
    { id: 3, type: 9, title: '未知' },
  ],
};

/** Screen readers stay with the modal that is open below a message. */
const hidden = { includeHiddenElements: true };
/**
 * With the form open, its button bears the same title as the one on the page; the last match is
 * the button of the form.
 */
const press = async (name: string) => fireEvent.press(screen.getAllByText(name).at(-1) as any);
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

test('a visitor leaves a number that a code confirms', async () => {
  const sent = answerRequests({
    'api/app/linkAttr/getLandPageDetail/7': { data: detail },
    'api/app/linkAttr/setTotal/7/3': {},
    'api/app/sms/send*': {},
    'api/app/*': {},
  });
  jest.spyOn(NativeAction, 'isAppCompareStatus').mockReturnValue(true);
  globalStore.configStore.setConfigs({});
  await openPage('landing', { id: 7, channel: 3 });
  await screen.findByText('免费领取');
  await press('免费领取');
  const tell = async (problem: string) => {
    await press('免费领取');
    expect(await screen.findByText(problem, hidden)).toBeOnTheScreen();
  };
  await tell('请输入手机号');
  // The first has eleven digits but starts with 2, the second has only ten.
  for (const wrong of ['23800000001', '1380000000']) {
    await type('手机号', wrong);
    await tell('请输入正确格式的手机号');
  }
  // The store accepts bare digits only, so the complaint about the code shows that prefix and
  // spaces were gone before `onChangeText` stored the number.
  await type('手机号', '+86 138 0000 0001');
  await tell('请输入手机验证码');
  await press('获取验证码');
  expect(await screen.findByText('60秒后可重新获取')).toBeOnTheScreen();
  await type('手机验证码', '123456');
  await tell('请输入姓名');
  await type('姓名', '林晓雨');
  // The page loads again.
  await act(async () => {
    tellFrontPage();
    await wait(50);
  });
  // Succeeds only if number, code and name outlived the reload, where `load` finds them again by
  // field id.
  await press('免费领取');
  const [{ content, ...target }] = sent.flatMap(({ path, body }) => (path === add ? [body] : []));
  expect(target).toEqual({ land_page_id: 7, channel_id: 3 });
  expect(JSON.parse(content)).toEqual([
    { id: 1, type: 1, content: '13800000001', code: '123456' },
    { id: 2, type: 2, content: '林晓雨' },
  ]);
  expect(await screen.findByText('提交成功', hidden)).toBeOnTheScreen();
  // One match means that the form is closed and only the button of the page is left.
  await waitFor(() => expect(screen.getAllByText('免费领取')).toHaveLength(1));
  await press('免费领取');
  // The form opens empty, since a successful submission resets the values.
  expect(screen.getByLabelText('手机号')).toHaveProp('value', '');
});

test('phones are led to what a written page embeds, and to its forms', async () => {
  // The frame has another attribute before `src`, single quotes and an escaped `&amp;`, which must
  // reach the link still escaped.
  const content = `<p><iframe width="9" src='//film.example/1?a=1&amp;b=2'></iframe></p><form><input></form>`;
  answerRequests({ 'api/app/customPage/3': { data: { name: '校区', content } } });
  await openPage('custom', { id: 3 });
  const { html } = (await screen.findByLabelText('图文')).props.source;
  expect(html.match(/<p>.*/)[0]).toBe(
    '<p><a href="//film.example/1?a=1&amp;b=2">打开嵌入的内容</a></p><a href="custom/3">填写表单</a>',
  );
});
