/*
 * Requests go straight to the school and to its steering addresses under /demo, which plan
 * replies, set the clock, hand out codes and list the noted requests. All tests share that one
 * state, so a reset is posted before each of them. The paging test builds a small app of its own
 * instead, to try the helpers of the kit without the school's data.
 */
import { type Context, Hono } from 'hono';
import { ok, page, pageOfLast, people, sendCode, user } from './kit';
import { school } from './school';

/**
 * A string is sent as it stands, so that 'not JSON' and '7' reach the server raw; other bodies
 * become JSON first.
 */
const post = (path: string, body: unknown) =>
  school.request(path, { method: 'POST', body: typeof body === 'string' ? body : JSON.stringify(body) });

beforeEach(() => post('/demo/reset', ''));

test('a planned reply is given once, to the request it is meant for', async () => {
  await post('/demo/next', { path: 'api/app/nav/*', code: 201, msg: '稍后再试' });
  // This address does not match the star pattern, so the plan has to survive the request and still
  // be there for the next one.
  expect(await (await school.request('/api/app/config/other_setting')).json()).toMatchObject({ code: 200 });
  expect(await (await school.request('/api/app/nav/bottom')).json()).toEqual({
    code: 201,
    msg: '稍后再试',
    data: null,
  });
  // The plan was used up by the request before, so the same address answers normally again.
  expect(await (await school.request('/api/app/nav/bottom')).json()).toMatchObject({ code: 200 });

  // With a status and a body the reply is a bare HTTP answer instead of the usual JSON with code,
  // msg and data.
  await post('/demo/next', { path: '/api/app/nav/bottom', status: 502, body: '<h1>Bad gateway</h1>' });
  const broken = await school.request('/api/app/nav/bottom');
  expect([broken.status, await broken.text()]).toEqual([502, '<h1>Bad gateway</h1>']);
});

// The body '7' is valid JSON but no record, and '201' is a string where a number is wanted:
// neither is converted, and the reason must name the field at fault.
test.each([
  ['/demo/next', 'not JSON', /JSON/],
  ['/demo/next', '7', /record/],
  ['/demo/next', { code: 201 }, /"path" is missing/],
  ['/demo/next', { path: 'api/app/nav', code: '201' }, /"code" must be a number/],
  ['/demo/next', { path: 'api/app/nav', codes: 201 }, /no field "codes"/],
  ['/demo/next', { path: 'api/app/nav', status: 304 }, /"status"/],
  ['/demo/clock', { time: 'tomorrow' }, /"time" must be a date/],
  ['/demo/clock', {}, /"time" must be a date/],
])('%s refuses %j and says why', async (path, body, reason) => {
  const reply = await post(path, body);
  expect(reply.status).toBe(400);
  expect(await reply.text()).toMatch(reason);
});

test('the clock, the codes and the noted requests can be read and start anew', async () => {
  await post('/demo/clock', { time: '2030-01-31T08:00:00+08:00' });
  const reply = await school.request('/api/app/nav/bottom?a=1', { headers: { DeviceType: 'H5' } });
  // Eight in the morning at +08:00 is midnight in UTC, which is what the date header is written
  // in.
  expect(reply.headers.get('date')).toBe('Thu, 31 Jan 2030 00:00:00 GMT');
  // An array must match in length too, so this also shows that the posts to /demo/reset and
  // /demo/clock are not noted themselves.
  expect(await (await school.request('/demo/requests')).json()).toMatchObject([
    { method: 'GET', path: '/api/app/nav/bottom', query: { a: '1' }, headers: { devicetype: 'H5' } },
  ]);
  jest.spyOn(console, 'log').mockImplementation();
  sendCode('13800000001');
  const { code } = await (await school.request('/demo/sms?mobile=13800000001')).json();
  expect(code).toMatch(/^\d{6}$/);

  await post('/demo/reset', '');
  expect(await (await school.request('/demo/requests')).json()).toEqual([]);
  expect((await school.request('/demo/sms?mobile=13800000001')).status).toBe(404);
});

test('lists are paged in both of the server’s shapes, and know who asks', async () => {
  const numbers = [1, 2, 3, 4, 5];
  const subject = new Hono()
    .get('/total', (c) => page(numbers, c))
    .get('/last', (c) => pageOfLast(numbers, c))
    .get('/me', (c: Context) => ok(user(c).nickname));
  const data = async (path: string, headers = {}) => (await (await subject.request(path, { headers })).json()).data;

  // With two to a page, page 3 starts after four numbers and holds just the 5; five numbers make
  // three pages, hence last_page 3 below.
  expect(await data('/total?page=3&limit=2')).toEqual({ list: [5], current_page: 3, limit: 2, total: 5 });
  expect(await data('/last?page=1&limit=2')).toEqual({ list: [1, 2], current_page: 1, last_page: 3 });
  const [{ token, nickname }] = people.users;
  expect(await data('/me', { authorization: `Bearer ${token}` })).toBe(nickname);
  // Without a token there is no user to take the nickname from, and the answer carries code 202.
  expect(await (await subject.request('/me')).json()).toMatchObject({ code: 202 });
});

// The first two agents contain okhttp or CFNetwork and get a drawn PNG; the browser names neither
// and keeps the SVG.
test.each([
  ['okhttp/4.12.0', 'image/png'],
  ['School/1 CFNetwork/1490 Darwin/23', 'image/png'],
  ['Mozilla/5.0 (iPhone)', 'image/svg+xml'],
])('%s gets its pictures as %s', async (agent, type) => {
  const reply = await school.request('/pictures/icons/filled/home-df1b1b.svg', { headers: { 'User-Agent': agent } });
  expect(reply.headers.get('content-type')).toBe(type);
});
