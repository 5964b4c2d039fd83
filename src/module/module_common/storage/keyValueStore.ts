import { uuid } from 'expo-modules-core';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';

const KEY_NAME = 'storage_key';

/** The records hold the login token, so they are encrypted with a key that only this phone's key store knows. */
function encryptionKey(): string {
  const known = SecureStore.getItem(KEY_NAME);
  if (known) return known;
  const key = uuid.v4().replaceAll('-', '');
  // A push message starts the app on a locked phone too; without its records, the user would be logged out.
  SecureStore.setItem(KEY_NAME, key, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  return key;
}

let opened: MMKV | undefined;
function store(): MMKV {
  opened ??= createMMKV({ id: 'school', encryptionKey: encryptionKey(), encryptionType: 'AES-256' });
  return opened;
}

export const keyValueStore = {
  get: (key: string) => store().getString(key) ?? null,
  set: (key: string, value: string) => store().set(key, value),
  remove: (key: string) => void store().remove(key),
  clear: () => store().clearAll(),
};
