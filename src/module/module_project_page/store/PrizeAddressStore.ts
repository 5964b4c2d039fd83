/*
 * Checks the address for a won prize and sends it together with the award's id. `submit` stops at
 * the first fault that `getFault` finds; otherwise it copies the fields out of `bean`, saves them
 * through `saving` and shows `thanks`.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { isMobile } from '@common/login/InputCheckHelper';
import { AddressInputStore } from '@feature/address/store/AddressInputStore';
import { LuckApi } from '../api/LuckApi';

/** Where to send a prize. */
export class PrizeAddressStore extends AddressInputStore {
  readonly saving = new Once();

  /** `activeAwardId`: 0 where nothing was won that could be sent. */
  constructor(
    private readonly activeAwardId: number,
    private readonly thanks = '领取成功',
  ) {
    super();
  }

  submit() {
    const fault = this.getFault();
    if (fault) return showToast(fault);
    const { user_name: consignee, mobile, province_id, city_id, district_id, address } = this.bean;
    // Built before `save` runs, so what is sent is what was just checked.
    const prize = {
      active_award_id: this.activeAwardId,
      province_id,
      city_id,
      district_id,
      address,
      mobile,
      consignee,
    };
    const save = async () => {
      const close = noteModal();
      await LuckApi.updateFormByActiveId(prize);
      showToast(this.thanks);
      close();
    };
    this.saving.run(save).catch(showFailure);
  }

  private getFault() {
    const { user_name, mobile, province_id, address } = this.bean;
    // This comes before the checks of the input: with an id of 0 nothing the user types could
    // help.
    if (!this.activeAwardId) return '您的产品不包含实物，无需填写地址信息';
    if (!user_name) return '请输入姓名';
    if (!isMobile(mobile)) return '请输入正确手机号';
    return province_id && address ? '' : '请输入地址';
  }
}
