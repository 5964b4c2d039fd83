import { isWeb } from '@common/style/device';

/** What a build must be told. Every setting has a default that works with the demo school. */
export const settings = {
  WX_SHARE_APP_ID: process.env.EXPO_PUBLIC_WX_SHARE_APP_ID ?? 'wx0000000000000000',
  QQ_APP_ID: process.env.EXPO_PUBLIC_QQ_APP_ID ?? '100000000',
};

/** What links to the app's pages begin with, the web build's own address first. */
export const linkPrefixes = () => [isWeb() ? window.location.origin : 'http://localhost:8080', 'Studovia://'];
