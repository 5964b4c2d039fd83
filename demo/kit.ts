import { randomInt } from 'node:crypto';
import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';

const resets: (() => void)[] = [];

/** The records of one subject. Every reset makes them anew, so seeds may use dates relative to today. */
export function seed<T extends object>(make: () => T): T {
  const records = make();
  resets.push(() => Object.assign(records, make()));
  return records;
}

export const resetAll = () => {
  for (const reset of resets) reset();
};

const clock = seed(() => ({ ahead: 0 }));

/** The school's time, in milliseconds; tests move it. */
export const now = () => Date.now() + clock.ahead;

export const setClock = (time: number) => {
  clock.ahead = time - Date.now();
};

export const ok = (data: unknown = null) => Response.json({ code: 200, msg: '', data });

export const fail = (code: number, msg: string) => Response.json({ code, msg, data: null });

function slice<T>(list: T[], c: Context) {
  const limit = Number(c.req.query('limit')) || 10;
  const current_page = Number(c.req.query('page')) || 1;
  return { list: list.slice((current_page - 1) * limit, current_page * limit), current_page, limit };
}

/** The page that a request asks for. */
export const page = <T>(list: T[], c: Context) => ok({ ...slice(list, c), total: list.length });

/** The same for lists that tell their last page in place of the total. */
export function pageOfLast<T>(list: T[], c: Context) {
  const { limit, ...reply } = slice(list, c);
  return ok({ ...reply, last_page: Math.ceil(list.length / limit) });
}

export interface User {
  id: number;
  mobile: string;
  nickname: string;
  /** What the app sends to be known; it stays the same so that a restart of the server logs nobody out. */
  token: string;
}

export const people = seed(() => ({
  users: [{ id: 1, mobile: '13800000001', nickname: '林晓雨', token: 'demo-1' }] as User[],
}));

/** Who sends the request, if anybody is logged in. */
export const visitor = (c: Context) =>
  people.users.find(({ token }) => c.req.header('authorization') === `Bearer ${token}`);

/** Who sends the request; without a login the app is told to ask for one. */
export function user(c: Context): User {
  const found = visitor(c);
  if (!found) throw new HTTPException(200, { res: fail(202, '请先登录') });
  return found;
}

/** The code last sent to each mobile number. */
export const sms = seed(() => ({ codes: {} as Record<string, string> }));

export const sendCode = (mobile: string) => {
  sms.codes[mobile] = String(randomInt(100_000, 1_000_000));
};
