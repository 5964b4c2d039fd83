import { isWeb } from '@common/style/device';

/** Whether this is a whole address. A script in place of one would run with the user's login. */
export const isWebAddress = (text: string) => /^https?:/i.test(text);

/** Follows a web address of the server: in a browser the page itself goes there, on phones it opens inside the app. */
export function openLink(address = '') {
  if (!address) return;
  const { protocol } = isWeb() ? Object.assign(document.createElement('a'), { href: address }) : { protocol: address };
  if (!isWebAddress(protocol)) return;
  if (isWeb()) window.location.assign(address);
  else globalRouter.push('web', { uri: address });
}
