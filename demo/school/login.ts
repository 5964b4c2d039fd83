import { LoginType } from '@common/login/LoginType';
import { type Context, Hono } from 'hono';
import { fail, now, ok, people, seed, sendCode, takeCode } from '../kit';
import { takeCaptcha } from './captcha';
import { commonSetting } from './configuration';
import { schoolName, schoolOf } from './schools';
import { firstUsers, newUser, type User } from './users';

/** Numbers whose last code login failed: the next one needs a captcha. */
const failed = seed(() => ({ mobiles: new Set<string>() }));

/** Nobody gets the number, and with it the courses, of a user who has left. */
const registered = seed(() => ({ lastId: firstUsers().length }));

const byMobile = (mobile: string) => people.users.find((user) => mobile && user.mobile === mobile);
const byAccount = (account: string) => people.users.find(({ accounts }) => accounts.includes(account));

function register(c: Context, details: Partial<User>) {
  const id = ++registered.lastId;
  const school = schoolOf(c);
  const user = newUser(id, {
    school_id: school,
    origin_school_id: school,
    origin_school_name: schoolName(school),
    ...details,
  });
  people.users.push(user);
  return user;
}

function welcome(user: User, isNew = false) {
  if (user.session) user.expires = now() + user.session;
  return ok({
    remember_token: user.token,
    id: user.id,
    mobile: user.mobile,
    nickname: user.nickname,
    avatar: user.avatar,
    need_collect_data: user.lacksProfile ? 1 : 0,
    first_login: isNew ? 1 : 0,
    default_pass: isNew ? user.password : '',
  });
}

/** By code; an account of another service that comes along is bound to the number. */
function loginByCode(c: Context, { type, mobile, sms_code, ...body }: Record<string, string>) {
  const account = body.openid || body.apple_openid;
  const known = byMobile(mobile);
  if (account) takeCode(mobile, 'loginOauth', sms_code);
  else {
    if (failed.mobiles.has(mobile)) takeCaptcha(body);
    failed.mobiles.add(mobile);
    takeCode(mobile, 'login', sms_code);
    failed.mobiles.delete(mobile);
  }
  const user = known ?? register(c, { mobile, first_login: 1, password: `xy${mobile.slice(-6)}` });
  if (account) user.accounts.push(`${type}:${account}`);
  return welcome(user, !known);
}

export const login = new Hono()
  .post('/api/app/smsCode', async (c) => {
    const { mobile, sms_type, ...answer } = await c.req.json();
    if (!/^1\d{10}$/.test(mobile)) return fail(201, '手机号格式不正确');
    if (commonSetting(c).is_send_sms === 1) takeCaptcha(answer);
    sendCode(mobile, sms_type);
    return ok();
  })
  .get('/api/app/checkUser/:mobile', (c) => ok({ is_new_user: byMobile(c.req.param('mobile')) ? 0 : 1 }))
  .post('/api/app/login', async (c) => {
    const body = await c.req.json();
    if (body.sms_code || body.type === LoginType.SMS_CODE) return loginByCode(c, body);

    if (body.type === LoginType.PWD) {
      const user = byMobile(body.mobile);
      return user && user.password === body.password ? welcome(user) : fail(201, '手机号或密码错误');
    }
    if (body.type === LoginType.GUEST) {
      const device = `guest:${body.device_id}`;
      return welcome(byAccount(device) ?? register(c, { nickname: '游客', accounts: [device] }));
    }
    // In a browser WeChat gives a code, from which the server learns the account.
    const openid = body.openid || body.apple_openid || `web-${body.code}`;
    const user = byAccount(`${body.type}:${openid}`);
    if (user) return welcome(user);
    // Nobody's yet: the app now asks for a mobile number.
    return Response.json({ code: 200, msg: body.code ? `union-${body.code},${openid}` : '', data: [] });
  });
