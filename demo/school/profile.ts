/*
 * Answers the app's requests about the user's own account: profile, extra questions, real name,
 * password and cancellation. Both routes that store a profile go through `save`, which lets only
 * listed fields reach `change`, and `change` writes straight into the shared user record. The
 * questions are the fixed `attributes`, while the answers lie in the user's `attr`, one for each
 * question id. `infoOf` decides which parts of the record go back to the app.
 */
import type { AttrBean } from '@common/account/AttrBean';
import { AttrTypeEnum } from '@common/enum/CommonEnums';
import { type Context, Hono } from 'hono';
import { fail, lastCode, ok, people, takeCode, user } from '../kit';
import { areaName } from './areas';
import { isMember } from './members';
import { reward } from './rewards';
import { schoolName } from './schools';
import type { User } from './users';

/**
 * Numbers the names from `first`: 11 with three names gives 11, 12 and 13. A space separates
 * names, so none can contain one, and the starting numbers must lie far enough apart for the ids
 * of different questions not to meet.
 */
const choices = (first: number, names: string) => names.split(' ').map((name, index) => ({ id: first + index, name }));

/** What the school wants to know besides the usual. */
const attributes = [
  { id: 1, attr: '当前身份', type: AttrTypeEnum.SINGLE_SELECT, value: choices(11, '在校学生 在职人员 自由职业') },
  {
    id: 2,
    attr: '感兴趣的方向',
    type: AttrTypeEnum.MULTI_SELECT,
    value: choices(21, '考研 公务员 教师资格 会计 编程'),
  },
  { id: 3, attr: '毕业院校', type: AttrTypeEnum.SINGLE_TEXT },
  { id: 4, attr: '学习目标', type: AttrTypeEnum.MULTI_TEXT },
  { id: 5, attr: '通讯地址', type: AttrTypeEnum.ADDRESS },
  { id: 6, attr: '身份证号', type: AttrTypeEnum.ID_CARD },
  { id: 7, attr: '入学日期', type: AttrTypeEnum.DATE },
  { id: 8, attr: '可上课时间', type: AttrTypeEnum.TIME_RANGE },
  { id: 9, attr: '学生证照片', type: AttrTypeEnum.SINGLE_IMAGE },
  { id: 10, attr: '获奖证书', type: AttrTypeEnum.MULTI_IMAGE },
  {
    id: 11,
    attr: '每周学习时间',
    type: AttrTypeEnum.SINGLE_SELECT,
    value: choices(31, '5小时以内 5到10小时 10小时以上'),
  },
  { id: 12, attr: '了解我们的途径', type: AttrTypeEnum.MULTI_SELECT, value: choices(41, '朋友推荐 网络搜索 校园宣讲') },
  { id: 13, attr: '紧急联系人', type: AttrTypeEnum.SINGLE_TEXT },
  { id: 14, attr: '个人经历', type: AttrTypeEnum.MULTI_TEXT },
  { id: 15, attr: '户籍地址', type: AttrTypeEnum.ADDRESS },
  { id: 16, attr: '毕业日期', type: AttrTypeEnum.DATE },
  { id: 17, attr: '寒假时间', type: AttrTypeEnum.TIME_RANGE },
  { id: 18, attr: '免冠照片', type: AttrTypeEnum.SINGLE_IMAGE },
].map((attribute) => ({ value: [], is_required: attribute.id === 1 ? 1 : 2, sort: attribute.id, ...attribute }));

/**
 * The fields named in the parameter are the ones held back, and the rest goes out. A new field of
 * the user that the app must not see has to be added to them.
 */
function infoOf({ token, password, accounts, lacksProfile, session, expires, ...info }: User) {
  return { ...info, is_vip: isMember(info.id) ? 1 : 0, origin_school_name: schoolName(info.origin_school_id) };
}

/** The app sends what it changed, an attribute's value as `attr_val_id` or `attr_val`. */
function change(who: User, { user_attr, attr = user_attr, ...fields }: Record<string, any>) {
  // What was sent goes over what is stored, so a request with only a new city still yields all
  // three names.
  const { province_id, city_id, district_id } = { ...who, ...fields };
  // `attr` and `user_attr` were split off in the parameters, because assigning them here would put
  // their JSON text in place of the list of answers.
  Object.assign(who, fields, {
    province_name: areaName(province_id),
    city_name: areaName(city_id),
    district_name: areaName(district_id),
  });
  // Without answers in the request the loop has nothing to do, and the stored ones stay.
  for (const sent of JSON.parse(attr || '[]')) {
    const value = sent.attr_val ?? sent.attr_val_id ?? '';
    // Several choices are kept as JSON text, so [21, 23] becomes "[21,23]", while a single 11
    // becomes "11".
    const text = Array.isArray(value) ? JSON.stringify(value) : String(value);
    // The order of the spread counts: the defaults fill gaps, what was sent replaces them, and the
    // values after it win over both.
    const changed: AttrBean = {
      address: '',
      city_id: 0,
      district_id: 0,
      end_time: 0,
      province_id: 0,
      start_time: 0,
      type: attributes.find(({ id }) => id === sent.attr_id)?.type ?? 0,
      ...sent,
      attr_val: text,
      attr_val_id: text,
      province_name: areaName(sent.province_id),
      city_name: areaName(sent.city_id),
      district_name: areaName(sent.district_id),
    };
    // A new answer replaces the old one to the same question and moves to the end. If one request
    // answers a question twice, the later answer stays.
    who.attr = [...who.attr.filter(({ attr_id }) => attr_id !== sent.attr_id), changed];
  }
}

