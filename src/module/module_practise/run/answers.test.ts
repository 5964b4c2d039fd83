/*
 * Plays whole runs of an `AnswerStore` against a school made of a few variables, and compares what
 * that school has in the end with what the store shows and what is left on the device. `answer`
 * takes the place of `fetch`: it looks up in `fates` what is planned for a request, and changes
 * `had` and `submit_time` accordingly. A test plans the fates, then `walk` or the test itself
 * moves the store on fake time. The tests share these variables, so `beforeEach` sets them anew
 * before a store is opened.
 */
import type { PickedFile } from '@common/bean/commonBeans';
import { presentGround } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { NoAnswer } from '@common/network/failures';
import type { CampusBean } from '@common/school/CampusBean';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import type { QuestionBean } from '../bean/QuestionBean';
import { QuestionTypeKey as Kind, PracticeType } from '../enum/practise';
import { answerKeeper } from './AnswerKeeper';
import { AnswerStore } from './AnswerStore';
import { keyOf } from './KeptRun';
import { noAnswer } from './questionKinds';
import { answerRun } from './schoolRun';
import { changeUnsent } from './unsent';

/** What becomes of a request on its way: the school may also do as asked without a word, or refuse it. */
type Fate = 'taken' | 'slow' | 'silence' | 'lost' | 'refused' | 'limited' | 'cut' | 'expired' | 'blocked';

/**
 * The ids are also the places on the card, from 1: `had` is written by `question_id` and read by
 * `page`, which fits only while the two are the same.
 */
const QUESTIONS = [
  { question_id: 1, ques_type: Kind.MULTIPLECHOICE },
  { question_id: 2, ques_type: Kind.BRIEFANSWER },
];
const report_id = 100;
const LIMIT = 60;
/**
 * The async form lets promises settle between the timers; without that, what follows a reply would
 * not get its turn.
 */
const later = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** What the school has, by question, and when the run was handed in. */
let had: Record<number, string>;
let submit_time: number;
let limit_time: number;
/** Of the answers and of the hand-ins to come. */
let fates: Record<string, Fate[]>;
let isOnline: boolean;
let student = 0;
/**
 * What came to the school, in order, whatever became of it; a request without a line is not in
 * here.
 */
let sent: string[];

const refusals: { [Code in Fate]?: object } = {
  refused: { code: 201, msg: '系统繁忙，请稍后再试' },
  expired: { code: 202, msg: '请先登录' },
  limited: { code: 203, msg: '' },
};
const asked: Record<string, (body: any, page: number) => unknown> = {
  scantron: () => ({
    list: QUESTIONS.map(({ question_id }) => ({ sort: question_id, question_id, status: had[question_id] ? 2 : 3 })),
  }),
  question: (_, page) => ({ list: [{ ...QUESTIONS[page - 1], user_answer: had[page] ?? '', limit_time }] }),
  detail: () => ({ submit_time }),
  storeQuestion({ question_id, user_answer }) {
    had[question_id] = user_answer;
  },
  storeReport() {
    submit_time = 1;
  },
};

async function answer(address: unknown, { body }: RequestInit = {}) {
  const { pathname, searchParams } = new URL(String(address));
  const path = pathname.split('/')[4];
  if (!isOnline) throw new TypeError('Network request failed');
  sent.push(path);
  // A plan lasts for as many requests as it is long: with `['refused']` the first is refused and
  // the next is taken.
  const fate = fates[path]?.shift() ?? 'taken';
  if (fate === 'slow') await wait(1000);
  // Judged after the wait of a slow request, so one that set out in time may still come too late.
  // A run that is handed in refuses whatever was planned; only `detail` and `question` can still
  // be read.
  const isClosed = submit_time > 0 && !['detail', 'question'].includes(path);
  const refusal = isClosed ? { code: 201, msg: '这次练习已经交卷' } : refusals[fate];
  if (refusal) return Response.json(refusal);
  // Something on the way to the school does not like the text.
  if (fate === 'blocked') return new Response('<html>');
  // `asked` does its work here, before the reply goes astray: after 'silence' and 'lost' the
  // school has the answer and the app does not know it, while after 'cut' the school has nothing.
  const data = fate === 'cut' ? null : asked[path](body && JSON.parse(String(body)), Number(searchParams.get('page')));
  if (fate === 'silence') return new Promise<never>(() => undefined);
  if (fate === 'lost' || fate === 'cut') throw new TypeError('Network request failed');
  return Response.json({ code: 200, msg: '', data });
}

