import type { BannerLinkTypeEnum } from '@common/enum/BannerLink';

/** An advert that the school shows while the app starts. */
export interface LaunchBean {
  /** 1: it is running. */
  status: number;
  cover_img: string;
  /** The kind of its target plus one; with 3 the kind stands in `count_type`. */
  type: number;
  count_type: BannerLinkTypeEnum;
  /** A web address, or the id of the target. */
  link: string;
  title: string;
}
