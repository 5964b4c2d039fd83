/*
 * Addresses are kept in one list for all students, and the routes narrow it to the student who
 * asks. Adding and changing both end in the same save, which checks the fields, fills in the area
 * names and then writes. No route removes an address, so the length of the list plus one serves as
 * the next id.
 */
import { Hono } from 'hono';
import { fail, ok, seed, user } from '../kit';
import { areaName } from './areas';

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
  /** 1 yes, 2 no. */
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

const office = { ...home, id: 2, address: '珠江新城华夏路 8 号 21 楼', is_default: 2 };

/**
 * Copies are stored because save writes into the records in place, while home is also the pattern
 * for new addresses and must stay as it is.
 */
const records = seed(() => ({ list: [{ ...home }, { ...office }] }));

/**
 * The id may come as text from the address bar or as a number. An address of another student is
 * treated like one that does not exist.
 */
export const addressOf = (uid: number, id: unknown) =>
  records.list.find((address) => address.user === uid && address.id === Number(id));

/** What is wrong with an address that was sent. */
export function complaint({ user_name, mobile, province_id, address }: Partial<Address>) {
  // The first problem found is returned, and an empty string means there is none. The length is
  // taken before trimming, so surrounding spaces count towards the 25.
  if (!user_name?.trim() || user_name.length > 25) return '请填写姓名，最多25个汉字';
  if (!/^1\d{10}$/.test(mobile ?? '')) return '请输入正确的手机号';
  if (!province_id) return '请选择所在地区';
  return address?.trim() ? '' : '请填写详细地址';
}

/** The app sends areas by their ids alone. */
export const withAreas = (fields: Partial<Address>) => ({
  ...fields,
  province_name: areaName(fields.province_id ?? 0),
  city_name: areaName(fields.city_id ?? 0),
  district_name: areaName(fields.district_id ?? 0),
});

/** Only one address can be the default. */
function save(uid: number, id: number, fields: Partial<Address>) {
  const problem = complaint(fields);
  if (problem) return fail(201, problem);
  // This waits until the fields have passed, so a refused address does not cost the student the
  // old default. It must also come before the write below, or it would clear the new default
  // again.
  if (fields.is_default === 1) for (const other of records.list) if (other.user === uid) other.is_default = 2;
  // The id and the user come last so that values in the request body cannot replace them.
  const changed = { ...withAreas(fields), id, user: uid };
  const known = addressOf(uid, id);
  // Changing in place keeps fields that were not sent, except the area names, which are worked out
  // anew.
  if (known) Object.assign(known, changed);
  else records.list.push({ ...home, ...changed });
  return ok();
}

/** Where students have things sent. */
export const addresses = new Hono()
  .get('/api/app/address', (c) => ok(records.list.filter((address) => address.user === user(c).id)))
  .get('/api/app/address/:id', (c) => {
    const found = addressOf(user(c).id, c.req.param('id'));
    return found ? ok(found) : fail(201, '没有找到这个地址');
  })
  .post('/api/app/address', async (c) => save(user(c).id, records.list.length + 1, await c.req.json()))
  .put('/api/app/address/:id', async (c) => {
    const id = Number(c.req.param('id'));
    // Without this check save would not find the id and would add a new address under it.
    if (!addressOf(user(c).id, id)) return fail(201, '没有找到这个地址');
    return save(user(c).id, id, await c.req.json());
  });
