import { Hono } from 'hono';
import { fail, ok, seed, user } from '../kit';

interface Address {
  id: number;
  user: number;
  user_name: string;
  mobile: string;
  province_id: number;
  city_id: number;
  district_id: number;
  province_name: string;
  city_name: string;
  district_name: string;
  address: string;
  is_default: number;
}

const home: Address = {
  id: 1,
  user: 1,
  user_name: '林晓雨',
  mobile: '13800000001',
  province_id: 4,
  city_id: 401,
  district_id: 40103,
  province_name: '广东省',
  city_name: '广州市',
  district_name: '天河区',
  address: '体育西路 100 号 3 栋 502',
  is_default: 1,
};

const office = { ...home, id: 2, address: '珠江新城华夏路 8 号 21 楼', is_default: 0 };

const records = seed(() => ({ list: [{ ...home }, { ...office }] }));

export const addressOf = (uid: number, id: unknown) =>
  records.list.find((address) => address.user === uid && address.id === Number(id));

/** Only one address can be the default. */
function save(uid: number, id: number, fields: Partial<Address>) {
  const isDefault = Number(fields.is_default) === 1;
  if (isDefault) for (const other of records.list) if (other.user === uid) other.is_default = 0;
  const known = addressOf(uid, id);
  if (known) Object.assign(known, fields, { id, user: uid });
  else records.list.push({ ...home, ...fields, is_default: isDefault ? 1 : 0, id, user: uid });
}

/** Where students have things sent. */
export const addresses = new Hono()
  .get('/api/app/address', (c) => ok(records.list.filter((address) => address.user === user(c).id)))
  .get('/api/app/address/:id', (c) => {
    const found = addressOf(user(c).id, c.req.param('id'));
    return found ? ok(found) : fail(201, '没有找到这个地址');
  })
  .post('/api/app/address', async (c) => {
    save(user(c).id, records.list.length + 1, await c.req.json());
    return ok();
  })
  .put('/api/app/address/:id', async (c) => {
    const id = Number(c.req.param('id'));
    if (!addressOf(user(c).id, id)) return fail(201, '没有找到这个地址');
    save(user(c).id, id, await c.req.json());
    return ok();
  });
