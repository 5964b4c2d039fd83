import type { Context } from 'hono';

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

/** The page that a request asks for, told by the total. */
export const page = <T>(list: T[], c: Context) => ok({ ...slice(list, c), total: list.length });

/** The same for the lists that tell the number of their last page instead. */
export function pageOfLast<T>(list: T[], c: Context) {
  const { limit, ...reply } = slice(list, c);
  return ok({ ...reply, last_page: Math.ceil(list.length / limit) });
}
