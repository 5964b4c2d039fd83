import { school } from '.';

/** For tests: what the demo school answers one of its students. */
export async function askAs(uid: number, path: string, body?: object, method = 'POST') {
  const init = body && { method, body: JSON.stringify(body) };
  return (await school.request(path, { ...init, headers: { authorization: `Bearer demo-${uid}` } })).json();
}

/** For tests: everything as at the start, and at noon, so that no day ends meanwhile. */
export function startAtNoon() {
  jest.spyOn(Date, 'now').mockReturnValue(new Date().setHours(12));
  return school.request('/demo/reset', { method: 'POST' });
}

/** For tests: so many seconds after the test's own time. */
export const setClock = (ahead: number) =>
  school.request('/demo/clock', {
    method: 'POST',
    body: JSON.stringify({ time: new Date(Date.now() + ahead * 1000) }),
  });
