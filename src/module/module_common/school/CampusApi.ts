import { Http } from '@common/network/Http';

export interface ProvinceBean {
  province_name: string;
  city?: {
    city_name: string;
    schools?: { district_name: string; school_name: string; school_id: number }[];
  }[];
}

export class CampusApi {
  static getCampusNav() {
    return Http.get<ProvinceBean[]>('api/app/getSchool');
  }
}
