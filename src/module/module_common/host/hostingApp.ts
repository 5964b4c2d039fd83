import { hashOf } from '@common/helper/value/hashOf';
import { ownPage } from '@common/navigation/ownPage';
import { record } from '@common/navigation/params';
import type { ParamsOf, RouteName } from '@common/navigation/routes';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

interface AppMessage {
  type?: string;
  /** Who is logged in, as JSON text. */
  param?: string;
  /** Only the app names itself. */
  UA?: string;
}

interface AppLogin {
  /** Missing or empty where nobody is logged in. */
  token?: string;
  user_id: number;
  isGuest: boolean;
}

/** What the app's web view adds to the pages that it shows. */
interface AppWindow {
  ReactNativeWebView?: { postMessage(message: string): void };
  /** Its last word, set by itself and by public/index.html: it speaks before the page's code has come. */
  appMessage?: MessageEvent;
}

/** This page only leads on to one of the app's own. */
const logsNobodyIn = () => window.location.pathname.startsWith('/liveToClass');

/**
 * The app speaks at every step of its user, and may not know yet that his login has expired. So only a new login of the
 * app counts, and a new logout: in between, whoever uses the page's own login form stays logged in.
 */
function follow({ token = '', user_id, isGuest }: AppLogin) {
  // The token itself would outlive the logout.
  const login = token && hashOf(token);
  if (login === StorageHelper.read(StorageKeyConstant.APP_LOGIN)) return;
  StorageHelper.save(StorageKeyConstant.APP_LOGIN, login);
  const { accountStore, loginStore } = globalStore;
  const { isLogin, user_id: former } = accountStore;
  const page = isLogin && ownPage();
  if (!token) {
    accountStore.loginOut(false);
    if (page) accountStore.goLogin();
    return;
  }
  accountStore.loginSuccess(token, user_id, isGuest);
  // It would close with its former user, though the next one has opened it.
  if (page && user_id !== former) globalRouter.replace(page.name as RouteName, page.params as any);
  if (globalRouter.getNavigation()) loginStore.closeLogin();
}

/** The web view speaks within the page: what another window sends could log anybody in. */
function receive({ source, origin, data }: MessageEvent) {
  // One that has closed meanwhile is no source any more, but still has its origin.
  if ((source && source !== window) || (origin && origin !== window.location.origin)) return;
  const { type, param, UA } = record<AppMessage>().parse(String(data)) ?? {};
  const login = type === 'chackLoginAction' && record<AppLogin>().parse(String(param));
  if (!login) return;
  hostingApp.isApp = UA ? 1 : 0;
  if (!logsNobodyIn()) follow(login);
}

/** The phone app around a page that it shows in its web view. It says who is logged in, and opens its own pages. */
export const hostingApp = {
  /** -1 until anybody has said something, then 1 for the app. */
  isApp: -1,

  /** Before the page asks the school anything: the saved login may be that of somebody else. */
  listen() {
    // On some phones the web view speaks to the document alone: on its way there a message passes the window.
    window.addEventListener('message', receive, true);
    const { appMessage } = globalThis as AppWindow;
    if (appMessage) receive(appMessage);
  },

  /** Opens a page: inside the app one of the app's own. */
  open<Name extends RouteName>(type: Name, ...[param]: ParamsOf<Name>) {
    if (hostingApp.isApp === 1) hostingApp.post(type, param);
    else globalRouter.open(type, param);
  },

  /** Whether somebody is logged in; else the login page opens. */
  checkLogin(): boolean {
    const { accountStore } = globalStore;
    if (accountStore.isLogin || hostingApp.isApp !== 1) return accountStore.checkLogin();
    hostingApp.post('login');
    return false;
  },

  /** Has the app open one of its pages. An address from there may also have come to where no app listens. */
  post(type: RouteName, param?: object) {
    const { ReactNativeWebView: app } = globalThis as AppWindow;
    if (app) app.postMessage(JSON.stringify({ type, param }));
    else globalRouter.open(type, param);
  },
};
