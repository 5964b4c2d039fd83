/*
 * Runs the stores for answering, reviewing and books against a faked school, with fake timers and
 * a server time that the tests move by hand. `open` starts an `AnswerStore` on a run made of plain
 * functions; its saves go through `answerRequests`, which replies from `answers` and notes each
 * request in `sent`. A test makes saving fail by deleting the entry for `SAVE` or giving it a
 * `code`, and mends it with an empty object. `answerKeeper` is shared by all stores, so
 * `beforeEach` and `afterEach` keep the tests apart by student and login.
 */
import type { PickedFile } from '@common/bean/commonBeans';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { NoAnswer, Refusal } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { QuestionTypeKey as Kind, PracticeModeKeyENUM, PracticeType, SheetModalKey } from '../enum/practise';
import { answerKeeper } from './AnswerKeeper';
import { AnswerStore } from './AnswerStore';
import { BookStore } from './BookStore';
import { examReview } from './examReview';
import { ReviewStore } from './ReviewStore';
import type { AnswerRun } from './Run';

const SAVE = 'api/app/practice/storeQuestion';
/** What the school does not have yet of a run, by question. */
const unsent = (report_id: number, path = SAVE) =>
  answerKeeper
    .open({ path, report_id } as AnswerRun)
    .waiting.map(({ given: { record } }) => [record.question_id, record.user_answer]);
let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
let time: number;
let showToast: jest.SpyInstance;
const handIn = jest.fn(async () => undefined);
const saved = () => sent.filter(({ path }) => path === SAVE).map(({ body }) => [body.question_id, body.user_answer]);

/**
 * Question ids are 10 plus the `sort` on the card, so page 2 is question 12. Some tests below
 * count on that.
 */
const questions = [
  { question_id: 11, ques_type: Kind.SINGLECHOICE, right_answer: [{ id: 2 }] },
  { question_id: 12, ques_type: Kind.MULTIPLECHOICE, right_answer: [{ id: 1 }, { id: 2 }] },
  { question_id: 13, ques_type: Kind.FILLBLANK, right_answer: ['x'] },
];
/**
 * Status 3 is an unanswered question, so a fresh card has an `openCount` of 3.
 */
const card = (more: object = {}) => ({
  title: '练习',
  list: questions.map(({ question_id }, index) => ({ sort: index + 1, question_id, status: 3 })),
  ...more,
});

/**
 * `more` replaces members of the run, `asked` is laid over every question, and `cardMore` over the
 * card. A `ques_type` in `asked` therefore turns all three questions into that kind, and time
 * limits for a question go there too.
 */
async function open(more: Partial<AnswerRun> = {}, asked: object = {}, cardMore: object = {}) {
  const store = new AnswerStore({
    family: 'answer',
    type: PracticeType.RANDOM,
    report_id: 7,
    isContinue: false,
    path: SAVE,
    loadCard: async () => card(cardMore),
    loadQuestion: async (page) => ({ list: [{ ...questions[page - 1], ...asked }] }),
    loadAnalysis: async () => ({ ques_analysis: '因为' }),
    handIn,
    hasReport: async () => false,
    openReport: jest.fn(),
    ...more,
  });
  await store.start();
  return store;
}

/** The clock ticks at least once a minute, as it does in a hidden tab. */
async function pass(seconds: number) {
  // Server time and timers move at different speeds: `pass(250)` takes five steps of 60, 60, 60,
  // 60 and 10 seconds, but the timers advance by just five seconds. A retry that waits 15 seconds
  // may thus still be pending after minutes of server time.
  for (let left = seconds; left > 0; left -= 60) {
    time += Math.min(left, 60);
    await jest.advanceTimersByTimeAsync(1000);
  }
}

/**
 * One jump without ticks in between, as when the device sleeps. The store sees a single large gap,
 * where `pass` gives it many small ones.
 */
const sleep = (seconds: number) => {
  time += seconds;
  return jest.advanceTimersByTimeAsync(1000);
};

