/*
 * Checks how the store and its questions behave when users change and replies come late or fail.
 * The first test goes through login, a change of user and logout; the second settles three
 * requests in reverse order to see which reply may show.
 */
import { MainApi } from '@common/api/MainApi';
import { VipApi } from '@common/api/VipApi';
import { tellFrontPage } from '@common/ground/ground';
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

  // Takes the answer that the login asked for, so only the next call sends a request: two in all.
  await store.getVipInfo();
  getVipInfo.mockRejectedValueOnce(new Refusal(203, '请稍后再试'));
  await store.getVipInfo();
  expect(getVipInfo).toHaveBeenCalledTimes(2);
  expect(store.vipInfo.vip_id).toBe(2);

  // A guest logs in without a logout before.
  getUserCenterInfo.mockResolvedValueOnce({ courses: 5 } as never);
  accountStore.loginSuccess('token', 7, false);
  // Checked without waiting: the old values must be gone before the new user's reply arrives.
  expect(store).toMatchObject({ userCenter: { courses: 0 }, vipInfo: { vip_id: 0 } });
  await new Promise(process.nextTick);
  expect(store.userCenter.courses).toBe(5);

  store.getPersonInfo();
  store.getVipInfo();
  accountStore.setLoginStatus(false);
  await new Promise(process.nextTick);
  expect(store).toMatchObject({ userCenter: { courses: 0 }, vipInfo: { vip_id: 0 } });
});

test('those who ask at once share an answer, and a good one stands until a newer one comes', async () => {
  const answers: { resolve(center: unknown): void; reject(failure: unknown): void }[] = [];
  // Keeps the handles of each request, so that the test decides when and in which order they
  // settle.
  const answer = () => new Promise<any>((resolve, reject) => answers.push({ resolve, reject }));
  globalStore.accountStore.loginSuccess('token', 1, false);
  jest.spyOn(MainApi, 'getUserCenterInfo').mockImplementation(answer);
  const store = new PersonStore();
  const ask = () => store.questions.userCenter.ask().catch(() => undefined);
  const older = [ask(), ask()];
  // Changes the ground, so the next question does not share the request under way, even within the
  // same second.
  tellFrontPage();
  const newer = ask();
  tellFrontPage();
  const newest = ask();
  expect(answers).toHaveLength(3);
  // A failure does not count as shown, so the older second reply may still appear.
  answers[2].reject(new Refusal(500, ''));
  await newest;
  answers[1].resolve({ courses: 2 });
  await newer;
  expect(store.userCenter.courses).toBe(2);
  // Request 1 is older than the shown request 2, so its reply is dropped.
  answers[0].resolve({ courses: 1 });
  await Promise.all(older);
  expect(store.userCenter.courses).toBe(2);
});
