/** One value that a user gave to an attribute defined by the school. */
export class AttrBean {
  attr_val_id = '';
  address = '';
  attr_id = 0;
  attr_val = '';
  city_id = 0;
  district_id = 0;
  end_time = 0;
  province_id = 0;
  start_time = 0;
  type = 0;
  city_name = '';
  district_name = '';
  province_name = '';
}
