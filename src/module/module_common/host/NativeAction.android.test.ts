/*
 * Checks what reaches an Android host. The recorded calls are compared as one ordered list, so a
 * call too many fails as surely as a missing one.
 */
import { SharePlatForm } from './constants';
import { NativeAction } from './NativeAction';
import { recordHostCalls } from './recordHostCalls';
import { startHostServices } from './startHostServices';

const play = { room_id: 7, live_type: 2 };
const onClosed = () => undefined;

// The play record and the video go out as JSON text, while a share stays a record and gains its
// shareType. The download token must leave no entry in the list, and the WeChat id is not asked of
// the host.
test('the Android host gets JSON text', () => {
  const calls = recordHostCalls({ getVersionCode: '31' });
  startHostServices();
  NativeAction.playFullScreenVideo(play, onClosed);
  NativeAction.downloadQVNVideoOrPlayBackMedia({ QVNCourseID: 3 }, play);
  NativeAction.configDownloadRequestToken('token');
  NativeAction.shareImage({ scene: SharePlatForm.WX, image: 'https://school.example/a.png' }, onClosed);
  expect(NativeAction.getVersionCode()).toBe('31');
  expect(calls).toEqual([
    ['WeChat.registerApp', expect.stringMatching(/^wx/)],
    ['Bugly.start', ''],
    ['AppActionModule.initQvnSdk', {}],
    ['liveModule.playFullScreenVideo', '{"room_id":7,"live_type":2}', onClosed],
    ['AppActionModule.downloadVideoInfo', '{"QVNCourseID":3}', '{"room_id":7,"live_type":2}'],
    ['WeChatModule.share', { scene: 0, image: 'https://school.example/a.png', shareType: 1 }, onClosed],
    ['AppActionModule.getVersionCode'],
  ]);
});

// The answers follow from the platform alone, which the empty list of calls proves.
test('only the iOS host is asked for the reduced configuration and for other apps', () => {
  const calls = recordHostCalls();
  expect(NativeAction.isAppCompareStatus()).toBe(true);
  expect(NativeAction.isShowShareButton()).toBe(true);
  expect(NativeAction.isNeedAppleView()).toBe(false);
  expect(calls).toEqual([]);
});