async function open(type = PracticeType.RANDOM) {
  const store = new AnswerStore(answerRun({ type, report_id }));
  await store.start();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Takes the chance out of the pauses of `Retries`: they are exactly 15, 30, 60 and 120 seconds.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  for (const way of ['log', 'warn'] as const) jest.spyOn(console, way).mockImplementation();
  jest.spyOn(dialogs, 'showToast').mockImplementation();
  jest.spyOn(globalThis, 'showToast').mockImplementation();
  jest.spyOn(globalStore.accountStore, 'goLogin').mockImplementation();
  // Each test has a student of its own, whose answers no other test sends or finds.
  student += 1;
  logIn();
  StorageHelper.clear();
  had = {};
  submit_time = 0;
  limit_time = 0;
  fates = {};
  isOnline = true;
  sent = [];
  globalThis.fetch = answer as typeof fetch;
});
afterEach(async () => {
  // A try that is still to come would keep the next test's answers from being sent again.
  globalStore.accountStore.setLoginStatus(false);
  // Still under fake time and with the mocks in place: what is due within a minute runs out here
  // and not in the next test.
  await later(60);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function logIn() {
  globalStore.accountStore.user_id = student;
  globalStore.accountStore.setLoginStatus(true);
}

const confirmAtOnce = () =>
  jest
    .spyOn(globalThis, 'showConfirm')
    .mockImplementation((({ onConfirm }: { onConfirm(): void }) => onConfirm()) as never);

/**
 * The words of a walk. A step that gives back a store has the walk go on with that one. `void`
 * hides the promise of a press from `walk`: awaited before a silent school it would not end, since
 * only later steps move the time.
 */
const steps: Record<string, (store: AnswerStore) => unknown> = {
  A: (store) => store.toggle(1),
  B: (store) => store.toggle(2),
  next: (store) => void store.onNextQuestion(),
  back: (store) => void store.onPrevQuestion(),
  // Longer than the shortest pause of `Retries`, 15 s, and shorter than the second, 30 s.
  wait: () => later(21),
  close: (store) => store.dispose(),
  async leave(store) {
    store.dispose();
    await later(1);
    return open();
  },
  /** Another start of the app: only what is on the device is left, here for a student of whom the app knows nothing. */
  async reload(store) {
    const left = JSON.stringify(await StorageHelper.get('unsent_answers'));
    // The stored text has the student between slashes: `/5/` becomes `/6/`, so the answers belong
    // to the student who logs in next. They are saved before `logIn`, to be there when the login
    // is noticed.
    StorageHelper.save('unsent_answers', JSON.parse(left.replaceAll(`/${student}/`, `/${student + 1}/`)));
    student += 1;
    logIn();
    store.dispose();
    return open();
  },
  slow() {
    fates.storeQuestion = ['slow'];
  },
  expire() {
    fates.storeQuestion = ['expired'];
  },
  refuse() {
    fates.storeQuestion = ['refused'];
  },
  offline() {
    isOnline = false;
  },
  online() {
    isOnline = true;
  },
  logIn,
  /** On another device the student chooses B, or hands the run in. */
  elsewhere() {
    had[1] = '2';
  },
  /** The school does not show yet what it has taken. */
  behind() {
    had[1] = '';
  },
  /** An older request comes through at last. */
  late() {
    had[1] = '1';
  },
  handInElsewhere() {
    submit_time = 1;
  },
  otherSchool() {
    globalStore.campusStore.currentSchool = { id: 2 } as CampusBean;
  },
  ownSchool() {
    globalStore.campusStore.currentSchool = undefined;
  },
  /** Whoever opens another run, or looks at another app, has the school asked again at once. */
  look: () => answerKeeper.sendUnsent(),
  handIn: (store) => void store.submitNotice(),
  end: () => later(LIMIT + 3),
};

async function walk(path: string, from?: AnswerStore) {
  let store = from ?? (await open());
  for (const step of path.split(' ')) {
    store = ((await steps[step](store)) as AnswerStore | undefined) ?? store;
    // Enough for a quick reply but not for a slow one, which takes 1 s: the next step finds that
    // request still on its way.
    await later(0.1);
  }
  return store;
}

// The last column is the school's answer to question 1; `undefined` tells that none has come, not
// that one was taken back. `A` and `B` toggle, so in `A look B look late offline A next online
// wait` the answers are 1, then 1 and 2, then 2 alone, and the 1 that comes late must not win.
test.each<[what: string, fates: Fate[], steps: string, had: string | undefined]>([
  ['is taken', [], 'A next', '1'],
  ['comes back to what it was', [], 'A A next', undefined],
  ['is refused', ['refused'], 'A next next', '1'],
  ['is refused twice', ['refused', 'refused'], 'A next next back', '1'],
  ['is refused when the student leaves', ['refused'], 'A leave next', '1'],
  ['is answered too late', ['silence'], 'A next wait next', '1'],
  ['is answered too late, and taken back', ['silence'], 'A next wait A next', ''],
  ['is cut off', ['cut'], 'A next wait', '1'],
  ['is cut off, and taken back after it was sent again', ['cut'], 'A next wait A next', ''],
  ['arrives without a reply, and is taken back', ['lost'], 'A next A next', ''],
  ['is cut off and replaced', ['cut'], 'A next A B next', '2'],
  ['is cut off and left', ['cut', 'cut'], 'A next leave wait', '1'],
  ['is cut off before a reload', ['cut'], 'A next reload wait', '1'],
  ['has waited for the login', ['expired'], 'A next logIn', '1'],
  ['is older than that of another device', [], 'offline A next elsewhere online wait', '2'],
  ['is older than that of another device, after a reload', [], 'A offline next elsewhere online reload', '2'],
  ['is changed after that of another device', [], 'offline A next elsewhere online B next', '1,2'],
  ['follows one that the school does not show yet', [], 'A look behind offline B next online wait', '1,2'],
  ['follows an older one that came late', [], 'A look B look late offline A next online wait', '2'],
  ['follows one whose reply was lost', ['lost'], 'A next offline A B next online wait', '2'],
])('an answer that %s: %j, %s', async (_, planned, path, expected) => {
  fates.storeQuestion = planned;
  const store = await walk(path);
  const [entry] = store.card.entries;
  await store.jumpQuestion(entry);
  const { ids } = store.answer;
  expect([had[1], ids.join(), entry.isOpen]).toEqual([expected, expected ?? '', !expected]);
  expect(await StorageHelper.get('unsent_answers')).toEqual({});
  store.dispose();
});

test('the page below counts an answer that is sent as its run closes', async () => {
  const store = await walk('A');
  const { news } = presentGround();
  store.dispose();
  await later(1);
  expect([had[1], presentGround().news > news]).toEqual(['1', true]);
});

test('before a silent school, no press waits for more than one try of the app itself', async () => {
  const silence = Array<Fate>(9).fill('silence');
  fates = { storeQuestion: silence, question: ['taken', ...silence] };
  const store = await walk('A next look look look look wait');
  store.onNextQuestion();
  // The silent requests do not end by themselves, so `moving` is free again only if the app has
  // given up within these 30 s.
  await later(30);
  expect(store.moving.isRunning).toBe(false);
  store.dispose();
});

test('an exam waits for one answer at a time, and shows the next question once it has the last', async () => {
  fates = { scantron: ['slow'], storeQuestion: ['slow', 'limited'] };
  const opening = open(PracticeType.TEST);
  await later(0.1);
  expect(sent).toEqual(['question', 'scantron']);
  await later(1);
  const store = await walk('A next', await opening);
  // The second question is asked for before the answer goes out, but is not shown while the school
  // still takes that.
  expect([sent.slice(2), store.entry.sort]).toEqual([['question', 'storeQuestion'], 1]);
  await later(1);
  expect([sent.length, store.entry.sort]).toEqual([4, 2]);
  jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  store.setAnswer({ content: '二' });
  await store.onPrevQuestion();
  // The answer was not taken for want of a membership, so the student stays on its question.
  expect(store.entry.sort).toBe(2);
  store.dispose();
});

test.each([PracticeType.RANDOM, PracticeType.TEST])(
  'a picture that arrives while its question loads again stays with its answer in a run of type %d',
  async (type) => {
    const store = await open(type);
    const [first, second] = store.card.entries;
    await store.jumpQuestion(second);
    const takePictures = store.pictureTaker();
    await store.jumpQuestion(first);
    const { loadQuestion } = store.run;
    // Puts the pictures in between the reply and its use by the store: `takePictures` still holds
    // the question of the earlier visit, while a new one is about to be shown.
    store.run.loadQuestion = async (number) => {
      const reply = await loadQuestion(number);
      takePictures(['red.png']);
      return reply;
    };
    await store.jumpQuestion(second);
    expect(store.answer.images).toEqual(['red.png']);
    store.dispose();
  },
);

/** The second question, answered by a picture. */
async function openWithPicture(send: () => Promise<unknown>) {
  const store = await open();
  const [, second] = store.card.entries;
  await store.jumpQuestion(second);
  const take = store.pictureTaker();
  const upload = store.pictures.uploadFor(second);
  // `send` first does what the test has planned, a wait or a failure, and only then gives the
  // picture; `onUploaded` passes its path on to the answer.
  upload.props = {
    async send() {
      await send();
      return [{ path: 'red.png', originalName: '' }];
    },
    onUploaded: (files) => files.length > 0 && take(files.map(({ path }) => path)),
  };
  // Not waited for: the picture may still be on its way when the store is given back. An empty
  // object will do as a file, since `send` does not look at it.
  upload.start([{} as PickedFile]);
  return store;
}

// With a limit of 3 s, a picture that takes 9 s comes about 6 s after the end, within the 10 s
// that `Pictures.finish` waits. The last case has no limit, so there the student ends the run.
test.each<[what: string, sends: (() => Promise<unknown>)[], steps: string, limit?: number]>([
  ['is on its way when the time is up', [() => wait(9000)], 'end'],
  ['was cut off by then', [() => Promise.reject(new NoAnswer('', 'no line')), () => wait()], 'end'],
  ['is on its way when the page is left', [() => wait(9000)], 'leave end'],
  ['is on its way when the student hands in', [() => wait(9000)], 'handIn wait', 0],
])('a picture that %s is handed in with its answer', async (_, sends, path, limit = 3) => {
  limit_time = limit;
  confirmAtOnce();
  const { isHandedIn } = await walk(path, await openWithPicture(async () => sends.shift()?.()));
  expect([isHandedIn, had[2]]).toEqual([true, '{"content":"","images":["red.png"]}']);
});

test('a hand-in that waits for a picture does not go out under the login of another student', async () => {
  limit_time = 3;
  await openWithPicture(() => wait(9000));
  // The time has been up for about 4 s and the picture needs 2 more, so the login changes in the
  // middle of the wait.
  await later(7);
  student += 1;
  logIn();
  await later(30);
  expect(sent).not.toContain('storeReport');
});

/** So often the school was asked to take the run, and whether it has it with the answer. */
test.each<[what: string, fates: Fate[], steps: string, tries: number, isIn?: boolean]>([
  ['comes with the end of time', [], 'A end', 1],
  ['waits for an answer that is on its way', [], 'slow A end', 1],
  ['waits for one that was refused before', [], 'refuse A next slow end', 1],
  ['has no line then', [], 'A offline end online wait', 1],
  ['has no line before a reload', [], 'A offline end online reload', 1],
  ['has no line while the student leaves', [], 'A offline end close online wait', 1],
  ['finds the login expired', ['expired'], 'A end logIn', 2],
  ['follows an answer that finds the login expired', [], 'expire A end logIn', 1],
  ['is refused while everybody hands in', ['refused', 'refused'], 'A end wait wait', 3],
  ['is refused while the student cannot wait', ['refused', 'refused', 'refused'], 'A end look look wait', 4],
  ['has waited for its school', [], 'A offline end otherSchool online wait ownSchool', 1],
  ['arrives without a reply', ['lost'], 'A end', 1],
  ['is silent, and arrives', ['silence'], 'A end wait', 1],
  ['was done on another device', [], 'A next handInElsewhere offline end online wait', 0],
  ['was done there while the student goes on', [], 'A next handInElsewhere back B next', 0],
  ['the student has asked for in vain', ['cut'], 'A handIn wait wait', 1, false],
  ['the student asks for once more', ['cut'], 'A handIn handIn', 2],
])('a hand-in that %s: %j, %s', async (_, planned, path, tries, isIn = true) => {
  limit_time = LIMIT;
  fates.storeReport = planned;
  confirmAtOnce();
  const store = await walk(path);
  // One press more after the walk; a hand-in that it set off would count among the `tries`.
  await store.onNextQuestion();
  expect([sent.filter((request) => request === 'storeReport').length, store.isHandedIn, had[1]]).toEqual([
    tries,
    isIn,
    '1',
  ]);
  if (isIn) expect(await StorageHelper.get('unsent_answers')).toEqual({});
  store.dispose();
});

test('a run is not handed in without an answer while the way to the school fails for that and for its report', async () => {
  limit_time = LIMIT;
  // The answer fails twice, and so does the first request to `detail`. Neither failure may pass
  // for a yes: the run has to end up handed in with its answer.
  fates = { storeQuestion: ['blocked', 'blocked'], detail: ['blocked'] };
  const store = await walk('A end wait wait');
  expect([store.isHandedIn, had[1]]).toEqual([true, '1']);
  store.dispose();
});

const refusedTimes = (times: number) => Array<Fate>(times).fill('refused');

// Refusals are 15 s apart, so 12 of them fill three minutes. After 21 refused tries in a row the
// app gives up and tells so once; 15 and 15 with a cut between them are not in a row, and the try
// after them is taken.
test.each<[what: string, fates: Fate[], tries: number, messages: number]>([
  ['for three minutes', refusedTimes(12), 13, 0],
  ['before and after it had no line', [...refusedTimes(15), 'cut', ...refusedTimes(15)], 32, 0],
  ['for good', refusedTimes(99), 21, 1],
])('a hand-in that is refused %s', async (_, planned, tries, messages) => {
  limit_time = LIMIT;
  fates.storeReport = planned;
  const alert = jest.spyOn(globalThis, 'showAlert').mockImplementation();
  const store = await walk('A end');
  await later(600);
  const toldOfIt = alert.mock.calls.filter(([message]) => String(message).includes('没有交上去'));
  expect([sent.filter((request) => request === 'storeReport').length, toldOfIt.length]).toEqual([tries, messages]);
  expect(store.isHandedIn).toBe(messages === 0);
  store.dispose();
});

test('of several answers one asks a silent school, each time another, and the others follow once it answers', async () => {
  const store = await walk('offline A next');
  const [, second] = store.card.entries;
  store.kept.answerAt(second.sort).give(QUESTIONS[1] as QuestionBean, { ...noAnswer, content: '二' }, 0, 1);
  isOnline = true;
  // The first try leaves nothing at the school; the second leaves the answer to question 1 there,
  // but gets no reply.
  fates.storeQuestion = ['blocked', 'silence'];
  const tried = () => sent.filter((request) => request === 'storeQuestion').length;
  await later(15);
  expect([tried(), had]).toEqual([1, {}]);
  await later(50);
  // This one came to the school, which did not say so.
  expect([tried(), had]).toEqual([2, { 1: '1' }]);
  await later(60);
  expect([tried(), Object.keys(had)]).toEqual([4, ['1', '2']]);
  store.dispose();
});

// One card is asked for as the run opens and one before the question. Where the second is silent,
// the count comes from the first: 2 open questions instead of 1, though another device has
// answered one.
test.each<[what: string, fates: Record<string, Fate[]>, steps: string, message: string]>([
  ['counts what was answered elsewhere', {}, 'elsewhere', '还有1道题未做，确认交卷吗？'],
  ['waits for no card', { scantron: ['taken', 'silence'] }, 'elsewhere', '还有2道题未做，确认交卷吗？'],
  [
    'names what is refused',
    { storeQuestion: ['refused', 'refused'] },
    'A next',
    '还有1道题未做，第1题的答案没有交上去，确认交卷吗？',
  ],
  [
    'names what never arrives',
    { storeQuestion: Array(9).fill('blocked') },
    'A next next',
    '还有1道题未做，第1题的答案没有交上去，确认交卷吗？',
  ],
  [
    'offers the membership that is missing',
    { storeQuestion: ['limited'] },
    'A',
    '还有1道题未做，第1题的答案没有交上去（免费答题次数已用完），确认交卷吗？',
  ],
])('the question before the hand-in %s', async (_, planned, path, message) => {
  const confirm = jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  fates = planned;
  const store = await walk(path);
  store.submitNotice();
  // The question has to be there within these 4 s, even if a request stays silent.
  await later(4);
  expect(confirm.mock.calls).toEqual([[expect.objectContaining({ message })]]);
  expect(confirm.mock.lastCall?.[0].other?.text).toBe(message.includes('免费') ? '开通会员' : undefined);
  store.dispose();
});

test('nobody is asked to hand in over the login page, which opens where the login has expired', async () => {
  const confirm = jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  // The first card opens the run; the one asked for before the hand-in finds the login expired.
  fates = { scantron: ['taken', 'expired'] };
  const store = await open();
  store.submitNotice();
  await later(4);
  expect([sent.filter((path) => path === 'scantron').length, confirm.mock.calls.length]).toEqual([2, 0]);
  store.dispose();
});

test('a run is handed in with what another window has given, and nothing of it is sent any more', async () => {
  const store = await open();
  store.toggle(1);
  const run = answerRun({ type: PracticeType.RANDOM, report_id });
  const record = { report_id, question_id: 2, user_answer: '{"content":"二"}', answer_time: 5, is_confirm: 0 };
  // Written past the store, as another window would do it: under the key of the same run, with the
  // 2 of the question at its end.
  changeUnsent((unsent) => {
    unsent[`${keyOf(run)}2`] = { path: run.path, type: run.type, record };
  });
  fates.storeQuestion = ['refused', 'taken', 'refused'];
  await store.kept.handIn(60);
  store.dispose();
  await later(20);
  // Question 2 was taken; the answer to question 1 was refused, and is not kept for another try
  // once the run is in.
  expect([had, await StorageHelper.get('unsent_answers')]).toEqual([{ 2: record.user_answer }, {}]);
});

test('a run goes on with the time that it has taken, unless the school knows of more', async () => {
  const store = await open();
  await later(90);
  store.dispose();
  // Time away from the run must not count: the clock goes on from 90, not from 690.
  await later(600);
  const again = await open();
  expect(again.clock?.time).toBe(90);
  again.dispose();
});

test('nobody goes on with the time of the student before', async () => {
  const store = await open();
  await later(90);
  globalStore.accountStore.user_id = 2;
  // The old clock ticks on and writes its time down at each tick; none of it may go to the student
  // who is logged in now.
  await later(2);
  store.dispose();
  const next = await open();
  expect(next.clock?.time).toBe(0);
  next.dispose();
  globalStore.accountStore.user_id = 0;
});
