import { nativeModules } from './nativeModules';

export type HostModule =
  | 'AppActionModule'
  | 'liveModule'
  | 'AliPayModule'
  | 'AppShareModule'
  | 'WeChatModule'
  | 'WeChat'
  | 'GrowingIO'
  | 'Bugly';

/** A browser has no host: there the call does nothing and has no answer. */
export function callHost<Answer = void>(module: HostModule, method: string, ...values: unknown[]): Answer | undefined {
  return nativeModules[module]?.[method](...values);
}

export const callApp = <Answer = void>(method: string, ...values: unknown[]) =>
  callHost<Answer>('AppActionModule', method, ...values);

/** The host answers yes-or-no questions with "1" for yes. */
export const isYes = (answer: unknown) => String(answer) === '1';
