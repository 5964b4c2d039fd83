import { RouterManager } from '@common/navigation/RouterManager';
import type { RouteName } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';

/** Follows an address of the server: in a browser the page itself goes there, on phones it opens inside the app. */
export function openLink(address?: string) {
  if (!address) return;
  if (!isWeb()) return RouterManager.getInstance().push('web' as RouteName, { uri: address } as any);
  const link = Object.assign(document.createElement('a'), { href: address });
  // A script in place of an address would run with the user's login.
  if (link.protocol !== 'javascript:') window.location.assign(address);
}
