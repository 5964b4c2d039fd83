/*
 * Covers the download bar and the advert popup. The router and the native side are replaced by
 * spies, so a press opens nothing and leaves only its call behind. Bars are mounted by `openBar`,
 * which fills the shared `globalStore` first, since the bar reads it while mounting.
 */
import { hostingApp } from '@common/host/hostingApp';
import { NativeAction } from '@common/host/NativeAction';
import * as host from '@common/host/nativeModules';
import { ADVERT_KEY } from '@common/ui/modal/modalEvents';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { AdvertPopup } from './AdvertPopup';
import { AppDownloadHeader } from './AppDownloadHeader';

const landing_url = 'https://school.example/app';
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const gotoWeb = jest.spyOn(NativeAction, 'gotoWeb').mockImplementation();

/**
 * The type decides where the button leads: 1 to the route `download`, 2 to `landing_url`.
 */
const openBar = (download_type = 1) => {
  globalStore.configStore.configs = { app_download: { h5_banner_open: 1, download_type, landing_url } };
  return render(<AppDownloadHeader />);
};

test('a phone has the app already', async () => {
  await openBar();
  expect(screen.toJSON()).toBeNull();
  // A page that the phone app shows is drawn by the web build.
  jest.spyOn(host, 'platformName').mockReturnValue('web');
  hostingApp.isApp = 1;
  await openBar();
  // Set back before the expectation, so that a failure there does not leave the later tests inside
  // the app.
  hostingApp.isApp = -1;
  expect(screen.toJSON()).toBeNull();
});

test.each([
  { download_type: 1, pages: [['download']], links: [] },
  { download_type: 2, pages: [], links: [[landing_url]] },
])('the bar leads to the app (%j) until it is closed', async ({ download_type, pages, links }) => {
  jest.spyOn(host, 'platformName').mockReturnValue('web');
  // The store outlives a test, so what an earlier case noted about closing is replaced here; else
  // the second case might find no bar.
  globalStore.configStore.appDownloadInfo = { date: '' };
  await openBar(download_type);
  await fireEvent.press(screen.getByText('前往app'));
  // Both lists are compared whole, which also shows that the other way was not taken.
  expect([push.mock.calls, gotoWeb.mock.calls]).toEqual([pages, links]);
  await fireEvent.press(screen.getByLabelText('关闭'));
  expect(screen.queryByText('前往app')).toBeNull();
  // A newly mounted bar has fresh state, so if it stays away, the store has kept the closing.
  await openBar(download_type);
  expect(screen.toJSON()).toBeNull();
});

test('every press closes the advert, only the close button opens nothing', async () => {
  const clickImg = jest.fn();
  const heard = jest.fn();
  DeviceEventEmitter.addListener(ADVERT_KEY, heard);
  await render(<AdvertPopup imageUrl="https://school.example/a.png" clickImg={clickImg} />);
  // The close mark goes first, while `clickImg` has no calls yet; after the picture's press one
  // could not tell whose call it was.
  await fireEvent.press(screen.getByLabelText('关闭'));
  expect(clickImg).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('查看活动'));
  expect(clickImg).toHaveBeenCalledTimes(1);
  // One event for each of the two presses: following the advert closes the modal just as the close
  // mark does.
  expect(heard.mock.calls).toMatchObject([[{ visible: false }], [{ visible: false }]]);
});
