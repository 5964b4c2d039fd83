/*
 * Checks when the user's page asks the server again: on coming back from another page, and on a
 * renewal, where just the failed questions may be repeated. Both tests put the real page in place
 * of home and change the mocked replies between two steps.
 */
import { openPage } from '@common/app/openPage';
import { renewStale } from '@common/ground/useRenewal';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, screen } from '@testing-library/react-native';
import { PersonScreen } from './PersonScreen';

test('whoever comes back sees the badge of a membership that was bought elsewhere', async () => {
  const answers: Answers = { '*': { data: [] } };
  answerRequests(answers);
  globalStore.accountStore.loginSuccess('token', 1, false);
  await openPage('home', undefined, { home: <PersonScreen />, aboutUs: <Text>关于我们</Text> });
  // The membership module has to be switched on in both settings here. Without a membership the
  // badge is grey.png; after the way to aboutUs and back it must be gold.png.
  const configs = {
    project_common_setting: { switch_vip_module: 1 },
    vip_setting: { switch_state: 1, not_vip_icon: 'grey.png' },
  };
  await act(async () => Object.assign(globalStore.configStore, { configs }));
  const badge = () => JSON.stringify(screen.getByRole('button', { name: '会员' }).toJSON());
  expect(badge()).toContain('grey.png');
  await act(async () => globalRouter.push('aboutUs'));
  answerRequests({ 'api/app/vip/user_info': { data: { icon_url: 'gold.png', end_at: 4_000_000_000 } }, ...answers });
  await act(async () => globalRouter.goBack());
  expect(badge()).toContain('gold.png');
});

test('what was not answered is asked again, and nothing else', async () => {
  // api/app/getUCenterInfo matches none of these patterns, so it is the one question that stays
  // open.
  const answers: Answers = { 'api/app/user/*': { data: {} }, 'api/app/vip/*': {}, 'api/app/message/*': { data: [] } };
  const sent = answerRequests(answers);
  globalStore.accountStore.loginSuccess('token', 1, false);
  await openPage('home', undefined, { home: <PersonScreen /> });
  answers['api/app/getUCenterInfo'] = { data: { nickname: '林晓雨' } };
  // Empties the very array that the mock goes on filling; a new array would stay empty. What is in
  // it afterwards comes from the renewal alone.
  sent.length = 0;
  await act(async () => renewStale());
  expect(screen.getByText('林晓雨')).toBeOnTheScreen();
  expect(sent.map(({ path }) => path)).toEqual(['api/app/getUCenterInfo']);
});
