/*
 * Holds the exchange form and carries a card from the press to the refreshed list. `submit` checks
 * the input and asks the server about the card; status 1 goes straight on to `exchange`, anything
 * else opens the address sheet. `exchange` sends the card, leaves the page and calls `reload`,
 * which refreshes the payment pages and the card list. `cardExchange` tells `SendOnce` how to find
 * a card among the records already redeemed.
 */
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { keepForVisit, keptForVisit } from '@common/helper/keep/visitNotes';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { SendOnce, type UniqueAction } from '@common/helper/send/SendOnce';
import { wait } from '@common/helper/value/wait';
import type { ScreenProps } from '@common/navigation/routes';
import { PayUtils } from '@feature/pay/store/PayUtils';
import { observable } from 'mobx';
import { StudyCardApi } from '../api/StudyCardApi';

/** A card was redeemed: the list of the user's cards loads again. */
export const StudyCardListRefresh = 'studyCardListRefresh';

const NOTHING_TO_SEND = 1;

function reload() {
  PayUtils.refreshPages();
  refreshPage(StudyCardListRefresh);
}

/** For a `SendOnce`, wherever a card is redeemed. */
export const cardExchange: UniqueAction & { reload(): void } = {
  key: 'study_card',
  isRepeatRefused: true,
  // Card numbers serve as the records, the same value that `exchange` passes to `send`, so
  // `isRecordOf` can compare the two as strings.
  readRecords: async () => listOf(await StudyCardApi.getList()).map(({ card_number }) => card_number),
  isRecordOf: async (shown, sent) => String(shown) === String(sent),
  reload,
};

export class StudyCardExchangeStore {
  @observable accessor cardNumber: string;
  @observable accessor cardPwd: string;
  /** Where to send what comes with the card; 0: nothing is chosen. */
  addressId = 0;
  /**
   * Guards the check, whereas `exchanging` guards the sending, which can also start later from the
   * address sheet.
   */
  readonly submitting = new Once();
  readonly exchanging = new SendOnce(cardExchange);

  constructor(screen: ScreenProps<'studyCardExchange'>) {
    const { card = '', psw = '' } = globalRouter.getParams(screen);
    // A number typed during this visit wins over the one in the route. With `??`, a field that was
    // emptied stays empty and does not fall back to `card`.
    this.cardNumber = keptForVisit('card') ?? card;
    this.cardPwd = psw;
  }

  get isIncomplete() {
    return !this.cardPwd;
  }

  setCardNumber(number: string) {
    this.cardNumber = number;
    keepForVisit('card', number);
  }

  setCardPwd(password: string) {
    this.cardPwd = password;
  }

  submit(askAddress: () => void) {
    if (!this.cardNumber) return showToast('请输入学习卡号');
    if (!this.cardPwd) return showToast('请输入学习卡密码');
    // A second press right after a quick answer is still part of the first.
    return this.submitting.run(() => Promise.all([this.check(askAddress).catch(showFailure), wait(1000)]));
  }

  exchange() {
    // Read once at the start, so edits made while the request runs do not change what is sent.
    const { cardNumber: card_number, cardPwd: card_pwd, addressId: address_id } = this;
    const send = async () => {
      const isHere = notePage();
      const close = noteModal();
      // With `addressId` 0 the spread adds nothing and `address_id` is left out; with 7 the body
      // ends in `address_id: 7`.
      const card = { card_number, card_pwd, ...(address_id !== 0 && { address_id }) };
      // A failure throws here, so the toast, the way back and the reload below are skipped and
      // `showFailure` reports it.
      await this.exchanging.send(() => StudyCardApi.exchange(card), card_number);
      showToast('兑换成功');
      close();
      // Goes back only if the user is still on this page; otherwise it would close some other
      // page.
      if (isHere()) globalRouter.goBack();
      reload();
    };
    return this.exchanging.run(send).catch(showFailure);
  }

  /** Redeems the card at once, unless something is sent along. */
  private async check(askAddress: () => void) {
    // Noted before the wait, so that a late reply does not open the address sheet over another
    // page.
    const isHere = notePage();
    const reply = await StudyCardApi.checkExchange(this.cardNumber, this.cardPwd);
    // `Number` accepts 1 and '1' alike. A missing reply gives NaN, which is not 1, so the address
    // is asked for.
    if (Number(reply?.status) === NOTHING_TO_SEND) await this.exchange();
    else if (isHere()) askAddress();
  }
}
