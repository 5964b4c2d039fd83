/*
 * Presses the join button of one group on an opened page and checks which route is pushed.
 * beforeEach logs in and lets the check of the group pass; a test that needs a refusal replaces
 * that answer before it calls join. The join helper builds the offer, provides it through the
 * context, opens the page and presses.
 */
import { openPage } from '@common/app/openPage';
import { mapRecord } from '@common/helper/load/mapRecord';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { OpenGroup } from '../bean/groupRecords';
import { SpellGroupInfoBean } from '../bean/SpellGroupInfoBean';
import { GroupContextContext } from './GroupContextContext';
import { GroupJoinItem } from './GroupJoinItem';

const row: OpenGroup = {
  group_id: 6,
  spell_id: 3,
  group_leader_avatar: '',
  group_leader_nickname: '郑可欣',
  left_num: 1,
  end_time: 1,
  is_join_spell_item: 0,
};
const course = { id: 8, type: 2 };

/**
 * Pushes are recorded and open nothing. The tests compare the whole list of calls, so it has to be
 * empty when each one starts.
 */
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
let answers: Answers;

beforeEach(() => {
  globalStore.accountStore.setLoginStatus(true);
  // The path holds spell_id 3 and group_id 6 from the row above, so the two have to change
  // together.
  answers = { 'api/app/checkSpell/3/6': { data: true } };
  // The object itself is handed over, and the test of the standing order counts on an entry
  // changed later being used.
  answerRequests(answers);
});

async function join(product?: typeof course, offer: object = {}, group: Partial<OpenGroup> = {}) {
  const spellGroupData = mapRecord(SpellGroupInfoBean, { id: 3, goods_id: 4, ...offer });
  const page = (
    <GroupContextContext value={{ spellGroupData, isShowGroup: true, product }}>
      <GroupJoinItem isShowGroup data={{ ...row, ...group }} />
    </GroupContextContext>
  );
  await openPage('courseDetail', { id: 8 }, { courseDetail: page, home: <Text>首页</Text> });
  await fireEvent.press(screen.getByText('我要参团'));
}

// Without a product the id is the offer's goods_id 4. In the last case is_join_spell is 1 and the
// own group still opens, because the choice box is for courses only.
test.each<[string, unknown[], ...Parameters<typeof join>]>([
  ['of a course', ['payConfirm', { ...course, spell_id: 3, group_id: 6 }], course],
  ['of goods', ['payConfirm', { id: 4, type: 12, spell_id: 3, group_id: 6 }]],
  ['of goods that is the own', ['groupDetail', { group_id: 6 }], undefined, {}, { is_join_spell_item: 1 }],
  [
    'of a class that is the own',
    ['groupDetail', { group_id: 6 }],
    { id: 2, type: 19 },
    { is_join_spell: 1 },
    { is_join_spell_item: 1 },
  ],
])('joins a group %s', async (_, opened, ...pressed) => {
  await join(...pressed);
  expect(push.mock.calls).toEqual([opened]);
});

// The press is on group 6, but the offer names group 9 as the user's own, and that one must open.
test('who is in a group of the course has to choose', async () => {
  await join(course, { is_join_spell: 1, group_id: 9 });
  expect(screen.getByText('您已参加了拼团活动不能同时参加多个团')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('查看我的团'));
  expect(push.mock.calls).toEqual([['groupDetail', { group_id: 9 }]]);
});

test.each([
  ['leads there after a moment', false, [['orderDetail', { order_id: 7, order_type: 5 }]]],
  ['leads nobody there who has left the page', true, []],
])('an order that stands in the way %s', async (_, hasLeft, opened) => {
  // The msg is JSON in itself and holds both the text to show and the id of the order.
  answers['api/app/checkSpell/3/6'] = { code: 203, msg: JSON.stringify({ msg: '请先付款', data: { order_id: 7 } }) };
  // Faked before the press, so that the wait it starts runs on this clock and a second passes at
  // once.
  jest.useFakeTimers();
  await join(course);
  expect(screen.getByText('请先付款')).toBeOnTheScreen();
  // Leaves before the wait is over; replace is not the spied push, so leaving adds no call to the
  // list.
  if (hasLeft) await act(async () => globalRouter.replace('home'));
  await act(async () => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  expect(push.mock.calls).toEqual(opened);
});
