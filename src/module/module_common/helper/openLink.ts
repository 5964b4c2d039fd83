import { linkPrefixes } from '@common/settings';
import { isWeb } from '@common/style/device';

/** Whether this is a whole address. A script in place of one would run with the user's login. */
export const isWebAddress = (text: string) => /^https?:/i.test(text);

/** Follows an address of the server: in a browser the page itself goes there, on phones web pages open inside the app. */
export function openLink(address = '') {
  if (!address) return;
  if (!isWeb()) {
    // Phones have no address that "/custom/3" could belong to.
    const uri = address.startsWith('/') ? linkPrefixes()[0] + address : address;
    if (isWebAddress(uri)) globalRouter.push('web', { uri });
    return;
  }
  const { protocol } = Object.assign(document.createElement('a'), { href: address });
  // Other programs are opened too: iPhones install a school's own app by an "itms-services:" address.
  if (protocol !== 'javascript:') window.location.assign(address);
}
