import { CommonApi } from '@common/api/CommonApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { CourseType } from '@common/enum/CourseType';
import { ShopType } from '@common/enum/ShopEnums';
import { askLater } from '@common/helper/failure/tries';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatDate } from '@common/helper/value/date';
import { NativeAction } from '@common/host/NativeAction';
import { inTime } from '@common/network/inTime';
import { quietly } from '@common/network/quietly';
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

/** Whoever has waited for the list of schools in vain learns after so long whether the school keeps silent altogether. */
const MOMENT = 3000;

const today = () => formatDate(Date.now(), 'yyyy/MM/dd');

/** Switches that are not named like the others. */
const SWITCHES: Record<string, string> = {
  grade: 'switch_sch_attr_grade',
  classify: 'switch_sch_attr_classify',
  contract: 'switch_contract_schedule',
  offline: 'switch_offline_attend_mode',
};

/** What a school is asked about its settings, each question under the name of what keeps the answer. */
const QUESTIONS = {
  setConfigs: () => CommonApi.getConfigs(configGroups()),
  setOAutoConfig: () => CommonApi.oauthConfig(),
  setShareConfig: () => CommonApi.shareConfig(),
};

type Question = keyof typeof QUESTIONS;

/** What a school has still to answer, and the asking that is under way. */
class OpenQuestions {
  readonly missing = new Set(Object.keys(QUESTIONS) as Question[]);
  asking?: Promise<void>;
}

/** What the school's server switches on, names and decorates. */
export class ConfigStore {
  @observableRef accessor configs: Configs = {};
  shareConfig = new ShareAvailableBean();
  @observableRef accessor oauthConfig = new OauthConfigBean();
  appDownloadInfo = new AppDownloadInfoBean();
  /** Those to the current school. */
  private questions = new OpenQuestions();

  constructor() {
    const start = TaskStartManager.getInstance();
    start.addTask(() => this.task(), TaskTypeEnum.NORMAL);
    start.addTask(() => this.begin(), TaskTypeEnum.NORMAL);
  }

  /** The school's part of the start. A second try asks only for what is missing. */
  async task() {
    try {
      const settings = this.load();
      await (TaskStartManager.getInstance().isSilent ? inTime(settings, MOMENT) : settings);
    } catch (failure) {
      showToast('加载配置失败');
      this.loadLater();
      throw failure;
    }
  }

  private async begin() {
    // Another school may want a captcha before it sends a code, or lack what the one before had.
    reaction(
      () => globalStore.campusStore.getSchoolId(),
      () => {
        this.questions = new OpenQuestions();
        this.load().catch(() => this.loadLater());
      },
    );
    const saved = await StorageHelper.get(StorageKeyConstant.APP_DOWNLOAD_INFO);
    this.setAppDownloadInfo(mapRecord(AppDownloadInfoBean, saved));
  }

  /** For a press that reads these settings: asks again where they have not come. Never fails. */
  async need(group: keyof Configs) {
    if (!this.configs[group]) await this.loadMissing();
  }

  /** Asks again for whatever is missing. Never fails. */
  async loadMissing() {
    await this.load().catch(warn('settings of the school are missing'));
  }

  /** Fails where something is still missing afterwards. */
  private load(): Promise<void> {
    const { questions } = this;
    questions.asking ??= this.ask(questions).finally(() => {
      questions.asking = undefined;
    });
    return questions.asking;
  }

  /** Whatever arrives counts, even when another part fails. */
  private async ask(questions: OpenQuestions) {
    const results = await Promise.allSettled(
      Array.from(questions.missing, async (question) => {
        const answer = await QUESTIONS[question]();
        // The user may have gone to another school meanwhile.
        if (questions === this.questions) this[question](answer as never);
      }),
    );
    const failed = results.find((result) => result.status === 'rejected');
    if (failed) throw failed.reason;
  }

  /** Once, as soon as a page has loaded. */
  private loadLater() {
    askLater(() => quietly(() => this.loadMissing()));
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

  /**
   * For a press: whether a picture captcha is asked for before a code is sent. Every school takes one, so it is also
   * asked for while nobody knows.
   */
  isShowSendSmsVerify() {
    const isUnknown = this.questions.missing.has('setConfigs');
    if (isUnknown) this.loadMissing();
    return isUnknown || Number(this.commonSetting()?.is_send_sms) === 1;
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
    this.questions.missing.delete('setConfigs');
    this.configs = { ...reply, ...builtInGroups() };
    const { system_webConfig, common_setting } = this.configs;
    StorageHelper.save(StorageKeyConstant.CONFIG_SYSTEM_WEB_CONFIG, system_webConfig ?? null);
    if (isWeb() && system_webConfig?.web_ico) showPageIcon(system_webConfig.web_ico);
    for (const [type, name] of Object.entries(common_setting?.course_name ?? {})) {
      for (const names of [CourseType, ShopType]) if (Object.hasOwn(names, type)) names[Number(type)] = name;
    }
  }

  setOAutoConfig(reply: unknown) {
    this.questions.missing.delete('setOAutoConfig');
    this.oauthConfig = mapRecord(OauthConfigBean, reply);
  }

  setShareConfig(reply: unknown) {
    this.questions.missing.delete('setShareConfig');
    this.shareConfig = mapRecord(ShareAvailableBean, reply);
  }

  setAppDownloadInfo(info: AppDownloadInfoBean) {
    this.appDownloadInfo = info;
  }
}
