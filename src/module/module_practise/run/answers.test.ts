import { NoAnswer } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { QuestionTypeKey as Kind, PracticeType } from '../enum/practise';
import { answerKeeper } from './AnswerKeeper';
import { AnswerStore } from './AnswerStore';
import { handInOnce } from './handInOnce';
import type { AnswerRun } from './Run';

/** What becomes of an answer on its way: the school may also take it without a word, or refuse it. */
type Fate = 'taken' | 'silence' | 'lost' | 'refused' | 'cut';

const QUESTIONS = [
  { question_id: 1, ques_type: Kind.MULTIPLECHOICE },
  { question_id: 2, ques_type: Kind.BRIEFANSWER },
];
const SAVE = 'save';
const report_id = 100;
/** What the school has, by question. */
let had: Record<number, string>;
let fates: Fate[];
const handIn = jest.fn(async () => true);
const later = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

async function answer(_: unknown, { body }: RequestInit = {}) {
  const { question_id, user_answer } = JSON.parse(String(body));
  const fate = fates.shift() ?? 'taken';
  if (fate === 'refused') return Response.json({ code: 201, msg: '系统繁忙，请稍后再试' });
  if (fate !== 'cut') had[question_id] = user_answer;
  if (fate === 'silence') return new Promise<never>(() => undefined);
  if (fate !== 'taken') throw new TypeError('Network request failed');
  return Response.json({ code: 200, msg: '' });
}

async function open() {
  const run: AnswerRun = {
    family: 'answer',
    type: PracticeType.RANDOM,
    report_id,
    isContinue: false,
    path: SAVE,
    loadCard: async () => ({
      list: QUESTIONS.map(({ question_id }) => ({
        sort: question_id,
        question_id,
        status: had[question_id] ? 2 : 3,
      })),
    }),
    loadQuestion: async (page) => ({ list: [{ ...QUESTIONS[page - 1], user_answer: had[page] }] }),
    handIn,
    hasReport: async () => false,
    openReport() {},
  };
  const store = new AnswerStore(run);
  await store.start();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(dialogs, 'showToast').mockImplementation();
  jest.spyOn(globalThis, 'showToast').mockImplementation();
  // Each test has a student of its own, whose answers no other test sends or finds.
  globalStore.accountStore.user_id += 1;
  globalStore.accountStore.setLoginStatus(true);
  StorageHelper.clear();
  had = {};
  fates = [];
  globalThis.fetch = answer as typeof fetch;
});
afterEach(async () => {
  // A try that is still to come would keep the next test's answers from being sent again.
  globalStore.accountStore.setLoginStatus(false);
  await jest.runOnlyPendingTimersAsync();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const steps: Record<string, (store: AnswerStore) => unknown> = {
  A: (store) => store.toggle(1),
  B: (store) => store.toggle(2),
  next: (store) => void store.onNextQuestion(),
  back: (store) => void store.onPrevQuestion(),
  wait: () => later(21),
  async leave(store) {
    store.dispose();
    await later(1);
    return open();
  },
  /** Another start of the app: only what is on the device is left. */
  async reload() {
    const left = await StorageHelper.get('unsent_answers');
    answerKeeper.forget({ path: SAVE, report_id });
    await later(0);
    StorageHelper.save('unsent_answers', left);
    await answerKeeper.load();
    return open();
  },
};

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
  ['is cut off before a reload', ['cut'], 'A next reload', '1'],
])('an answer that %s: %j, %s', async (_, planned, walk, expected) => {
  fates = planned;
  let store = await open();
  for (const step of walk.split(' ')) {
    store = ((await steps[step](store)) as AnswerStore | undefined) ?? store;
    await later(0.1);
  }
  const [entry] = store.card.entries;
  await store.jumpQuestion(entry);
  const { ids } = store.answer;
  expect([had[1], ids.join(), entry.isOpen]).toEqual([expected, expected ?? '', !expected]);
  expect(await StorageHelper.get('unsent_answers')).toEqual({});
  store.dispose();
});

test('a picture that arrives while its question loads again stays with its answer', async () => {
  const store = await open();
  const [first, second] = store.card.entries;
  await store.jumpQuestion(second);
  const takePictures = store.pictureTaker();
  await store.jumpQuestion(first);
  const { loadQuestion } = store.run;
  store.run.loadQuestion = async (number) => {
    const reply = await loadQuestion(number);
    takePictures(['red.png']);
    return reply;
  };
  await store.jumpQuestion(second);
  expect(store.answer.images).toEqual(['red.png']);
  store.dispose();
});

test('an answer that an earlier version of the app has left behind is sent', async () => {
  const { user_id: user } = globalStore.accountStore;
  const record = { report_id, question_id: 1, user_answer: '3', answer_time: 5, is_confirm: 0 };
  const school = globalStore.campusStore.getSchoolId();
  StorageHelper.save('unsent_answers', [{ user, school, path: SAVE, record }]);
  await answerKeeper.load();
  await later(1);
  expect([had[1], await StorageHelper.get('unsent_answers')]).toEqual(['3', {}]);
});

test('what the school refuses is named before the hand-in, and not sent any more after it', async () => {
  const confirm = jest.spyOn(globalThis, 'showConfirm').mockImplementation();
  fates = ['refused', 'refused', 'refused', 'refused'];
  const store = await open();
  store.toggle(1);
  await store.submitNotice();
  const [{ message, onConfirm }] = confirm.mock.lastCall as Parameters<typeof showConfirm>;
  expect(message).toBe('还有1道题未做，第1题的答案没有交上去，确认交卷吗？');
  onConfirm?.();
  await later(1);
  store.dispose();
  await later(20);
  expect([store.isHandedIn, had, await StorageHelper.get('unsent_answers')]).toEqual([true, {}, {}]);
});

test('a silent school is asked for the report before anything is handed in again', async () => {
  const send = jest.fn().mockRejectedValue(new NoAnswer('', 'silence'));
  const hasReport = jest.fn().mockResolvedValue(false);
  const hand = handInOnce({ handIn: send, hasReport });
  hasReport.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const late = hand(60);
  await later(5);
  await expect(late).resolves.toBe(true);
  const never = expect(hand(60)).rejects.toBeInstanceOf(NoAnswer);
  await later(30);
  await never;
  hasReport.mockResolvedValue(true);
  await expect(hand(60)).resolves.toBe(true);
  expect(send).toHaveBeenCalledTimes(2);
});

test('a run goes on with the time that it has taken, unless the school knows of more', async () => {
  const store = await open();
  await later(90);
  store.dispose();
  await later(600);
  const again = await open();
  expect(again.clock?.time).toBe(90);
  again.dispose();
});

test('nobody goes on with the time of the student before', async () => {
  const store = await open();
  await later(90);
  globalStore.accountStore.user_id = 2;
  await later(2);
  store.dispose();
  const next = await open();
  expect(next.clock?.time).toBe(0);
  next.dispose();
  globalStore.accountStore.user_id = 0;
});
