/*
 * Tests the filter menu from plain records up to the rendered screen. The folding and query groups
 * pass records straight to foldTabs, createContent and queryOf. The last group renders
 * DropdownMenuWrapper around a FilterMenu, presses what is on the screen and reads the reported
 * indexes and query from the onSelect mock. Fake timers are moved on after the presses, so no test
 * waits in real time.
 */
import { Provider, Text } from '@common/ui';
import { ModalView } from '@common/ui/modal/ModalView';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { CheckedInfo } from './CheckedInfo';
import { createContent, queryOf } from './contents';
import { DropdownMenuWrapper } from './DropdownMenuWrapper';
import { FilterMenu } from './FilterMenu';
import { type FilterTab, type MultiTab, type SingleTab, SORT_STATUS } from './FilterTab';
import { foldTabs } from './foldTabs';

/**
 * The ids 10 to 12 differ from the indexes 0 to 2, so an index sent in place of an id would fail a
 * test.
 */
const options = ['甲', '乙', '丙'].map((text, i) => ({ text, id: i + 10 }));
const single = (title: string, selectIndex = -1, queryKey = 'attr_val_id'): SingleTab => ({
  tabType: 'single',
  title,
  queryKey,
  selectIndex,
  data: options,
});
/**
 * No press takes place here, so the callback does nothing.
 */
const queryOfTabs = (...tabs: FilterTab[]) => queryOf(tabs.map((tab) => createContent(tab, () => {})));

describe('folding', () => {
  // One letter for each kind of tab; tabsOf numbers them, so that "ssd" becomes s1, s2 and d3.
  const kinds: Record<string, (title: string) => FilterTab> = {
    s: (title) => single(title),
    d: (title) => ({ tabType: 'double', title, data: [] }),
    o: (title) => ({ tabType: 'sort', title }),
  };
  const tabsOf = (letters: string) => [...letters].map((letter, i) => kinds[letter](`${letter}${i + 1}`));

  // The first tab beyond the limit decides. In "ssssso" it is a sort tab, which is cut off, and
  // five tabs stay. In "ssssds" it is s6, so the last place becomes a panel, and d5 drops out
  // because only single lists can be folded. A limit of 0 falls back to 4, and 1 is raised to 2.
  test.each([
    ['sssss', 5, 's1 s2 s3 s4 s5'],
    ['ssssss', 5, 's1 s2 s3 s4 筛选(s5,s6)'],
    ['ssdssss', 5, 's1 s2 d3 s4 筛选(s5,s6,s7)'],
    ['ssssso', 5, 's1 s2 s3 s4 s5'],
    ['ssssds', 5, 's1 s2 s3 s4 筛选(s6)'],
    ['ssss', 3, 's1 s2 筛选(s3,s4)'],
    ['sss', 1, 's1 筛选(s2,s3)'],
    ['sssss', 0, 's1 s2 s3 筛选(s4,s5)'],
  ])('%s with room for %i', (letters, limit, expected) => {
    // A folded tab is written as its title with the names of its groups in brackets.
    const labels = foldTabs(tabsOf(letters), limit).map(({ title, tabType, data }) =>
      tabType === 'multi' ? `${title}(${data.map(({ text }) => text)})` : title,
    );
    expect(labels.join(' ')).toBe(expected);
  });

  test('folded tabs keep their own choices', () => {
    const tabs = [single('1'), single('2', 0), single('3', 2), single('4', 1, 'vip_id')];
    const folded = foldTabs(tabs, 2)[1] as MultiTab;
    expect(folded.selectIndex).toEqual([0, 2, 1]);
    // The ids 10 and 12 share attr_val_id and are joined into a string, while vip_id stands alone
    // and stays a number.
    expect(queryOfTabs(folded)).toEqual({ attr_val_id: '10,12', vip_id: 11 });
    // The setter writes through to the three folded tabs and fills the missing third entry with
    // -1, so only tab 3 keeps a choice.
    folded.selectIndex = [-1, 2];
    expect(createContent(folded, () => {}).selectText()).toBe('筛选');
    folded.selectIndex = [];
    expect(tabs.map(({ selectIndex }) => selectIndex)).toEqual([-1, -1, -1, -1]);
  });
});