/**
 * The only names that a request can change. `change` copies whatever it gets, so without this list
 * a body could overwrite the user's `id` or `mobile`.
 */
const CHANGEABLE = [
  'nickname',
  'avatar',
  'sex',
  'birthday',
  'province_id',
  'city_id',
  'district_id',
  'user_attr',
  'attr',
];

async function save(c: Context) {
  const who = user(c);
  const sent = Object.entries(await c.req.json());
  change(who, Object.fromEntries(sent.filter(([name]) => CHANGEABLE.includes(name))));
  // Looks at the stored user after the change, so a profile filled in over several requests counts
  // as well.
  if (who.nickname && who.birthday && who.province_id) reward(who.id, 'profile');
  return who;
}

/**
 * Gives a built-in field the form of an entry in `attributes`, with the user's value already in
 * it. As there, 1 marks a required field and 2 an optional one.
 */
const fixed = (attr: string, type: number, user_value: unknown, is_required = 2) => ({
  attr,
  type,
  user_value,
  is_required,
  id: 0,
  sort: 0,
});

export const profile = new Hono()
  .get('/api/app/userInfo', (c) => ok(infoOf(user(c))))
  .put('/api/app/user', async (c) => ok(infoOf(await save(c))))
  .get('/api/app/attribute/1', () => ok(attributes))
  .get('/api/app/module/attribute/1', () => ok(attributes))
  .get('/api/app/user/collect', (c) => {
    const { avatar, nickname, sex, birthday, attr, ...info } = user(c);
    const { province_id, city_id, district_id, province_name, city_name, district_name } = info;
    // Only these six fields make up the address; without a province an empty text is sent instead.
    const local = { province_id, city_id, district_id, province_name, city_name, district_name };
    return ok({
      fixed_attr: {
        avatar: fixed('头像', AttrTypeEnum.SINGLE_IMAGE, avatar),
        nickname: fixed('昵称', AttrTypeEnum.SINGLE_TEXT, nickname, 1),
        sex: fixed('性别', AttrTypeEnum.SINGLE_SELECT, sex),
        birthday: fixed('出生日期', AttrTypeEnum.DATE, birthday),
        local_city: fixed('所在城市', AttrTypeEnum.ADDRESS, province_id ? local : ''),
      },
      // One of each kind.
      attrs: attributes.slice(0, 10).map((attribute) => ({
        ...attribute,
        user_value: attr.find(({ attr_id }) => attr_id === attribute.id) ?? '',
      })),
    });
  })
  .post('/api/app/user/collect/set', async (c) => {
    // The mark goes only after the save has finished, so a body that cannot be read leaves it in
    // place.
    (await save(c)).lacksProfile = false;
    return ok();
  })
  .post('/api/app/setAuthInfo', (c) => {
    const { auth_name = '', auth_num = '' } = c.req.query();
    // The number must be seventeen digits and then a digit or a capital X; a small x is refused.
    // Both values come from the query, although this is a POST.
    if (!auth_name || !/^\d{17}[\dX]$/.test(auth_num)) return fail(201, '姓名与身份证号不匹配');
    Object.assign(user(c), { auth_name, auth_num });
    return ok();
  })
  .post('/api/app/checkCancelAccount/code', async (c) => {
    const { sms_code } = await c.req.json();
    // Here the code is only compared. The request that cancels the account sends it again and
    // hands it to `takeCode`.
    if (lastCode(user(c).mobile) !== sms_code) return fail(201, '验证码错误');
    return ok();
  })
  .put('/api/app/cancel/account', async (c) => {
    const who = user(c);
    // The result is not used, so only an exception can keep the account from being removed below.
    takeCode(who.mobile, 'cancelAccount', (await c.req.json()).sms_code);
    // Puts a new array in place of the old one, so code must read `people.users` afresh and not
    // hold on to the list.
    people.users = people.users.filter((known) => known !== who);
    return ok();
  })
  .post('/api/app/password', async (c) => {
    const { mobile, password, sms_code } = await c.req.json();
    takeCode(mobile, 'getPassword', sms_code);
    // The user is found by number and not by a login, as somebody without the password has none.
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return fail(201, '该手机号尚未注册');
    Object.assign(who, { password, first_login: 0 });
    return ok();
  });
