import { MainApi } from '@common/api/MainApi';
import { VipApi } from '@common/api/VipApi';
import { Refusal } from '@common/network/failures';
import { PersonStore } from './PersonStore';

test('follows the login, and keeps nothing of the last user', async () => {
  const getVipInfo = jest
    .spyOn(VipApi, 'getVipInfo')
    .mockResolvedValue({ vip_id: 2, name: '年度会员', end_at: 9, icon_url: '' });
  const getUserCenterInfo = jest.spyOn(MainApi, 'getUserCenterInfo').mockResolvedValue({ courses: 3 } as never);
  const { accountStore } = globalStore;
  const store = new PersonStore();
  store.autorunTask();
  expect(getUserCenterInfo).not.toHaveBeenCalled();

  accountStore.setLoginStatus(true);
  await new Promise(process.nextTick);
  expect(store).toMatchObject({ userCenter: { courses: 3, integral: 0 }, vipInfo: { vip_id: 2 } });

  getVipInfo.mockRejectedValueOnce(new Refusal(203, '请稍后再试'));
  await store.getVipInfo();
  expect(store.vipInfo.vip_id).toBe(2);

  // A guest logs in without a logout before.
  getUserCenterInfo.mockResolvedValueOnce({ courses: 5 } as never);
  accountStore.loginSuccess('token', 7, false);
  expect(store).toMatchObject({ userCenter: { courses: 0 }, vipInfo: { vip_id: 0 } });
  await new Promise(process.nextTick);
  expect(store.userCenter.courses).toBe(5);

  store.getPersonInfo();
  store.getVipInfo();
  accountStore.setLoginStatus(false);
  await new Promise(process.nextTick);
  expect(store).toMatchObject({ userCenter: { courses: 0 }, vipInfo: { vip_id: 0 } });
});
