/*
 * Decides whether a pressed lesson may be played and then starts the player or shows the reason.
 * Rules about the lesson itself run first and need no request; then the server is asked for a
 * limit, and last come the rules about the user. The first matching rule decides, so the order
 * within each list matters.
 */
import { isDoubleTeacher, isFace } from '@common/enum/CourseType';
import { PlayTyepEnum } from '@common/enum/PlayEnums';
import { notePage } from '@common/helper/page/notePage';
import { decide, type Rules } from '@common/helper/value/decide';
import { isLessonOver, isRoomMissing, type LessonPress } from '@common/view/player/lessonRules';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import type { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { StudyApi } from '@feature/study/api/StudyApi';
import type { CourseDetailInfo } from '../bean/CourseDetailInfo';
import type { PeriodBean } from '../bean/outlineBeans';

interface Press extends LessonPress {
  lesson: PeriodBean;
  course: CourseDetailInfo;
  group: SpellGroupInfoBean;
}

/** Why a lesson cannot be played, whoever asks. An empty text says nothing. */
const closedRules: Rules<Press, string> = [
  [isRoomMissing, ''],
  [({ lesson }) => isFace(lesson.course_type), '此课程不可以播放'],
  [isLessonOver, '直播已结束'],
];

/** Why this user cannot play it. */
const userRules: Rules<Press, string | undefined> = [
  [({ lesson, course }) => lesson.is_try_see || (course.is_buy && course.is_join_study), undefined],
  [({ group }) => group.isJoinGroup() && !group.isGroupBuySuccess(), '未成团不能观看'],
  [({ course }) => !course.is_buy, '请购买课程后查看'],
  [() => true, '请先加入学习后查看'],
];

function play({ lesson, course, room }: Press) {
  // A lesson of a mixed course is played under its real type, so one on site can be played though
  // closedRules refuses a course_type that is itself on site.
  const course_type = lesson.realType();
  const isOver = lesson.play_type >= PlayTyepEnum.STOPPLAY;
  // While a lesson with two teachers still runs, the room passed in is ignored.
  const size = isDoubleTeacher(course_type) && !isOver ? 'small' : room;
  PlayerHelper.play(lesson, { ...course, course_type }, size);
}

/** Plays a lesson of a course's outline, or says why not. */
export async function pressLesson(press: Press) {
  const closed = decide(closedRules, press);
  // Compared with undefined because an empty reason must also end the press, only without a toast.
  if (closed !== undefined) return closed && showToast(closed);
  // Taken before the wait, so that a late answer neither plays nor shows a toast once isHere() is
  // false.
  const isHere = notePage();
  const { limit } = (await StudyApi.playLimit(press.course.id)) ?? {};
  if (!isHere()) return;
  if (limit) return showToast('您已被限制访问，请联系管理员');
  // The last rule matches everything, so undefined can only come from the first one and means that
  // playing is allowed.
  const refusal = decide(userRules, press);
  if (refusal) showToast(refusal);
  else play(press);
}
