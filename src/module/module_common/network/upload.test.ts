/*
 * Uploads a picture through `CommonApi.uploadImages` and checks what the caller gets, on fake
 * timers so that the waiting costs no time. The table of outcomes puts a prepared answer in place
 * of `fetch`. The slow upload instead catches the `XMLHttpRequest` at `send` and reports its
 * progress by hand.
 */
import { CommonApi } from '@common/api/CommonApi';
import { NativeAction } from '@common/host/NativeAction';

const picture = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg', size: 1 };
const silence = new Promise<Response>(() => undefined);
const cutLine = Promise.reject(new TypeError('cut'));
// Handled at once, as the rejection exists long before the case that awaits it and would count as
// unhandled until then.
cutLine.catch(() => undefined);
/**
 * The reply itself arrives, but reading its text fails.
 */
const halfReply = Object.assign(new Response(), { text: () => cutLine });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(NativeAction, 'getBaseUrl').mockReturnValue('http://school.example/');
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['is stored', Response.json({ code: 200, msg: '', data: [{ path: '/a.jpg' }] }), [{ path: '/a.jpg' }]],
  ['is too large for the way to the school', new Response('<h1>Too large</h1>', { status: 413 }), /文件太大/],
  ['is cut off', cutLine, /cut off/],
  ['is cut off within the reply', halfReply, /cut off/],
  ['is answered by somebody else', new Response('<h1>Busy</h1>'), /JSON/],
  ['gets no answer', silence, /no answer/],
])('a picture that %s', async (_, answer, outcome) => {
  globalThis.fetch = async () => answer;
  // Turns a failure into its text, and does so before the clock moves, so that no rejection goes
  // unhandled.
  const result = CommonApi.uploadImages([picture])?.catch(({ msg, message }) => msg ?? message);
  await jest.advanceTimersByTimeAsync(30_000);
  if (outcome instanceof RegExp) expect(await result).toMatch(outcome);
  else expect(await result).toEqual(outcome);
});

test('a slow upload goes on as long as some of it gets through', async () => {
  let sending: any;
  const abort = jest.spyOn(XMLHttpRequest.prototype, 'abort').mockImplementation();
  // A `function`, since an arrow would not receive the request as `this`.
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: unknown) {
    sending = this;
  });
  const parts: number[] = [];
  const result = CommonApi.uploadImages([picture], { onProgress: (part) => parts.push(part) });
  // 60 seconds pass in all, twice the patience of 30, but each report restarts the timer after 20.
  // The first gives 1 / 4 = 0.25.
  for (const loaded of [1, 2, 3]) {
    await jest.advanceTimersByTimeAsync(20_000);
    sending.upload.onprogress({ loaded, total: 4 });
  }
  expect(parts).toEqual([0.25, 0.5, 0.75]);
  expect(abort).not.toHaveBeenCalled();
  // Whatever the phone does to what was aborted.
  const failure = expect(result).rejects.toMatchObject({ reason: 'silence' });
  // No more progress comes, so the timer runs out and rejects while the time advances; the
  // expectation has to be attached by then.
  await jest.advanceTimersByTimeAsync(30_000);
  await failure;
  expect(abort).toHaveBeenCalledTimes(1);
});
