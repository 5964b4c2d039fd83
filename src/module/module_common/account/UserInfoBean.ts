import type { AttrBean } from './AttrBean';

export class UserInfoBean {
  id = 0;
  avatar = '';
  nickname = '';
  mobile = '';
  sex = 0;
  birthday = '';
  province_id = 0;
  city_id = 0;
  district_id = 0;
  /** The name and identity-card number of a verified user. */
  auth_name = '';
  auth_num = '';
  /** 1 until the user has set a password of their own. */
  first_login = 0;
  school_id = 0;
  face_photo = '';
  /** Where the user registered. */
  origin_school_id = 0;
  origin_school_name = '';
  is_vip = 0;
  province_name = '';
  city_name = '';
  district_name = '';
  vip: object[] = [];
  attr: AttrBean[] = [];
}
