import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { refreshPage } from '@common/event/refresh';
import { SendOnce } from '@common/helper/send/SendOnce';
import { onePiece, PayApi } from '@common/pay/PayApi';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { takeFree } from '@feature/pay/store/takeFree';
import { PractiseApi } from '../api/PractiseApi';
import { type PractisePaperDetailBean, readPackage, showTypeEnum as Show } from '../bean/paperRecords';

/** The packages that are shown load again. */
export const PaperDetailRefreshKey = 'paperDetailRefreshKey';

/** Opens a free package. */
export const paperClaim = (id: number) =>
  new SendOnce({
    key: `papers/${id}`,
    isRepeatRefused: true,
    readRecords: async () => (readPackage(await PractiseApi.getPaperListDetail(id)).isOpen() ? [id] : []),
    reload: () => refreshPage(PaperDetailRefreshKey),
  });

/** Gives the student a free package at once, and leads to the payment of any other. */
export async function buyPaper(claiming: SendOnce, { id, show }: PractisePaperDetailBean) {
  if (!globalStore.accountStore.checkLogin()) return;
  const type = ShopTypeEnum.PAPER_PACKAGE;
  if (show.type !== Show.Free) return globalRouter.push('payConfirm', { id, type });
  const order = { order_type: OrderTypeEnum.Normal, shop_infos: onePiece(id, type) };
  await takeFree(claiming, () => PayApi.submitOrder(order), id);
  refreshPage(PaperDetailRefreshKey);
}
