/*
 * These tests walk through whole account stories: a code or captcha is requested, its text is read
 * back from a /demo address, and both go into a login whose token serves later requests. Users,
 * codes, comments and the clock live on between requests, so the order of the steps within a test
 * matters, and a reset comes before each test.
 */
import { LoginType } from '@common/login/LoginType';
import { MINUTE } from '../kit';
import { school } from '.';
import { setClock } from './askSchool';

const ask = async (path: string, body?: object, headers = {}) => {
  // Without a body init stays undefined, spreading it adds nothing, and the request is a GET.
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  return (await school.request(path, { ...init, headers })).json();
};
const reset = () => school.request('/demo/reset', { method: 'POST' });

const mobile = '13900000000';
async function sendCode(sms_type = 'login') {
  await ask('/api/app/smsCode', { mobile, sms_type });
  return (await ask(`/demo/sms?mobile=${mobile}`)).code as string;
}
async function solveCaptcha() {
  // The key ties the answer to this one captcha, so both have to be sent along with the login.
  const { key } = (await ask('/api/app/captcha')).data;
  return { key, captcha: (await ask(`/demo/captcha?key=${key}`)).text };
}
const loginByCode = (sms_code: string, extra = {}, headers = {}) =>
  ask('/api/app/login', { type: LoginType.SMS_CODE, mobile, sms_code, ...extra }, headers);
const loginByPwd = (number: string, headers = {}) =>
  ask('/api/app/login', { type: LoginType.PWD, mobile: number, password: 'study123' }, headers);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // The promise is returned so that Jest waits for the reset before the test starts.
  return reset();
});

test('a code counts once, for its kind and for five minutes; after a failure a captcha is asked for', async () => {
  // A code of another kind is refused as wrong, and that failure is what makes the next login ask
  // for a captcha, even with the right code.
  const other = await sendCode('getPassword');
  expect(await loginByCode(other)).toMatchObject({ code: 201, msg: '验证码错误' });

  const code = await sendCode();
  expect(await loginByCode(code)).toMatchObject({ code: 201, msg: '图形验证码错误，请重新输入' });
  // The refusal for want of a captcha has not used up the code; this success does, so the same
  // code fails afterwards.
  expect(await loginByCode(code, await solveCaptcha())).toMatchObject({ code: 200, data: { first_login: 1 } });
  expect(await loginByCode(code)).toMatchObject({ code: 201 });

  const late = await sendCode();
  // Six minutes are past the five a code lasts. The captcha is solved after the clock has moved,
  // so the code alone is too old.
  await setClock(6 * MINUTE);
  expect(await loginByCode(late, await solveCaptcha())).toMatchObject({ msg: '验证码已过期，请重新获取' });
});

test('a closed school says so, but not to those who still give their profile', async () => {
  const closed = { schoolid: '4' };
  // The array must have exactly two entries, whatever they hold.
  expect(await ask('/api/app/getSchool', undefined, closed)).toMatchObject({ code: 205, data: [{}, {}] });
  expect(await loginByPwd('13800000001', closed)).toMatchObject({ code: 205, data: { id: 1 } });
  // This user still has a profile to give, so the login succeeds with 200 where the one before got
  // 205, and its token opens the collect address.
  const { code, data } = await loginByPwd('13800000003', closed);
  expect([code, data.need_collect_data]).toEqual([200, 1]);
  const headers = { ...closed, authorization: `Bearer ${data.remember_token}` };
  expect(await ask('/api/app/user/collect', undefined, headers)).toMatchObject({ code: 200 });
  expect(await loginByCode(await sendCode(), {}, closed)).toMatchObject({ code: 205, data: { first_login: 1 } });
});

test('a login that has ended asks for another; a reset forgets who came', async () => {
  const { remember_token } = (await loginByPwd('13800000004')).data;
  const headers = { authorization: `Bearer ${remember_token}` };
  // The token has to work once before the clock moves, or the 202 below would not show that time
  // ended the login.
  expect(await ask('/api/app/userInfo', undefined, headers)).toMatchObject({ code: 200, data: { id: 4 } });
  await setClock(61);
  expect(await ask('/api/app/userInfo', undefined, headers)).toMatchObject({ code: 202 });

  // Logging in by code creates the account for an unknown number, which turns is_new_user from 1
  // to 0 until the reset.
  await loginByCode(await sendCode());
  expect((await ask(`/api/app/checkUser/${mobile}`)).data.is_new_user).toBe(0);
  await reset();
  expect((await ask(`/api/app/checkUser/${mobile}`)).data.is_new_user).toBe(1);
});

test('an account of another service is bound to a number once', async () => {
  const account = { type: LoginType.WE_CHAT, openid: 'abc' };
  // An unknown openid is answered with an empty list. The login with number and code then binds
  // it, and from there the openid alone leads to the same id.
  expect((await ask('/api/app/login', account)).data).toEqual([]);
  const sms_code = await sendCode('loginOauth');
  const { id } = (await ask('/api/app/login', { ...account, mobile, sms_code })).data;
  expect((await ask('/api/app/login', account)).data.id).toBe(id);
});

test('what users send in can be looked at, but not run', async () => {
  const form = new FormData();
  form.append('file[]', new File(['<script>'], 'a.html', { type: 'text/html' }));
  const reply = await school.request('/api/app/public/images', { method: 'POST', body: form });
  const [{ path, originalName }] = (await reply.json()).data;
  const file = await school.request(path);
  expect([originalName, await file.text()]).toEqual(['a.html', '<script>']);
  // The sandbox policy keeps a browser from running scripts in the uploaded page when it is opened
  // directly.
  expect(file.headers.get('content-security-policy')).toBe('sandbox');
});

test('students delete their own comments, and nobody else’s', async () => {
  const comments = async () => (await ask('/api/app/courseComment', { id: 1, page: 1 })).data;
  const { list, total } = await comments();
  // The number 13800000001 logs in as user 1, so one comment is picked with that uid and one with
  // a different uid.
  const [own, other] = [true, false].map((isOwn) => list.find(({ uid }: { uid: number }) => (uid === 1) === isOwn));
  const headers = { authorization: `Bearer ${(await loginByPwd('13800000001')).data.remember_token}` };
  const remove = async ({ id }: { id: number }) =>
    (await school.request(`/api/app/course/comment/${id}`, { method: 'DELETE', headers })).json();
  expect(await remove(other)).toMatchObject({ code: 201 });
  expect(await remove(own)).toMatchObject({ code: 200 });
  // One less, not two: the refused deletion must have left the other comment in place.
  expect((await comments()).total).toBe(total - 1);
});
