import { openPage } from '@common/app/openPage';
import { openLink } from '@common/helper/openLink';
import { getWebUAInfo } from '@common/style/userAgent';
import { fireEvent, screen } from '@testing-library/react-native';

jest.mock('@common/helper/openLink');
jest.mock('@common/style/userAgent');

test.each([
  ['an iPhone', { ios: true }, '/ios'],
  ["WeChat's browser on an iPhone", { ios: true, weiXin: true }, '/ios'],
  ['a computer', {}, '/android'],
  ["WeChat's browser on Android", { weiXin: true }, undefined],
])('%s is sent where it can download', async (_, agent, address) => {
  jest.mocked(getWebUAInfo).mockReturnValue({ ios: false, weiXin: false, iPad: false, ...agent });
  globalStore.configStore.configs = { app_download: { ios_url: '/ios', android_url: '/android' } };
  await openPage('download');
  await fireEvent.press(await screen.findByRole('button', { name: '立即下载' }));
  if (address) expect(openLink).toHaveBeenCalledWith(address);
  else expect(screen.getByText('1. 请点击右上角')).toBeOnTheScreen();
});
