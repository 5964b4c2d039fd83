import { type Context, Hono, type Next } from 'hono';
import { ok } from '../kit';

const CLOSED = 4;

const school = (school_id: number, district_name: string, school_name: string) => ({
  district_name,
  school_name,
  school_id,
});

const provinces = [
  {
    province_name: '广东省',
    city: [
      { city_name: '广州市', schools: [school(1, '天河区', '体育西校区')] },
      { city_name: '深圳市', schools: [school(2, '南山区', '科技园校区')] },
    ],
  },
  {
    province_name: '浙江省',
    city: [{ city_name: '杭州市', schools: [school(3, '西湖区', '文三路校区'), school(CLOSED, '拱墅区', '运河校区')] }],
  },
];

const all = provinces.flatMap(({ city }) => city.flatMap(({ schools }) => schools));

export const schoolName = (id: number) => all.find(({ school_id }) => school_id === id)?.school_name ?? '';

/** The school that a request is made for; before one is chosen, the first. */
export const schoolOf = (c: Context) => Number(c.req.header('schoolid')) || 1;

const isClosed = (c: Context) => schoolOf(c) === CLOSED;

/** A closed school still answers, and says that it is closed, except while a new user's profile is collected. */
export async function tellClosed(c: Context, next: Next) {
  await next();
  if (!isClosed(c) || c.req.path.includes('/user/collect')) return;
  const reply = await c.res.clone().json();
  if (reply.code !== 200 || reply.data?.need_collect_data) return;
  c.res = undefined;
  c.res = Response.json({ ...reply, code: 205, msg: '该校区已停止服务，将为您返回注册校区' });
}

export const schools = new Hono().get('/api/app/getSchool', () => ok(provinces));
