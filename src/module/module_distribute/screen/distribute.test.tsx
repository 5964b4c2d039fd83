/*
 * Drives the recruitment, order, customer, goods and poster pages by what a user sees and presses.
 * Each test hands answerRequests a table of replies, opens a page by its route and then checks the
 * requests that were sent, the route or the text on the screen. Some tests change the table
 * halfway, and the next request gets the new reply, so the order of assignments and presses
 * matters.
 */
import { openPage } from '@common/app/openPage';
import { DistributeOrderTypeEnum } from '@common/distribute/distributeEnums';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';

const result = 'api/app/distribute/apply/result';
const apply = 'api/app/distribute/apply';
const front = () => globalRouter.getCurrentRoute()?.name;
/**
 * Both presses happen inside one act, before a new render can disable the button. Every use
 * therefore also checks that a double tap does not send twice.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
};

/**
 * The status becomes the data of the result; an empty array there means that the user has not
 * applied. The entries of more are spread last and replace defaults of the same path.
 */
const schoolOf = (status: unknown, more: Answers = {}): Answers => ({
  [result]: { data: status },
  [apply]: {},
  'api/app/distribute/recruitment/plan': { data: { title: '招募', content: '' } },
  'api/app/config/distribute_setting': { data: { distribute_setting: { is_distribute: 1 } } },
  ...more,
});

// For a guest the recruit store does not ask for the result at all and takes the user as one who
// has not applied.
beforeEach(() => globalStore.accountStore.setLoginStatus(true));
afterEach(() => jest.restoreAllMocks());

describe('an application', () => {
  test.each([
    ['the school looks at it', { data: { status: 1 } }],
    ['the school cannot say how far it is', { code: 500 }],
  ])('names its inviter once, and waits on the same page while %s', async (_, state) => {
    const answers = schoolOf([]);
    const sent = answerRequests(answers);
    await openPage('distributeRecruit', { distribute_uid: 'Mjc=' });
    await screen.findByText('招募');
    // The first attempt is refused, so apply() stops before it clears parentUid, and the second
    // attempt can still name the inviter.
    answers[apply] = { code: 203, msg: '请稍后再试' };
    await press('申请成为分销员');
    answers[apply] = {};
    const isSent = () => sent.filter(({ path }) => path === apply).length === 2;
    // A getter is evaluated anew for each request: it says "not applied" until the second
    // application has gone out, and gives the tested state from then on. The store's readRecords
    // asks for the same path, so a plain value could show that state too early.
    Object.defineProperty(answers, result, { get: () => (isSent() ? state : { data: [] }) });
    await press('申请成为分销员');
    // With the 500 the store cannot load the status and falls back to WAIT, so both rows end with
    // the same text.
    await screen.findByText('审核中');
    // Two attempts of two taps each leave two bodies, not four.
    expect(sent.flatMap(({ path, body }) => (path === apply ? body : []))).toEqual([
      { parent_uid: 'Mjc=' },
      { parent_uid: 'Mjc=' },
    ]);
    expect(globalStore.distributeStore.parentUid).toBe('');
  });

  test('that is accepted at once leads to the centre', async () => {
    const answers = schoolOf([]);
    answerRequests(answers);
    await openPage('distributeRecruit');
    await screen.findByText('招募');
    answers[result] = { data: { status: 2 } };
    await press('申请成为分销员');
    // The store replaces the recruitment page instead of pushing the centre on top, so there is
    // nothing to go back to.
    expect([front(), globalRouter.canGoBack()]).toEqual(['distribute', false]);
  });

  // While applications are closed the press sends nothing. While they are open the double tap
  // sends one body, with an empty parent_uid because no inviter is kept.
  test.each([
    ['closed', 0, []],
    ['open', 1, [{ parent_uid: '' }]],
  ])('that was rejected is sent again while applications are %s', async (_, is_distribute, bodies) => {
    const setting = { data: { distribute_setting: { is_distribute } } };
    const rejected = { status: 3, refuse_reason: '资料不全' };
    const sent = answerRequests(schoolOf(rejected, { 'api/app/config/distribute_setting': setting }));
    await openPage('distributeRecruit');
    await press('重新提交');
    expect(sent.flatMap(({ path, body }) => (path === apply ? body : []))).toEqual(bodies);
    const showAlert = jest.spyOn(globalThis, 'showAlert').mockImplementation();
    await press('查看驳回原因');
    // The double tap may open the alert twice, so only the last call is compared.
    expect(showAlert).toHaveBeenLastCalledWith('资料不全', 'rejectReason');
  });

  // State 4 ends up as SUCCESS in the store and shows the plan with the invitation. State -1 is
  // neither NONE nor SUCCESS, so the other view appears, with none of the three buttons.
  test.each([
    [{ status: 4 }, ['邀请好友加入']],
    [{ status: -1 }, []],
  ])('in the state %j offers %j', async (state, names) => {
    answerRequests(schoolOf(state));
    await openPage('distributeRecruit');
    await screen.findByText(names.length ? '招募' : '审核失败');
    const offered = ['申请成为分销员', '邀请好友加入', '重新提交'].filter((name) =>
      screen.queryByRole('button', { name }),
    );
    expect(offered).toEqual(names);
  });
});

