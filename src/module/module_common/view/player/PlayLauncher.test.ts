/*
 * Runs the launcher against a faked server, router, clock and host, and checks what is sent and
 * what opens. Each test sets the answers, taps through PlayerHelper or PlayLauncher, waits for the
 * promises to settle, then looks at the requests, the host calls or the pushed routes. The fakes
 * share variables of this module, which are set afresh before each test, except for the clock,
 * which just moves on.
 */
import { hostingApp } from '@common/host/hostingApp';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { settings } from '@common/settings';
import * as device from '@common/style/device';
import { Toast } from '@common/ui';
import type { Lesson, LessonCourse, RoomSize } from './Lesson';
import { PlayerHelper } from './PlayerHelper';
import { PlayLauncher } from './PlayLauncher';

const pushed = jest.spyOn(globalRouter, 'push').mockImplementation();
/**
 * Read at every call of the mocked route, so a test leaves the page by assigning another name.
 */
let page = 'list';
jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: page, name: page }));
const isWeb = jest.spyOn(device, 'isWeb');

settings.SERVER_URL = 'http://school.example';

const lines: string[] = [];
// Kept as JSON, so that a token deep inside a logged object is found too.
for (const method of ['log', 'warn', 'error'] as const) {
  jest.spyOn(console, method).mockImplementation((...values) => void lines.push(JSON.stringify(values)));
}

const room = {
  token_info: [{ video_id: 5, token: 'PLAY-TOKEN', type: 1, sub_type: 'zhibo', user_number: 1 }],
  room_info: [{ room_id: 9, user_number: 2, user_name: '小林同学', sign: 'ROOM-SIGN' }],
  user_info: { user_name: '小林', user_number: 42 },
  double_speed_play: 1,
  enable_live_sell: 0,
  course_id: 7,
  course_type: 2,
  live_type: 1,
};
/**
 * Here token_info is a single object, while the other rooms have a list: the launcher has to take
 * both. Type 2 is what it treats as a video.
 */
const video = { ...room, token_info: { ...room.token_info[0], type: 2, sub_type: 'huifang' } };
const playback = { ...room, token_info: [{ ...room.token_info[0], sub_type: 'huifang' }] };

/** What the school answers, by the end of the path; without an answer it refuses. */
let answers: Record<string, unknown>;
let sent: { path: string; body?: any }[];
let calls: ReturnType<typeof recordHostCalls>;
let now = 0;
// The clock stands still unless a test moves it, which makes the gap between two taps exact.
jest.spyOn(Date, 'now').mockImplementation(() => now);

