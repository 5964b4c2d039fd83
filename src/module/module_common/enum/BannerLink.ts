/** What a press on a banner or advert opens (`link_type`). */
export enum BannerLinkTypeEnum {
  NOLINK = 0,
  LINK = 1,
  COURSE = 2,
  NEWS = 3,
  GOODS = 4,
  LIBRARY = 5,
}

/**
 * Keyed by plain numbers, so the compiler accepts a type outside 0 to 5, for which the text is
 * undefined.
 */
export const BannerLinkType: Record<number, string> = {
  [BannerLinkTypeEnum.NOLINK]: '无链接',
  [BannerLinkTypeEnum.LINK]: '链接',
  [BannerLinkTypeEnum.COURSE]: '课程',
  [BannerLinkTypeEnum.NEWS]: '资讯',
  [BannerLinkTypeEnum.GOODS]: '实物商品',
  [BannerLinkTypeEnum.LIBRARY]: '文库',
};

/** What its `link_content` holds. */
export enum BannerLinkContentEnum {
  /**
   * Numbered apart from `BannerLinkTypeEnum`: a course is 2 there but 1 here, so the two must not
   * be compared.
   */
  LINKADDRESS = 0,
  COURSEID = 1,
  NEWSID = 2,
}

export const BannerLinkContent: Record<number, string> = {
  [BannerLinkContentEnum.LINKADDRESS]: '链接地址',
  [BannerLinkContentEnum.COURSEID]: '课程ID',
  [BannerLinkContentEnum.NEWSID]: '资讯ID',
};
