import './AppGlobals';
import './AppModules';
import { hostingApp } from '@common/host/hostingApp';
import { startHostServices } from '@common/host/startHostServices';
import { forgetAskedAhead } from '@common/network/ask';
import { followAbsences } from '@common/network/followAbsences';
import { patience } from '@common/network/intercept/RequestApiInterceptor';
import { isBrowser, isWeb } from '@common/style/device';
import { dragRows } from '@common/ui/dragRows';
import { followKeys } from '@common/ui/modal/useFocus';
import { startTransition } from 'react';
import { AppRegistry, LogBox } from 'react-native';
import { loadSharedCode } from './loadSharedCode';
import { Root } from './Root';
import { TaskStartManager, TaskTypeEnum } from './TaskStartManager';

const APP_NAME = 'TolveryWxApp';

// While the app is developed, changed views take the place of the old ones. Stores, requests and texts live on in what
// was made with them, so the page loads anew for those.
if (__DEV__) Object.assign(globalThis, { __unstable_forceFullRefreshPatterns: [/\.ts$/] });

startHostServices();
if (isWeb()) hostingApp.listen();
followAbsences();
// A host that Expo has made asks for the second.
for (const name of [APP_NAME, 'main']) AppRegistry.registerComponent(name, () => Root);
LogBox.ignoreAllLogs();
// On phones the native host starts the app by its name.
if (isBrowser) {
  loadSharedCode();
  followKeys();
  dragRows();
  // The home page asks its questions when the one for the tabs is answered.
  TaskStartManager.getInstance().addTask(() => setTimeout(forgetAskedAhead, patience('GET')), TaskTypeEnum.LAST);
  // In steps of its own: a slow phone's browser does other things in between.
  setTimeout(() =>
    startTransition(() => AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') })),
  );
}
