/*
 * Checks which badge a member, a former member and a non-member see, and that either of two
 * switches hides it. Each row sets the global stores, renders the icon and compares the picture's
 * address.
 */
import { VipInfoBean } from '@common/bean/vipBeans';
import { mapRecord } from '@common/helper/load/mapRecord';
import { render, screen } from '@testing-library/react-native';
import { VipIcon } from './VipIcon';

const now = Date.now() / 1000;
const gold = { icon_url: 'https://school.example/gold.png', end_at: now + 86_400 };
const grey = 'https://school.example/grey.png';

// `null` means that nothing is rendered, `undefined` that the button is there without a picture.
test.each([
  { shows: gold.icon_url, vip: gold },
  { shows: grey, vip: { ...gold, end_at: now - 60 } },
  { shows: grey, vip: {} },
  { shows: undefined, vip: {}, not_vip_icon: '' },
  { shows: null, vip: gold, switch_vip_module: 0 },
  { shows: null, vip: gold, switch_state: 0 },
])('%j', async ({ shows, vip, not_vip_icon = grey, switch_vip_module = 1, switch_state = 1 }) => {
  globalStore.configStore.configs = {
    project_common_setting: { switch_vip_module },
    vip_setting: { switch_state, not_vip_icon },
  };
  globalStore.personStore.vipInfo = mapRecord(VipInfoBean, vip);
  await render(<VipIcon touchable />);
  const badge = screen.queryByRole('button');
  const picture = badge?.children[0] as { props: { source: { uri: string } } } | undefined;
  // Without a button `badge` is null, and `&&` passes that null on to the comparison.
  expect(badge && picture?.props.source.uri).toBe(shows);
});
