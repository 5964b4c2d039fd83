import {
  BackHandler,
  DeviceEventEmitter,
  Keyboard,
  type KeyboardMetrics,
  Linking,
  StatusBar,
  // biome-ignore lint/style/noRestrictedImports: none is drawn, it only knows which field has the focus
  TextInput,
} from 'react-native';
import type { PlatformName } from './nativeModules';

/** What a page that stands in for a phone puts on the window before the app's script runs. */
interface PageHost {
  platform: PlatformName;
  statusBarHeight: number;
  modules: Record<string, any>;
  /** Where the keyboard is, while it is open. */
  keyboard?: KeyboardMetrics;
  /** Set by the app; the host calls it to send an event. */
  onEvent?: (name: string, payload: unknown) => void;
  /** Set by the app: its answer to Android's back button, or false when the page in front has none of its own. */
  onBack?: () => boolean;
  exitApp(): void;
  openURL(address: string): Promise<void>;
}

const host = (globalThis as { nativeHost?: PageHost }).nativeHost;
if (host) {
  host.onEvent = (name, payload) => DeviceEventEmitter.emit(name, payload);
  Object.assign(StatusBar, { currentHeight: host.statusBarHeight });
  Object.assign(Linking, { openURL: host.openURL });
  Object.assign(Keyboard, {
    addListener: (name: string, listener: () => void) => DeviceEventEmitter.addListener(name, listener),
    isVisible: () => Boolean(host.keyboard),
    metrics: () => host.keyboard,
  });
  // What listens to the keyboard asks for the field by the phones' name.
  Object.assign(TextInput.State, { currentlyFocusedInput: TextInput.State.currentlyFocusedField });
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
