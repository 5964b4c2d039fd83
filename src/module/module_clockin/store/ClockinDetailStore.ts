/*
 * Holds one challenge and decides what joining it means. A paid challenge is passed on to the
 * payment page, while a free one is ordered here through a SendOnce, which can look up whether the
 * user already takes part. After a free order the Progress key is refreshed whatever the outcome,
 * and the step page opens only on success. Failures of joining and sharing end in showFailure.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { onePiece, PayApi } from '@common/pay/PayApi';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { takeFree } from '@feature/pay/store/takeFree';
import { observableRef } from 'mobx';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinBean } from '../bean/ClockinBean';
import { ClockinRefreshKeys, ClockinTypeEnum } from '../enum/ClockinEnums';
import { shareChallenge } from './shareChallenge';

export class ClockinDetailStore {
  readonly id: number;
  @observableRef accessor data = new ClockinBean();
  readonly joining: SendOnce;
  /**
   * Separate from `joining`, so a share under way does not hold up joining.
   */
  private readonly sharing = new Once();

  constructor(screen: ScreenProps<'clockinDetail'>) {
    const { id = 0 } = globalRouter.getParams(screen);
    this.id = id;
    this.joining = new SendOnce({
      key: `challenge/${id}`,
      isRepeatRefused: true,
      // Taking part is expressed as a list holding the challenge's own id, the same id that join
      // hands to takeFree. A missing reply gives NaN, which equals no enum value, and so an empty
      // list.
      readRecords: async () =>
        Number((await ClockinApi.getClockinDetail(id))?.participate) === YesOrNoEnum.YES ? [id] : [],
      reload: () => refreshPage(ClockinRefreshKeys.Progress, true),
    });
  }

  setBean(reply: unknown) {
    this.data = mapRecord(ClockinBean, reply);
  }

  openSteps() {
    globalRouter.push('clockinStep', { id: this.id });
  }

  /** A free challenge is joined at once, any other is paid first. */
  join() {
    // Without a login nothing is ordered; the user is sent to sign in and has to press again.
    if (!globalStore.accountStore.checkLogin()) return;
    const { id } = this;
    const order_type = OrderTypeEnum.ClockIn;
    const type = ShopTypeEnum.CLOCK_IN;
    if (this.data.type !== ClockinTypeEnum.Free) return globalRouter.push('payConfirm', { id, type, order_type });
    const send = async () => {
      // Noted before the request, because the user may leave while it runs; the step page must not
      // open over whatever they went to.
      const isHere = notePage();
      const order = { order_type, shop_infos: onePiece(id, type) };
      // Who is refused may have joined before.
      const isJoined = await takeFree(this.joining, () => PayApi.submitOrder(order), id).finally(() =>
        refreshPage(ClockinRefreshKeys.Progress, true),
      );
      if (isJoined && isHere()) this.openSteps();
    };
    // Pressing twice quickly places one order, since the second call comes while the first is
    // still running.
    return this.joining.run(send).catch(showFailure);
  }

  handleClockShare() {
    return this.sharing.run(() => shareChallenge(this.id)).catch(showFailure);
  }
}
