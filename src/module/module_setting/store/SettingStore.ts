import { ProtocolType } from '@common/enum/CommonEnums';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { observable, observableRef } from 'mobx';
import { SettingApi } from '../api/SettingApi';

/** The user's name and number were verified: the settings tell so. */
export const REAL_NAME_REFRESH = 'REAL_NAME_REFRESH';

/** A row of the settings: what it is called, and what a press on it does. */
interface SettingRow {
  title: string;
  /** Shown at its right. */
  text?(store: SettingStore): string;
  press?(store: SettingStore): void;
  /** What stands at its right in place of a text. */
  sign?: 'realName' | 'eyeProtect';
}

const open = (route: 'currentVersion' | 'parentalSupervision' | 'feedback' | 'aboutUs' | 'cancellation') => () =>
  globalRouter.push(route);
const openAgreement = (source: ProtocolType) => () => globalRouter.push('agreement', { source });

/** Where browsers have no such thing, the row is for phones. */
const phoneRows = (): SettingRow[] => [
  { title: 'clearCache'.itn(), text: ({ cacheSize }) => cacheSize, press: (store) => store.clearCacheSize() },
  { title: 'registerAgreement'.itn(), press: openAgreement(ProtocolType.REGISTER) },
  { title: 'protectAgreement'.itn(), press: openAgreement(ProtocolType.PROTECT) },
  { title: 'currentVersion'.itn(), text: () => `V${NativeAction.getVersionName()}`, press: open('currentVersion') },
  { title: 'realName'.itn(), sign: 'realName', press: (store) => store.openRealName() },
  { title: 'parentalSupervision'.itn(), press: open('parentalSupervision') },
];

const commonRows = (): SettingRow[] => [
  { title: 'passWord'.itn(), press: () => globalRouter.push('passWord', { setPwd: true }) },
  { title: 'feedback'.itn(), press: open('feedback') },
  { title: 'aboutUs'.itn(), press: open('aboutUs') },
  { title: 'cancellation'.itn(), press: open('cancellation') },
];

export class SettingStore {
  @observableRef accessor userInfo = globalStore.accountStore.userInfo;
  /** Ready to be shown; empty when there is nothing to clear. */
  @observable accessor cacheSize = isWeb() ? '' : NativeAction.getCacheSize();
  readonly menuList = isWeb()
    ? commonRows()
    : [...phoneRows(), ...commonRows(), { title: '护眼模式', sign: 'eyeProtect' as const }];

  get isRealName() {
    return Boolean(this.userInfo.auth_name && this.userInfo.auth_num);
  }

  async getUserInfo() {
    this.userInfo = await SettingApi.getUserInfo();
  }

  clearCacheSize() {
    if (!this.cacheSize) return;
    NativeAction.clearCache();
    this.cacheSize = '';
  }

  openRealName() {
    const { auth_name, auth_num } = this.userInfo;
    if (this.isRealName) globalRouter.push('certificationPassed', { auth_name, auth_num });
    else globalRouter.push('realName');
  }
}
