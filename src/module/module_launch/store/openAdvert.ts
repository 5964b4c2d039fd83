import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import type { RouteName } from '@common/navigation/routes';
import type { LaunchBean } from '../bean/LaunchBean';

/** Opens what the advert is about; some are about nothing. */
export function openAdvert({ type, count_type, link, title }: LaunchBean) {
  const open = (name: string, params: object) => globalRouter.push(name as RouteName, params as any);
  const id = Number(link);
  switch (type === 3 ? count_type : type - 1) {
    case BannerLinkTypeEnum.LINK:
      return open('web', { uri: link, title });
    case BannerLinkTypeEnum.COURSE:
      return open('courseDetail', { id });
    case BannerLinkTypeEnum.NEWS:
      return open('newsDetail', { id });
    case BannerLinkTypeEnum.GOODS:
      return open('goodsDetail', { id });
    case BannerLinkTypeEnum.LIBRARY:
      if (globalStore.accountStore.checkLogin()) open('libraryDetail', { id });
  }
}
