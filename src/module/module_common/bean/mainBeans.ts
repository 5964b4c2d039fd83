import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import { YesOrNoEnum } from '@common/enum/CommonEnums';

/** A tab of the main page. */
export class BottomNavItem {
  id = 0;
  name = '';
  /** The key of a page, perhaps with a query, or a web address. */
  url = '';
  nav_img = '';
  nav_img_checked = '';
}

export class BottomNav {
  index: BottomNavItem[] = [];
  /** Only the first counts: with `check` the tabs have no labels. */
  style: { check?: unknown }[] = [];
}

/** An entrance on the home page. */
export class NavItem {
  name = '';
  nav_img = '';
  /** The key of a page, perhaps with a query, or a web address. */
  url = '';
  /** The navigation id. */
  value = 0;
}

export class BannerBean {
  banner_img = '';
  link_type = BannerLinkTypeEnum.NOLINK;
  /** The address or the id that the link leads to. */
  link_content = '';
}

/** What a block of the home page is about. */
export class ChannelBean {
  id = 0;
  name = '';
  type = 0;
  show_more = YesOrNoEnum.NO;
  show_more_url = 0;
}

export class HomeBlock {
  channel_info?: ChannelBean;
  /** Records of the kind that the block's type names. */
  list: object[] = [];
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

/** The user's points, and whether the user has signed in today. */
export class SignInfoBean {
  total_integral = 0;
  is_sign = 0;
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

/** An agreement that a course wants signed. */
export interface Apply {
  id: number;
  course_name: string;
  /** When the student was given it, in seconds. */
  created_at: number;
}

/** Its text, and who has signed it. */
export interface ApplyDetail {
  user_name: string;
  id_card: string;
  mobile: string;
  /** HTML. */
  agreement_body: string;
}
