import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

export enum LandingTypeEnum {
  /** Confirmed by a code. */
  Mobile = 1,
  Input = 2,
  Textarea = 3,
}

/** What a landing page asks its visitors for. */
export class LandingField {
  id = 0;
  /** A `LandingTypeEnum`; others may follow. */
  type = 0;
  title = '';
}

export interface LandingDetail {
  background_image: string;
  btn_title: string;
  land_page_attr: object[];
}

export interface FieldValue {
  id: number;
  type: number;
  content: string;
  /** Sent to the mobile number. */
  code?: string;
}

/** Requests of the pages that the school builds itself. `channel`: the advertisement that brought the visitor. */
export class LandingApi {
  static getCustomPage(id: number) {
    return Http.get<{ name: string; content: string }>(path`api/app/customPage/${id}`);
  }

  static getDetail(id: number) {
    return Http.get<LandingDetail>(path`api/app/linkAttr/getLandPageDetail/${id}`);
  }

  static submit(values: FieldValue[], land_page_id: number, channel_id: number) {
    return Http.post('api/app/linkAttr/add', { content: JSON.stringify(values), land_page_id, channel_id });
  }

  /** Counts the visit. */
  static addCount(id: number, channel: number) {
    return Http.post(path`api/app/linkAttr/setTotal/${id}/${channel}`);
  }
}
