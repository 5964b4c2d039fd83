/*
 * Turns the fields of an advert into one navigation call, or into none when no case fits.
 */
import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import type { LaunchBean } from '../bean/LaunchBean';

/** Opens what the advert is about; some are about nothing. */
export function openAdvert({ type, count_type, link, title }: LaunchBean) {
  const id = Number(link);
  // Type 3 names its target in `count_type`; the other types lie one above the enum, so type 2
  // gives 1, a link, and type 1 gives 0, which no case takes.
  switch (type === 3 ? count_type : type - 1) {
    case BannerLinkTypeEnum.LINK:
      return openLink(link, title);
    case BannerLinkTypeEnum.COURSE:
      return globalRouter.push('courseDetail', { id });
    case BannerLinkTypeEnum.NEWS:
      return globalRouter.push('newsDetail', { id });
    case BannerLinkTypeEnum.GOODS:
      return globalRouter.push('goodsDetail', { id });
    case BannerLinkTypeEnum.LIBRARY:
      if (globalStore.accountStore.checkLogin()) globalRouter.push('libraryDetail', { id });
  }
}
