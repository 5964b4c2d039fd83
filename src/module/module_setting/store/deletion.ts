import type { UniqueAction } from '@common/helper/send/SendOnce';
import { LoginApi } from '@common/login/LoginApi';
import { openTab } from '@common/login/wayBack';
import { NoAnswer } from '@common/network/failures';

/** For a `SendOnce` on the pages that delete the account: after a reload the first of them is back. */
export const deletion: UniqueAction & { reload(): void } = {
  key: 'cancellation',
  isRepeatRefused: true,
  /** Whoever has no account any more would be a new user. */
  async readRecords() {
    const { mobile } = globalStore.accountStore.userInfo;
    if (!mobile) throw new NoAnswer('the number is still on its way');
    const reply = await LoginApi.checkNewUser(mobile);
    return reply?.is_new_user === 1 ? [mobile] : [];
  },
  reload() {
    globalStore.accountStore.leave();
    openTab('person');
  },
};
