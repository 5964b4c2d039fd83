import * as dialogs from '@common/ui/modal/dialogs';
import { NoAnswer, Refusal } from './failures';
import { Http } from './Http';
import { quietly, speakUp } from './quietly';

const SERVER = 'http://localhost:8080/';
const reply = (body: unknown, init?: ResponseInit) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), init);

let answer: (url: string, init: RequestInit) => Response | Promise<Response>;
const sent = jest.fn(async (url: string, init: RequestInit) => answer(url, init));
const lastRequest = () => ({ url: sent.mock.lastCall?.[0], ...sent.mock.lastCall?.[1] }) as any;
const outcome = (request: Promise<unknown>) =>
  request.then(
    (value) => ({ value }),
    (failure) => ({ failure }),
  );

const accountStore = {
  token: 'login-token',
  logins: 1,
  getToken: () => accountStore.token,
  userInfo: { origin_school_id: 7 },
  loginOut: jest.fn(),
  goLogin: jest.fn(),
};
/** Those that are open or closed; 3 is the current one. */
let schools: number[];
const campusStore = {
  id: 3,
  getSchoolId: () => campusStore.id,
  setCurrentSchoolById: (id: number) => {
    campusStore.id = schools.includes(id) ? id : 0;
  },
};
const loginStore = { isLoginShow: false };
const log = jest.spyOn(console, 'log').mockImplementation();
const showToast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const showAlert = jest.spyOn(dialogs, 'showAlert').mockImplementation();
let front: string;
let opened: unknown[][];
jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: '', name: front }));
for (const way of ['popToRoute', 'push'] as const) {
  jest.spyOn(globalRouter, way).mockImplementation((...target: unknown[]) => void opened.push(target));
}
const pressOk = () => showAlert.mock.lastCall?.[2]?.();

beforeEach(() => {
  globalThis.fetch = sent as any;
  globalThis.globalStore = { accountStore, campusStore, loginStore } as any;
  schools = [3, 7];
  campusStore.id = 3;
  loginStore.isLoginShow = false;
  front = 'index';
  opened = [];
  answer = () => reply({ code: 200, msg: '', data: 'data' });
});

describe('the request', () => {
  test.each([
    ['leading slashes', () => Http.get('//api/app/nav'), 'api/app/nav'],
    ['no params', () => Http.get('api/app/nav', {}), 'api/app/nav'],
    ['params', () => Http.get('a', { a: 1, b: 'x y&=', c: undefined }), 'a?a=1&b=x%20y%26%3D'],
    ['params after a "?"', () => Http.get('api/app/userInfo?', { a: 1 }), 'api/app/userInfo?a=1'],
    ['params after others', () => Http.get('a?type=2', { a: 1 }), 'a?type=2&a=1'],
  ])('address: %s', async (_, send, url) => {
    await send();
    expect(lastRequest().url).toBe(SERVER + url);
  });

  test('carries the login, the school and JSON', async () => {
    await Http.post('a', { b: 1 }, undefined, { header: { DeviceType: 'mine', Own: '1' } });
    expect(lastRequest()).toMatchObject({
      method: 'POST',
      body: '{"b":1}',
      headers: {
        Authorization: 'Bearer login-token',
        schoolid: '3',
        DeviceType: 'IOS',
        Own: '1',
        'Content-Type': 'application/json',
      },
    });
    await Http.get('a', undefined, { token: 'new-login', deviceType: 'WXH5' });
    expect(lastRequest().headers).toMatchObject({ Authorization: 'Bearer new-login', DeviceType: 'WXH5' });
  });

  test('form data names its own type', async () => {
    await Http.load('a').formData().body({ file: 'x' }).post();
    expect(lastRequest().body).toBeInstanceOf(FormData);
    expect(lastRequest().headers).not.toHaveProperty('Content-Type');
  });

  test.each(['https://other.example/a', 'http://localhost:8081/', 'http://localhost:8080@evil.example/'])(
    'tells %s neither the login nor the school',
    async (url) => {
      await Http.get(url, undefined, { token: 'new-login' });
      expect(lastRequest().url).toBe(url);
      expect(lastRequest().headers).not.toHaveProperty('Authorization');
      expect(lastRequest().headers).not.toHaveProperty('schoolid');
    },
  );

  test('leaves nothing secret in the log', async () => {
    answer = () => reply({ code: 200, msg: 'fine' });
    await Http.get(
      'api/app/check/course/CARD77/open-sesame',
      { mobile: '13800138000', code: 4321, auth_name: 'LinXiaoyu' },
      {
        header: { DeviceId: 'device-9' },
      },
    );
    await Http.get('api/app/user/13800138000/list');
    answer = () => reply({ code: 200, msg: 'union-1,open-1' });
    await Http.load('api/app/login').originResponse().post();
    await new Promise((resolve) => setTimeout(resolve));
    const lines = JSON.stringify(log.mock.calls);
    expect(lines).toContain('fine');
    expect(lines).toContain('api/app/user/***/list');
    expect(lines).not.toMatch(/login-token|CARD77|sesame|13800138000|4321|LinXiaoyu|device-9|union-1/);
  });
});

