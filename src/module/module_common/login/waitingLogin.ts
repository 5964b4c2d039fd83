import { NativeAction } from '@common/host/NativeAction';
import { sessionStore } from '@common/storage/sessionStore';
import type { LoginReply } from './LoginReply';

const KEY = 'waiting_login';

/**
 * A login that counts once the profile is filled in. It is kept for this tab of a browser alone: whoever gives up must not
 * leave the account to the next one.
 */
export const waitingLogin = {
  keep: (login: LoginReply) => sessionStore.set(KEY, JSON.stringify(login)),
  read: (): LoginReply | undefined => JSON.parse(sessionStore.get(KEY) || 'null') ?? undefined,
  /** The user has given up: he is back on the login page, or has gone to another address. */
  end() {
    if (!sessionStore.get(KEY)) return;
    sessionStore.set(KEY, '');
    if (!globalStore.accountStore.isLogin) NativeAction.nativeLogout();
  },
};
