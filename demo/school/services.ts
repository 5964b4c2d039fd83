import { Hono } from 'hono';
import { ok } from '../kit';

const agreement = (title: string) =>
  `<h2>${title}</h2><p>欢迎使用思途学堂。请您在使用前仔细阅读本协议。</p><p>一、您应提供真实有效的手机号。</p><p>二、课程内容仅供本人学习使用。</p>`;

const contracts: Record<string, string> = {
  user_register_contract: agreement('服务协议'),
  user_protect_contract: agreement('隐私政策'),
};

const reasons = ['垃圾广告', '不实信息', '辱骂攻击', '侵犯权益', '其他'];

/** What has no records of its own: agreements, complaints, links to other services. */
export const services = new Hono()
  .get('/api/contract/get', (c) => {
    const name = c.req.query('params') ?? '';
    return ok({ [name]: contracts[name] ?? '' });
  })
  .get('/api/app/parentalSupervision', () =>
    ok([{ device: '安卓手机', supervision: '<p>打开“设置”，进入“健康使用手机”，即可为孩子设定使用时间。</p>' }]),
  )
  .post('/api/app/feedback', () => ok())
  .get('/api/app/complaint/tags', () => ok(reasons.map((name, index) => ({ tag: index + 1, name }))))
  .post('/api/app/complaint', () => ok())
  .post('/api/app/getWechatSign', () =>
    ok({ appId: 'wx0000000000000000', timestamp: '1700000000', nonceStr: 'demo', signature: 'demo' }),
  );
