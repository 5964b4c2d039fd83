/*
 * Runs a real StudyDetailStore and its LessonPlayback against answered requests, recorded host
 * calls and, where timing counts, a fake clock. Each test loads the course first, because a press
 * finds its lesson in the loaded chapters. The tests then check which recording ends up in `film`
 * when presses overlap, when answers come late and when none comes at all.
 */
import { CommonApi } from '@common/api/CommonApi';
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { PlayTyepEnum } from '@common/enum/PlayEnums';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { saveWatched } from '@common/view/player/unsentStudy';
import type { VideoCommands } from '@common/view/player/VideoCommands';
import { reaction } from 'mobx';
import { StudyDetailStore } from './StudyDetailStore';

const course = { course_id: 5, course_type: Type.VIDEO_CLASS, section_num: 3, is_buy_order: 1, valid_status: 1 };
const periods = [1, 2, 3].map((id) => ({ id, video_id: 10 * id, course_type: Type.VIDEO_CLASS }));
const film = { token_info: { type: 2 }, user_info: {} };

const AWAY = 0;
let page = '';
// Reads `page` anew at each call, so a test leaves the page in the middle of an attempt just by
// changing that variable.
jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: page, name: page }));

// Lesson 1 is pressed at second 0 in each row; `presses` follow, and `begun` lists the lessons
// that reached the player, in order. In the second row lesson 2 is still waiting for its turn when
// lesson 3 is pressed, so its attempt is no longer the latest and ends without a film.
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
  // Half a second passes before a room answers. A press at 0.2 therefore comes before the answer
  // for lesson 1, which would arrive at 0.5 and has to be dropped.
  const answer = () => new Promise((resolve) => setTimeout(resolve, 500, film));
  jest.spyOn(CommonApi, 'getAppStudentRoomCode').mockImplementation(answer as never);
  const store = new StudyDetailStore({ course_id: 5 });
  const { playback } = store;
  await store.requestStudyDetailDatas();
  const films: number[] = [];
  // Each start puts a new object into `film`, so loading the same lesson twice would give [1, 1]
  // and fail the rows in which it should simply go on.
  reaction(
    () => playback.film,
    (shown) => films.push(shown?.lesson.id ?? 0),
  );

  const start = Date.now();
  // Seconds count from `start`, not from the press before: going from 1 to 1.2 moves the clock by
  // 200 ms.
  const goTo = (second: number) => jest.advanceTimersByTimeAsync(start + second * 1000 - Date.now());
  for (const [second, lesson] of [[0, 1], ...presses]) {
    await goTo(second);
    // The press is not awaited, since its answer needs the clock that this loop moves on.
    if (lesson === AWAY) page = 'other';
    else playback.press(store.studyListData[0].child[lesson - 1]);
  }
  // Leaves time for the last press to wait its turn and then for its half second of answering.
  await goTo(2.6);
  expect(films).toEqual(begun);
});

test('a live lesson whose room comes too late does not close the recording that was pressed after it', async () => {
  jest.useFakeTimers();
  jest.advanceTimersByTime(10_000);
  page = 'lessons';
  recordHostCalls();
  // In a course of several kinds the lesson's own type stands in `periods_type`. Lesson 1 becomes
  // a live one and lesson 2 a recording.
  const mixed = [Type.SMALL_CLASS, Type.VIDEO_CLASS].map((periods_type, index) => ({
    ...periods[index],
    course_type: Type.MULTIPLE_CLASS,
    periods_type,
    play_type: 2,
  }));
  answerRequests({
    'api/app/myStudy/course/5': { data: { course: { ...course, course_type: Type.MULTIPLE_CLASS }, periods: mixed } },
    '*': {},
  });
  // The live room answers after 3 seconds, the recording after a tenth of one, so the earlier
  // press finishes last.
  const answer = (id: string) => new Promise((resolve) => setTimeout(resolve, id === '1' ? 3000 : 100, film));
  jest.spyOn(CommonApi, 'getAppStudentRoomCode').mockImplementation(answer as never);
  const store = new StudyDetailStore({ course_id: 5 });
  await store.requestStudyDetailDatas();
  const [live, recording] = store.studyListData[0].child;
  store.playback.press(live);
  await jest.advanceTimersByTimeAsync(500);
  store.playback.press(recording);
  await jest.advanceTimersByTimeAsync(5000);
  // When the live attempt ends it is no longer the latest. Were it still to call
  // `setShowPlay(false)`, the player would close and `film` would be cleared.
  expect([store.playback.showPlay, store.playback.film?.lesson.id]).toEqual([true, 2]);
});

