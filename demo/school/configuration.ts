/*
 * Answers the app's questions about its settings: texts, logos, switches, and which ways of login,
 * payment and sharing are available. Settings that depend on the request, through its address or
 * its school, are built anew by groups, while the rest are constants. The app asks for several
 * groups in one request by joining their names with commas, and a name that is not known yields an
 * empty object and no failure.
 */
import { type Context, Hono } from 'hono';
import { ok } from '../kit';
import { categories, grades } from './classes';
import { pictures } from './pictures';
import { schoolOf } from './schools';

/** Every switch of the app, on. */
const switches = Object.fromEntries(
  [
    'switch_class_module',
    'switch_crm_module',
    'switch_contract_schedule',
    'switch_package_course',
    'switch_offline_attend_mode',
    'switch_sch_attr_grade',
    'switch_sch_attr_classify',
    'switch_study_module',
    'switch_question_module',
    'class_homework_module',
    'switch_oto_module',
    'switch_coupon_module',
    'switch_spell_module',
    'switch_integral_module',
    'switch_goods_module',
    'switch_library_module',
    'switch_information_module',
    'switch_community_module',
    'switch_distribute_module',
    'switch_more_school',
    'switch_vip_module',
    'switch_take_module',
    'switch_cert_module',
  ].map((name) => [name, 1]),
);

/**
 * Numbers of course kinds with the names shown for them; the sequence has gaps. commonSetting
 * derives course_open from these keys, so a kind added here is also opened.
 */
const courseNames = {
  1: '一对一',
  2: '大班课',
  3: '小班课',
  4: '公开课',
  5: '点播课',
  7: '面授课',
  8: '音频课',
  9: '系统课',
  10: '图文课',
  11: '会员课',
  15: '分组课',
  16: '双师课',
  22: '综合课',
};

/**
 * A function because is_send_sms depends on the school that the request belongs to. The values are
 * the same for the other schools.
 */
export const commonSetting = (c: Context) => ({
  // The second school asks for a captcha before every code, the others only after a failure.
  is_send_sms: schoolOf(c) === 2 ? 1 : 0,
  is_login_overtime: 1,
  login_overtime: 30,
  is_cross_school_buy: 1,
  course_name: courseNames,
  course_open: Object.fromEntries(Object.keys(courseNames).map((type) => [type, 1])),
  teacher_student_number: 1,
  assistant_student_number: 0,
  system_color: '',
  customer_service_code: '',
  customer_service_link: '/demo/chat',
  encrypt: 0,
});

/**
 * Builds the complete set for each request, even if one group is wanted. The keys are the names
 * that the app asks for, so renaming one makes the app receive an empty object. Most values are
 * objects, but the two contracts at the end are plain text.
 */
const groups = (c: Context): Record<string, unknown> => {
  // Links to the logo, the download page and the phone apps must be absolute, so they take the
  // origin under which the app reached the server.
  const { origin } = new URL(c.req.url);
  return {
    system_webConfig: {
      mobile_login_logo: pictures.logos.name,
      web_ico: pictures.logos.emblem,
      mobile_logo: pictures.logos.emblem,
    },
    project_common_setting: { upload_path: 'uploads/', ...switches },
    other_setting: { price_svg: '¥', h5_address: origin, app_download_on: 1, logistics_switch: 1 },
    point_info: { point_name: '积分' },
    common_setting: commonSetting(c),
    course_setting: {
      audio_video_definition: 2,
      audio_video_encrypt: 1,
      is_cached: 1,
      is_download: 1,
      recorded_response_event: 1,
    },
    app_download: {
      app_name: '思途学堂',
      app_logo: `${origin}/pictures/logos/emblem.svg`,
      app_slogan: '随时随地，学有所成',
      h5_banner_open: 1,
      download_type: 1,
      landing_url: `${origin}/download`,
      ios_url: `${origin}/phone/ios`,
      android_url: `${origin}/phone/android`,
    },
    community_setting: { is_open_class_group: 1, is_open_class_plate: 1, is_open_like_plate: 1 },
    vip_setting: {
      switch_state: 1,
      treaty_state: 1,
      treaty_content: '<p>开通会员即表示您同意：会员权益自开通之日起生效，到期后自动终止。</p>',
      not_vip_icon: '/pictures/icons/outline/crown-999999.svg',
    },
    distribute_setting: { is_distribute: 1 },
    about_us: {
      about_us: '<h2>思途学堂</h2><p>思途学堂成立于 2012 年，在广州、深圳和杭州设有校区，累计服务学员二十余万人。</p>',
    },
    cancel_account_contract: '账号注销后，您的课程、订单、积分和学习记录将无法恢复。请确认没有未完成的课程和订单。',
    coupon_use_contract: '<p>每件商品限用一张优惠券。优惠券不可兑换现金，过期作废。</p>',
  };
};

/**
 * Shared by the three ways of login below: they are one object, and a change to it would show in
 * each.
 */
const account = { is_available: 1, appId: 'wx0000000000000000', callBack: '', mp_switch: 0, mp_poster: '' };

/**
 * Independent of the request and therefore built once.
 */
const available: Record<string, object> = {
  oauthConfig: { qqLogin: account, wxLogin: account, mpLogin: account },
  payConfig: { wxPay: { is_available: 1 }, aliPay: { is_available: 1 } },
  classifyAndGrad: {
    config: { switch_sch_attr_classify: 1, switch_sch_attr_grade: 1 },
    classifyData: categories,
    gradeData: grades,
  },
  shareConfig: { qqShare: { is_available: 1 }, wxShare: { is_available: 1 }, share_template: { is_available: 1 } },
};

export const configuration = new Hono()
  .get('/api/app/config/:names', (c) => {
    const settings = groups(c);
    const names = c.req.param('names').split(',');
    // Asking for "about_us,other" gives both keys, the second with {}. The app can read a field of
    // a missing group without a check for undefined.
    return ok(Object.fromEntries(names.map((name) => [name, settings[name] ?? {}])));
  })
  .get('/api/app/systemSet/available/:name', (c) => ok(available[c.req.param('name')] ?? {}));
