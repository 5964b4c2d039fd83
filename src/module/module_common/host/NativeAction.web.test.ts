/*
 * Checks what NativeAction does in a browser, where no host answers. Operations then either stay
 * silent, use the browser's own means or tell the user that the app is needed. The clipboard and
 * the toast are replaced once for the whole file, and tests compare their full call lists, so
 * these lists must be emptied between tests while the replacements stay.
 */
import * as dialogs from '@common/ui/modal/dialogs';
import { NATIVE_PATH, SharePlatForm } from './constants';
import { NativeAction } from './NativeAction';

const writeText = jest.fn(async () => undefined);
Object.assign(navigator, { clipboard: { writeText } });
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();

const UNAVAILABLE = '当前环境不支持此功能，请在App中使用';

test('a browser is told what only the app can do, but only when the user asked', async () => {
  NativeAction.setBadgerNumber(3);
  NativeAction.nativeLogout();
  expect([NativeAction.getUserInfo(), NativeAction.getCacheSize()]).toEqual(['', '']);
  // Has to come before the calls below, which each add one message; the four above must add none.
  expect(toast).not.toHaveBeenCalled();
  NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH, {});
  await expect(NativeAction.authorLogin(SharePlatForm.WX)).rejects.toThrow();
  await expect(NativeAction.aliPay('order')).rejects.toThrow('支付失败');
  expect(toast.mock.calls).toEqual([[UNAVAILABLE], [UNAVAILABLE], [UNAVAILABLE]]);
});

test('a browser keeps its device id', () => {
  const id = NativeAction.getDeviceId();
  expect(id).toMatch(/^[\dA-F]{8}(-[\dA-F]{4}){3}-[\dA-F]{12}$/);
  expect(NativeAction.getDeviceId()).toBe(id);
});

test('an address opens in a new tab, a script does not', () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  // Browsers drop line breaks inside an address, so this would run as javascript: if it were only
  // compared as text.
  NativeAction.gotoWeb('java\nscript:alert(1)');
  expect(open).not.toHaveBeenCalled();
  NativeAction.gotoWeb('https://school.example/');
  expect(open).toHaveBeenCalledWith('https://school.example/', '_blank', 'noopener');
});

// Closing the share sheet is the user's choice, so nothing is copied; without a sheet, or when it
// refuses, the link goes to the clipboard.
test.each([
  { browser: 'without a share sheet', share: undefined, copied: true },
  { browser: 'whose share sheet the user closes', share: 'AbortError', copied: false },
  { browser: 'that refuses to share', share: 'NotAllowedError', copied: true },
])('a browser $browser copies the link: $copied', async ({ share, copied }) => {
  const refuse = () => Promise.reject(Object.assign(new Error(), { name: share }));
  Object.assign(navigator, { share: share && refuse });
  // The callback ends the wait, so it must be called on each of these paths or the test times out.
  await new Promise((done) => NativeAction.shareUrl({ scene: SharePlatForm.WX, url: 'https://school.example/' }, done));
  expect(writeText.mock.calls).toEqual(copied ? [['https://school.example/']] : []);
  expect(toast.mock.calls).toEqual(copied ? [['链接已复制']] : []);
});

test('a link that cannot be copied either is reported', async () => {
  Object.assign(navigator, { share: undefined });
  writeText.mockRejectedValueOnce(new Error('denied'));
  await new Promise((done) => NativeAction.shareUrl({ scene: SharePlatForm.WX, url: 'https://school.example/' }, done));
  expect(toast.mock.calls).toEqual([['链接复制失败，请重试']]);
});

test('a picture that cannot be downloaded is reported', async () => {
  // fetch fulfils its promise even for a 404, so the saving has to look at ok.
  globalThis.fetch = jest.fn(async () => ({ ok: false, status: 404 }) as Response);
  await NativeAction.saveToCameraRoll('https://school.example/poster.png');
  expect(toast.mock.calls).toEqual([['图片保存失败']]);
});

// The address differs from the page's own only in its hash, which jsdom can follow without loading
// a page.
test.each([
  ['address', 'http://localhost/#cashier', '#cashier'],
  [
    'form',
    '<form action="http://localhost/gateway"><input name="order" value="5"></form><script>document.title = "taken"</script>',
    '',
  ],
])('a browser pays at an %s; coming back without a payment is a cancel', async (_, page, hash) => {
  const submitted: unknown[] = [];
  // Records the target and fields in place of jsdom's submit, which is not implemented.
  HTMLFormElement.prototype.submit = function () {
    submitted.push([this.action, Object.fromEntries(new FormData(this))]);
  };
  const payment = NativeAction.openCashier(page);
  expect([window.location.hash, submitted]).toEqual(
    hash ? [hash, []] : ['', [['http://localhost/gateway', { order: '5' }]]],
  );
  // Browsers send this event when a page shows again, here with no payment made.
  window.dispatchEvent(new Event('pageshow'));
  await expect(payment).rejects.toThrow('支付取消');
  // The next row expects an empty hash.
  window.location.hash = '';
});

// Both the address itself and a form's action must lead to a web page, and the outcome is a
// failure, not a cancel.
test('a cashier that is no web page fails', async () => {
  await expect(NativeAction.openCashier('javascript:alert(1)')).rejects.toThrow('支付失败');
  await expect(NativeAction.openCashier('<form action="javascript:alert(1)"></form>')).rejects.toThrow('支付失败');
});
