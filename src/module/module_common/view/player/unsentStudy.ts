import { CommonApi } from '@common/api/CommonApi';
import { warn } from '@common/helper/failure/warn';
import { owner } from '@common/helper/keep/owner';
import { isRefused } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';

/** A stretch of a lesson: where the student stopped, and how long it took, in seconds. */
export interface Watched {
  chapter_id: number;
  time: number;
  current_time: number;
}

/** What the school may not have of a lesson. */
interface Unsent {
  /** Was sent, and no answer has come. */
  sent?: Watched;
  /** Was watched after that. */
  waiting?: Watched;
  /** When a page began to send; 0 once it is done. */
  since: number;
}

const KEY = 'unsent_study';
/** Within that time a page has its answer, or is gone. */
const TURN = 40_000;

/** Where each lesson was left, in seconds, as far as the app has heard since its start. */
const places = new Map<string, number>();

const keyOf = (chapterId: number) => owner() + chapterId;

const read = () => StorageHelper.read<Record<string, Unsent>>(KEY) ?? {};

function change(key: string, changed: Partial<Unsent>) {
  const { [key]: lesson, ...others } = read();
  const { sent, waiting, since = 0 } = { ...lesson, ...changed };
  StorageHelper.save(KEY, { ...others, ...((sent || waiting) && { [key]: { sent, waiting, since } }) });
}

const join = (before?: Watched, after = before) =>
  after && before && after !== before ? { ...after, current_time: before.current_time + after.current_time } : after;

/** One stretch at a time, by one tab: an older one must not arrive after a newer one. */
async function send(key: string, isLive: boolean) {
  const { sent, since } = read()[key];
  const now = Date.now() + Math.random();
  if (Math.abs(now - since) < TURN) return;
  change(key, { since: now });
  try {
    const isCertain = isLive && !sent;
    const place = isCertain ? 0 : Number(await CommonApi.getStartTime(Number(key.split('/').pop()))) || 0;
    const lesson = read()[key];
    // Another tab of the browser was quicker.
    if (lesson?.since !== now) return;
    // Where the school is at that very place, the stretch has arrived, and only its answer was lost.
    const left = join(lesson.sent?.time === place ? undefined : lesson.sent, lesson.waiting);
    change(key, { sent: left, waiting: undefined });
    // The student may have gone on elsewhere since.
    if (left) await CommonApi.rememberVedioTime({ ...left, time: isLive ? left.time : Math.max(left.time, place) });
    change(key, { sent: undefined, since: 0 });
  } catch (failure) {
    change(key, { since: 0, ...(isRefused(failure) && { sent: undefined }) });
    return warn('the time watched was not saved')(failure);
  }
  if (read()[key]) await send(key, isLive);
}

/** Sends what the school does not have of the present student's. `live`: the lesson that is being watched. */
export function sendUnsent(live?: string) {
  const own = Object.keys(read()).filter((key) => key.startsWith(owner()));
  for (const key of own) send(key, key === live);
}

/** Kept on the device until the school has it. */
export function saveWatched(watched: Watched) {
  const key = keyOf(watched.chapter_id);
  places.set(key, watched.time);
  change(key, { waiting: join(read()[key]?.waiting, watched) });
  sendUnsent(key);
}

/** Where the student stopped, in seconds, as far as the device knows. */
export function knownStop(chapterId: number) {
  const key = keyOf(chapterId);
  const { sent, waiting } = read()[key] ?? {};
  return places.get(key) ?? (waiting ?? sent)?.time ?? 0;
}

/** The same as the school knows it, which may lack the last stretch. */
export async function stoppedAt(chapterId: number) {
  const key = keyOf(chapterId);
  const answer = await CommonApi.getStartTime(chapterId).catch(warn('the lesson may start too early'));
  if (answer === undefined) return knownStop(chapterId);
  const place = Number(answer) || 0;
  const { sent, waiting } = read()[key] ?? {};
  if (sent?.time === place) change(key, { sent: undefined, since: 0 });
  const stop = Math.max(place, (waiting ?? sent)?.time ?? 0);
  places.set(key, stop);
  return stop;
}