const limit = 'api/app/course/limit/visit/5';
const room = 'api/app/appStudentRoomCode';

// `answered` names the paths that still get a reply once the line is gone, `asked` the requests
// that the last press should send. Without a reply about the limit, the room is not even asked
// for.
test.each([
  ['the school is silent', [], [limit]],
  ['only the room is missing', [limit], [limit, room]],
])('when %s, a lesson plays from the phone, or the one before goes on', async (_, answered, asked) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(CommonApi, 'getAppStudentRoomCode').mockRestore();
  page = 'lessons';
  const host: Record<string, string> = {};
  recordHostCalls(host);
  const answers: Answers = {
    'api/app/myStudy/course/5': { data: { course, periods } },
    [room]: { data: film },
    '*': {},
  };
  const sent = answerRequests(answers);
  const store = new StudyDetailStore({ course_id: 5 });
  const { playback } = store;
  await store.requestStudyDetailDatas();
  const player = { pausePlay: jest.fn(), continuePlay: jest.fn() };
  playback.player = player as unknown as VideoCommands;
  // Empties `sent` first, so that it holds the requests of this press alone. The failure is turned
  // into a value, because the promise is awaited only after the clock has moved.
  const press = async (lesson: number) => {
    await jest.advanceTimersByTimeAsync(10_000);
    sent.length = 0;
    const attempt = playback.press(store.studyListData[0].child[lesson - 1]).catch((failure) => failure);
    await jest.advanceTimersByTimeAsync(20_000);
    return attempt;
  };
  await press(1);
  // Lesson 2 was left at 95, which is where it has to begin when it plays from the phone.
  saveWatched({ chapter_id: 2, time: 95, current_time: 5 });
  await jest.advanceTimersByTimeAsync(1000);
  // Changes the object in place, because the answering side was given this same one.
  for (const path of Object.keys(answers)) delete answers[path];
  for (const path of answered) answers[path] = {};

  // Lesson 3 is not on the phone, so the press fails and lesson 1, paused by that press, is told
  // once to continue.
  expect(await press(3)).toBeInstanceOf(NoAnswer);
  expect([playback.film?.lesson.id, player.continuePlay.mock.calls.length]).toEqual([1, 1]);

  // From here on the host reports the recording as downloaded, so the same lack of an answer leads
  // to the phone's copy instead of a failure.
  host.isValidateCompleteItemWithVideoId = '1';
  expect(await press(2)).toBeUndefined();
  expect(playback.film).toMatchObject({ lesson: { id: 2 }, video_id: 20, progressTime: 95 });
  expect(sent.map(({ path }) => path)).toEqual(asked);
});

// Only the course itself is answered, so the question about the limit already fails. A live type
// is not played in the page's player, which leaves the phone's own list as the way to its
// recording.
test('without a line the recording of a live lesson is found in the list of downloads', async () => {
  const calls = recordHostCalls({ isValidateCompleteItemWithVideoId: '1' });
  const live = { course_type: Type.BIG_CLASS, play_type: PlayTyepEnum.REPLAY };
  const data = { course: { ...course, ...live }, periods: [{ id: 1, video_id: 10, ...live }] };
  answerRequests({ 'api/app/myStudy/course/5': { data } });
  const store = new StudyDetailStore({ course_id: 5 });
  await store.requestStudyDetailDatas();
  await store.playback.press(store.studyListData[0].child[0]);
  expect(calls.at(-1)).toEqual(['AppActionModule.toPage', 'download/my_downloaded', {}]);
});
