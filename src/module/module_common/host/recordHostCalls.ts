import { nativeModules } from './nativeModules';

type Call = [method: string, ...values: unknown[]];

/** For tests: a host that writes down what it is asked and gives these answers, by method. */
export function recordHostCalls(answers: Record<string, unknown> = {}) {
  const calls: Call[] = [];
  const module = (name: string) =>
    new Proxy(
      {},
      {
        get:
          (_, method: string) =>
          (...values: unknown[]) => {
            calls.push([`${name}.${method}`, ...values]);
            const answer = answers[method];
            if (answer instanceof Error) throw answer;
            return answer;
          },
      },
    );
  for (const name of [
    'AppActionModule',
    'liveModule',
    'AliPayModule',
    'AppShareModule',
    'WeChatModule',
    'WeChat',
    'GrowingIO',
    'Bugly',
    'PermissionDialog',
  ]) {
    nativeModules[name] = module(name);
  }
  return calls;
}
