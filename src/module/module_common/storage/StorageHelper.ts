import { keyValueStore } from './keyValueStore';

const isRecord = (value: unknown): value is object =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

const ignoreFailure = () => undefined;

/** Records in the persistent store, kept as JSON text. */
export class StorageHelper {
  /** The stored value; text that is not JSON as it stands; null when there is none or the store fails. */
  static read<Value = any>(key: string): Value | null {
    try {
      const text = keyValueStore.get(key);
      if (!text) return null;
      try {
        return JSON.parse(text);
      } catch {
        return text as Value;
      }
    } catch {
      return null;
    }
  }

  static async get<Value = any>(key: string): Promise<Value | null> {
    return StorageHelper.read<Value>(key);
  }

  static async saveWithPromise(key: string, value: unknown) {
    keyValueStore.set(key, JSON.stringify(value));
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
    keyValueStore.remove(key);
  }

  static deleteItem(key: string) {
    StorageHelper.deleteItemWithPromise(key).catch(ignoreFailure);
  }

  static deleteOptional(keys: string[] = []) {
    keys.forEach(StorageHelper.deleteItem);
  }

  static async clearWithPromise() {
    keyValueStore.clear();
  }

  static clear() {
    StorageHelper.clearWithPromise().catch(ignoreFailure);
  }
}
