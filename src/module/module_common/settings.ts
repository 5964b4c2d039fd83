import { isWeb } from '@common/style/device';

/**
 * What the app must be told. The defaults work with the demo school. The phone apps take other values from the
 * environment of their build (`EXPO_PUBLIC_` and the name), the web app from `config/settings.js` on the school's server,
 * so that one build serves any school.
 */
const defaults = {
  /** The school's server. Empty: the address that the page came from. On phones the host knows it. */
  SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL ?? '',
  /** Where the web build can be opened; links that begin so lead into the phone app. */
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL ?? 'http://localhost:8080',
  /** The school's registration with WeChat, on Android and for links. */
  WX_SHARE_APP_ID: process.env.EXPO_PUBLIC_WX_SHARE_APP_ID ?? 'wx0000000000000000',
  /** The school's registration with QQ. */
  QQ_APP_ID: process.env.EXPO_PUBLIC_QQ_APP_ID ?? '100000000',
  /** Where WeChat asks its users, in its own browser, whether the school may know them. */
  WX_OPEN_URL: process.env.EXPO_PUBLIC_WX_OPEN_URL ?? '/demo/wechat/',
  /** Where QQ says whose login it was. */
  QQ_OPEN_URL: process.env.EXPO_PUBLIC_QQ_OPEN_URL ?? '/demo/qq/',
  /** The registration with the crash reports, on Android. */
  BUGLY_ANDROID_APP_ID: process.env.EXPO_PUBLIC_BUGLY_ANDROID_APP_ID ?? '',
  /** The customer service's outside chat, before and after a purchase: its script for browsers, its page for phones. */
  CHAT_BEFOR_URL: process.env.EXPO_PUBLIC_CHAT_BEFOR_URL ?? '/demo/chat.js?school#befor',
  CHAT_AFTER_URL: process.env.EXPO_PUBLIC_CHAT_AFTER_URL ?? '/demo/chat.js?school#after',
  CHAT_BEFOR_APP_URL: process.env.EXPO_PUBLIC_CHAT_BEFOR_APP_URL ?? '/demo/chat?mcid=school&mpid=befor',
  CHAT_AFTER_APP_URL: process.env.EXPO_PUBLIC_CHAT_AFTER_APP_URL ?? '/demo/chat?mcid=school&mpid=after',
  /** Where campaigns lead: to exam scores, to the privacy policy, and to the tutor who suits a student. */
  EXAM_SCORE_URL: process.env.EXPO_PUBLIC_EXAM_SCORE_URL ?? '/custom/2',
  PRIVACY_URL: process.env.EXPO_PUBLIC_PRIVACY_URL ?? '/custom/6',
  TUTOR_MATCH_URL: process.env.EXPO_PUBLIC_TUTOR_MATCH_URL ?? '/custom/4',
  /** Signed orders of the payment services' test accounts, for the demo pages. */
  TEST_ALI_PAY_ORDER: process.env.EXPO_PUBLIC_TEST_ALI_PAY_ORDER ?? '',
  TEST_WECHAT_PAY_REQUEST: process.env.EXPO_PUBLIC_TEST_WECHAT_PAY_REQUEST ?? '{}',
  /** A video for the demo player: phones take its id and token, browsers its address. */
  TEST_VIDEO_ID: process.env.EXPO_PUBLIC_TEST_VIDEO_ID ?? '76686471',
  TEST_VIDEO_TOKEN: process.env.EXPO_PUBLIC_TEST_VIDEO_TOKEN ?? '',
  TEST_VIDEO_URL: process.env.EXPO_PUBLIC_TEST_VIDEO_URL ?? '/demo/lesson.mp4',
};

export const settings: typeof defaults = {
  ...defaults,
  ...(globalThis as { schoolSettings?: Partial<typeof defaults> }).schoolSettings,
};

const webUrl = () => (isWeb() ? window.location.origin : settings.WEB_URL);

/** The school's server as far as the settings know it, ending in "/". */
export const serverUrl = () => (settings.SERVER_URL || webUrl()).replace(/\/*$/, '/');

/** What links begin with that a phone opens in the app. */
export const APP_LINK = 'Studovia://';

/** What links to the app's pages begin with, the web build's own address first. */
export const linkPrefixes = () => [webUrl(), APP_LINK];

export const globalServer = {
  beforUrl: settings.CHAT_BEFOR_URL,
  afterUrl: settings.CHAT_AFTER_URL,
  beforAppUrl: settings.CHAT_BEFOR_APP_URL,
  afterAppUrl: settings.CHAT_AFTER_APP_URL,
};
