import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { VipPriceType, VipPrivilegeType } from '@common/enum/VipEnums';
import type { ImageSourcePropType } from 'react-native';

/** The user's membership. */
export class VipInfoBean {
  vip_id = 0;
  /** The level's name. */
  name = '';
  /** Seconds since the epoch. */
  end_at = 0;
  icon_url = '';
}

export class VipPriceItemBean {
  vip_id = 0;
  type = VipPriceType.MONTH;
  /** In fen. */
  price = 0;
  /** How many periods the price buys. */
  type_open_number = 0;
}

/** A privilege as the server sends it; `switch` may be numeric text. */
export class VipAttrItemPropBean {
  switch: VipPrivilegeType | `${VipPrivilegeType}` = VipPrivilegeType.NONE;
  discount?: number | string;
}

/** The privileges of a level by their keys. */
export class VipAttrItemBean {
  [key: string]: VipAttrItemPropBean;
}

/** A privilege as the VIP page shows it. */
export class VipAttrDatasBean {
  key = '';
  switch = VipPrivilegeType.NONE;
  icon?: ImageSourcePropType;
  text = '';
}

export class VipLevelItemBean {
  id = 0;
  name = '';
  icon_url = '';
  content = '';
  sort = 0;
  status = YesOrNoEnum.NO;
  user_number = 0;
  price_data: VipPriceItemBean[] = [];
  attr_data = new VipAttrItemBean();
  /** Those of `attr_data` that apply; the VIP page fills them in. */
  attrDatas: VipAttrDatasBean[] = [];
}

export class VipCoursesInfoBean {
  total = 0;
  list: object[] = [];
}
