import { BackHandler, DeviceEventEmitter, StatusBar } from 'react-native';
import type { PlatformName } from './nativeModules';

/** What a page that stands in for a phone puts on the window before the app's script runs. */
interface PageHost {
  platform: PlatformName;
  statusBarHeight: number;
  modules: Record<string, any>;
  /** Set by the app; the host calls it to send an event. */
  onEvent?: (name: string, payload: unknown) => void;
  /** Set by the app: its answer to Android's back button, or false when the page in front has none of its own. */
  onBack?: () => boolean;
  exitApp(): void;
}

const host = (globalThis as { nativeHost?: PageHost }).nativeHost;
if (host) {
  host.onEvent = (name, payload) => DeviceEventEmitter.emit(name, payload);
  Object.assign(StatusBar, { currentHeight: host.statusBarHeight });
  const backListeners: (() => boolean)[] = [];
  host.onBack = () => backListeners.findLast((listener) => listener()) !== undefined;
  Object.assign(BackHandler, {
    exitApp: host.exitApp,
    addEventListener(_event: string, listener: () => boolean) {
      backListeners.push(listener);
      return { remove: () => backListeners.splice(backListeners.indexOf(listener), 1) };
    },
  });
}

export const nativeModules: Record<string, any> = host?.modules ?? {};

export const platformName = (): PlatformName => host?.platform ?? 'web';