const choice = ['campus', { source: 'select' }];

describe('the reply', () => {
  test.each([
    [{ code: 200, msg: '', data: [1] }, { value: [1] }],
    [{ code: '200', data: [1] }, { value: [1] }],
    [{ code: 200 }, { value: undefined }],
    [{ code: 203, msg: 'm', data: 1 }, { failure: new Refusal(203, 'm') }],
    [{ code: 500, msg: 'm', data: 1 }, { failure: new Refusal(500, 'm') }],
    [{ msg: 'm' }, { failure: expect.any(NoAnswer) }],
    [null, { failure: expect.any(NoAnswer) }],
    ['<html>busy</html>', { failure: expect.any(NoAnswer) }],
  ])('%j', async (body, expected) => {
    answer = () => reply(body, { status: 500 });
    expect(await outcome(Http.get('a'))).toEqual(expected);
    expect(showToast).not.toHaveBeenCalled();
    expect(showAlert).not.toHaveBeenCalled();
  });

  test.each([
    ['a question', () => Http.get('a'), 10_000],
    ['an order', () => Http.post('a'), 20_000],
  ])('that stops half-way fails after a while: %s', async (_, send, patience) => {
    jest.useFakeTimers();
    // Phones read on whatever was aborted.
    answer = () => Object.assign(reply(''), { json: () => new Promise(() => {}) });
    const result = outcome(send());
    const isOver = jest.fn();
    result.then(isOver);
    await jest.advanceTimersByTimeAsync(patience - 1);
    expect(isOver).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(await result).toMatchObject({ failure: { reason: 'silence' } });
    jest.useRealTimers();
  });

  test('comes whole to callers that ask for it', async () => {
    expect(await Http.load('a').originResponse().post()).toEqual({ code: 200, msg: '', data: 'data' });
  });

  test('201 shows the message and tells the caller', async () => {
    const envelope = { code: 201, msg: '图形验证码错误', data: null };
    answer = () => reply(envelope);
    const callback = jest.fn();
    expect(await outcome(Http.get('a', undefined, { callback }))).toEqual({ failure: new Refusal(201, envelope.msg) });
    expect(showToast).toHaveBeenCalledWith('图形验证码错误');
    expect(callback).toHaveBeenCalledWith(envelope);
  });

  test('201 is told to who has pressed something, and not for what a page asks on its own', async () => {
    const pause = () => new Promise((resolve) => setTimeout(resolve, 5));
    answer = async (url) => {
      await pause();
      return reply(url.endsWith('no') ? { code: 201, msg: url } : { code: 200 });
    };
    const load = async () => {
      await Http.get('page');
      await Promise.all([outcome(Http.get('page/part')), outcome(Http.get('page/no'))]);
      await outcome(Http.get('page/rest/no'));
    };
    const press = async (look: () => Promise<unknown>) => {
      speakUp();
      await look();
      await outcome(Http.get('press/no'));
    };
    await Promise.all([press(() => quietly(load)), pause().then(() => press(() => Http.get('press')))]);
    expect(showToast.mock.calls).toEqual([[`${SERVER}press/no`], [`${SERVER}press/no`]]);
  });

  test('202 logs out and opens the login page as the caller wishes', async () => {
    answer = () => reply({ code: 202, msg: '登录已过期' });
    await outcome(Http.get('a', undefined, { goLoginAction: 'replace', clearSchool: false }));
    expect(showToast).toHaveBeenCalledWith('登录已过期');
    expect(accountStore.loginOut).toHaveBeenCalledWith(false);
    expect(accountStore.goLogin).toHaveBeenCalledWith('replace');
  });

  test('202 for what a page asks while the user leaves the login page does not lead back there', async () => {
    answer = () => reply({ code: 202, msg: '登录已过期' });
    loginStore.isLoginShow = true;
    const request = outcome(Http.get('a'));
    loginStore.isLoginShow = false;
    expect(await request).toHaveProperty('failure.code', 202);
    expect(accountStore.goLogin).not.toHaveBeenCalled();
  });

  test.each([
    ['the next one, with the same token', { logins: 2 }],
    ['a logout', { token: '' }],
  ])('202 for a login that was over says nothing of %s', async (_, next) => {
    const { token, logins } = accountStore;
    answer = () => {
      Object.assign(accountStore, next);
      return reply({ code: 202, msg: '登录已过期' });
    };
    expect(await outcome(Http.get('a'))).toHaveProperty('failure.code', 202);
    expect(accountStore.loginOut).not.toHaveBeenCalled();
    expect(accountStore.goLogin).not.toHaveBeenCalled();
    Object.assign(accountStore, { token, logins });
  });

  test('301 shows an alert and fails', async () => {
    answer = () => reply({ code: 301, msg: '请先完善资料', data: 1 });
    expect(await outcome(Http.get('a'))).toHaveProperty('failure.code', 301);
    expect(showAlert).toHaveBeenCalledWith('请先完善资料');
  });

  test('205 shows one alert at a time and leads back to the own school', async () => {
    answer = () => reply({ code: 205, msg: '校区已停用', data: 'page' });
    expect(await Promise.all(['a', 'b', 'c'].map((url) => Http.get(url)))).toEqual(['page', 'page', 'page']);
    expect(showAlert).toHaveBeenCalledTimes(1);
    pressOk();
    expect(campusStore.id).toBe(7);
    expect(opened).toEqual([['home']]);
    await Http.get('a');
    expect(showAlert).toHaveBeenCalledTimes(2);
    // This one is closed too.
    pressOk();
    expect(opened.slice(1)).toEqual([['home'], choice]);
  });

  test.each<[string, () => void, unknown[][]]>([
    ['a visitor', () => {}, [['home'], choice]],
    ['somebody who is logging in', () => Object.assign(loginStore, { isLoginShow: true }), [choice]],
    ['somebody who is choosing already', () => (front = 'campus'), []],
  ])('205 without another school leads %s to the choice', async (_, begin, pages) => {
    schools = [3];
    answer = () => reply({ code: 205, msg: '校区已停用' });
    expect(await outcome(Http.get('a'))).toHaveProperty('failure.code', 301);
    begin();
    pressOk();
    expect(opened).toEqual(pages);
  });

  test('205 is not told of a school that the user has left, nor of one that was only asked', async () => {
    answer = async () => {
      campusStore.id = 7;
      return reply({ code: 205, msg: '校区已停用', data: 1 });
    };
    expect(await Http.get('a')).toBe(1);
    expect(await outcome(Http.get('a', undefined, { school: 4 }))).toHaveProperty('failure.code', 205);
    expect(lastRequest().headers.schoolid).toBe('4');
    expect(showAlert).not.toHaveBeenCalled();
  });

  test.each([
    ['api/app/login', { need_collect_data: 1 }],
    ['api/app/user/collect/set', null],
    ['api/app/sonArea/0', null, 'collectUserInfo'],
  ])('205 for %s with %j shows no alert', async (url, data, page = 'home') => {
    front = page;
    answer = () => reply({ code: 205, msg: '校区已停用', data });
    expect(await Http.post(url)).toEqual(data);
    expect(showAlert).not.toHaveBeenCalled();
  });
});
