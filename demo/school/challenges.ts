/*
 * Runs challenges in which students punch once a day, and works out what a visitor sees of them. A
 * challenge is stored as plain facts and dates; its status, steps, questions and rewards are
 * computed on each read from the clock, the question bank and the student's punches. A
 * participation holds its punches in the order of the steps, so their number tells which step
 * comes next. Callers ask joinProblem before joinChallenge, while punch makes its own checks
 * before it adds anything.
 */
import {
  ClockinStatusEnum as Status,
  ClockinActivityItemTypeEnum as Step,
  ClockinTypeEnum as Type,
} from '@feature/clockin/enum/ClockinEnums';
import { QuestionTypeKey } from '@feature/practise/enum/practise';
import { DAY, dayOf, HOUR, seconds, seed } from '../kit';
import { pictures } from './pictures';
import { type BankQuestion, bank } from './practice/bank';
import { judged, questionFor, tryAt } from './practice/runs';

const { english, teaching, math, writing, calligraphy } = pictures.courses;

interface Challenge {
  id: number;
  title: string;
  content: string;
  cover_img: string;
  start_time: number;
  end_time: number;
  price: number;
  bonus: number;
  /** How many punches it takes: one for each step. */
  clock_num: number;
  /** Those who joined besides the app's users, and how many of them held out. */
  others: number;
  winners: number;
  /** What its questions are about. */
  sections: string[];
  isCancelled?: boolean;
}

interface Participation {
  user: number;
  challenge: number;
  /** One for each step that is done: an answer to each question, or the seconds of a video. */
  punches: { created_at: number; answers: string[] }[];
}

const words = ['近义辨析', '固定搭配'];
const pedagogy = ['教育观', '学生观', '教师观', '教育法', '教师法'];

/**
 * Steps count from 0, so 3, 7 and 11 are videos and those between them hold questions.
 */
const isVideo = (step: number) => step % 4 === 3;

const noPrize = { price: 0, bonus: 0, winners: 0 };

const records = seed(() => {
  // Midnight at UTC+8, in seconds. With [-3, 17] a challenge starts three days before it and ends
  // one second before day 18 begins, which makes 21 full days.
  const morning = Date.parse(`${dayOf(seconds())}T00:00:00+08:00`) / 1000;
  /** The first and the last day are counted from today. */
  const plan = (
    title: string,
    content: string,
    cover_img: string,
    sections: string[],
    [first, last]: [number, number],
    clock_num: number,
    others: number,
    prize = noPrize,
  ) => ({
    ...{ title, content, cover_img, sections, clock_num, others, ...prize },
    start_time: morning + first * DAY,
    end_time: morning + (last + 1) * DAY - 1,
  });
  // Ids are places in this list, counted from 1. The join calls below name challenges by these
  // numbers, so a new entry belongs at the end.
  const challenges: Challenge[] = [
    plan('21 天英语晨读打卡', '每天十五分钟，坚持打卡瓜分奖金！', english, words, [-3, 17], 14, 1286, {
      price: 9_900,
      bonus: 500_000,
      winners: 400,
    }),
    plan('7 天教资真题打卡', '每天两道真题，一周摸清考点。', teaching, pedagogy, [-2, 4], 5, 342),
    plan('古诗文名句接力', '每天两题，把名句记牢。', writing, ['文学常识'], [-1, 8], 6, 5),
    plan('历史常识闯关', '后天开始，先到先报名。', calligraphy, ['历史常识'], [2, 9], 4, 87),
    plan('高数每日一练', '十天五次打卡，完成者平分奖金。', math, ['求导法则', '极限计算'], [-20, -11], 5, 365, {
      price: 4_900,
      bonus: 300_000,
      winners: 239,
    }),
    plan('早起背单词挑战', '早起的人先背完一本书。', english, words, [-40, -27], 7, 96, {
      price: 1_900,
      bonus: 80_000,
      winners: 32,
    }),
    { ...plan('寒假练字打卡', '活动因故取消。', calligraphy, ['文学常识'], [-5, 9], 5, 11), isCancelled: true },
  ].map((challenge, index) => ({ id: index + 1, ...challenge }));
  /** What the first student has done: the last punch was so many days ago. */
  const join = (id: number, count: number, daysAgo: number): Participation => ({
    user: 1,
    challenge: id,
    punches: Array.from({ length: count }, (_, index) => ({
      created_at: morning - (daysAgo + count - 1 - index) * DAY + 8 * HOUR + index * 412,
      answers: isVideo(index)
        ? ['185']
        : questionsOf(challenges[id - 1], index).map((question, place) => tryAt(question, index * 2 + place)),
    })),
  });
  // In join(5, 5, 12) the punches fall 16, 15, 14, 13 and 12 days ago, inside the run from day -20
  // to day -11. All 5 are made, so this one earns a reward. Challenge 2 was last punched
  // yesterday, which leaves today's punch open.
  return { challenges, joined: [join(2, 2, 1), join(5, 5, 12), join(6, 3, 37), join(7, 1, 4)] };
});

/**
 * Takes two questions for a step, starting over when the fitting ones run out: with 5 of them,
 * step 3 asks for places 6 and 7, which wrap to 1 and 2. Punches store answers without their
 * questions, so the same step must give the same questions each time. At least one question has to
 * fit the sections.
 */
function questionsOf({ sections }: Challenge, step: number): BankQuestion[] {
  const fitting = bank.filter(
    ({ kind, section, material }) =>
      kind <= QuestionTypeKey.INDEFINITECHOICE && sections.includes(section) && !material,
  );
  return [0, 1].map((place) => fitting[(step * 2 + place) % fitting.length]);
}

