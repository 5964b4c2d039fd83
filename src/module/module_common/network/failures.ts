import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { checkEmpty } from '@common/helper/value/checkEmpty';

/** The school does not do what it was asked, and says why. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    /** The order of the user's that stands in the way. */
    readonly order_id?: number,
  ) {
    super(message);
  }
}

/** Nobody knows whether the school has done it. */
export class NoAnswer extends Error {
  constructor(
    message: string,
    /** After silence, whoever asks next may wait as long. Without a line nothing else gets through either. */
    readonly reason: 'nonsense' | 'silence' | 'no line' = 'nonsense',
  ) {
    super(message);
  }
}

/** The user has changed their mind. */
export class Stopped extends Error {}

/** The phone or the app itself does not do it, and says why. */
export class Declined extends Error {}

/** What a page was to show is not there, or no longer: the page closes, or leads on where it is the only one. */
export class Gone extends Declined {
  constructor(
    message: string,
    /** The school has refused, perhaps for now only: what is shown already may stay. */
    readonly isRefused = false,
  ) {
    super(message);
  }
}

/** All that can keep the app from doing something. Anything else that is thrown is a fault of the program. */
export type Failure = Refusal | NoAnswer | Stopped | Declined;

const KINDS = [Refusal, NoAnswer, Stopped, Declined];

export const isFailure = (thrown: unknown): thrown is Failure => KINDS.some((kind) => thrown instanceof kind);

/** To catch with: whatever the platform throws while it asks for something, nobody knows what has become of it. */
export const asNoAnswer = (thrown: unknown): never => {
  if (isFailure(thrown)) throw thrown;
  throw new NoAnswer(String(thrown), (thrown as Error)?.name === 'SyntaxError' ? 'nonsense' : 'no line');
};

/** What the user can be told of it; nothing where the network is to blame, for which every page has words. */
export function wordsOf(failure: unknown) {
  if (failure instanceof Refusal || failure instanceof Declined) return failure.message || undefined;
  return isFailure(failure) ? undefined : '出错了，请重试';
}

export const hasCode = (failure: unknown, ...codes: HttpCodeEnum[]) =>
  failure instanceof Refusal && codes.includes(failure.code);

/** The school does not want it. An expired login says nothing of that: whoever is back may try again. */
export const isRefused = (failure: unknown): failure is Refusal =>
  failure instanceof Refusal && failure.code !== HttpCodeEnum.LOGIN_TIME_OUT;

/** To catch with: a school that refuses has nothing to tell. */
export function noneIfRefused(failure: unknown): undefined {
  if (!isRefused(failure)) throw failure;
}

/** Around a question that the school need not answer: nothing where it refuses, or sends what nobody can read. */
export const orNothing = <Reply>(request: Promise<Reply>): Promise<Reply | undefined> =>
  request.catch((failure) => {
    if (isRefused(failure) || (failure instanceof NoAnswer && failure.reason === 'nonsense')) return undefined;
    throw failure;
  });

/** To catch with: without an answer it may have been done, and sent again it might be undone. So the page shows what is. */
export const ifSilent = (showAnew: () => unknown) => async (failure: unknown) => {
  if (failure instanceof NoAnswer) await showAnew();
  throw failure;
};

/** A refusal is a failure, but those who know what this one means get it like a reply. */
export const orRefusal = <Reply>(request: Promise<Reply>): Promise<Reply | Refusal> =>
  request.catch((failure) => {
    if (hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT)) return failure as Refusal;
    throw failure;
  });

/** Around the request for the record that a page shows: `words` say that the school has no such thing. */
export async function orGone<Reply>(request: Promise<Reply>, words: string) {
  const reply = await request.catch((failure) => {
    throw hasCode(failure, HttpCodeEnum.ERROR_INTERCEPT) ? new Gone(wordsOf(failure) ?? words, true) : failure;
  });
  // Some schools send an empty list for a record that they do not have.
  if (checkEmpty(reply) || Array.isArray(reply)) throw new Gone(words);
  return reply;
}
