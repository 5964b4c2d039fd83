import { CommonApi } from '@common/api/CommonApi';
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { answerRequests } from '@common/network/answerRequests';
import { reaction } from 'mobx';
import { StudyDetailStore } from './StudyDetailStore';

const course = { course_id: 5, course_type: Type.VIDEO_CLASS, section_num: 3, is_buy_order: 1, valid_status: 1 };
const periods = [1, 2, 3].map((id) => ({ id, course_type: Type.VIDEO_CLASS }));
const film = { token_info: { type: 2 }, user_info: {} };

const AWAY = 0;
let page = '';
jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: page, name: page }));

test.each<[title: string, presses: [second: number, lesson: number][], begun: number[]]>([
  ['another one begins as soon as it may', [[1, 2]], [1, 2]],
  [
    'only the last of several begins, however often it is pressed',
    [
      [1, 2],
      [1.2, 3],
      [1.8, 3],
    ],
    [1, 3],
  ],
  ['the same one goes on', [[1, 1]], [1]],
  [
    'the same one goes on although another one was to follow',
    [
      [1, 2],
      [1.5, 1],
    ],
    [1],
  ],
  ['nothing of the first one is shown that comes too late', [[0.2, 2]], [2]],
  [
    'none begins on another page',
    [
      [1, 2],
      [1.5, AWAY],
    ],
    [1],
  ],
])('after a press on a lesson %s', async (_, presses, begun) => {
  jest.useFakeTimers();
  jest.advanceTimersByTime(10_000);
  page = 'lessons';
  recordHostCalls();
  answerRequests({ 'api/app/myStudy/course/5': { data: { course, periods } }, '*': {} });
  const answer = () => new Promise((resolve) => setTimeout(resolve, 500, film));
  jest.spyOn(CommonApi, 'getAppStudentRoomCode').mockImplementation(answer as never);
  const store = new StudyDetailStore({ course_id: 5 });
  const { playback } = store;
  await store.requestStudyDetailDatas();
  const films: number[] = [];
  reaction(
    () => playback.film,
    (shown) => films.push(shown?.lesson.id ?? 0),
  );

  const start = Date.now();
  const goTo = (second: number) => jest.advanceTimersByTimeAsync(start + second * 1000 - Date.now());
  for (const [second, lesson] of [[0, 1], ...presses]) {
    await goTo(second);
    if (lesson === AWAY) page = 'other';
    else playback.press(store.studyListData[0].child[lesson - 1]);
  }
  await goTo(2.6);
  expect(films).toEqual(begun);
});
