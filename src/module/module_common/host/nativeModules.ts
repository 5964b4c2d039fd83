import { NativeModules, Platform } from 'react-native';

export type PlatformName = 'ios' | 'android' | 'web';

/** The modules that the native host offers; every call to one is a typed operation in this folder. */
export const nativeModules: Record<string, any> = NativeModules;

export const platformName = () => Platform.OS as PlatformName;
