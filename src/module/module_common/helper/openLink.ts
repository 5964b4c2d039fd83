import { linkPrefixes } from '@common/settings';
import { isWeb } from '@common/style/device';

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

/**
 * Follows an address of the server: in a browser the page itself goes there, on phones web pages open inside the app,
 * under this title.
 */
export function openLink(address = '', title?: string) {
  if (!address) return;
  if (!isWeb()) {
    // Phones have no address that "/custom/3" could belong to.
    const uri = address.startsWith('/') ? linkPrefixes()[0] + address : address;
    if (isWebAddress(uri)) globalRouter.push('web', { uri, title });
  } else if (protocolOf(address)) window.location.assign(address);
}
