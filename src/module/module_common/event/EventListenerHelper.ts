import { nativeModules } from '@common/host/nativeModules';
import { isIOS } from '@common/style/device';
import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';

export interface EventHandle {
  remove(): void;
}

/**
 * Named events between features. They travel on the platform's own emitter, so code that listens there directly
 * hears them too.
 */
export class EventListenerHelper {
  static sendEvent(name: string, payload?: unknown) {
    if (payload === undefined) DeviceEventEmitter.emit(name);
    else DeviceEventEmitter.emit(name, payload);
  }

  static addEventListener<Payload = unknown>(name: string, listener: (payload: Payload) => void): EventHandle {
    return DeviceEventEmitter.addListener(name, listener);
  }

  /** iOS starts sending only when its module is told that somebody listens. A host may lack the module. */
  static addNativeEventListener<Payload = unknown>(name: string, listener: (payload: Payload) => void): EventHandle {
    const { AppActionModule } = nativeModules;
    const emitter = isIOS() && AppActionModule ? new NativeEventEmitter(AppActionModule) : DeviceEventEmitter;
    return emitter.addListener(name, listener as (payload: any) => void);
  }
}
