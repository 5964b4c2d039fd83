import { keyValueStore } from './keyValueStore';

const isRecord = (value: unknown): value is object =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

const ignoreFailure = () => undefined;

/** What the device refused to keep, and what it has in its place. */
const refused = new Map<string, { text: string; kept: string | null }>();

function keptText(key: string) {
  try {
    return keyValueStore.get(key);
  } catch {
    return null;
  }
}

function textOf(key: string) {
  const kept = keptText(key);
  const own = refused.get(key);
  // Another tab may have written there since.
  return own?.kept === kept ? own.text : kept;
}

/** Records in the persistent store, kept as JSON text. What a full one refuses lasts until the app is closed. */
export class StorageHelper {
  /** The stored value; text that is not JSON as it stands; null when there is none. */
  static read<Value = any>(key: string): Value | null {
    const text = textOf(key);
    if (!text) return null;
    try {
      return JSON.parse(text);
    } catch {
      return text as Value;
    }
  }

  static async get<Value = any>(key: string): Promise<Value | null> {
    return StorageHelper.read<Value>(key);
  }

  static async saveWithPromise(key: string, value: unknown) {
    const text = JSON.stringify(value);
    refused.delete(key);
    try {
      keyValueStore.set(key, text);
    } catch (failure) {
      refused.set(key, { text, kept: keptText(key) });
      throw failure;
    }
  }

  static save(key: string, value: unknown) {
    StorageHelper.saveWithPromise(key, value).catch(ignoreFailure);
  }

  /** Lays a record's fields over the stored record; anything else replaces what is stored. */
  static async updateWithPromise(key: string, value: unknown) {
    const stored = isRecord(value) ? await StorageHelper.get(key) : null;
    await StorageHelper.saveWithPromise(key, isRecord(value) && isRecord(stored) ? { ...stored, ...value } : value);
  }

  static update(key: string, value: unknown) {
    StorageHelper.updateWithPromise(key, value).catch(ignoreFailure);
  }

  static async deleteItemWithPromise(key: string) {
    refused.delete(key);
    keyValueStore.remove(key);
  }

  static deleteItem(key: string) {
    StorageHelper.deleteItemWithPromise(key).catch(ignoreFailure);
  }

  static deleteOptional(keys: string[] = []) {
    keys.forEach(StorageHelper.deleteItem);
  }

  static async clearWithPromise() {
    refused.clear();
    keyValueStore.clear();
  }

  static clear() {
    StorageHelper.clearWithPromise().catch(ignoreFailure);
  }
}