export const challengeOf = (id: unknown) => records.challenges.find((challenge) => challenge.id === Number(id));

const participationOf = (uid: number | undefined, { id }: Challenge) =>
  records.joined.find(({ user, challenge }) => user === uid && challenge === id);

function statusOf({ start_time, end_time, isCancelled }: Challenge) {
  // A cancellation outranks the dates. The seconds start_time and end_time themselves still count
  // as in process.
  if (isCancelled) return Status.Cancel;
  if (seconds() < start_time) return Status.NotBegin;
  return seconds() > end_time ? Status.End : Status.Process;
}

/** Why somebody cannot join. */
export function joinProblem(uid: number, id: unknown) {
  const challenge = challengeOf(id);
  // This compares the enum's numbers: whatever stands above Process refuses newcomers, so the
  // order of its values matters here.
  if (!challenge || statusOf(challenge) > Status.Process) return '活动已结束';
  return participationOf(uid, challenge) && '您已参加该活动';
}

/**
 * Checks nothing itself: a second call would add a second participation, so joinProblem must have
 * returned undefined first.
 */
export const joinChallenge = (user: number, challenge: number) => records.joined.push({ user, challenge, punches: [] });

/**
 * The student counts as one more winner beside those stored: 500000 shared by 400 + 1 gives 1247.
 */
const perBonus = ({ bonus, winners }: Challenge) => (winners ? Math.round(bonus / (winners + 1)) : 0);

/** Whoever has made all punches earns a part of the bonus. */
const rewardOf = (challenge: Challenge, own?: Participation) =>
  statusOf(challenge) === Status.End && own?.punches.length === challenge.clock_num ? perBonus(challenge) : 0;

const hasPunchedToday = (own: Participation) =>
  own.punches.some(({ created_at }) => dayOf(created_at) === dayOf(seconds()));

/** A challenge as it travels, for somebody or for a guest. */
export function challengeFor(challenge: Challenge, uid?: number) {
  const own = participationOf(uid, challenge);
  const { sections, others, winners, isCancelled, ...facts } = challenge;
  return {
    ...facts,
    status: statusOf(challenge),
    type: facts.price ? Type.Fee : Type.Free,
    rule: `<p>${facts.content}</p><p>活动期间每天可打卡一次，共需打卡 ${facts.clock_num} 次，漏打不可补。</p>`,
    poster_img: pictures.posters.clockin,
    per_bonus: perBonus(challenge),
    reward: rewardOf(challenge, own),
    participate: own ? 1 : 2,
    is_take: own && !hasPunchedToday(own) ? 0 : 1,
    user_num: others + records.joined.filter((entry) => entry.challenge === facts.id).length,
    rabbit_activity_user: Object.values(pictures.students)
      .slice(0, others)
      .map((avatar, index) => ({ id: index + 1, avatar })),
  };
}

/**
 * A status of 0 sorts as 1.5, between 1 and 2; challenges with equal status keep the order of the
 * list.
 */
export const challengesFor = (uid?: number) =>
  records.challenges
    .map((challenge) => challengeFor(challenge, uid))
    .sort((a, b) => (a.status || 1.5) - (b.status || 1.5));

/** The steps of a challenge; the id of an entry tells its place. */
export function stepsFor(challenge: Challenge, uid: number) {
  const punches = participationOf(uid, challenge)?.punches ?? [];
  return Array.from({ length: challenge.clock_num }, (_, index) => {
    const answers = punches[index]?.answers;
    // Packs challenge, step and place into one number: the second question of step 2 in challenge
    // 2 is 2021. It leaves room for 100 steps of 10 items, and punch unpacks it again.
    const id = challenge.id * 1000 + index * 10;
    const is_question = answers ? 1 : 0;
    if (isVideo(index)) {
      const item_detail = [{ id, is_question, status: is_question, video_url: String(9000 + id) }];
      return { id, type: Step.Video, item_detail };
    }
    // The spread comes first so that the packed id replaces any id that questionFor brings; punch
    // depends on it.
    const item_detail = questionsOf(challenge, index).map((question, place) => ({
      ...questionFor(question, uid, undefined, Boolean(answers)),
      id: id + place,
      is_question,
      status: answers ? judged(question, answers[place]) : 0,
      answer: answers?.[place] ?? '',
    }));
    return { id, type: Step.Question, item_detail };
  });
}

export const punchesOf = (uid: number, id: unknown) => {
  const challenge = challengeOf(id);
  return (challenge && participationOf(uid, challenge)?.punches) ?? [];
};

/** Takes a punch, or says why not. */
export function punch(uid: number, items: { activity_item_detail_id: number; user_answer: string | number }[]) {
  // The first item alone names the challenge and the step. An empty list gives NaN, finds no
  // challenge and gets the same answer as somebody who has not joined.
  const entry = Number(items[0]?.activity_item_detail_id);
  const challenge = challengeOf(Math.floor(entry / 1000));
  const own = challenge && participationOf(uid, challenge);
  if (!own) return '您还没有参加该活动';
  if (statusOf(challenge) !== Status.Process) return '活动不在进行中';
  if (hasPunchedToday(own)) return '今天已经打过卡了，明天再来吧';
  // From 2021 the remainder 21 gives step 2, which is accepted when exactly two punches, for steps
  // 0 and 1, are there already.
  const step = Math.floor((entry % 1000) / 10);
  if (step !== own.punches.length) return '请按顺序打卡';
  // The order sent is kept, because stepsFor later judges each answer against the question at the
  // same place.
  const answers = items.map(({ user_answer }) => String(user_answer));
  if (isVideo(step) && Number(answers[0]) < 120) return '至少观看2分钟';
  own.punches.push({ created_at: seconds(), answers });
  return undefined;
}
