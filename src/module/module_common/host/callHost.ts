import { isIOS } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { nativeModules } from './nativeModules';

type HostModule =
  | 'AppActionModule'
  | 'liveModule'
  | 'AliPayModule'
  | 'AppShareModule'
  | 'WeChatModule'
  | 'WeChat'
  | 'GrowingIO'
  | 'Bugly'
  | 'PermissionDialog'
  | 'Orientation';

/** For what the app does by itself: nothing happens in a browser, which has no host, nor where a host cannot do it. */
export function callHost<Answer = void>(module: HostModule, method: string, ...values: unknown[]): Answer | undefined {
  return nativeModules[module]?.[method]?.(...values);
}

/** For what the user asked for: a browser, or a host that can't do it, says so. */
export function callHostForUser<Answer = void>(module: HostModule, method: string, ...values: unknown[]) {
  if (nativeModules[module]?.[method]) return callHost<Answer>(module, method, ...values);
  showToast('当前环境不支持此功能，请在App中使用');
}

export const callApp = <Answer = void>(method: string, ...values: unknown[]) =>
  callHost<Answer>('AppActionModule', method, ...values);

export const callAppForUser = <Answer = void>(method: string, ...values: unknown[]) =>
  callHostForUser<Answer>('AppActionModule', method, ...values);

/** The host answers yes-or-no questions with "1" for yes. */
export const isYes = (answer: unknown) => String(answer) === '1';

/** Players and downloads take a record on iOS and its JSON text on Android. */
export const hostRecord = (record: object) => (isIOS() ? record : JSON.stringify(record));
