// First: without them, parts of the app that load later are never fetched, and no video plays in a browser. Expo brings
// expo-modules-core and wants no project to declare it.
require('./node_modules/expo-modules-core/src/polyfill');
require('expo/src/Expo.fx');
require('@common/app/start');
