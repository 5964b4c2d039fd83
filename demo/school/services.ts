/*
 * Answers requests from fixed texts and keeps nothing: feedback and complaints are acknowledged
 * without being stored. Only the WeChat signature is computed anew for each request, from the
 * address of the page that asks.
 */
import { createHash } from 'node:crypto';
import { Hono } from 'hono';
import { ok, seconds } from '../kit';

const agreement = (title: string) =>
  `<h2>${title}</h2><p>欢迎使用思途学堂。请您在使用前仔细阅读本协议。</p><p>一、您应提供真实有效的手机号。</p><p>二、课程内容仅供本人学习使用。</p>`;

const contracts: Record<string, string> = {
  user_register_contract: agreement('服务协议'),
  user_protect_contract: agreement('隐私政策'),
};

/** How parents limit the use of a phone, by its brand. */
const guides = {
  苹果: ['打开“设置”，进入“屏幕使用时间”。', '打开“停用时间”，选择孩子学习的时段。', '在“始终允许”中添加本应用。'],
  华为: ['打开“设置”，进入“健康使用手机”。', '选择“孩子使用”，设定每天可用的时间。', '在“始终允许”中添加本应用。'],
  小米: ['打开“设置”，进入“屏幕时间管理”。', '打开“家人守护”，绑定孩子的手机。', '为其他应用设定使用时长。'],
};

/**
 * A reason's tag is its place in this list plus one, so inserting or reordering changes the
 * numbers of the others.
 */
const reasons = ['垃圾广告', '不实信息', '辱骂攻击', '侵犯权益', '其他'];

/** What has no records of its own: agreements, complaints, links to other services. */
export const services = new Hono()
  .get('/api/contract/get', (c) => {
    // The reply is keyed by the name that was asked for; an unknown name comes back with an empty
    // text, not a failure.
    const name = c.req.query('params') ?? '';
    return ok({ [name]: contracts[name] ?? '' });
  })
  .get('/api/app/parentalSupervision', () =>
    ok(
      Object.entries(guides).map(([device, steps]) => ({
        device,
        supervision: `<h3>${device}</h3><ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>`,
      })),
    ),
  )
  .post('/api/app/feedback', () => ok())
  .get('/api/app/complaint/tags', () => ok(reasons.map((name, index) => ({ tag: index + 1, name }))))
  .post('/api/app/complaint', () => ok())
  .post('/api/app/getWechatSign', async (c) => {
    const { url } = await c.req.json();
    const timestamp = seconds();
    // WeChat's page script checks this exact string: lower-case names in alphabetical order, with
    // the address unencoded. The reply must carry the same timestamp and nonce that were signed,
    // or the check fails.
    const signed = `jsapi_ticket=demo&noncestr=demo&timestamp=${timestamp}&url=${url}`;
    const signature = createHash('sha1').update(signed).digest('hex');
    return ok({ appId: 'wx0000000000000000', timestamp, nonceStr: 'demo', signature });
  });
