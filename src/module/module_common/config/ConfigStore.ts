import { CommonApi } from '@common/api/CommonApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { CourseType } from '@common/enum/CourseType';
import { ShopType } from '@common/enum/ShopEnums';
import { formatDate } from '@common/helper/date';
import { mapRecord } from '@common/helper/mapRecord';
import { warn } from '@common/helper/warn';
import { NativeAction } from '@common/host/NativeAction';
import { NoAnswer } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { observableRef, reaction } from 'mobx';
import { AppDownloadInfoBean } from './AppDownloadInfoBean';
import type { Configs } from './Configs';
import { builtInGroups, configGroups } from './configGroups';
import { OauthConfigBean } from './OauthConfigBean';
import { ShareAvailableBean } from './ShareAvailableBean';
import { showPageIcon } from './showPageIcon';

const today = () => formatDate(Date.now(), 'yyyy/MM/dd');

/** Switches that are not named like the others. */
const SWITCHES: Record<string, string> = {
  grade: 'switch_sch_attr_grade',
  classify: 'switch_sch_attr_classify',
  contract: 'switch_contract_schedule',
  offline: 'switch_offline_attend_mode',
};

/** What the school's server switches on, names and decorates. */
export class ConfigStore {
  @observableRef accessor configs: Configs = {};
  shareConfig = new ShareAvailableBean();
  oauthConfig = new OauthConfigBean();
  appDownloadInfo = new AppDownloadInfoBean();

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.task(), TaskTypeEnum.NORMAL);
  }

  async task() {
    if (TaskStartManager.getInstance().isSilent) throw new NoAnswer('the school keeps silent');
    await this.load();
    // Another school may want a captcha before it sends a code, or lack what the one before had.
    reaction(
      () => globalStore.campusStore.getSchoolId(),
      () => this.load().catch(warn('the settings of the former school stay')),
    );
  }

  /** Whatever arrives is applied, even when another part fails. */
  private async load() {
    const results = await Promise.allSettled([
      CommonApi.getConfigs(configGroups()).then((reply) => this.setConfigs(reply)),
      CommonApi.oauthConfig().then((reply) => this.setOAutoConfig(reply)),
      CommonApi.shareConfig().then((reply) => this.setShareConfig(reply)),
      StorageHelper.get(StorageKeyConstant.APP_DOWNLOAD_INFO).then((saved) =>
        this.setAppDownloadInfo(mapRecord(AppDownloadInfoBean, saved)),
      ),
    ]);
    const failed = results.filter((result) => result.status === 'rejected');
    if (failed.length === 0) return;
    showToast('加载配置失败');
    throw failed[0].reason;
  }

  getSwitch(name: string): boolean {
    const settings = this.projectSetting() as Record<string, unknown> | undefined;
    return Number(settings?.[SWITCHES[name] ?? `switch_${name}_module`]) === 1;
  }

  loginLogo() {
    return this.configs.system_webConfig?.mobile_login_logo;
  }

  projectSetting() {
    return this.configs.project_common_setting;
  }

  commonSetting() {
    return this.configs.common_setting;
  }

  isShowCustomService() {
    return Boolean(this.commonSetting()?.customer_service_link);
  }

  isShowQqLogin() {
    return this.oauthConfig.isQqAvailable() && NativeAction.isQQAppInstalled();
  }

  isShowWeChatLogin() {
    return this.oauthConfig.isWeChatAvailable() && NativeAction.isWeChatAppInstalled();
  }

  /** Whether a picture captcha is asked for before a code is sent. */
  isShowSendSmsVerify() {
    return Number(this.commonSetting()?.is_send_sms) === 1;
  }

  get_mp_poster() {
    return this.oauthConfig.mpPoster();
  }

  isShowAppDownload() {
    return Number(this.configs.app_download?.h5_banner_open) === 1 && this.appDownloadInfo.date !== today();
  }

  closeAppDownload() {
    const info = { date: today() };
    this.setAppDownloadInfo(info);
    StorageHelper.save(StorageKeyConstant.APP_DOWNLOAD_INFO, info);
  }

  /** Whether users may buy from other schools. */
  isCrossSchoolBuy() {
    return Number(this.commonSetting()?.is_cross_school_buy) === 1;
  }

  /** The price unit of what the App Store sells. Like the other one it may be SVG markup. */
  getIosPriceText() {
    return NativeAction.IsAppstore() === '1' ? '金币' : this.getOtherPriceText();
  }

  getOtherPriceText() {
    return this.configs.other_setting?.price_svg || '¥';
  }

  setConfigs(reply: Configs) {
    this.configs = { ...reply, ...builtInGroups() };
    const { system_webConfig, common_setting } = this.configs;
    StorageHelper.save(StorageKeyConstant.CONFIG_SYSTEM_WEB_CONFIG, system_webConfig ?? null);
    if (isWeb() && system_webConfig?.web_ico) showPageIcon(system_webConfig.web_ico);
    for (const [type, name] of Object.entries(common_setting?.course_name ?? {})) {
      for (const names of [CourseType, ShopType]) if (Object.hasOwn(names, type)) names[Number(type)] = name;
    }
  }

  setOAutoConfig(reply: unknown) {
    this.oauthConfig = mapRecord(OauthConfigBean, reply);
  }

  setShareConfig(reply: unknown) {
    this.shareConfig = mapRecord(ShareAvailableBean, reply);
  }

  setAppDownloadInfo(info: AppDownloadInfoBean) {
    this.appDownloadInfo = info;
  }
}
