/*
 * Follows the unread count through a login, a failed request and a logout, with the server's
 * answers replaced by mocks.
 */
import { MainApi } from '@common/api/MainApi';
import { Refusal } from '@common/network/failures';
import { IndexStore } from './IndexStore';

test('counts the unread messages of whoever is logged in', async () => {
  const ask = jest.spyOn(MainApi, 'getUnReadMsgList').mockResolvedValue([{ not_read: 2 }, { not_read: 5 }]);
  const settle = () => new Promise(process.nextTick);
  const { accountStore } = globalStore;
  const store = new IndexStore();
  store.autorunTask();
  expect(ask).not.toHaveBeenCalled();

  accountStore.setLoginStatus(true);
  await settle();
  expect(store.unReadMsgCount).toBe(7);
  // The page that opens after the login.
  store.loadUnRadMsg();
  // The login's early answer is still waiting and is taken here, so no second request goes out.
  expect(ask).toHaveBeenCalledTimes(1);

  jest.spyOn(console, 'warn').mockImplementation();
  ask.mockRejectedValueOnce(new Refusal(500, ''));
  store.loadUnRadMsg();
  await settle();
  expect(ask).toHaveBeenCalledTimes(2);
  expect(store.unReadMsgCount).toBe(7);

  store.loadUnRadMsg();
  // The logout comes before the reply, which must not bring the 7 back.
  accountStore.setLoginStatus(false);
  await settle();
  expect(store.unReadMsgCount).toBe(0);
});