/**
 * Timers still run on real time, so these 20 ms let the chain of faked answers and their handlers
 * finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  // The time of the last tap outlives a test. Without this jump the first tap of the next one
  // would count as a double tap and send nothing.
  now += 10_000;
  // Emptied in place, because the console mocks keep adding to this same array.
  Object.assign(lines, { length: 0 });
  page = 'list';
  answers = { appStudentRoomCode: room };
  sent = [];
  calls = recordHostCalls();
  isWeb.mockReturnValue(false);
  globalStore.configStore.configs = { other_setting: { app_download_on: 1 } };
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // Cuts off everything up to and including 'api/app/', which is 8 characters long, so paths
    // compare without the server's address.
    const path = url.slice(url.indexOf('api/app/') + 8);
    sent.push({ path, body: init.body && JSON.parse(String(init.body)) });
    const [, data] = Object.entries(answers).find(([part]) => path.startsWith(part)) ?? [];
    // An answer of undefined is a refusal with code 203, but null is a success without data. The
    // tests of refused and empty answers depend on this difference.
    return new Response(JSON.stringify({ code: data === undefined ? 203 : 200, msg: '', data }));
  }) as typeof fetch;
});

describe('on phones', () => {
  // Leaves out host calls other than those of the live module, and keeps the method's name in
  // front of its arguments.
  const opened = () =>
    calls.flatMap(([method, ...values]) => (method.startsWith('liveModule') ? [[method, ...values]] : []));

  test.each<[string, object, string]>([
    ['a live lesson', room, 'playOTOLive'],
    ['a sale', { ...room, enable_live_sell: 1 }, 'playZorvSellLive'],
    ['no sale without the field', { ...room, enable_live_sell: null }, 'playOTOLive'],
    ['a recording of a live lesson', playback, 'playBackRoom'],
    ['a room without a token', { ...room, token_info: [] }, 'playBackRoom'],
    ['a video', video, 'playFullScreenVideo'],
  ])('%s', async (_, answer, method) => {
    // Replaces the answer before the tap, since the faked server looks it up as soon as the
    // request goes out.
    answers.appStudentRoomCode = answer;
    PlayerHelper.play({ id: 71, course_type: 2 }, { course_type: 2 });
    await settle();
    expect(opened()).toEqual([[`liveModule.${method}`, expect.anything(), expect.any(Function)]]);
  });

  test('a room that the school does not open is told to the user', async () => {
    const toast = jest.spyOn(Toast, 'info').mockImplementation();
    // With no answers at all the room request gets code 203, which has to end in one toast and no
    // player.
    answers = {};
    PlayerHelper.play({ id: 71, course_type: 2 }, { course_type: 2 });
    await settle();
    expect(toast).toHaveBeenCalledTimes(1);
    expect(opened()).toEqual([]);
  });

  test('the player gets one record, and the console none of it', async () => {
    PlayerHelper.play({ id: 71, course_type: 2 }, { course_type: 2 });
    await settle();
    const { token_info, room_info, user_info, ...rest } = room;
    // Later spreads win, so the name is that of room_info. The number must be the 42 of user_info
    // as a string, neither the token's 1 nor the room's 2.
    const expected = { ...token_info[0], ...room_info[0], ...rest, enable_live_sell: 0, user_number: '42' };
    expect(opened()[0][1]).toEqual({ ...expected, chapter_id: '71', periods_id: '' });
    expect(lines.join()).not.toMatch(/PLAY-TOKEN|ROOM-SIGN/);
  });

  test.each<[string, Partial<Lesson>, RoomSize, string, object | undefined]>([
    ['one-to-one', { course_type: 1, course_basis_id: 3, course_id: 4 }, '', 'oto/getLiveRoomCode/3/1', undefined],
    ['one-to-one by its course', { course_type: 1, course_id: 4 }, '', 'oto/getLiveRoomCode/4/1', undefined],
    ['open class', { course_type: 4, periods_id: 8 }, '', 'appStudentRoomCode', { chapter_id: '', periods_id: '8' }],
    ['open class by its id', { course_type: 4 }, '', 'appStudentRoomCode', { chapter_id: '', periods_id: '71' }],
    ['any other', { course_type: 16 }, 'big', 'appStudentRoomCode', { chapter_id: '71', periods_id: '', type: 1 }],
    ['small room', { course_type: 16 }, 'small', 'appStudentRoomCode', { type: 2, arrange_id: '', meeting_id: 0 }],
  ])('asks for the room: %s', (_, lesson, size, path, body) => {
    PlayerHelper.play({ id: 71, ...lesson }, { course_type: 2 }, size);
    // There is no waiting here, so the request must have gone out before play returns. Matching
    // the list also fixes its length at one request, while a body may hold more fields than those
    // named.
    expect(sent).toMatchObject([{ path, body }]);
  });

  test.each([
    ['huifang', 'playBackRoom'],
    ['zhibo', 'playOTOLive'],
  ])('a one-to-one lesson that is %s', async (sub_type, method) => {
    // One-to-one rooms come from another path and have the token and sub_type at the top level,
    // not inside token_info.
    answers['oto/'] = { token: 'PLAY-TOKEN', sub_type };
    PlayLauncher.playOTOLiveMedia('3');
    await settle();
    expect(opened()).toEqual([[`liveModule.${method}`, expect.anything(), expect.any(Function)]]);
    expect(lines.join()).not.toContain('PLAY-TOKEN');
  });

  test.each([
    ['where the student stopped', 95, 95],
    ['the beginning when that is unknown', '', 0],
    ['the beginning when the school does not say', undefined, 0],
  ])('a page that plays videos itself starts at %s', async (_, time, progressTime) => {
    // A time of undefined makes the faked server refuse that path, so the last row also shows that
    // a failed lookup starts the video at 0.
    answers = { appStudentRoomCode: video, 'video/time/71': time };
    const onVideoReady = jest.fn();
    PlayerHelper.play({ id: 71, course_type: 5 }, { course_type: 5 }, '', onVideoReady);
    await settle();
    expect(onVideoReady).toHaveBeenCalledWith(expect.objectContaining({ video_id: 5, progressTime }));
    // The page took the video over, so the full-screen player must stay shut.
    expect(opened()).toEqual([]);
  });

  const watched = { course_basis_id: 1, course_periods_id: 2, total_time: 3, current_time: 4, last_time: 5 };
  test.each([
    ['a playback', playback, watched, [watched]],
    ['an unwatched playback', playback, {}, []],
    ['a live lesson', room, watched, []],
  ])('closing %s', async (_, answer, time, reports) => {
    answers = { appStudentRoomCode: answer, 'course/playBack': true };
    PlayLauncher.playNormalVideoORLive('71');
    await settle();
    // The third entry is the callback that the host was given. Calling it plays the part of the
    // user closing the room with this watch time.
    (opened()[0][2] as any)('', time);
    await settle();
    // The first request asked for the room and is skipped. What remains are the reports: one for a
    // watched playback, none for an empty watch time or a live lesson.
    expect(sent.slice(1).map(({ body }) => body)).toEqual(reports);
  });

  test.each<[string, unknown, string?]>([
    ['is refused', undefined],
    ['is empty', null],
    ['comes after the user left the page', room, 'other'],
  ])('nothing opens when the answer %s', async (_, answer, nextPage = 'list') => {
    answers.appStudentRoomCode = answer;
    PlayLauncher.playNormalVideoORLive('71');
    // Changed after the tap but before the answer arrives, so the launcher has noted 'list' and
    // finds 'other' in the last row.
    page = nextPage;
    await settle();
    expect(opened()).toEqual([]);
  });

  test('of two taps that are answered late, the later one counts', async () => {
    PlayLauncher.playNormalVideoORLive('71');
    // Three seconds are more than the double-tap limit, so both requests go out and both answers
    // come, yet only chapter 72 may open.
    now += 3000;
    PlayLauncher.playNormalVideoORLive('72');
    await settle();
    expect(opened()).toEqual([[expect.anything(), expect.objectContaining({ chapter_id: '72' }), expect.anything()]]);
  });
});

describe('in a browser', () => {
  // Runs after the outer setup and overrides it. The empty room is enough, as webPlay needs a
  // success but reads nothing from the answer.
  beforeEach(() => {
    isWeb.mockReturnValue(true);
    answers = { getPcRoomCode: {} };
  });

  const live = { id: 71, period_id: 6, play_type: 2, live_status: 1 };
  type Opened = [route: string, params: object];
  const toApp = (arrange_id: number | ''): Opened => ['playMiddle', { chapter_id: 71, period_id: 6, arrange_id }];
  // The given params come last and win: an open class replaces chapter 71 by 0 and keeps period 6.
  const toRoom = (params: object): Opened => ['livePlay', { course_id: 7, chapter_id: 71, period_id: 6, ...params }];

  test.each<[string, Partial<Lesson>, LessonCourse, RoomSize, Opened | undefined]>([
    ['picture', {}, { course_type: 10 }, '', ['studyPictureCourse', { chapter_id: 71, content: '' }]],
    [
      'on site',
      { content: '教室 3' },
      { course_type: 7 },
      '',
      ['studyPictureCourse', { chapter_id: 71, content: '教室 3' }],
    ],
    ['on site without a text', {}, { course_type: 7 }, '', undefined],
    [
      'video',
      { periods_title: '函数' },
      { course_type: 5, id: 7 },
      '',
      ['video', { chapter_id: 71, course_id: 7, title: '函数' }],
    ],
    ['audio', {}, { course_type: 8, course_id: 7, id: 1 }, '', ['video', { chapter_id: 71, course_id: 7 }]],
    ['one-to-one', {}, { course_type: 1, id: 7 }, '', ['playMiddle', { course_id: 7 }]],
    ['big class', {}, { course_type: 2, id: 7 }, '', toRoom({ type: 1 })],
    ['open class', { period_id: 0, periods_id: 6 }, { course_type: 4, id: 7 }, '', toRoom({ chapter_id: 0, type: 1 })],
    ['small class', {}, { course_type: 3, id: 7 }, '', toApp('')],
    ['small class, its state unknown', { play_type: undefined }, { course_type: 3, id: 7 }, '', toApp('')],
    ['small class that is over', { play_type: 4 }, { course_type: 3, id: 7 }, '', toRoom({ type: 2 })],
    ['hall', {}, { course_type: 16, id: 7 }, 'big', toRoom({ type: 1 })],
    ['group', {}, { course_type: 16, id: 7 }, '', toRoom({ type: 2 })],
    ['appointment', { type: 2, arrange_id: 8 }, { course_type: 17, id: 7 }, '', toApp(8)],
    ['class by appointment', { type: 3 }, { course_type: 17, id: 7 }, '', toRoom({ type: 3, arrange_id: 71 })],
    ['meeting', {}, { course_type: 0, id: 7 }, '', toRoom({ course_id: 0, chapter_id: 0, type: 5, meeting_id: 71 })],
  ])('%s', async (_, lesson, course, size, opened) => {
    PlayerHelper.play({ ...live, ...lesson }, course, size);
    await settle();
    // Compares the whole list of pushes, so a second page would fail the test, as would any page
    // for a lesson without a text.
    expect(pushed.mock.calls).toEqual(opened ? [opened] : []);
  });

  test('no page opens when the school refuses, or offers no app', async () => {
    answers = {};
    PlayLauncher.webPlay({ course_id: 7, course_type: 2 });
    await settle();
    expect(pushed).not.toHaveBeenCalled();

    // Exactly two seconds on, the next tap counts again.
    now += 2000;
    answers = { getPcRoomCode: {} };
    // Without the app setting even a small class under way, which would otherwise go to
    // playMiddle, opens in the browser.
    globalStore.configStore.configs = {};
    PlayLauncher.webPlay({ course_id: 7, course_type: 3, play_type: 2 });
    await settle();
    expect(pushed.mock.lastCall?.[0]).toBe('livePlay');
  });

  test('on a page inside the phone app, that opens the room', async () => {
    const post = jest.spyOn(hostingApp, 'post').mockImplementation();
    hostingApp.isApp = 1;
    PlayLauncher.webPlay({ course_id: 7, course_type: 2 });
    await settle();
    // Set back before the expectations, so that a failing one can't leave later tests inside the
    // app.
    hostingApp.isApp = -1;
    expect(post).toHaveBeenCalledWith('livePlay', { course_id: 7, chapter_id: 0, period_id: 0 });
    expect(pushed).not.toHaveBeenCalled();
  });
});

test('taps that follow each other within two seconds open one room', () => {
  // The waits add up: the taps fall at 0, 300, 1800 and 3800 ms after the start. The second and
  // third are dropped, and the fourth comes 2000 ms after the third and sends the second request.
  const taps = [0, 300, 1500, 2000].map((wait) => {
    now += wait;
    PlayLauncher.playNormalVideoORLive('71');
    return sent.length;
  });
  expect(taps).toEqual([1, 1, 1, 2]);
});

// For course type 16, play_type 4 is enough, and so is min_play_type 4 with min_class 1, but not
// with min_class 2. Other course types and no lesson at all give false.
test.each([
  [{ course_type: 16, play_type: 4 }, true],
  [{ course_type: 16, min_class: 1, min_play_type: 4 }, true],
  [{ course_type: 16, min_class: 2, min_play_type: 4 }, false],
  [{ course_type: 2, play_type: 4 }, false],
  [undefined, false],
])('a room must be chosen to watch %j again: %s', (lesson, expected) => {
  expect(PlayerHelper.showPlaybackAboutShuangshi(lesson)).toBe(expected);
});
