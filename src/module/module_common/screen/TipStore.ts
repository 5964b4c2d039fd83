/*
 * Keeps what the user enters in a report and sends it. A submit without a chosen tag ends in a
 * toast; otherwise it runs through `sending`, which stays busy after a success until the page has
 * gone.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { ComplaintTag } from '@common/bean/commonBeans';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { showToast } from '@common/ui/modal/dialogs';
import { observable } from 'mobx';

const BACK_DELAY = 500;

export class TipStore {
  @observable accessor list: ComplaintTag[] = [];
  /** The reason's tag; 0 for none. */
  @observable accessor chooseTag = 0;
  /**
   * Not observable, so typing does not redraw the screen.
   */
  reason = '';
  readonly sending = new Once();

  constructor(private screen: ScreenProps<'tip'>) {}

  async getList() {
    this.list = listOf(await CommonApi.TipList());
  }

  setTag(tag = 0) {
    this.chooseTag = tag;
  }

  setReason(reason: string) {
    this.reason = reason;
  }

  /**
   * Tag 0 is refused here, before anything is sent. A failed request skips the toast and the way
   * back, and reaches `showFailure`.
   */
  onSubmit() {
    if (!this.chooseTag) return showToast('请选择举报原因');
    return this.sending.run(() => this.send()).catch(showFailure);
  }

  /**
   * With the parameters id 7 and type 4, the body carries `type_id` 7 and `type` 4.
   */
  private async send() {
    const { id = 0, type = 0 } = globalRouter.getParams(this.screen);
    await CommonApi.TipSubmit({ type, type_id: id, tag: this.chooseTag, reason: this.reason });
    showToast('成功');
    // Never done: nobody reports the same comment twice.
    await new Promise(() => laterOnPage(BACK_DELAY, () => globalRouter.goBack()));
  }
}
