import * as account from './account';
import * as appControl from './appControl';
import * as appInfo from './appInfo';
import * as browser from './browser';
import * as downloads from './downloads';
import * as nativePages from './nativePages';
import * as payment from './payment';
import * as rooms from './rooms';
import * as sharing from './sharing';

/** Everything that the app asks of the phone around it; each operation stands in the file of its subject. */
export const NativeAction = {
  ...account,
  ...appControl,
  ...appInfo,
  ...browser,
  ...downloads,
  ...nativePages,
  ...payment,
  ...rooms,
  ...sharing,
};
