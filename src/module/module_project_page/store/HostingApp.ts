import { record } from '@common/navigation/params';
import type { ParamsOf, RouteName } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';

interface AppMessage {
  type?: string;
  /** Who is logged in, as JSON text. */
  param?: string;
  /** Only the app names itself. */
  UA?: string;
}

interface AppLogin {
  token?: string;
  user_id: number;
  isGuest: boolean;
}

/** What the app's web view adds to the pages that it shows. */
interface AppWindow {
  ReactNativeWebView?: { postMessage(message: string): void };
  /** Its last word: it may speak before the page's code has come. Noted by public/index.html. */
  appMessage?: MessageEvent;
}

function logIn(token: string, { user_id, isGuest }: AppLogin) {
  const { accountStore, loginStore } = globalStore;
  const isNew = token !== accountStore.token;
  accountStore.loginSuccess(token, user_id, isGuest);
  // The app speaks after every step of its user.
  if (!isNew) return;
  loginStore.closeLogin();
}

/** The phone app around a page that it shows in its web view. It says who is logged in, and opens its own pages. */
export class HostingApp {
  /** `isApp`: -1 until anybody has said something, then 1 for the app; `logsIn`: its user becomes the page's. */
  constructor(
    public isApp = -1,
    private readonly logsIn = true,
  ) {
    // On some phones the web view speaks to the document alone: on its way there a message passes the window.
    if (isWeb()) window.addEventListener('message', this.receive, true);
    const { appMessage } = globalThis as AppWindow;
    // Not while the page is being drawn: others draw again after a login.
    if (appMessage) queueMicrotask(() => this.receive(appMessage));
  }

  dispose() {
    if (isWeb()) window.removeEventListener('message', this.receive, true);
  }

  /** Opens a page: inside the app one of the app's own. */
  open<Name extends RouteName>(type: Name, ...[param]: ParamsOf<Name>) {
    if (this.isApp === 1) this.post({ type, param });
    else globalRouter.open(type, param);
  }

  /** Whether somebody is logged in; else the login page opens. */
  checkLogin(): boolean {
    const { accountStore } = globalStore;
    if (accountStore.isLogin || this.isApp !== 1) return accountStore.checkLogin();
    this.post({ type: 'login' });
    return false;
  }

  private post(request: { type: RouteName; param?: object }) {
    (globalThis as AppWindow).ReactNativeWebView?.postMessage(JSON.stringify(request));
  }

  /** The web view speaks within the page: what another window sends could log anybody in. */
  private receive = ({ source, origin, data }: MessageEvent) => {
    // One that has closed meanwhile is no source any more, but still has its origin.
    if ((source && source !== window) || (origin && origin !== window.location.origin)) return;
    const { type, param, UA } = record<AppMessage>().parse(String(data)) ?? {};
    const login = type === 'chackLoginAction' && record<AppLogin>().parse(String(param));
    if (!login) return;
    if (this.logsIn && login.token) logIn(login.token, login);
    this.isApp = UA ? 1 : 0;
  };
}
