import { isWeb } from '@common/style/device';

/**
 * Follows a web address of the server: in a browser the page itself goes there, on phones it opens inside the app.
 * Anything else is refused: a script in place of an address would run with the user's login.
 */
export function openLink(address = '') {
  if (!address) return;
  const { protocol } = isWeb() ? Object.assign(document.createElement('a'), { href: address }) : { protocol: address };
  if (!/^https?:/i.test(protocol)) return;
  if (isWeb()) window.location.assign(address);
  else globalRouter.push('web', { uri: address });
}
