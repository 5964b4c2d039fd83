import { NATIVE_PATH } from '@common/host/constants';
import { toNativePage } from '@common/host/nativePages';
import { linkPrefixes } from '@common/settings';
import { isAndroid, isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { Linking } from 'react-native';

/** Whether this is a whole address. A script in place of one would run with the user's login. */
export const isWebAddress = (text: string) => /^https?:/i.test(text);

/**
 * How a browser follows an address; nothing for a script in place of one. Other programs are opened too: iPhones install
 * a school's own app by an "itms-services:" address.
 */
export function protocolOf(address: string) {
  const { protocol } = Object.assign(document.createElement('a'), { href: address });
  return protocol === 'javascript:' ? undefined : protocol;
}

/** What links may ask of other apps: to call, to write, to pay, to chat, and to install one. */
const OTHER_APPS = /^(tel|sms|mailto|weixin|alipays?|mqq(api|wpa)?|itms-apps|market):/i;

/** On phones. Nobody asks first whether there is such an app: iPhones tell only of those that the manifest names. */
export function openOtherApp(address: string) {
  if (OTHER_APPS.test(address)) Linking.openURL(address).catch(() => showToast('手机上没有能打开此链接的应用'));
}

/** Android's web view stays white where an address ends so; the phone's own viewer shows them. */
const DOCUMENT = /^[^?#]+\.(pdf|docx?|pptx?|xlsx?)(?![^?#])/i;

/**
 * Follows an address of the server: in a browser the page itself goes there, on phones web pages open inside the app,
 * under this title.
 */
export function openLink(address = '', title?: string) {
  if (!address) return;
  if (!isWeb()) {
    // Phones have no address that "/custom/3" could belong to.
    const uri = address.startsWith('/') ? linkPrefixes()[0] + address : address;
    if (!isWebAddress(uri)) openOtherApp(uri);
    else if (isAndroid() && DOCUMENT.test(uri)) toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri, title });
    else globalRouter.push('web', { uri, title });
  } else if (protocolOf(address)) window.location.assign(address);
}
