import { isWeb } from '@common/style/device';

const texts = new Map<string, string>();

/** Texts that are kept until the app is closed. A browser's tab keeps them also while it shows another site. */
export const sessionStore = {
  get(key: string) {
    try {
      return texts.get(key) ?? (isWeb() ? sessionStorage.getItem(key) : null) ?? '';
    } catch {
      return '';
    }
  },

  set(key: string, text: string) {
    texts.set(key, text);
    try {
      if (!isWeb()) return;
      sessionStorage.setItem(key, text);
      // A browser may keep this page as it is while the tab's next one writes something newer.
      texts.delete(key);
    } catch {
      // A browser may be told to keep nothing, or be full.
    }
  },
};
