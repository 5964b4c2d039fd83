import * as account from './account';
import * as appInfo from './appInfo';

/** Everything that the app asks of the native host. */
export const NativeAction = { ...appInfo, ...account };
