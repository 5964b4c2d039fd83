import { presentGround } from '@common/ground/ground';
import { quietly } from './quietly';

type Question<Reply = unknown> = () => Promise<Reply>;

const answers = new Map<Question, { reply: Promise<unknown>; ground: string; end: number }>();

const ground = () => JSON.stringify(presentGround());

/** Later an answer is no news any more. */
const MINUTE = 60_000;

/** Asks what a page, or a part of it, will ask once it opens. */
export function askAhead(...questions: Question[]) {
  for (const question of questions) {
    const reply = quietly(question);
    // Whoever waits for it by then hears of the failure; others ask anew.
    reply.catch(() => answers.delete(question));
    answers.set(question, { reply, ground: ground(), end: Date.now() + MINUTE });
  }
}

/** Gives an answer that was asked for ahead, once, if it still holds for whoever is there now; else asks. */
export function answerTo<Reply>(question: Question<Reply>) {
  const ahead = answers.get(question);
  answers.delete(question);
  const isValid = ahead?.ground === ground() && Date.now() < ahead.end;
  return isValid ? (ahead.reply as Promise<Reply>) : question();
}
