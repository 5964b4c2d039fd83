import { DeviceEventEmitter, StatusBar } from 'react-native';
import type { PlatformName } from './nativeModules';

/** What a page that stands in for a phone puts on the window before the app's script runs. */
export interface PageHost {
  platform: PlatformName;
  statusBarHeight: number;
  modules: Record<string, any>;
  /** Set by the app; the host calls it to send an event. */
  onEvent?: (name: string, payload: unknown) => void;
}

const host = (globalThis as { nativeHost?: PageHost }).nativeHost;
if (host) {
  host.onEvent = (name, payload) => DeviceEventEmitter.emit(name, payload);
  Object.assign(StatusBar, { currentHeight: host.statusBarHeight });
}

export const nativeModules: Record<string, any> = host?.modules ?? {};

export const platformName = (): PlatformName => host?.platform ?? 'web';
