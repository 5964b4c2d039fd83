/*
 * Fetches the QR code of a bought class as soon as it is constructed, and holds its id, title and
 * address as observables, which keep their empty defaults for any other type of purchase or when
 * the request fails.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { warn } from '@common/helper/failure/warn';
import type { ScreenProps } from '@common/navigation/routes';
import { PayApi } from '@common/pay/PayApi';
import { action, observable } from 'mobx';

/** How the buyer of a class finds it. */
export class PaySuccessStore {
  /** The class among the user's own. */
  @observable accessor minClassId = 0;
  @observable accessor qrcodeTitle = '';
  @observable accessor qrcodeUrl = '';

  constructor(screen: ScreenProps<'paySuccess'>) {
    const { type, id = 0 } = globalRouter.getParams(screen);
    // Converted first, since the strict comparison would miss a type that arrives as text.
    if (Number(type) !== ShopTypeEnum.CLASSES) return;
    PayApi.getClassesQrcode(id).then((code) => this.setCode(code), warn('the code of the class is missing'));
  }

  @action private setCode(code: Partial<Awaited<ReturnType<typeof PayApi.getClassesQrcode>>> | null) {
    this.minClassId = code?.min_class_id ?? 0;
    this.qrcodeTitle = code?.qrcode_title ?? '';
    this.qrcodeUrl = code?.qrcode_url ?? '';
  }
}
