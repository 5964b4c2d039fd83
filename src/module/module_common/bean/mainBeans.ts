import type { BannerLinkTypeEnum } from '@common/enum/BannerLink';

/** A tab of the main page. */
export interface BottomNavItem {
  id: number;
  name: string;
  /** The key of a page, perhaps with a query, or a web address. */
  url: string;
  nav_img: string;
  nav_img_checked: string;
}

export interface BottomNav {
  index: BottomNavItem[];
  /** Only the first counts: with `check` the tabs have no labels. */
  style: { check?: unknown }[];
}

/** An entrance on the home page. */
export interface NavItem {
  name: string;
  nav_img: string;
  url: string;
  /** The navigation id. */
  value: number;
}

export interface BannerBean {
  banner_img: string;
  link_type: BannerLinkTypeEnum;
  /** The address or the id that the link leads to. */
  link_content: string;
}

/** A block of the home page. */
export interface HomeBlock {
  channel_info: { id: number; name: string; type: number; show_more: number; show_more_url: number };
  /** Records of the kind that `type` names. */
  list: object[];
}

/** What the user centre counts. */
export class UserCenterBean {
  avatar = '';
  nickname = '';
  courses = 0;
  oto = 0;
  practice = 0;
  course_number = 0;
  integral = 0;
}

/** An exam goal that the user has chosen. */
export interface UserTag {
  dict_name: string;
  dict_code: string;
}

export interface TagCategory {
  type_info: { dict_id: number; dict_name: string };
  children?: ({ dict_code: string; dict_label: string }[] | null)[];
}

/** A signed course agreement. */
export interface ApplyDetail {
  user_name: string;
  id_card: string;
  mobile: string;
  /** HTML. */
  agreement_body: string;
}
