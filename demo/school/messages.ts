import { Hono } from 'hono';
import { now, ok, page, seed, user, visitor } from '../kit';
import type { User } from './users';

interface Message {
  kind: string;
  template_id: string;
  hoursAgo: number;
  content: string;
  course_id?: number;
  teacher_id?: number;
  order_id?: number;
  message_link_title?: string;
  message_link_type?: number;
  message_link_content?: string;
}

const link = (message_link_title: string, message_link_type: number, target: number | string = '') => ({
  message_link_title,
  message_link_type,
  message_link_content: String(target),
});

const messages: Message[] = [
  {
    kind: 'course',
    template_id: 'live_open_course',
    hoursAgo: 2,
    content: '您报名的《考研数学高等数学全程班》今晚 19:30 开课。',
    course_id: 5,
  },
  {
    kind: 'course',
    template_id: 'system_message',
    hoursAgo: 30,
    content: '新课上线，老学员专享优惠。',
    ...link('查看课程', 1, 8),
  },
  {
    kind: 'oto',
    template_id: 'oto_connect_new_msg',
    hoursAgo: 28,
    content: '王若溪老师回复了您的留言。',
    course_id: 9001,
    teacher_id: 2,
  },
  { kind: 'oto', template_id: 'oto_pay_success', hoursAgo: 50, content: '您已成功预约王若溪老师的一对一课程。' },
  {
    kind: 'order',
    template_id: 'order_no_pay',
    hoursAgo: 1,
    content: '您有一笔订单待支付，请在 30 分钟内完成。',
    order_id: 1,
  },
  {
    kind: 'system',
    template_id: 'system_message',
    hoursAgo: 50,
    content: '四级报名开始了。',
    ...link('查看资讯', 3, 1),
  },
  {
    kind: 'system',
    template_id: 'system_message',
    hoursAgo: 70,
    content: '备考资料已更新。',
    ...link('去文库看看', 5),
  },
  {
    kind: 'system',
    template_id: 'system_message',
    hoursAgo: 90,
    content: '教材第二版到货。',
    ...link('查看商品', 2, 1),
  },
  { kind: 'system', template_id: 'system_message', hoursAgo: 900, content: '欢迎加入思途学堂！' },
];

/** What happened to the first student is of no use to others, who get what the school tells everybody. */
const messagesFor = ({ id }: User, classify: string) =>
  messages.filter(({ kind, template_id }) => kind === classify && (id === 1 || template_id === 'system_message'));

/** The kinds that each student has read. */
const records = seed(() => ({ read: {} as Record<number, string[]> }));

export const messaging = new Hono()
  .post('/api/app/message/classifyMessage', (c) => {
    const who = visitor(c);
    const known = records.read[who?.id ?? 0] ?? ['system'];
    const kinds = [...new Set(messages.map(({ kind }) => kind))];
    const summarize = (student: User) =>
      kinds.flatMap((message_classify) => {
        const own = messagesFor(student, message_classify);
        const not_read = known.includes(message_classify) ? 0 : own.length;
        return own.length ? [{ message_classify, content: own[0].content, not_read }] : [];
      });
    // A refusal would open the login page wherever a guest is.
    return ok(who ? summarize(who) : []);
  })
  .post('/api/app/message/mark/read', (c) => {
    records.read[user(c).id] = messages.map(({ kind }) => kind);
    return ok();
  })
  .post('/api/app/message/getMessage', async (c) => {
    const { message_classify, ...asked } = await c.req.json();
    const who = user(c);
    records.read[who.id] = [...(records.read[who.id] ?? ['system']), message_classify];
    const sent = messagesFor(who, message_classify).map((message) => ({
      ...message,
      created_at: Math.floor(now() / 1000) - message.hoursAgo * 3600,
    }));
    return page(sent, c, asked);
  });