describe('the query', () => {
  const children = [
    { text: '全部', id: 20 },
    { text: '一年级', id: 21 },
    { text: '其他', id: 0 },
  ];
  // The ids show which level was sent. In the second group, its first option and the one with the
  // id 0 are both expected to give the group's own id 2, and only 一年级 gives its own, 21.
  const data = [{ text: '全部' }, { text: '语文', id: 2, children }, { text: '数学', id: 3 }];
  const double = (left: number, right = -1): FilterTab => ({
    tabType: 'double',
    title: '分类',
    queryKey: 'id',
    data,
    selectIndex: new CheckedInfo(left, right),
  });
  // The groups have no keys of their own, so the key of the tab takes the ids of both.
  const multi = (...selectIndex: number[]): FilterTab => ({
    tabType: 'multi',
    title: '属性',
    queryKey: 'attr',
    data: [{ children: options }, { children: options }],
    selectIndex,
  });
  const sort = (selectIndex: SORT_STATUS): FilterTab => ({
    tabType: 'sort',
    title: '价格',
    queryKey: 'by',
    selectIndex,
  });

  // Each row holds a name, a tab and the query expected from it. An index of 7 among three options
  // counts as no choice, whereas an empty id is a value and has to be sent.
  test.each<[string, FilterTab, object]>([
    ['no choice', single('1'), {}],
    ['a choice that is gone', single('1', 7), {}],
    ['an option', single('1', 0), { attr_val_id: 10 }],
    ['an option with an empty id', { ...single('1', 0, 'type'), data: [{ text: '全部', id: '' }] }, { type: '' }],
    ['a tab without a key', single('1', 0, ''), {}],
    ['the group without an id', double(0), {}],
    ['a group without options', double(2), { id: 3 }],
    ["a group's first option", double(1, 0), { id: 2 }],
    ['a later option', double(1, 1), { id: 21 }],
    ['a later option with the id 0', double(1, 2), { id: 2 }],
    ['an option of each group', multi(2, 1), { attr: '12,11' }],
    ['an option of the second group only', multi(-1, 1), { attr: '11' }],
    ['downwards', sort(SORT_STATUS.DOWN), { by: 'desc' }],
    ['upwards', sort(SORT_STATUS.UP), { by: 'asc' }],
    ['its own query', { ...single('1', 1), queryParams: ({ title }) => ({ title }) }, { title: '1' }],
    ['an empty record', {} as FilterTab, {}],
  ])('%s', (_name, tab, expected) => expect(queryOfTabs(tab)).toEqual(expected));

  test('a later tab wins for a key that two have', () => {
    // Ids under the same key are joined within a folded tab but not across tabs, so 11 replaces
    // 10. The third tab has no choice and must not remove the key.
    expect(queryOfTabs(single('1', 0), single('2', 1), single('3'))).toEqual({ attr_val_id: 11 });
  });
});

const onListStart = jest.fn();
/**
 * The effect runs once for each mount, so a second call of onListStart would mean that the list
 * was thrown away and built again.
 */
function List() {
  useEffect(() => void onListStart(), []);
  return <Text>课程</Text>;
}

