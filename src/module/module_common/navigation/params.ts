import { hashOf } from '@common/helper/value/hashOf';
import { sessionStore } from '@common/storage/sessionStore';

/** How one route parameter travels in a link. Text that makes no sense is dropped, so the page takes its default. */
export interface ParamKind<Value> {
  parse(text: string): Value | undefined;
  /** Nothing is written for a secret: it reaches neither the address bar nor saved state. */
  write?(value: Value): string;
}

export const text: ParamKind<string> = { parse: (value) => value, write: (value) => value };

/** A user whom a link names, by the number or by a code for it; 0 stands for nobody. */
export const userId: ParamKind<string> = { parse: (value) => (value === '0' ? undefined : value), write: text.write };

const KEPT = 'text:';

/** Each user has his own texts. They stay his when his login expires: his page waits for him, and may load anew meanwhile. */
const keyOf = (name: string) => `${globalStore.accountStore.lastUser}/${name}`;

/** The texts that pages of users have shown. */
const ofUsers = new Set<string>();

/**
 * A text or a picture that the app's own pages hand over. Its address only names it: anybody can write one, and would speak
 * in the school's name.
 */
export const ownText: Required<ParamKind<string>> = {
  parse: (name) => (name.startsWith(KEPT) && sessionStore.get(keyOf(name))) || undefined,
  write(value) {
    const name = KEPT + hashOf(value);
    const { user_id } = globalStore.accountStore;
    if (user_id) ofUsers.add(name);
    // Below the login page it waits for its user alone, who may have logged out in another tab.
    if (user_id || !ofUsers.has(name)) sessionStore.set(keyOf(name), value);
    return name;
  },
};

/** The names of such texts in what was written down. */
export const ownTextsIn = (written: unknown) => JSON.stringify(written).match(/text:\d+/g) ?? [];

export const forgetOwnText = (name: string) => sessionStore.set(keyOf(name), '');

export const number: ParamKind<number> = {
  parse: (value) => (value.trim() !== '' && Number.isFinite(Number(value)) ? Number(value) : undefined),
  write: String,
};

export const flag: ParamKind<boolean> = {
  parse: (value) => ({ true: true, false: false })[value],
  write: String,
};

/** A list or record, as JSON text. */
export function record<Value extends object>(): ParamKind<Value> {
  return {
    parse(value) {
      try {
        const parsed = JSON.parse(value);
        return parsed !== null && typeof parsed === 'object' ? parsed : undefined;
      } catch {
        return undefined;
      }
    },
    write: JSON.stringify,
  };
}

/** A list or record that the app's own pages hand over, as `ownText`. */
export const ownRecord = <Value extends object>(): Required<ParamKind<Value>> => ({
  parse: (name) => record<Value>().parse(ownText.parse(name) ?? ''),
  write: (value) => ownText.write(JSON.stringify(value)),
});

/** A code, a token, a password, or anything that cannot be written down. */
export const secret: ParamKind<any> = { parse: () => undefined };
