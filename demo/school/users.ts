import type { UserInfoBean } from '@common/account/UserInfoBean';
import { pictures } from './pictures';

export interface User extends UserInfoBean {
  /** What the app sends to be known; it stays the same so that a restart of the server logs nobody out. */
  token: string;
  password: string;
  /** Of other services, and the device of a guest. */
  accounts: string[];
  /** The school wants the profile before a login counts. */
  lacksProfile?: boolean;
  /** How long a login lasts, in milliseconds. */
  session?: number;
  /** When it ends, by the school's clock. */
  expires?: number;
}

/** A user of whom the school knows little yet. */
export const newUser = (id: number, details: Partial<User>): User => ({
  id,
  avatar: Object.values(pictures.students)[id % 8],
  nickname: `同学${id}`,
  mobile: '',
  sex: 3,
  birthday: '',
  province_id: 0,
  city_id: 0,
  district_id: 0,
  province_name: '',
  city_name: '',
  district_name: '',
  auth_name: '',
  auth_num: '',
  first_login: 0,
  school_id: 1,
  origin_school_id: 1,
  origin_school_name: '',
  face_photo: '',
  is_vip: 0,
  vip: [],
  attr: [],
  token: `demo-${id}`,
  password: 'study123',
  accounts: [],
  ...details,
});

const guangzhou = {
  province_id: 4,
  city_id: 401,
  district_id: 40103,
  province_name: '广东省',
  city_name: '广州市',
  district_name: '天河区',
};

/** Those whom the README names. */
export const firstUsers = () => [
  newUser(1, { mobile: '13800000001', nickname: '林晓雨', sex: 1, birthday: '2002-05-18', ...guangzhou }),
  newUser(2, { mobile: '13800000002', nickname: '王梓轩', sex: 0, school_id: 2, origin_school_id: 2 }),
  newUser(3, { mobile: '13800000003', nickname: '', lacksProfile: true }),
  newUser(4, { mobile: '13800000004', nickname: '赵雅婷', sex: 1, session: 60_000 }),
];
