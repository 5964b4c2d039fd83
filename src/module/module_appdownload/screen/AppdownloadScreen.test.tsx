/*
 * Opens the download page as different browsers, presses the button and checks where the visitor
 * is led: to a link, or to the hint for WeChat. The mock of openLink records the address.
 */
import { openPage } from '@common/app/openPage';
import { openLink } from '@common/helper/link/openLink';
import { fireEvent, screen } from '@testing-library/react-native';

jest.mock('@common/helper/link/openLink');

const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X)';
/**
 * Serves for the iPad and the Mac alike; only the touch points, 5 or 0, tell them apart.
 */
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)';

test.each([
  ['an iPhone', IPHONE, 5, '/ios'],
  ["WeChat's browser on an iPhone", `${IPHONE} MicroMessenger/8.0`, 5, '/ios'],
  ['an iPad, which calls itself a Mac', MAC, 5, '/ios'],
  ['a Mac', MAC, 0, '/android'],
  ["WeChat's browser on Android", 'Mozilla/5.0 (Linux; Android 14) MicroMessenger/8.0', 5, undefined],
])('%s is sent where it can download', async (_, userAgent, maxTouchPoints, address) => {
  Object.assign(globalThis, { navigator: { userAgent, maxTouchPoints } });
  globalStore.configStore.configs = { app_download: { ios_url: '/ios', android_url: '/android' } };
  await openPage('download');
  await fireEvent.press(await screen.findByRole('button', { name: '立即下载' }));
  // A row without an address expects the hint.
  if (address) expect(openLink).toHaveBeenCalledWith(address);
  else expect(screen.getByText('1. 请点击右上角')).toBeOnTheScreen();
});
