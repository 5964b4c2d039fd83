/*
 * Builds the Chinese texts of the settings anew on each call, since one of them contains the app's
 * name, which is asked for only then.
 */
import { NativeAction } from '@common/host/NativeAction';

export const settingTexts = () => ({
  zh: {
    setting: '设置',
    passWord: '设置密码',
    aboutUs: '关于我们',
    parentalSupervision: '家长监管',
    realName: '实名认证',
    feedback: '意见反馈',
    currentVersion: `关于${NativeAction.getAppName()}`,
    cancellation: '注销账号',
    mobileVerify: '账号验证',
    confirmCancellation: '确认注销',
    personalInformation: '个人信息',
    setInfo: '信息设置',
    clearCache: '清除缓存',
    registerAgreement: '服务协议',
    protectAgreement: '隐私政策',
    regulatoryDetails: '家长监管',
  },
});
