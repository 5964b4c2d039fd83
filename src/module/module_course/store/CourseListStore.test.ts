/*
 * Checks which menus CourseListStore builds from the replies of the school and which query comes
 * out of a choice. Requests are answered with fixed data, loadClassify fills the menus, and the
 * last test then sets the choices by hand.
 */
import { answerRequests } from '@common/network/answerRequests';
import { CourseListStore } from './CourseListStore';

/**
 * The first category has children, the second has none, and the attribute below calls them child,
 * so all three shapes are read.
 */
const classify = [
  { id: 1, name: '考研', children: [{ id: 0, name: '全部' }] },
  { id: 2, name: '考证' },
];
const attrclassify = [{ id: 7, name: '难度', child: [{ id: 70, name: '入门' }] }];

/**
 * The default stands in only for undefined, so an empty array gives a school without levels.
 * Returns the requests that were sent.
 */
function school(levels: object[] | undefined = [{ id: 3, name: '年度会员' }]) {
  jest.spyOn(console, 'warn').mockImplementation();
  return answerRequests({
    'api/app/courseClassify': { data: { classify, attrclassify } },
    'api/app/vip/all_vip_info': { data: levels },
  });
}

const loaded = async (...params: ConstructorParameters<typeof CourseListStore>) => {
  const store = new CourseListStore(...params);
  await store.loadClassify();
  return store;
};

test('the menus, from what the school can be asked for', async () => {
  const sent = school();
  const { data } = await loaded({});
  // Four menus are offered, but three tabs come out: difficulty and membership share the last one,
  // which therefore has no queryKey of its own.
  expect(data.tabs.map(({ title, queryKey }) => [title, queryKey])).toEqual([
    ['综合', 'order_by'],
    ['课程分类', 'classify_id'],
    ['筛选', undefined],
  ]);
  expect(data.tabs[1].data).toEqual([
    { text: '全部' },
    { id: 1, text: '考研', children: [{ id: 0, text: '全部' }] },
    { id: 2, text: '考证', children: [] },
  ]);
  expect(data.tabs[2].data).toEqual([
    { text: '难度', queryKey: 'attr_val_id', children: [{ id: 70, text: '入门' }] },
    {
      text: '会员免费',
      queryKey: 'vip_id',
      children: [
        { id: 0, text: '全部' },
        { id: 3, text: '年度会员' },
      ],
    },
  ]);
  // Parameters that the page was opened without are sent as empty values.
  expect(sent.map(({ address }) => address)).toContain('api/app/courseClassify?nav_id=&recommend=');
});

test('open classes have no categories, a school without members no such menu', async () => {
  school([]);
  const { data } = await loaded({ is_public: 1 });
  expect(data.tabs.map(({ title }) => title)).toEqual(['综合', '难度']);
});

test('what the page was opened for counts before what is chosen on it', async () => {
  school();
  const ask = async (params: object, level: number) => {
    const store = await loaded(params);
    store.data.tabs[0].selectIndex = 2;
    // One index for each menu under the shared tab: nothing chosen for the difficulty, and the
    // given row for the membership, where row 0 stands for all.
    store.data.tabs[2].selectIndex = [-1, level];
    store.data.noteChoice();
    return store.query;
  };
  // Row 1 would be level 3, but the 5 that the page was opened with wins. The title is not sent.
  expect(await ask({ title: '会员', is_vip: 1, vip_id: 5 }, 1)).toEqual({
    order_by: 2,
    is_vip: 1,
    vip_id: 5,
    recommend: '',
  });
  // Level 0 was still chosen, so is_vip is set, and the given recommend replaces the empty one.
  expect(await ask({ recommend: 9 }, 0)).toEqual({ order_by: 2, vip_id: 0, is_vip: 1, recommend: 9 });
});