describe('the menu', () => {
  const onSelect = jest.fn();
  const lastQuery = () => onSelect.mock.lastCall?.[1];
  const menu = (data: FilterMenu) => (
    <Provider>
      <DropdownMenuWrapper data={data} onSelectCallBack={onSelect}>
        <List />
      </DropdownMenuWrapper>
      <ModalView />
    </Provider>
  );
  // The async act lets the updates and promises that the timers set off settle before the next
  // step.
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  const press = async (name: string | RegExp, role: 'button' | 'tab' = 'button') => {
    await fireEvent.press(screen.getByRole(role, { name }));
    await pass(400);
  };

  beforeEach(() => {
    jest.useFakeTimers();
  });

  test('a choice labels its tab, closes the panel and is reported', async () => {
    const tabs = [single('年级'), single('教材', -1, 'book')];
    await render(menu(new FilterMenu(tabs)));
    await press('年级');
    const option = screen.getByRole('button', { name: '乙' });
    // Two presses before any time passes have to end in a single report.
    await fireEvent.press(option);
    await fireEvent.press(option);
    await pass(400);
    expect(onSelect.mock.calls).toEqual([[[1, -1], { attr_val_id: 11 }]]);
    expect(screen.getByRole('button', { name: '乙', expanded: false })).toBeOnTheScreen();
    expect(screen.queryByText('丙')).toBeNull();
    // The menu writes into its own copy of each record, so the one given here stays as it was.
    expect(tabs[0].selectIndex).toBe(-1);
  });

  test('choices of a panel count only when confirmed', async () => {
    const chosen = [0];
    const attrs: FilterTab = { tabType: 'multi', title: '属性', queryKey: 'attr', data: [{ children: options }] };
    await render(menu(new FilterMenu([{ ...attrs, selectIndex: chosen }, single('年级')])));
    // The first option is chosen from the start, so the tab shows the filter word in place of its
    // title.
    await press('筛选');
    await press('丙');
    // Closing drops the press on 丙, which is why the next query still has the id 10.
    await press('关闭');
    await press('年级');
    await press('乙');
    expect(lastQuery()).toEqual({ attr: '10', attr_val_id: 11 });
    await press('筛选');
    await press('丙');
    await press('确定');
    expect(lastQuery()).toEqual({ attr: '12', attr_val_id: 11 });
    expect(chosen).toEqual([0]);
    await press('筛选');
    // A reset is reported without a confirm.
    await press('重置');
    expect(lastQuery()).toEqual({ attr_val_id: 11 });
  });

  test('tabs without a panel act at once, and not twice within a moment', async () => {
    await render(
      menu(
        new FilterMenu([
          { tabType: 'normal', title: '最新', queryKey: 'new' },
          { tabType: 'normal', title: '最热', queryKey: 'hot' },
          { tabType: 'sort', title: '价格', queryKey: 'price' },
        ]),
      ),
    );
    await press('最新');
    await press('最热');
    // Pressing 最热 switched 最新 off, so its key is gone from the query.
    expect(lastQuery()).toEqual({ hot: 1 });
    for (const price of ['desc', 'asc', 'desc']) {
      await press(/价格/);
      expect(lastQuery()).toEqual({ hot: 1, price });
    }
    onSelect.mockClear();
    // The presses come at 0, 200 and 400 ms. The loop above shows that 400 ms after an accepted
    // press is enough, so the last one is refused only because the ignored press at 200 ms starts
    // the pause anew.
    for (const wait of [200, 200, 400]) {
      await fireEvent.press(screen.getByText('价格'));
      await pass(wait);
    }
    expect(onSelect).toHaveBeenCalledTimes(1);
  });

  test('a single list of options is a tab bar, and all of them on a sheet', async () => {
    await render(menu(new FilterMenu([single('选择分类')])));
    await press('甲', 'tab');
    // The report holds the index of each tab first, then the merged query.
    expect(onSelect.mock.lastCall).toEqual([[0], { attr_val_id: 10 }]);
    await press('选择分类');
    await press('丙');
    expect(onSelect.mock.lastCall).toEqual([[2], { attr_val_id: 12 }]);
    expect(screen.getByRole('tab', { name: '丙', selected: true })).toBeOnTheScreen();
  });

  test('a choice stays when options arrive late, and when the menu was away', async () => {
    // Put in front of the others, this option moves 乙 from index 1 to 2. A choice kept by its
    // index would then stand on 甲.
    const late = { id: 13, title: '丁' };
    const tabs = [single('年级'), single('教材', -1, 'book')];
    const data = new FilterMenu(tabs);
    const { unmount } = await render(menu(data));
    await press('年级');
    await press('乙');
    await act(async () => data.offer([{ ...(tabs[0] as SingleTab), data: [late, ...options] }, tabs[1]]));
    await unmount();
    await render(menu(data));
    // The tab still carries the label of the choice after a new mount, because the copies belong
    // to the records and not to the component.
    await press('乙');
    await press('丁');
    expect(onSelect.mock.calls.map(([, query]) => query)).toEqual([{ attr_val_id: 11 }, { attr_val_id: 13 }]);
    await act(async () => data.offer(tabs));
    expect(data.query).toEqual({});
  });

  test('the list stays when its filters arrive', async () => {
    const data = new FilterMenu();
    await render(menu(data));
    // The menu goes from no tabs to one, shown as a tab bar, and then to two with panels. The list
    // has to stay mounted through both changes.
    for (const tabs of [[single('年级')], [single('年级'), single('教材')]]) await act(async () => data.offer(tabs));
    expect(screen.getByRole('button', { name: '教材' })).toBeOnTheScreen();
    expect(onListStart).toHaveBeenCalledTimes(1);
  });
});