/** Whoever is asked agrees, and buys no membership. */
const confirmAtOnce = () =>
  jest.spyOn(globalThis, 'showConfirm').mockImplementation((({ confirmText, onConfirm }) => {
    // Other dialogs, such as the offer of a membership, have another text on their button and stay
    // unanswered.
    if (confirmText === '确定') onConfirm?.();
  }) as (...[options]: Parameters<typeof showConfirm>) => any);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0);
  time = 1000;
  jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec').mockImplementation(() => time);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(dialogs, 'showToast').mockImplementation();
  showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  // Each test has a student of its own, whose answers no other test sends or finds.
  globalStore.accountStore.user_id += 1;
  globalStore.accountStore.setLoginStatus(true);
  StorageHelper.clear();
  answers = { [SAVE]: {} };
  sent = answerRequests(answers);
});
// The order matters: the login ends first, then the pending timers run while they are still the
// fake ones, and real timers come back last.
afterEach(async () => {
  // A try that is still to come would keep the next test's answers from being sent again.
  globalStore.accountStore.setLoginStatus(false);
  await jest.runOnlyPendingTimersAsync();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The second tap comes while the first is still being sent and must change nothing. Question 12 is
// then ticked and unticked, which leaves it empty, so two of the three questions stay open.
test('a tap answers and goes on once; what was not touched is not sent', async () => {
  const store = await open();
  store.choose(2);
  store.choose(1);
  await jest.advanceTimersByTimeAsync(150);
  expect(store.entry.sort).toBe(2);
  expect(saved()).toEqual([[11, '2']]);
  await store.onNextQuestion();
  await store.onPrevQuestion();
  expect(saved()).toHaveLength(1);
  expect(store.card.openCount).toBe(2);
  store.toggle(1);
  store.toggle(1);
  expect(store.card.openCount).toBe(2);
});

test('an answer given without a connection stays with its question, and arrives later', async () => {
  delete answers[SAVE];
  const store = await open();
  await store.onNextQuestion();
  store.toggle(2);
  await store.onNextQuestion();
  expect([store.entry.sort, store.answer.ids]).toEqual([2, [2]]);
  const [kept] = Object.values((await StorageHelper.get('unsent_answers')) ?? {});
  expect(kept).toMatchObject({ record: { question_id: 12, user_answer: '2' } });
  store.dispose();

  // The card still says status 3 for all questions and `loadQuestion` brings no answer, so both
  // the count of 2 and the choice below can come only from what was kept on the device.
  const again = await open({ isContinue: true });
  expect(again.card.openCount).toBe(2);
  await again.jumpQuestion(again.card.entries[1]);
  expect(again.answer.ids).toEqual([2]);
  answers[SAVE] = {};
  // Nobody presses anything here: the kept answer has to go out by itself within this time.
  await jest.advanceTimersByTimeAsync(16_000);
  expect(unsent(7)).toEqual([]);
  again.dispose();
});

test.each([
  ['a membership is wanted', 203],
  ['the school is closed', 205],
])('an answer stays on the device while %s', async (_, code) => {
  jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  jest.spyOn(dialogs, 'showAlert').mockImplementation();
  answers[SAVE] = { code };
  // The code doubles as the `report_id`, so that each case has a run of its own in the shared
  // keeper.
  const store = await open({ report_id: code });
  store.choose(2);
  await jest.advanceTimersByTimeAsync(150);
  expect([store.entry.sort, unsent(code)]).toEqual([1, [[11, '2']]]);
  answers[SAVE] = {};
  // The same press that failed before now sends the kept answer first and then moves on.
  await store.onNextQuestion();
  expect([store.entry.sort, unsent(code)]).toEqual([2, []]);
  store.dispose();
});

test('a run does not open without a question', async () => {
  jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  await expect(open({ loadQuestion: () => Promise.reject(new Refusal(203, '')) })).rejects.toThrow(
    '免费答题次数已用完',
  );
});

// Both runs have report 1 and question 11 and differ in `path` alone, so an answer must be kept
// under its path as well. The first run goes on failing, and the second must still get through.
test.each([
  ['takes a membership', 203],
  ['gets no readable reply', 0],
])('an answer that %s holds up no other', async (_, code) => {
  jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  answers.limited = { code };
  delete answers[SAVE];
  // Another kind of run may have the same numbers.
  for (const path of ['limited', SAVE]) {
    const store = await open({ path, report_id: 1 });
    store.setAnswer({ ids: [1] });
    await store.onNextQuestion();
  }
  expect([unsent(1, 'limited'), unsent(1)]).toEqual([[[11, '1']], [[11, '1']]]);
  answers[SAVE] = {};
  await jest.advanceTimersByTimeAsync(16_000);
  expect([unsent(1, 'limited'), unsent(1)]).toEqual([[[11, '1']], []]);
});

// A refusal with 201 stops the automatic step after the tap, but not the student's own press. Page
// 2 comes back with an empty list, for which a placeholder question is shown that can be passed
// like any other.
test('neither a refused answer nor a deleted question holds the student', async () => {
  const store = await open({ loadQuestion: async (page) => ({ list: page === 2 ? [] : [questions[page - 1]] }) });
  answers[SAVE] = { code: 201 };
  store.choose(2);
  await jest.advanceTimersByTimeAsync(150);
  expect(store.entry.sort).toBe(1);
  await store.onNextQuestion();
  expect(store.question.ques_stem).toBe('这道题已经不存在了');
  await store.onNextQuestion();
  expect(store.entry.sort).toBe(3);
  store.dispose();
});

test('a late picture joins its own question, and whoever leaves loses nothing', async () => {
  const store = await open({}, { ques_type: Kind.BRIEFANSWER });
  // Taken while question 11 is open: the taker is bound to that question, so what it receives
  // after the move to question 12 is still saved under 11.
  const take = store.pictureTaker();
  store.setAnswer({ content: '好' });
  await store.onNextQuestion();
  take(['a.png']);
  store.setAnswer({ content: '二' });
  // Leaving sends what was typed last, which is why question 12 is saved without another step.
  store.dispose();
  await jest.advanceTimersByTimeAsync(10);
  const answer = (content: string, ...images: string[]) => JSON.stringify({ content, images });
  expect(saved()).toEqual([
    [11, answer('好')],
    [11, answer('好', 'a.png')],
    [12, answer('二')],
  ]);
});

test('what is confirmed while its picture is on the way brings that along', async () => {
  const store = await open({}, { ques_type: Kind.BRIEFANSWER }, { mode: PracticeModeKeyENUM.TEST });
  store.setAnswer({ content: '好' });
  const take = store.pictureTaker();
  const upload = store.pictures.uploadFor(store.entry);
  upload.props = {
    send: () => new Promise((done) => setTimeout(done, 1000, [])),
    onUploaded: () => take(['a.png']),
  };
  upload.start([{ uri: 'a' } as PickedFile]);
  // Not awaited, as the upload needs a second of fake time that passes only in the next line;
  // waiting here would hang. One save is expected, with the picture in it, not one before and one
  // after.
  store.confirm();
  await jest.advanceTimersByTimeAsync(1100);
  expect(saved()).toEqual([[11, JSON.stringify({ content: '好', images: ['a.png'] })]]);
  store.dispose();
});

test('nothing is handed in while an answer is missing, except when the time is up', async () => {
  confirmAtOnce();
  // 100 of the 600 seconds are already used, so 500 are left: the two passes of 250 end exactly at
  // the limit.
  const store = await open({}, { limit_time: 600, answer_time: 100 });
  await store.onNextQuestion();
  store.toggle(1);
  delete answers[SAVE];
  await store.submitNotice();
  expect(handIn).not.toHaveBeenCalled();
  const notice = { close: jest.fn() };
  const showAlert = jest.spyOn(globalThis, 'showAlert').mockReturnValue(notice as never);
  await pass(250);
  expect(showAlert).toHaveBeenCalledTimes(1);
  await pass(250);
  // The time is up, so this tap must no longer change the answer. The hand-in goes ahead although
  // saving still fails, and reports the full 600 seconds.
  store.toggle(2);
  expect(store.answer.ids).toEqual([1]);
  await jest.advanceTimersByTimeAsync(2500);
  expect(handIn).toHaveBeenCalledTimes(1);
  expect(handIn).toHaveBeenCalledWith(600);
  expect(store.isHandedIn).toBe(true);
});

// After 10 seconds of work come eight hours of sleep. A practice leaves them out and shows 600 -
// 10 = 590; an exam counts them and stops at its limit of 600. A homework shows the time spent,
// and is over once its `end_time` has passed.
test.each<[what: string, type: PracticeType, limit: number, shown: number, isOver: boolean, spent: number]>([
  ['leaves the time of a practice', PracticeType.RANDOM, 600, 590, false, 10],
  ['is no time at work', PracticeType.RANDOM, 0, 10, false, 10],
  ['takes the time of an exam', PracticeType.TEST, 600, 0, true, 600],
  ['is no time at a homework', PracticeType.HOMEWORK, 86_400, 10, false, 10],
  ['brings the end of a homework', PracticeType.HOMEWORK, 600, 10, true, 10],
])('a night between two questions %s', async (_, type, limit_time, shown, isOver, spent) => {
  // Every case gets an `end_time`, but it decides for a homework alone: the practice without a
  // limit has one equal to its start and is still not over.
  const store = await open({ type }, { limit_time }, { end_time: time + limit_time });
  await pass(10);
  await sleep(8 * 3600);
  expect([store.clock?.time, store.isOver, store.clock?.spent]).toEqual([shown, isOver, spent]);
  store.dispose();
});

// The number is how often `handIn` is called by the first press. A missing answer stops it before
// that call, so 0; a refusal comes from the call itself, so 1. The second press adds one in each
// case.
test.each<[string, () => void, number]>([
  ['waits for an answer that has not arrived', () => delete answers[SAVE], 0],
  ['does not count without a membership', () => handIn.mockRejectedValueOnce(new Refusal(203, '')), 1],
  ['does not count where it is refused', () => handIn.mockRejectedValueOnce(new Refusal(201, '稍后再试')), 1],
])('a hand-in %s, and goes through with the next press', async (_, hinder, tries) => {
  confirmAtOnce();
  const store = await open();
  store.toggle(2);
  hinder();
  await store.submitNotice();
  await jest.advanceTimersByTimeAsync(10);
  expect([handIn.mock.calls.length, store.isHandedIn]).toEqual([tries, false]);
  answers[SAVE] = {};
  await store.submitNotice();
  await jest.advanceTimersByTimeAsync(10);
  expect([handIn.mock.calls.length, store.isHandedIn]).toEqual([tries + 1, true]);
  expect(saved().at(-1)).toEqual([11, '2']);
});

test('what a student could not send never goes out under the login of another', async () => {
  const { accountStore } = globalStore;
  delete answers[SAVE];
  const store = await open();
  store.toggle(2);
  await store.onNextQuestion();
  answers[SAVE] = {};
  // Emptied in place, because this is the very array that goes on being filled with requests; a
  // new one would stay empty and prove nothing.
  sent.length = 0;
  accountStore.user_id += 1;
  // The page may still be open.
  await store.onPrevQuestion();
  await store.onNextQuestion();
  await jest.advanceTimersByTimeAsync(16_000);
  expect(saved()).toEqual([]);
  // With the first student back, the answer goes out almost at once, without the long wait for a
  // retry.
  accountStore.user_id -= 1;
  await jest.advanceTimersByTimeAsync(10);
  expect(saved()).toEqual([[11, '2']]);
});

describe('a homework', () => {
  const homework = (end_time: number) =>
    open({ type: PracticeType.HOMEWORK, isContinue: true, loadAnalysis: undefined }, {}, { end_time });

  test('warns before its end, and is handed in there with the open answer', async () => {
    const alert = jest.spyOn(globalThis, 'showAlert');
    // One second later exactly 1800 seconds are left, which is when the warning is due.
    const store = await homework(time + 1801);
    await pass(1);
    expect(alert).toHaveBeenCalledWith('距离作业提交截止时间只剩30分钟，请注意答题时间');
    store.setAnswer({ ids: [2] });
    handIn.mockRejectedValueOnce(new NoAnswer('', 'no line'));
    await pass(1800);
    await jest.advanceTimersByTimeAsync(100);
    expect(saved()).toContainEqual([11, '2']);
    // It says so only when the school has it.
    expect([store.isLocked, store.isHandedIn, showToast.mock.calls]).toEqual([true, false, []]);
    expect(store.notice).toBe('答题时间已到，网络恢复后会自动交卷');
    // The first hand-in got no answer. Until a retry succeeds the page stays locked with its
    // notice, and the toast about the hand-in waits as well.
    await jest.advanceTimersByTimeAsync(15_000);
    expect([store.notice, store.isHandedIn]).toEqual(['', true]);
    expect(showToast.mock.calls).toEqual([['作业截止提交时间已到，系统已为您自动提交作业']]);
    store.dispose();
  });

  test('that the student hands in at the last moment is not handed in again', async () => {
    const store = await homework(time + 60);
    confirmAtOnce();
    // The hand-in takes 1.5 seconds of timer time, while `pass(60)` moves the timers by one. The
    // deadline therefore falls while it is under way, and must neither start a second one nor show
    // the toast for an automatic hand-in.
    handIn.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 1500)));
    await store.submitNotice();
    await pass(60);
    await jest.advanceTimersByTimeAsync(1000);
    expect(handIn).toHaveBeenCalledTimes(1);
    expect([store.isHandedIn, showToast.mock.calls]).toEqual([true, []]);
    store.dispose();
  });

  test('that is over is left again', async () => {
    const goBack = jest.spyOn(globalRouter, 'goBack').mockImplementation();
    // The end equals the present time, and that already counts as over.
    const store = await homework(time);
    expect(showToast).toHaveBeenCalledWith('作业截止日期已过，即将返回');
    expect(store.isLocked).toBe(true);
    await jest.advanceTimersByTimeAsync(1500);
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});

// The type of the material and the `sort` of its child come as texts and must become numbers,
// since `examReview` compares both strictly. The child takes the place of its material and carries
// the stem along as `parent_ques_stem`.
test('a marked paper shows the questions about a material one by one', async () => {
  const asked = { question_type: Kind.SINGLECHOICE, ques_stem: '一' };
  answers['api/app/testDetail/report/3'] = {
    data: {
      question: [
        { ...asked, sort: 1 },
        { question_type: String(Kind.MATERIAL), ques_stem: '材料', children: [{ ...asked, sort: '2' }] },
      ],
      card_info: [1, 2].map((sort) => ({ sort, question_id: sort, status: 1 })),
      report_info: { test_name: '期末', test_status: 1 },
    },
  };
  const store = new ReviewStore(examReview(3));
  await store.start();
  await store.onNextQuestion();
  expect(store.question).toMatchObject({ ques_type: Kind.SINGLECHOICE, parent_ques_stem: '材料' });
  // The card and both questions come from one request, as the run keeps the paper it has loaded.
  expect(sent).toHaveLength(1);
});

test('in practice mode an answer is confirmed first, and then shows its analysis', async () => {
  // Plays the school's memory: `loadQuestion` reads it at each call, so once it is 1 the question
  // comes back as confirmed, with its answer.
  let is_confirm = 0;
  const store = await open(
    {
      loadQuestion: async (page) => ({
        list: [{ ...questions[page - 1], user_answer: is_confirm ? '2' : '', is_confirm }],
      }),
    },
    {},
    { mode: PracticeModeKeyENUM.TEST },
  );
  store.choose(2);
  is_confirm = 1;
  await jest.advanceTimersByTimeAsync(150);
  expect(sent.at(-1)?.body).toMatchObject({ question_id: 11, is_confirm: 1 });
  expect([store.entry.sort, store.showsAnalysis, store.question.ques_analysis]).toEqual([1, true, '因为']);
  await store.onNextQuestion();
  expect(store.entry.sort).toBe(2);
  store.dispose();
});

test('in practice mode an answer that was left can still be confirmed', async () => {
  // Gives back what was saved first for the question, or no answer if nothing was.
  const loadQuestion = async (page: number) => {
    const [, user_answer] = saved().find(([id]) => id === 10 + page) ?? [];
    return { list: [{ ...questions[page - 1], user_answer }] };
  };
  const store = await open({ loadQuestion }, {}, { mode: PracticeModeKeyENUM.TEST });
  await store.onNextQuestion();
  store.toggle(1);
  await store.onNextQuestion();
  await store.onPrevQuestion();
  // The answer has not changed since it was saved on leaving, yet it must be sent again, now with
  // `is_confirm` set to 1.
  await store.confirm();
  expect(sent.filter(({ path }) => path === SAVE).map(({ body }) => [body.user_answer, body.is_confirm])).toEqual([
    ['1', 0],
    ['1', 1],
  ]);
  store.dispose();
});

// The second part starts at question 2, so its introduction must appear on that step, after the
// first was closed.
test('a paper with parts introduces each when it begins', async () => {
  const entry = (sort: number) => ({ sort, question_id: 10 + sort, status: 3 });
  const list = [
    { name: '一', introduce: '单选', child: [entry(1)] },
    { name: '二', introduce: '多选', child: [entry(2), entry(3)] },
  ];
  const store = await open({}, {}, { list });
  expect([store.sheet, store.paperInfo.name]).toEqual([SheetModalKey.PAPAERINFO, '一']);
  store.setSheet(SheetModalKey.CLOSE);
  await store.onNextQuestion();
  expect([store.sheet, store.paperInfo.name]).toEqual([SheetModalKey.PAPAERINFO, '二']);
  store.dispose();
});

// Question 11 is answered wrongly with 1, and the later tap on 2 no longer counts. Question 12
// keeps its choice of 2 while the student looks elsewhere, and is right once 1 is added. It is
// counted when confirmed, not when left, which makes two counts in all.
test('a book judges at once, counts the answer, and lets go of what was right', async () => {
  // It takes its time, and holds up nothing.
  const removeQuestion = jest.fn(() => new Promise(() => undefined));
  const countAnswer = jest.fn(async () => null);
  const store = new BookStore({
    family: 'book',
    type: PracticeType.ERROR,
    // Each question sits in a part of its own, but without an `introduce`, and no introduction may
    // open: the sheet is still closed at the end.
    loadCard: async () => ({ list: card().list.map((entry) => ({ name: '一套试卷', child: [entry] })) }),
    loadQuestion: async (id) => questions.find(({ question_id }) => question_id === id),
    countAnswer,
    removeQuestion,
  });
  await store.start();
  await store.choose(1);
  await store.choose(2);
  expect([store.entry.status, store.showsAnalysis]).toEqual([2, true]);
  await store.onNextQuestion();
  store.toggle(2);
  await store.onPrevQuestion();
  await store.onNextQuestion();
  store.toggle(1);
  await store.confirm();
  expect(store.entry.status).toBe(1);
  expect(removeQuestion.mock.calls).toEqual([[12, true]]);
  expect(countAnswer).toHaveBeenCalledTimes(2);
  await store.onPrevQuestion();
  expect([store.answer.ids, store.sheet]).toEqual([[1], SheetModalKey.CLOSE]);
});