/**
 * Gives the query strings in the order of sending. An address without a question mark gives an
 * empty text, so a request without a query still counts.
 */
const queriesOf = (sent: { path: string; address: string }[], path: string) =>
  sent.filter((request) => request.path === path).map(({ address }) => address.split('?')[1] ?? '');

test('the chosen state of the orders stays when the kind changes', async () => {
  // Amounts are in fen: 10000 + 800 is shown as 108. An invited order shows the parent_commission
  // of 300 as 3, one of the user's own shows the commission of 1250 as 12.50.
  const order = { order_status: 2, pay_status: 2, order_price: 10_000, ship_price: 800, commission: 1250 };
  const list = [{ ...order, parent_commission: 300, product_name: '四级', distributor_name: '周小舟' }];
  const sent = answerRequests({ 'api/distribute/order': { data: { list } } });
  await openPage('distributeOrder', { type: DistributeOrderTypeEnum.INVITE });
  expect(await screen.findByText('周小舟')).toBeOnTheScreen();
  expect(screen.getByText('108')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('tab', { name: '待支付' }));
  await fireEvent.press(screen.getByRole('tab', { name: '分销订单' }));
  // The third query drops invite_order but keeps order_status and pay_status from the second.
  expect(queriesOf(sent, 'api/distribute/order')).toEqual([
    'page=1&invite_order=1&order_status=0',
    'page=1&invite_order=1&order_status=1&pay_status=1',
    'page=1&order_status=1&pay_status=1',
  ]);
  expect(screen.getByText('12.50')).toBeOnTheScreen();
});

test('customers are searched for when the text is submitted, or another tab chosen', async () => {
  const sent = answerRequests({ 'api/app/distribute/customers': { data: { list: [] } } });
  await openPage('distributeCustom');
  const field = await screen.findByLabelText('请输入昵称或手机号');
  await fireEvent.changeText(field, '小');
  await fireEvent(field, 'submitEditing');
  await fireEvent(field, 'submitEditing');
  await fireEvent.changeText(field, '小林');
  await fireEvent.press(screen.getByRole('tab', { name: '失效客户' }));
  // Typing alone sends nothing, and submitting the same text twice searches twice. The tab takes
  // along 小林, which was typed but not submitted.
  expect(queriesOf(sent, 'api/app/distribute/customers').map(decodeURIComponent)).toEqual([
    'page=1&nickname=&status=',
    'page=1&nickname=小&status=',
    'page=1&nickname=小&status=',
    'page=1&nickname=小林&status=2',
  ]);
});

test('what can be recommended is sorted by several orders at once', async () => {
  const url = 'api/distribute/item/all/0';
  const list = [{ id: 5, title: '高数', commission_rate: 10, price: 0 }];
  const sent = answerRequests({ [url]: { data: { list, commission_type: 1 } } });
  await openPage('distributeGoodsList', { type: 0 });
  expect(await screen.findByText('佣金比例：10%')).toBeOnTheScreen();
  // The menu ignores presses that follow one another too soon.
  let time = Date.now();
  // Each reading of the clock moves it on by 400 ms, so the presses lie apart without any waiting.
  jest.spyOn(Date, 'now').mockImplementation(() => (time += 400));
  for (const name of ['价格', '价格', '销量']) {
    await fireEvent.press(screen.getByText(name));
  }
  // The first press on a column sorts it downwards and the second upwards; another column is added
  // behind it and leaves the first as it was.
  expect(queriesOf(sent, url)).toEqual(['', 'price=desc', 'price=asc', 'price=asc&sales_num=desc']);
});

// The second column is the id, dis_type and source in the path. Where they are missing they come
// out as 0, 3 and 1. The last column is the product request that brings the commission rate: for
// dis_type 2 there is none, and no rate is shown.
test.each([
  [{ source: 0 }, '0/3/0', '邀请好友', undefined],
  [{ id: 12, dis_type: 0, source: 1 }, '12/0/1', '推广商品', 'api/app/courseInfo/basis_id=12'],
  [{ id: 12, dis_type: 1 }, '12/1/1', '推广商品', 'api/app/goods/detail/12'],
  [{ id: 12, dis_type: 2, source: 1 }, '12/2/1', '推广商品', undefined],
])('the poster for %j', async (params, poster, title, product) => {
  const distribute_item = { commission_type: '1', commission_rate: 8 };
  const sent = answerRequests({
    'api/distribute/item/share/*': { data: { img_src: 'https://school.example/a.png' } },
    ...(product && { [product]: { data: { distribute_item } } }),
  });
  await openPage('distributeInvitePost', params);
  expect(await screen.findByText('长按图片保存至相册')).toBeOnTheScreen();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryAllByText('8%')).toHaveLength(product ? 1 : 0);
  // The whole list is compared, so the poster has to be asked for first and no further request may
  // be sent.
  expect(sent.map(({ path }) => path)).toEqual([`api/distribute/item/share/${poster}`, ...(product ? [product] : [])]);
});
