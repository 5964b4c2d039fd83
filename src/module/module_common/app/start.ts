import './AppGlobals';
import './AppModules';
import { startHostServices } from '@common/host/startHostServices';
import { AppRegistry, LogBox, Platform } from 'react-native';
import { Root } from './Root';

const APP_NAME = 'TolveryWxApp';

startHostServices();
AppRegistry.registerComponent(APP_NAME, () => Root);
LogBox.ignoreAllLogs();
// On phones the native host starts the app by its name.
if (Platform.OS === 'web') AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') });
