/*
 * Checks the operations of NativeAction against an iOS host that only records. recordHostCalls
 * takes prepared answers by method name and returns a list that grows with each call, as
 * module.method followed by its arguments. Each test that looks at calls starts a list of its own,
 * then compares names, arguments and order.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { isIphoneX } from '@common/style/device';
import * as dialogs from '@common/ui/modal/dialogs';
import { SharePlatForm } from './constants';
import { NativeAction } from './NativeAction';
import { nativeModules } from './nativeModules';
import { recordHostCalls } from './recordHostCalls';
import { startHostServices } from './startHostServices';

const play = { room_id: 7, live_type: 2 };
const onClosed = () => undefined;

// Each id is asked for just before the service that needs it starts. The universal link has no
// prepared answer, so undefined is handed on. getVersionCode gives empty text here without asking
// the host, and so leaves no entry.
test('the iOS host gets records', () => {
  const calls = recordHostCalls({ getPlayDomianAppId: 'domain', getBuglyAppId: 'bugly', getWechatShareId: 'wx' });
  startHostServices();
  NativeAction.playFullScreenVideo(play, onClosed);
  NativeAction.downloadQVNVideoOrPlayBackMedia({ QVNCourseID: 3 }, play);
  NativeAction.configDownloadRequestToken('token');
  NativeAction.shareUrl({ scene: SharePlatForm.QQ, url: 'https://school.example/' }, onClosed);
  expect(NativeAction.getVersionCode()).toBe('');
  expect(calls).toEqual([
    ['AppActionModule.getPlayDomianAppId'],
    ['liveModule.initSdkDomain', 'domain'],
    ['AppActionModule.getBuglyAppId'],
    ['Bugly.start', 'bugly'],
    ['AppActionModule.getWechatShareId'],
    ['AppActionModule.getWechatUniversallink'],
    ['WeChat.registerApp', 'wx', undefined],
    ['liveModule.playFullScreenVideo', play, onClosed],
    ['AppActionModule.downloadVideoInfo', { QVNCourseID: 3 }, play],
    ['AppActionModule.configDownloadRequestToken', 'token'],
    ['AppShareModule.share', { scene: 2, url: 'https://school.example/', shareType: 0 }, onClosed],
  ]);
});

test('a host that can do nothing stops no start, and whoever asks for something is told', () => {
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  recordHostCalls();
  // The modules stay but lose their methods, as in a host that lacks these operations.
  for (const module of Object.keys(nativeModules)) nativeModules[module] = {};
  startHostServices();
  expect(isIphoneX()).toBe(false);
  // This has to stand before the playback below: the start must be silent, while an operation that
  // the user asked for shows a message.
  expect(toast).not.toHaveBeenCalled();
  NativeAction.playFullScreenVideo(play);
  expect(toast).toHaveBeenCalledWith('当前环境不支持此功能，请在App中使用');
  toast.mockRestore();
});

// Passes by not throwing: even without the module the caller gets a handle whose remove() works.
test('a host without the module that sends events stops no page that listens', () => {
  nativeModules.AppActionModule = undefined;
  EventListenerHelper.addNativeEventListener('liveToShop', onClosed).remove();
});

// A recording opens playBackRoom although sell is true. Among the live rows, course types 1 and 3
// open playOTOLive; for type 2 sell decides first, then live_type: 2 opens playScRoomLive and 1
// playOTOLive.
test.each([
  { live: false, courseType: 1, sell: true, liveType: 1, room: 'playBackRoom' },
  { live: true, courseType: 1, sell: false, liveType: 2, room: 'playOTOLive' },
  { live: true, courseType: 3, sell: true, liveType: 2, room: 'playOTOLive' },
  { live: true, courseType: 2, sell: true, liveType: 1, room: 'playZorvSellLive' },
  { live: true, courseType: 2, sell: false, liveType: 1, room: 'playOTOLive' },
  { live: true, courseType: 2, sell: false, liveType: 2, room: 'playScRoomLive' },
])('opens $room (live $live, course $courseType, sell $sell, kind $liveType)', (lesson) => {
  const calls = recordHostCalls();
  const record = { live_type: lesson.liveType };
  NativeAction.playQVNLiveOrPlayBackMedia(record, lesson.courseType, lesson.live, lesson.sell, onClosed);
  expect(calls).toEqual([[`liveModule.${lesson.room}`, record, onClosed]]);
});

/**
 * An Error among the prepared answers stands for a call that fails; its fields carry the reason,
 * as the payment modules report it.
 */
