/*
 * Checks what a press on a lesson leads to: a toast with the reason, a start of the player, or
 * nothing. The press helper builds the beans from a few fields and hands them to the real
 * pressLesson, while the player, the toast and the limit request are spied on. The tables list
 * refusals first and then plays, and the single tests cover the silent case and the limit set by
 * the school.
 */
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { mapRecord } from '@common/helper/load/mapRecord';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { StudyApi } from '@feature/study/api/StudyApi';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { PeriodBean } from '../bean/outlineBeans';
import { pressLesson } from './pressLesson';

/**
 * All cases share these spies, and the exact call lists below hold only while each test starts
 * with none recorded.
 */
const play = jest.spyOn(PlayerHelper, 'play').mockImplementation();
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const playLimit = jest.spyOn(StudyApi, 'playLimit');

beforeEach(() => {
  playLimit.mockResolvedValue({});
});

/**
 * Bought and joined, so the user rules let this course through unless a case brings its own.
 */
const owned = { id: 5, is_buy: 1, is_join_study: 1 };
const press = (lesson: object, course: object = owned, room: '' | 'big' = '', group = {}) =>
  pressLesson({
    lesson: mapRecord(PeriodBean, lesson),
    course: mapRecord(CourseDetailInfo, course),
    group: mapRecord(SpellGroupInfoBean, group),
    room,
  });

const film = { course_type: Type.VIDEO_CLASS };
const twoTeachers = { course_type: Type.DOUBLE_TEACHER_CLASS };
const mixed = { course_type: Type.MULTIPLE_CLASS };

// The rows follow the order of the rules. The fourth has is_buy but still gets the group's reason,
// because that rule is asked before the one about joining.
test.each<[string, ...Parameters<typeof press>]>([
  ['此课程不可以播放', { course_type: Type.FACE_CLASS }],
  ['直播已结束', { course_type: Type.BIG_CLASS, play_type: 3 }],
  ['直播已结束', { ...mixed, periods_type: Type.BIG_CLASS, play_type: 5 }],
  ['未成团不能观看', film, { is_buy: 1 }, '', { is_join_spell: 1, group_status: 2 }],
  ['请购买课程后查看', film, {}, '', { is_join_spell: 1, group_status: 1 }],
  ['请先加入学习后查看', film, { is_buy: 1 }],
])('%s: %j of the course %j', async (reason, ...pressed) => {
  await press(...pressed);
  expect(showToast.mock.calls).toEqual([[reason]]);
  expect(play).not.toHaveBeenCalled();
});

// The third and fifth columns are the type and room the player must receive; 'small' is chosen by
// pressLesson, as that row passes no room.
test.each<[string, Type, string, ...Parameters<typeof press>]>([
  ['a trial, for everybody', Type.VIDEO_CLASS, '', { ...film, is_try_see: 1 }, {}],
  ['a film that was live once', Type.VIDEO_CLASS, '', { ...film, play_type: 3 }],
  ['a lesson on site with something to read', Type.FACE_CLASS, '', { ...mixed, periods_type: 7, play_type: 3 }],
  ['a running lesson with two teachers', Type.DOUBLE_TEACHER_CLASS, 'small', { ...twoTeachers, play_type: 2 }],
  ['its recording in the big room', Type.DOUBLE_TEACHER_CLASS, 'big', { ...twoTeachers, play_type: 4 }, owned, 'big'],
])('plays %s', async (_, course_type, room, ...pressed) => {
  await press(...pressed);
  expect(play).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ course_type }), room);
  expect(showToast).not.toHaveBeenCalled();
});

test('a recording of two rooms waits for the choice of one', async () => {
  await press({ ...twoTeachers, play_type: 4 });
  // Here min_play_type is 4 though play_type is 3, and the press must stay just as silent.
  await press({ ...twoTeachers, play_type: 3, min_class: 1, min_play_type: 4 });
  for (const outcome of [play, showToast, playLimit]) expect(outcome).not.toHaveBeenCalled();
});

test('the school can keep a student from playing, also trials', async () => {
  // The limit is asked before the user rules, so is_try_see does not help.
  playLimit.mockResolvedValue({ limit: true });
  await press({ ...film, is_try_see: 1 });
  expect(showToast).toHaveBeenCalledWith('您已被限制访问，请联系管理员');
  expect(play).not.toHaveBeenCalled();
});
