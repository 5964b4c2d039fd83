import { Http } from '@common/network/Http';

export interface ProvinceBean {
  province_name: string;
  city?: {
    city_name: string;
    schools?: { district_name: string; school_name: string; school_id: number }[];
  }[];
}

export class CampusApi {
  /** Asked for without a school, as before any is chosen. */
  static getCampusNav() {
    return Http.get<ProvinceBean[]>('api/app/getSchool', undefined, { school: 0 });
  }
}
