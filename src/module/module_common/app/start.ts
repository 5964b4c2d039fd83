import './AppGlobals';
import './AppModules';
import { startHostServices } from '@common/host/startHostServices';
import { isBrowser } from '@common/style/device';
import { AppRegistry, LogBox } from 'react-native';
import { Root } from './Root';

const APP_NAME = 'TolveryWxApp';

startHostServices();
AppRegistry.registerComponent(APP_NAME, () => Root);
LogBox.ignoreAllLogs();
// On phones the native host starts the app by its name.
if (isBrowser) AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') });
