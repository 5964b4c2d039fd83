/*
 * Tests how GoodsStore translates the menu's choices and where GoodsDetailStore leads after a
 * press. Requests are answered from a table, and the router's push is replaced by a spy, so a
 * press is judged by the pages it would open. The detail stores are filled through setData
 * directly, without loadData.
 */
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { CheckedInfo } from '@common/view/filter/CheckedInfo';
import { GoodsDetailStore } from './GoodsDetailStore';
import { GoodsStore } from './GoodsStore';

const offer = { id: 3, stock: 9, sales_num: 2, price: 100 };
let answers: Answers;
const push = jest.spyOn(globalRouter, 'push').mockImplementation();

beforeEach(() => {
  // Made anew for each test because a test may replace an entry. answerRequests gets this same
  // object, so later changes to it count as well.
  answers = { 'api/app/goods/classify': { data: [] }, 'api/app/checkSpell/3/0': { data: true } };
  answerRequests(answers);
});

test('the menu turns into what the school sorts by, and a category stays', async () => {
  answers['api/app/goods/classify'] = { data: [{ id: 2, name: '教材' }] };
  const store = new GoodsStore('7');
  await store.loadClassify();
  const [order, category] = store.classify.tabs;
  expect(store.queryParams).toEqual({ sort: '', order: 'id', recommend: '7' });
  // Indexes start at 0: 3 is 价格降序, and CheckedInfo(0) below stands for the first category, whose
  // id is 2.
  order.selectIndex = 3;
  category.selectIndex = new CheckedInfo(0);
  store.classify.noteChoice();
  expect(store.queryParams).toEqual({ sort: 'desc', order: 'price', recommend: '7', id: 2 });
  order.selectIndex = 1;
  store.classify.noteChoice();
  expect(store.queryParams).toEqual({ sort: 'desc', order: 'hot', recommend: '7', id: 2 });
});

const open = (params: object, goods: object, group?: object) => {
  Object.assign(globalStore.accountStore, { isLogin: true, user_id: 7 });
  jest.spyOn(globalRouter, 'getParams').mockReturnValue({ id: 5, ...params });
  const store = new GoodsDetailStore({} as never);
  // Without overrides the goods can be bought: 10 in stock, none sold, a price of 100.
  store.setData([{ id: 5, price: 100, stock: 10, ...goods }, group]);
  return store;
};

// Each row holds a name, the login, the route's parameters, changed fields, the button's text and
// the expected pages. An empty list of pages means that push was not called.
test.each<[string, boolean, object, object, string, unknown[][]]>([
  ['goods', true, {}, {}, '立即购买', [['payConfirm', { id: 5, type: 12, isEntityGoods: true, promoter_id: 0 }]]],
  ['goods for nothing', true, {}, { price: 0 }, '免费领取', [['payConfirm', expect.anything()]]],
  ['sold-out goods', true, {}, { sales_num: 12 }, '立即购买', []],
  [
    'goods to recommend',
    true,
    { fromPromotion: true, promoter_id: 7 },
    {},
    '立即推广',
    [['promotionNow', { goods_id: 5, goods_type: 2 }]],
  ],
  ['goods without a login', false, {}, {}, '立即购买', []],
])('a press on the button of %s', (_, isLoggedIn, params, goods, text, pages) => {
  jest.spyOn(globalStore.accountStore, 'checkLogin').mockReturnValue(isLoggedIn);
  const store = open(params, goods);
  expect(store.buyText('立即购买')).toBe(text);
  store.buy();
  expect(push.mock.calls).toEqual(pages);
});

test('a group is opened once, after the school has agreed; the own one is shown', async () => {
  jest.spyOn(globalStore.accountStore, 'checkLogin').mockReturnValue(true);
  const store = open({}, {}, { ...offer, group_id: 6 });
  // The second call starts before the first has ended and must not add a page.
  await Promise.all([store.buyInGroup(), store.buyInGroup()]);
  expect(push.mock.calls).toEqual([['payConfirm', { id: 5, type: 12, spell_id: 3, group_id: 0, promoter_id: 0 }]]);
  // A user who has joined is led to his group instead of the payment. Nothing is awaited before
  // the check, so this page has to be pushed synchronously.
  open({}, {}, { ...offer, is_join_spell: 1, group_id: 8 }).buyInGroup();
  expect(push).toHaveBeenLastCalledWith('groupDetail', { group_id: 8 });
});
