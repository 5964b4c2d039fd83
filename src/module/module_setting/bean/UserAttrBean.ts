import type { AttrTypeEnum } from '@common/enum/CommonEnums';

export interface AttrOption {
  id: number;
  name: string;
}

/** Something that a school wants to know of its students. */
export interface UserAttrBean {
  id: number;
  /** Its name. */
  attr: string;
  type: AttrTypeEnum;
  /** 1 where it has to be filled in. */
  is_required: number;
  /** What can be chosen. */
  value?: AttrOption[];
}
