import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

test.each([
  ['the same user', 7, 'new'],
  ['somebody else', 8, 'new'],
])('after a login of %s in another tab', async (_, user_id, token) => {
  const { accountStore } = globalStore;
  Object.assign(accountStore, { token: 'old', user_id: 7 });
  StorageHelper.save(StorageKeyConstant.LOGIN, { isLogin: true, isGuest: false, user_id, token: 'new' });
  window.dispatchEvent(new StorageEvent('storage', { key: StorageKeyConstant.LOGIN }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(accountStore.getToken()).toBe(token);
});
