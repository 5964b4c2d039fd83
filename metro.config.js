const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Code kept from earlier builds holds only for the same settings from the environment, which are written into it, and
// for the same way to pictures.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([settings.sort(), readFileSync(require.resolve('./art/bringPictures'), 'utf8')]);

// A start runs only what the first page uses; the rest of the code runs when it is first needed.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The framework's own way to code that loads later passes for code that acts at once, and so would all that uses it.
config.transformer.asyncRequireModulePath = require.resolve('metro-runtime/src/modules/asyncRequire');

// Parts of libraries that no page of the web build uses, but that would add a tenth to its first load. What a library calls
// as it loads must stay: releases do without, but not what `npm start` builds.
const UNUSED = [
  ['react-native-web', /\/Animated(FlatList|SectionList|Mock)$/],
  // The app draws its own headers, tabs and buttons, and has its own list of pages.
  ['@react-navigation', /\/(Header(Segment|BackButton|Button|SearchBar|Title|Icon)?|BottomTabItem|MissingIcon)\.js$/],
  ['@react-navigation', /\/(Badge|Button|PlatformPressable|createSta(tic|ndard)Navigation(Factories)?)\.js$/],
  ['@react-navigation', /\/HeaderStyleInterpolators\.js$/],
  // Of this one the library above takes the plain views around its pages.
  ['react-native-screens', /\/(ScreenStack(Item|HeaderConfig)|SearchBar|tabs|flags|utils|useTransitionProgress)$/],
  // The app's lists have one column: see RefreshListProps.
  ['@shopify/flash-list', /\/(Grid|Masonry)LayoutManager$/],
  // Asks for the whole toolkit at once.
  ['@react-navigation/stack', /\/InteractionManager$/],
  // These run at the start, where index.ts asks for them: what leads to them would run then too.
  ['/expo-modules-core/', /\/polyfill$/],
  ['/expo/', /\/Expo\.fx$/],
];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  if (UNUSED.some(([library, part]) => part.test(name) && context.originModulePath.includes(library))) {
    return { type: 'empty' };
  }
  if (name === 'color')
    return { type: 'sourceFile', filePath: require.resolve('./src/module/module_common/navigation/shadowColor.ts') };
  // The list's compiled form also asks for the whole toolkit, its sources only for what they need.
  return context.resolveRequest(context, name === '@shopify/flash-list' ? `${name}/src/index.ts` : name, platform);
};

module.exports = config;
