import { StorageHelper } from '@common/storage/StorageHelper';

/** Texts kept on the device under a key: the latest first, none twice. Each change gives the new list. */
export class LruStorageHelper {
  static async get(key: string): Promise<string[]> {
    const texts = await StorageHelper.get(key);
    return Array.isArray(texts) ? texts.filter((text) => typeof text === 'string') : [];
  }

  static async saveWithPromise(key: string, text: string, maxLength = 5) {
    const others = (await LruStorageHelper.get(key)).filter((other) => other !== text);
    return keep(key, [text, ...others].slice(0, maxLength));
  }

  static async deleteWithPromise(key: string, text: string) {
    const texts = await LruStorageHelper.get(key);
    return keep(
      key,
      texts.filter((other) => other !== text),
    );
  }

  static clear(key: string) {
    StorageHelper.deleteItem(key);
  }
}

/** What cannot be stored still counts until the page closes. */
function keep(key: string, texts: string[]) {
  StorageHelper.save(key, texts);
  return texts;
}
