import { CommonApi } from '@common/api/CommonApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { mapRecord } from '@common/helper/load/mapRecord';
import { NativeAction } from '@common/host/NativeAction';
import { isLoginCovered } from '@common/login/wayBack';
import { onceNoted } from '@common/navigation/navigationRef';
import { ownPage } from '@common/navigation/ownPage';
import { StorageHelper } from '@common/storage/StorageHelper';
import { SEARCH_HISTORIES, StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isBrowser, isWeb } from '@common/style/device';
import { action, observable } from 'mobx';
import { UserInfoBean } from './UserInfoBean';

/** How the login page opens. */
type LoginOpening = 'push' | 'replace' | 'navigate';

interface LoginRecord {
  isLogin: boolean;
  isGuest: boolean;
  token: string;
  user_id?: number;
}

/** Plain, because MobX watches the fields of plain records only. */
const userRecord = (info: unknown): UserInfoBean => ({ ...mapRecord(UserInfoBean, info) });

async function savedLogin(): Promise<LoginRecord | undefined> {
  const login = await StorageHelper.get<LoginRecord>(StorageKeyConstant.LOGIN);
  // A token that no header can carry would keep every request from being sent.
  return typeof login?.token === 'string' && /^[!-~]+$/.test(login.token) ? login : undefined;
}

/** Who uses the app, and the gate before everything that needs a user. */
export class AccountStore {
  @observable accessor isLogin = false;
  @observable accessor isGuest = false;
  @observable accessor userInfo = userRecord({});
  /** The picture and the heading that greet the buyer of a course. */
  @observable accessor courseCode_img = '';
  @observable accessor courseTitle = '';
  token?: string;
  @observable accessor user_id = 0;
  /** How often somebody has logged in: a school may give the same user the same token again. */
  @observable accessor logins = 0;

  constructor() {
    const start = TaskStartManager.getInstance();
    start.addTask(() => this.tokenTask(), TaskTypeEnum.TOKEN);
    start.addTask(() => this.userInfoTask(), TaskTypeEnum.NORMAL);
    if (isBrowser) {
      window.addEventListener('storage', ({ key }) => key === StorageKeyConstant.LOGIN && this.followOtherTab());
    }
  }

  async tokenTask() {
    this.token = (await savedLogin())?.token;
  }

  async userInfoTask() {
    this.follow(await savedLogin());
  }

  setUserInfo(info: UserInfoBean) {
    this.userInfo = info;
  }

  setCourseCode_img(address: string) {
    this.courseCode_img = address;
  }

  setCourseTitle(title: string) {
    this.courseTitle = title;
  }

  @action setLoginStatus(isLogin: boolean) {
    this.isLogin = isLogin;
    if (isLogin) this.logins += 1;
  }

  getToken() {
    return this.token;
  }

  /** Who is here, or was until his login expired: he may come back, also after a reload. */
  get lastUser(): number {
    return this.user_id || StorageHelper.read(StorageKeyConstant.LAST_USER) || 0;
  }

  @action loginSuccess(token: string, user_id: number, isGuest: boolean) {
    if (![0, user_id].includes(this.lastUser)) this.forgetLastUser();
    if (user_id !== this.user_id) this.userInfo = userRecord({});
    this.token = token;
    this.user_id = user_id;
    this.isGuest = isGuest;
    this.save({ isLogin: true, isGuest, user_id, token });
    // The end of the last login may have deleted the saved school. The phone app around a page speaks before it is read.
    const { campusStore } = globalStore;
    if (campusStore.getSchoolId()) campusStore.setCurrentSchool(campusStore.currentSchool);
    this.setLoginStatus(true);
    this.loadUseInfo();
  }

  /** The user himself logs out. */
  leave() {
    this.loginOut(false);
    this.forgetLastUser();
  }

  /** `clearSchool`: the next start chooses the school again. */
  @action loginOut(clearSchool = true) {
    if (this.user_id) StorageHelper.save(StorageKeyConstant.LAST_USER, this.user_id);
    this.token = '';
    this.user_id = 0;
    this.isGuest = false;
    this.userInfo = userRecord({});
    this.save({ isLogin: false, isGuest: false, token: '' });
    StorageHelper.deleteOptional([StorageKeyConstant.LOGIN_INFO, StorageKeyConstant.CHAT_VISITOR]);
    NativeAction.nativeLogout();
    this.setLoginStatus(false);
    if (clearSchool) globalStore.campusStore.clearLocalSchool();
  }

  /**
   * A page that the login page replaces, or that asks for it with `isReturn`, opens again after the login. So does one
   * that the phone has opened above the login page: it leads back there.
   */
  goLogin(opening: LoginOpening = 'push', isReturn = false) {
    const { loginStore } = globalStore;
    const route = globalRouter.getCurrentRoute();
    if (route && isLoginCovered()) {
      const returnParams = JSON.stringify(route.params ?? {});
      return globalRouter.navigate('login', { returnName: route.name, returnParams });
    }
    // The page sets its flag when it is drawn; a second refusal may arrive before.
    if (loginStore.isLoginShow || route?.name === 'login') return;
    // The login page shows no way back: the main page stays below it, or comes there.
    const isReplaced = opening === 'replace' && !globalRouter.isCurrentRouteTop();
    const target =
      route && (isReplaced || isReturn)
        ? { returnName: route.name, returnParams: route.params && JSON.stringify(route.params) }
        : undefined;
    if (isReplaced && globalRouter.canGoBack()) return globalRouter.replace('login', target);
    const open = () => globalRouter.push('login', target);
    if (!isReplaced) return open();
    // Of pages that open together a browser notes only one: the way back would lead to the page that wants the login.
    if (isWeb()) onceNoted(open);
    globalRouter.replace('home');
    if (!isWeb()) open();
  }

  checkLogin(opening: LoginOpening = 'push'): boolean {
    if (!this.isLogin) this.goLogin(opening);
    return this.isLogin;
  }

  async loadUseInfo() {
    const { token } = this;
    if (!token) return;
    try {
      const info = await CommonApi.getUserInfo();
      // Somebody else may have logged in meanwhile, or nobody.
      if (token === this.token) this.setUserInfo(userRecord(info));
    } catch {
      // What is known of the user stays.
    }
  }

  /** One login is enough for all tabs of a browser, and so is one logout. */
  private async followOtherTab() {
    const { isLogin } = this;
    this.follow(await savedLogin());
    // What is being written waits below the login page, as if the login had expired here.
    if (isLogin && !this.isLogin && ownPage()) this.goLogin();
  }

  @action private follow(login?: LoginRecord) {
    const user = login?.user_id ?? 0;
    if (user !== this.user_id) this.userInfo = userRecord({});
    this.token = login?.token;
    this.user_id = user;
    this.isGuest = login?.isGuest === true;
    this.setLoginStatus(login?.isLogin === true);
    this.loadUseInfo();
  }

  private forgetLastUser() {
    StorageHelper.deleteOptional([StorageKeyConstant.LAST_USER, ...SEARCH_HISTORIES]);
  }

  private save(login: LoginRecord) {
    StorageHelper.save(StorageKeyConstant.LOGIN, login);
  }
}
