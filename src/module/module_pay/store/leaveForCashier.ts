import { NativeAction } from '@common/host/NativeAction';
import { onceNoted } from '@common/navigation/navigationRef';
import type { RouteParams } from '@common/navigation/routes';

/**
 * Pays in a browser, which leaves the app for it. The page that asks the school takes the pay page's place first, so
 * whoever comes back, by whatever way, finds out what became of the payment. `cashier`: a form, or a record with an
 * address.
 */
export function leaveForCashier(waiting: RouteParams['payMiddle'], cashier: string | object) {
  const page = typeof cashier === 'string' ? cashier : (cashier as { mweb_url: string }).mweb_url;
  onceNoted(() => NativeAction.openCashier(page).catch(() => undefined));
  globalRouter.replace('payMiddle', waiting);
}
