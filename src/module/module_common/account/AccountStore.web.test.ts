/*
 * Acts out a login in another tab and checks that the store takes over the token, keeping the
 * user's details only if the user is the same.
 */
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

test.each([
  ['the same user, who is still known', 7, '小明'],
  ['somebody else, of whom nothing is known yet', 8, ''],
])('after a login in another tab, this one goes on with %s', async (_, user_id, nickname) => {
  const { accountStore } = globalStore;
  Object.assign(accountStore, { token: 'old', user_id: 7, userInfo: { ...accountStore.userInfo, nickname: '小明' } });
  StorageHelper.save(StorageKeyConstant.LOGIN, { isLogin: true, isGuest: false, user_id, token: 'new' });
  // Browsers send this event only to the other tabs, so saving alone would not trigger it here.
  window.dispatchEvent(new StorageEvent('storage', { key: StorageKeyConstant.LOGIN }));
  // The store reads the saved login asynchronously; one timer turn lets that finish.
  await new Promise((resolve) => setTimeout(resolve));
  expect([accountStore.getToken(), accountStore.userInfo.nickname]).toEqual(['new', nickname]);
});
