import { Hono } from 'hono';
import { ok } from '../kit';

const tab = (id: number, name: string, url: string, icon: string) => ({
  id,
  name,
  url,
  nav_img: `/pictures/icons/outline/${icon}-b6b4be.svg`,
  nav_img_checked: `/pictures/icons/filled/${icon}-df1b1b.svg`,
});

const tabs = [
  tab(1, '首页', 'Index', 'home'),
  tab(2, '课程', 'Course', 'book'),
  tab(3, '题库', 'Practise', 'pencil'),
  tab(4, '我的', 'Person', 'user'),
];

export const navigation = new Hono().get('/api/app/nav/bottom', () => ok({ index: tabs, style: [] }));
