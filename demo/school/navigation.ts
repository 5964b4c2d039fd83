/*
 * Serves what the app's start page is built from: the bottom tabs, the grid of entrances and the
 * targets of short links. The entrances are put together once, when the module loads, while the
 * tabs are made anew for each request, because the chat tab needs an absolute address on the host
 * that was asked.
 */
import { Hono } from 'hono';
import { ok } from '../kit';
import { pictures } from './pictures';

/**
 * One icon name yields both pictures, so `home` needs a file in `outline` and one in `filled`,
 * each with its colour in the name.
 */
const tab = (id: number, name: string, url: string, icon: string) => ({
  id,
  name,
  url,
  nav_img: `/pictures/icons/outline/${icon}-b6b4be.svg`,
  nav_img_checked: `/pictures/icons/filled/${icon}-df1b1b.svg`,
});

/** Like any school's, it also has a page that this app does not know. */
const tabs = (address: string) => [
  tab(1, '首页', 'Index', 'home'),
  tab(2, '校友', 'Alumni', 'school'),
  tab(4, '选课', 'CourseClassify', 'book'),
  tab(6, '圈子', 'Community', 'bubble'),
  tab(3, '咨询', new URL('/demo/chat', address).href, 'message'),
  tab(5, '我的', 'Person', 'user'),
];

const entrance = (value: number, name: string, url: string, icon: keyof typeof pictures.entrances) => ({
  value,
  name,
  url,
  nav_img: pictures.entrances[icon],
});

/** The entrance whose courses are open to everybody. */
export const OPEN_CLASSES = 12;

const entrances = [
  entrance(11, '全部课程', 'CourseClassify', 'course'),
  entrance(OPEN_CLASSES, '公开课', 'CourseType?course_type=4', 'live'),
  entrance(13, '题库练习', 'Practise', 'practice'),
  entrance(14, '班级', 'Classes', 'classes'),
  entrance(15, '名师', 'ShowTeachers', 'teacher'),
  entrance(16, '商城', 'GoodsList', 'goods'),
  entrance(17, '拼团', 'Group', 'group'),
  entrance(18, '资讯', 'News', 'news'),
  entrance(19, '签到', 'Sign', 'clockin'),
  entrance(20, '文库', 'Library', 'library'),
  entrance(21, '一对一', 'Oto', 'oneToOne'),
  entrance(22, '课时包', 'Periods', 'hours'),
  entrance(23, '课时约课', 'InviteTeacher', 'booking'),
  entrance(24, '会员', 'Vip', 'vip'),
  entrance(25, '积分商城', 'IntegralStore', 'mall'),
];

/** Short links, as in text messages. */
const links: Record<string, string> = { course: '/course_detail?id=5', live: '/course_list?course_type=4' };

/**
 * A link is resolved against the request's own address: `live` becomes
 * `/course_list?course_type=4` on the same host, and an id without a link leads to the root.
 */
export const navigation = new Hono()
  .get('/api/app/nav/bottom', (c) => ok({ index: tabs(c.req.url), style: [] }))
  .get('/api/app/nav', () => ok(entrances))
  .get('/api/app/links/:id', (c) => ok({ url: new URL(links[c.req.param('id')] ?? '/', c.req.url).href }));
