import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, screen } from '@testing-library/react-native';
import { PersonScreen } from './PersonScreen';

test('whoever comes back sees the badge of a membership that was bought elsewhere', async () => {
  const answers: Answers = { '*': { data: [] } };
  answerRequests(answers);
  globalStore.accountStore.loginSuccess('token', 1, false);
  await openPage('home', undefined, { home: <PersonScreen />, aboutUs: <Text>关于我们</Text> });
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
