import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { mapRecord } from '@common/helper/load/mapRecord';
import { decide } from '@common/helper/value/decide';
import { TimeManager } from '@common/network/TimeManager';
import type { RoomSize } from '@common/view/player/Lesson';
import { StudyCourseInfoBean } from '../bean/StudyCourseInfoBean';
import { StudyPeriodBean } from '../bean/StudyDetailBean';
import { studyTexts } from '../res/texts';
import { getLeaveBtnText, getLeaveText, showLeaveBtn, showLeaveView } from './classLeave';
import { playGate } from './playGate';
import { getNextPlayItem, StudyChapter } from './StudyChapter';
import { daysLeft } from './validity';

addTranslations(studyTexts);

const plays = undefined;
const nothing = {};
const over = { text: '直播已结束' };

test.each<[title: string, outcome: unknown, course: object, lesson?: object, room?: RoomSize]>([
  ['a recording', plays, { course_type: Type.VIDEO_CLASS }],
  ['no lesson yet', nothing, { course_type: Type.VIDEO_CLASS }, { id: 0 }],
  ['a live lesson under way', plays, { course_type: Type.BIG_CLASS }, { play_type: 2 }],
  ['one that was not recorded', over, { course_type: Type.BIG_CLASS }, { play_type: 5 }],
  ['two teachers, recorded', nothing, { course_type: Type.DOUBLE_TEACHER_CLASS }, { play_type: 4 }],
  ['two teachers, the big room', plays, { course_type: Type.DOUBLE_TEACHER_CLASS }, { play_type: 4 }, 'big'],
  ['a course on site', { text: '此课程不可以播放' }, { course_type: Type.FACE_CLASS, is_buy_order: 0 }],
  [
    'a lesson on site among others, when it is over',
    plays,
    { course_type: Type.MULTIPLE_CLASS },
    { periods_type: Type.FACE_CLASS, play_type: 3 },
  ],
  [
    'not bought, and expired as well',
    { text: '您暂未购买该课程，无法观看', next: 'home' },
    { course_type: Type.VIDEO_CLASS, is_buy_order: 0, valid_status: 2 },
  ],
  [
    'expired',
    { text: '该课程已过期，无法继续学习' },
    { course_type: Type.BIG_CLASS, valid_status: 2 },
    { play_type: 3 },
  ],
  ['off the shelf', { next: 'offShelf' }, { course_type: Type.VIDEO_CLASS, status: 2, is_go_to_study: 0 }],
  ['off the shelf, for its owners still there', plays, { course_type: Type.VIDEO_CLASS, status: 2, is_go_to_study: 1 }],
])('the gate for %s', (...row) => {
  const [, outcome, course, lesson, room = ''] = row;
  const press = {
    course: mapRecord(StudyCourseInfoBean, { is_buy_order: 1, ...course }),
    lesson: mapRecord(StudyPeriodBean, { id: 1, ...course, ...lesson }),
    room,
  };
  expect(decide(playGate, press)).toEqual(outcome);
});

const chapter = (title: string, ids: number[], isOpen = true) =>
  new StudyChapter(
    title,
    ids.map((id) => mapRecord(StudyPeriodBean, { id })),
    isOpen,
  );

test.each<[title: string, from: number, to: number | undefined, chapters: StudyChapter[]]>([
  ['the next lesson', 1, 2, [chapter('', [1, 2, 3])]],
  ['the first after the last', 3, 1, [chapter('', [1, 2, 3])]],
  ['the only lesson again', 1, 1, [chapter('', [1])]],
  ['the first where the last one is gone', 9, 1, [chapter('', [1, 2])]],
  ['the next chapter', 2, 3, [chapter('A', [1, 2]), chapter('B', [3])]],
  ['the first chapter after the last', 3, 1, [chapter('A', [1, 2]), chapter('B', [3])]],
  ['no lesson of a closed chapter', 2, undefined, [chapter('A', [1, 2]), chapter('B', [3], false)]],
  ['nothing without lessons', 2, undefined, []],
])('a recording is followed by %s', (_title, from, to, chapters) => {
  expect(getNextPlayItem(chapters, from)?.id).toBe(to);
});

test.each([
  ['2027-01-01', '(今天到期)'],
  ['2027-01-02', '(明天到期)'],
  ['2027-01-03', '(后天到期)'],
  ['2027-01-04', '(还有3天到期)'],
  ['2026-12-31', ''],
  ['长期有效', ''],
])('on the first of January a course that ends at %s says %j', (date, text) => {
  const noon = new Date(2027, 0, 1, 12).getTime() / 1000;
  jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec').mockReturnValue(noon);
  expect(Object.values(daysLeft(date) ?? {}).join('')).toBe(text);
});

test.each([
  [0, 1, 'hidden', ''],
  [1, 0, '', '去请假'],
  [2, 0, 'hidden', ''],
  [2, 1, '已请假，待审批', ''],
  [1, 2, '已请假', ''],
  [2, 3, '请假驳回', '重新请假'],
  [1, 4, '', ''],
])('with leave allowed %i and status %i a lesson says %j and offers %j', (allow, status, text, button) => {
  expect(showLeaveView(status, allow) ? getLeaveText(status) : 'hidden').toBe(text);
  expect(showLeaveView(status, allow) && showLeaveBtn(status) ? getLeaveBtnText(status) : '').toBe(button);
});
