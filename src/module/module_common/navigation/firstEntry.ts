import { sessionStore } from '@common/storage/sessionStore';
import { isWeb } from '@common/style/device';

const FIRST_ENTRY = 'first_entry';

/**
 * A browser says how long a tab's history is, not where in it the user stands. So the entry that nothing lies behind is
 * noted while it is the only one.
 */
export function noteFirstEntry() {
  if (isWeb() && window.history.length === 1) sessionStore.set(FIRST_ENTRY, window.history.state?.id);
}

export const isFirstEntry = () => window.history.state?.id === sessionStore.get(FIRST_ENTRY);
