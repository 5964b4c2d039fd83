/*
 * Checks which card `ShareWxHelper` hands to the host for a page. Requests are answered from a
 * table and the host's call is mocked; `visit` puts a route in front and runs `config`, and
 * `settle` gives the answers time to arrive before the calls are compared or counted.
 */
import * as host from '@common/host/NativeAction';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { ShareWxHelper } from './ShareWxHelper';

const shareWx = jest.spyOn(host.NativeAction, 'shareWx').mockImplementation();
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

/**
 * The number goes in under both names, since the group's page is read by `group_id` and the others
 * by `id`.
 */
function visit(name: string, id?: number) {
  jest.spyOn(globalRouter, 'getCurrentRoute').mockReturnValue({ key: name, name, params: { id, group_id: id } });
  ShareWxHelper.config();
}

const answers: Answers = {
  'api/app/courseInfo/basis_id=5': { data: { info: { title: '高等数学', cover_img: 'math.png' } } },
  'api/app/teacher/1': { data: { teacher: { real_name: '', teacher_name: '李老师', avatar: 'li.png' } } },
  'api/app/spell/group/detail/3': { data: { is_join_group: 1 } },
  'api/app/spell/group/detail/4': { data: { is_join_group: 0 } },
  'api/app/teacher/info/1': { data: { intro: '讲得清楚' } },
};
const course = ['高等数学', '我在这里发现了一门课程，快来看看吧~', 'math.png', ''];

test.each<[string, number | undefined, unknown[]]>([
  ['courseDetail', 5, [2, ...course]],
  ['teacherDetail', 1, [2, '李老师', '讲得清楚', 'li.png', '']],
  ['bookPage', undefined, [1, '', '', 'logo.png', '']],
  // Its members invite to a group.
  ['groupDetail', 3, [1, '', '', 'logo.png', 'group_detail?group_id=3&invite_uid=2&join_from=7&share_source=2']],
  ['groupDetail', 4, [1, '', '', 'logo.png', '']],
])('the card of %s', async (name, id, card) => {
  // Comes back in the group's link as `invite_uid=2`.
  globalStore.accountStore.user_id = 2;
  globalStore.configStore.configs = { system_webConfig: { mobile_logo: 'logo.png' } };
  answerRequests(answers);
  visit(name, id);
  await settle();
  // Values are compared by position, so the order of the card's fields counts: type, title,
  // description, picture, link.
  expect(shareWx.mock.calls.map(([bean]) => Object.values(bean))).toEqual([card]);
});

test('a late answer does not change the card of the next page, and paying changes none', async () => {
  answerRequests(answers);
  visit('courseDetail', 5);
  visit('home');
  await settle();
  visit('pay');
  await settle();
  // The one call is that of `home`: the course was left before its answer came, and `pay` sets no
  // card.
  expect(shareWx).toHaveBeenCalledTimes(1);
  // The table has no answer for course 6, and the card of `home` has to stay.
  visit('courseDetail', 6);
  await settle();
  expect(shareWx).toHaveBeenCalledTimes(1);
});
