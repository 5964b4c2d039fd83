/*
 * Turns a banner's link type and content into at most one navigation. Addresses go to openLink as
 * they are; the other types need a numeric id, and an unknown type opens nothing.
 */
import type { BannerBean } from '@common/bean/mainBeans';
import { BannerLinkTypeEnum } from '@common/enum/BannerLink';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isAndroid } from '@common/style/device';

/** Opens what a banner or the popup advert is about; some are about nothing. */
export function openBanner({ link_type, link_content }: BannerBean) {
  if (link_type === BannerLinkTypeEnum.LINK) return openLink(link_content);
  const id = Number(link_content);
  // Stops both NaN, as from 'five', and 0.
  if (!id) return;
  switch (link_type) {
    case BannerLinkTypeEnum.COURSE:
      return globalRouter.push('courseDetail', { id });
    case BannerLinkTypeEnum.NEWS:
      return globalRouter.push('newsDetail', { id });
    case BannerLinkTypeEnum.GOODS:
      return globalRouter.push('goodsDetail', { id });
    case BannerLinkTypeEnum.LIBRARY:
      // Comes before the platform is chosen, so the native page needs a login too.
      if (!globalStore.accountStore.checkLogin()) return;
      if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.LIBRARY_DETAIL_PATH, { id });
      else globalRouter.push('libraryDetail', { id });
  }
}
