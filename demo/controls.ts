import { setTimeout as wait } from 'node:timers/promises';
import { type Context, Hono, type Next } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { lastCode, resetAll, seed, sendNoExtras, setClock } from './kit';

/** How the next request for a path is answered. With a delay alone, the school answers, only later. */
export interface Plan {
  /** Without the query; a "*" at the end stands for any rest. */
  path: string;
  /** Any, where none is given. */
  method?: string;
  code?: number;
  msg?: string;
  /** The whole reply: text, or a record sent as JSON. */
  body?: unknown;
  /** The HTTP status. */
  status?: number;
  /** Milliseconds. */
  delay?: number;
  /** Breaks the connection off. */
  drop?: boolean;
  /** Does what it is asked, and breaks off before it says so. */
  lose?: boolean;
  /** Sends the beginning of a reply, and never the rest. */
  stall?: boolean;
}

const tests = seed(() => ({ requests: [] as object[], plans: [] as Plan[] }));

const trim = (path: string) => path.replace(/^\/+/, '');

function takePlan(asked: string, path: string) {
  const fits = (wanted: string) => (wanted.endsWith('*') ? path.startsWith(wanted.slice(0, -1)) : path === wanted);
  const index = tests.plans.findIndex(({ path: wanted, method = asked }) => method === asked && fits(trim(wanted)));
  return index < 0 ? undefined : tests.plans.splice(index, 1)[0];
}

/** Notes every request, and answers it as a test has planned. */
export async function watch(c: Context, next: Next) {
  const { method, path } = c.req;
  const isForm = c.req.header('content-type')?.startsWith('multipart/');
  const body = await (isForm ? c.req.parseBody() : c.req.text());
  tests.requests.push({ method, path, query: c.req.query(), headers: c.req.header(), body });

  const { path: _path, method: _method, delay, drop, lose, stall, ...reply } = takePlan(method, trim(path)) ?? { path };
  if (delay) await wait(delay);
  if (lose) await next();
  if (drop) {
    c.env.incoming.socket.destroy();
    return c.body(null);
  }
  if (stall || lose) {
    const { origin = '*' } = c.req.header();
    c.env.outgoing.writeHead(200, { 'content-type': 'application/json', 'access-control-allow-origin': origin });
    // In the middle of the reply: where not a word has come, browsers send a request again by themselves.
    c.env.outgoing.write('{"code":200,', () => lose && c.env.incoming.socket.destroy());
    return new Promise<never>(() => undefined);
  }
  if (!Object.keys(reply).length) return next();
  const { status = 200, code = status, msg = '' } = reply;
  const { body: answer = { code, msg, data: null } } = reply;
  return typeof answer === 'string' ? new Response(answer, { status }) : Response.json(answer, { status });
}

function refuse(reason: string): never {
  throw new HTTPException(400, { message: `${reason}\n` });
}

async function readRecord(c: Context): Promise<Record<string, unknown>> {
  const record = await c.req.json().catch(() => refuse('The body must be JSON.'));
  return record && typeof record === 'object' ? record : refuse('The body must be a JSON record.');
}

const KINDS: Record<string, string> = {
  path: 'string',
  method: 'string',
  code: 'number',
  msg: 'string',
  status: 'number',
  delay: 'number',
  drop: 'boolean',
  lose: 'boolean',
  stall: 'boolean',
};

function readPlan(record: Record<string, unknown>) {
  if (!record.path) refuse('"path" is missing.');
  for (const [name, value] of Object.entries(record)) {
    if (name !== 'body' && !KINDS[name]) refuse(`There is no field "${name}".`);
    if (name !== 'body' && typeof value !== KINDS[name]) refuse(`"${name}" must be a ${KINDS[name]}.`);
  }
  const { status = 200 } = record as unknown as Plan;
  if (status !== 200 && !(status >= 400 && status <= 599)) refuse('"status" must be 200, or from 400 to 599.');
  return record as unknown as Plan;
}

/** What tests do to the school from outside. */
export const controls = new Hono()
  .post('/demo/reset', (c) => {
    resetAll();
    return c.body(null, 204);
  })
  .post('/demo/next', async (c) => {
    tests.plans.push(readPlan(await readRecord(c)));
    return c.body(null, 204);
  })
  .post('/demo/plain', (c) => {
    sendNoExtras();
    return c.body(null, 204);
  })
  .get('/demo/requests', (c) => c.json(tests.requests))
  .post('/demo/clock', async (c) => {
    const { time } = await readRecord(c);
    const moment = new Date(time as string).getTime();
    setClock(time && moment ? moment : refuse('"time" must be a date, such as "2030-01-31T08:00:00+08:00".'));
    return c.body(null, 204);
  })
  .get('/demo/sms', (c) => {
    const code = lastCode(c.req.query('mobile') ?? '');
    return code ? c.json({ code }) : c.text('No code was sent to this "mobile".\n', 404);
  });
