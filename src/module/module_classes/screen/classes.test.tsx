/*
 * Opens class pages against prepared answers and checks where their buttons lead. `beforeEach`
 * provides a signed-in user, a class with free places and no group offer; a test replaces single
 * answers before it opens the page and then reads what the mocked `push` has collected. The last
 * test opens no page and drives `ClassesListStore` directly.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ClassesListStore } from '../store/ClassesListStore';

/**
 * 10 of 30 places are taken, so the class can be bought. `min_class_id` 7 differs from `id` 2,
 * which lets a test tell the user's own class from the one on sale.
 */
const info = { id: 2, name: '国考冲刺集训班', price: 398_000, sales_num: 10, compilation_num: 30, min_class_id: 7 };
const offer = { id: 3, price: 398_000, spell_price: 298_000, stock: 60, sales_num: 2 };
const DETAIL = 'api/app/stateSchool/class/show/2';
const OFFER = 'api/app/spellGroupInfo/2/class';

let answers: Answers;
let push: jest.SpyInstance;

beforeEach(() => {
  // Old spies go first, so that calls from the previous test do not count in this one.
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // The empty mock keeps the page where it is and just records the arguments.
  push = jest.spyOn(globalRouter, 'push').mockImplementation();
  globalStore.accountStore.isLogin = true;
  answers = {
    [DETAIL]: { data: { info } },
    [OFFER]: { data: null },
    'api/app/spellGroup/3': { data: { list: [] } },
    'api/app/checkSpell/3/0': { data: true },
  };
  // Tests change this same object afterwards, so their answers count without a second call.
  answerRequests(answers);
});

/**
 * `findByRole` waits, as the button is not there until the answers have loaded.
 */
const press = async (name: RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * What `payConfirm` gets for a purchase without a group; `promoter_id` is 0 because the route
 * names no promoter.
 */
const order = { id: 2, type: 19, promoter_id: 0 };

// An empty last column means that the press opens nothing. The last two rows both have 30 of 30
// places taken and differ in `has_buy`, which shows that owning the class outranks its being sold
// out.
test.each<[string, object, RegExp, unknown[]]>([
  ['a class', {}, /立即报名/, ['payConfirm', order]],
  ['a free one', { price: 0 }, /免费领取/, ['payConfirm', order]],
  ['one without a place left', { sales_num: 30 }, /售罄/, []],
  ['one that the user is in', { sales_num: 30, has_buy: 1 }, /立即学习/, ['myClassDetail', { id: 7 }]],
])('the button of %s', async (_, fields, button, opened) => {
  answers[DETAIL] = { data: { info: { ...info, ...fields } } };
  await openPage('classesDetail', { id: 2 });
  await screen.findByText('国考冲刺集训班');
  await press(button);
  // `flat()` turns the single call `[[name, params]]` into `[name, params]`; a second call would
  // make the array longer and fail the test.
  expect(push.mock.calls.flat()).toEqual(opened);
});

// In the last row '-3' days bring back the button to buy alone, yet `has_buy` is still 1, so the
// press ends in the user's own class 7 and not in an order.
test.each<[string, object, object, RegExp, unknown[]]>([
  ['opens a group', {}, {}, /我要开团/, ['payConfirm', { ...order, spell_id: 3, group_id: 0 }]],
  ['buys alone', {}, {}, /单独购买/, ['payConfirm', order]],
  ['waits for others, and buys nothing alone', {}, { is_join_spell: 1, group_id: 6 }, /单独购买/, []],
  ['looks at the own group', {}, { is_join_spell: 1, group_id: 6 }, /查看我的团/, ['groupDetail', { group_id: 6 }]],
  ['has bought the class alone', { has_buy: 1 }, {}, /立即学习/, ['myClassDetail', { id: 7 }]],
  ['has no time left', { has_buy: 1, valid_end_days: '-3' }, {}, /单独购买/, ['myClassDetail', { id: 7 }]],
])('beside a group buy: who %s', async (_, fields, group, button, opened) => {
  answers[DETAIL] = { data: { info: { ...info, ...fields } } };
  answers[OFFER] = { data: { ...offer, ...group } };
  await openPage('classesDetail', { id: 2 });
  await press(button);
  expect(push.mock.calls.flat()).toEqual(opened);
});

test('a class that does not exist leads back', async () => {
  // This test needs real navigation, so the mock is taken off before a route is pushed.
  push.mockRestore();
  answers[DETAIL] = { data: [] };
  await openPage('home', {}, { home: <Text>首页</Text> });
  await act(async () => globalRouter.push('classesDetail', { id: 2 }));
  expect(await screen.findByText('商品不存在')).toBeOnTheScreen();
  expect(globalRouter.getCurrentRoute()?.name).toBe('home');
});

// In these rows 1 switches an attribute on and 2 switches it off. Sorting does not depend on them
// and is all that remains without a `config`.
test.each<[object | undefined, string[]]>([
  [{ switch_sch_attr_classify: 1, switch_sch_attr_grade: 1 }, ['order_by', 'course_classify_id', 'grade_id']],
  [{ switch_sch_attr_classify: 2, switch_sch_attr_grade: 1 }, ['order_by', 'grade_id']],
  [undefined, ['order_by']],
])('a school with the attributes %j', async (config, keys) => {
  const entries = [{ id: 4, name: '大学' }];
  answers['api/app/systemSet/available/classifyAndGrad'] = {
    data: { config, classifyData: entries, gradeData: entries },
  };
  const store = new ClassesListStore();
  await store.loadAttributes();
  expect(store.classify.tabs.map(({ queryKey }) => queryKey)).toEqual(keys);
});
