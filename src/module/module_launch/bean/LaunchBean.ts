import { BannerLinkTypeEnum } from '@common/enum/BannerLink';

/** An advert that the school shows while the app starts. */
export class LaunchBean {
  /** 1: it is running. */
  status = 0;
  cover_img = '';
  /** The kind of its target plus one; with 3 the kind stands in `count_type`. */
  type = 1;
  count_type = BannerLinkTypeEnum.NOLINK;
  /** A web address, or the id of the target. */
  link = '';
  title = '';
}