const failure = (fields: object) => Object.assign(new Error(), fields);
// Alipay has succeeded only with 9000; otherwise its memo is the message, or 支付失败 where it has
// none. For WeChat, code -2 is a cancel, as number or as text, and no answer at all is a failure.
test.each([
  { pay: 'aliPay', answer: { resultStatus: '9000' }, outcome: '支付成功' },
  { pay: 'aliPay', answer: { resultStatus: '6001', memo: '用户取消' }, outcome: '用户取消' },
  { pay: 'aliPay', answer: { resultStatus: '4000' }, outcome: '支付失败' },
  { pay: 'aliPay', answer: failure({ memo: '网络错误' }), outcome: '网络错误' },
  { pay: 'weChatPay', answer: { errCode: 0 }, outcome: '支付成功' },
  { pay: 'weChatPay', answer: failure({ code: -2 }), outcome: '支付取消' },
  { pay: 'weChatPay', answer: failure({ code: '-2' }), outcome: '支付取消' },
  { pay: 'weChatPay', answer: failure({ code: -1 }), outcome: '支付失败' },
  { pay: 'weChatPay', answer: undefined, outcome: '支付失败' },
] as const)('$pay ends with $outcome', async ({ pay, answer, outcome }) => {
  recordHostCalls({ pay: answer });
  // WeChat's request is parsed as JSON first, so the order has to be valid even here.
  const payment = NativeAction[pay]('{}');
  if (outcome === '支付成功') await expect(payment).resolves.toBe(outcome);
  else await expect(payment).rejects.toThrow(outcome);
});

// The parse error must come as a rejected promise, not as a throw at the call, or callers that
// only catch the promise would miss it.
test('a payment request that is not JSON never reaches WeChat', async () => {
  const calls = recordHostCalls();
  await expect(NativeAction.weChatPay('order 5')).rejects.toThrow(SyntaxError);
  expect(calls).toEqual([]);
});

test('WeChat opens after its message, and only where it is installed', () => {
  jest.useFakeTimers();
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  const without = recordHostCalls({ isWeChatAppInstalled: '0' });
  NativeAction.gotoNavWx();
  // Runs whatever timer is left, to prove that no delayed jump to WeChat was planned.
  jest.runAllTimers();
  expect(without).toEqual([['AppActionModule.isWeChatAppInstalled']]);
  const calls = recordHostCalls({ isWeChatAppInstalled: '1' });
  NativeAction.gotoNavWx();
  // After 999 milliseconds only the question about the installation is recorded; the next one
  // completes the second for which the message can be read.
  jest.advanceTimersByTime(999);
  expect(calls).toHaveLength(1);
  jest.advanceTimersByTime(1);
  expect(calls[1]).toEqual(['AppActionModule.gotoWx']);
  expect(toast.mock.calls).toEqual([['请先安装微信'], ['图片已保存，正在跳转至微信，请打开扫一扫功能！']]);
  jest.useRealTimers();
});

test('a download query names its video as text, and counts as no where it fails', () => {
  const calls = recordHostCalls({
    isValidateCompleteItemWithVideoId: new Error('no such video'),
    isValidateDownloadingItemWithVideoId: 1,
  });
  // The cast lets a numeric id past the types, as the host must receive it as the text '5'.
  const video = [5, 'NormalDownload'] as unknown as Parameters<typeof NativeAction.isValidateCompleteItemWithVideoId>;
  expect(NativeAction.isValidateCompleteItemWithVideoId(...video)).toBe(false);
  expect(NativeAction.isValidateDownloadingItemWithVideoId(...video)).toBe(true);
  expect(calls.map(([, id]) => id)).toEqual(['5', '5']);
});
