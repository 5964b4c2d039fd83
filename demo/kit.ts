import { randomInt } from 'node:crypto';
import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { firstUsers, type User } from './school/users';

const resets: (() => void)[] = [];

/**
 * The records of one subject. Every reset makes them anew, so seeds may use dates relative to today. All their fields are
 * there from the start, if only as `undefined`: a reset leaves what was added later.
 */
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

/** The same in seconds, as records tell it. */
export const seconds = () => Math.floor(now() / 1000);
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const setClock = (time: number) => {
  clock.ahead = time - Date.now();
};

/** The school's day of a moment in seconds, like 2027-01-31, and the words for its day and time. */
export const dayOf = (seconds: number) =>
  new Date(seconds * 1000).toLocaleDateString('sv-SE', { timeZone: 'Asia/Shanghai' });

export const timeOf = (seconds: number) =>
  new Date(seconds * 1000).toLocaleString('zh-CN', {
    timeZone: 'Asia/Shanghai',
    dateStyle: 'short',
    timeStyle: 'short',
  });

export const ok = (data: unknown = null) => Response.json({ code: 200, msg: '', data });

export const fail = (code: number, msg: string) => Response.json({ code, msg, data: null });

const generosity = seed(() => ({ isPlain: false }));

/** From now on the school sends no more than every school does. */
export const sendNoExtras = () => {
  generosity.isPlain = true;
};

/** What only some schools send. The app takes it where it comes, and has a way on without it. */
export const extra = <Fields extends object>(fields: Fields): Partial<Fields> => (generosity.isPlain ? {} : fields);

interface Paging {
  page?: unknown;
  limit?: unknown;
}

function slice<T>(list: T[], asked: Paging) {
  const limit = Number(asked.limit) || 10;
  const current_page = Number(asked.page) || 1;
  return { list: list.slice((current_page - 1) * limit, current_page * limit), current_page, limit };
}

/** The page that a request asks for, in its query unless `asked` is given. */
export const page = <T>(list: T[], c: Context, asked: Paging = c.req.query()) =>
  ok({ ...slice(list, asked), total: list.length });

/** The same for lists that tell their last page in place of the total. */
export function pageOfLast<T>(list: T[], c: Context, asked: Paging = c.req.query()) {
  const { limit, ...reply } = slice(list, asked);
  return ok({ ...reply, last_page: Math.ceil(list.length / limit) });
}

export const people = seed(() => ({ users: firstUsers() }));

/** Who sends the request, if anybody is logged in. */
export const visitor = (c: Context) =>
  people.users.find(
    ({ token, expires = Infinity }) => c.req.header('authorization') === `Bearer ${token}` && now() < expires,
  );

/** Who sends the request; without a login the app is told to ask for one. */
export function user(c: Context): User {
  const found = visitor(c);
  if (!found) throw new HTTPException(200, { res: fail(202, '请先登录') });
  return found;
}

interface SentCode {
  mobile: string;
  /** What it is good for: the request's `sms_type`. */
  kind: string;
  code: string;
  expires: number;
}

export const sms = seed(() => ({ sent: [] as SentCode[] }));

/** The code last sent to a mobile number. */
export const lastCode = (mobile: string) => sms.sent.findLast((sent) => sent.mobile === mobile)?.code;

const isFor = (mobile: string, kind: string) => (sent: SentCode) => sent.mobile === mobile && sent.kind === kind;

/** "Sends" a code: it is printed where the server runs. It counts for five minutes, unless a newer one follows. */
export function sendCode(mobile: string, kind = 'login') {
  const code = String(randomInt(100_000, 1_000_000));
  sms.sent = sms.sent.filter((sent) => !isFor(mobile, kind)(sent));
  sms.sent.push({ mobile, kind, code, expires: now() + 5 * 60_000 });
  console.log(`短信 ${mobile}：验证码 ${code}，5 分钟内有效`);
}

/** Uses a code up, or refuses the request. */
export function takeCode(mobile: string, kind: string, code: string) {
  const sent = sms.sent.find(isFor(mobile, kind));
  if (!sent || sent.code !== code) throw new HTTPException(200, { res: fail(201, '验证码错误') });
  sms.sent = sms.sent.filter((other) => other !== sent);
  if (now() > sent.expires) throw new HTTPException(200, { res: fail(201, '验证码已过期，请重新获取') });
}
