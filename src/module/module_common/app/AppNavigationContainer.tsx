import { closeFormerPages } from '@common/ground/closeFormerPages';
import { onLogin } from '@common/ground/ground';
import { PressWatch } from '@common/ground/PressWatch';
import { screenLayout } from '@common/ground/screenLayout';
import { followReturns } from '@common/ground/useRenewal';
import { warn } from '@common/helper/failure/warn';
import { NativeAction } from '@common/host/NativeAction';
import { waitingLogin } from '@common/login/waitingLogin';
import { announcePage } from '@common/navigation/announcePage';
import { noteFirstEntry } from '@common/navigation/firstEntry';
import { navigationRef, SharedPathKey } from '@common/navigation/navigationRef';
import type { RouteEntry } from '@common/navigation/routes';
import { forFade, forSlide } from '@common/navigation/transitions';
import { followFromMemory } from '@common/storage/followFromMemory';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isWeb } from '@common/style/device';
import { isStill } from '@common/ui/motion';
import { followDays } from '@common/view/calendar/days';
import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { NavigatorRoutes } from './AppRoutes';
import { linking, noteWayBack, sharedPath, withoutSecrets } from './linking';
import { listenToLinks } from './phoneLinks';

const Stack = createStackNavigator();
const entries = Object.entries(NavigatorRoutes) as [string, RouteEntry][];
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#f5f5f9' } };

function optionsOf(entry: RouteEntry, route: { name: string; params?: object }) {
  const { title, gestureEnabled = true, disableSlider, isPublic } = entry;
  return {
    gestureEnabled,
    headerShown: false,
    title: (route.params as { title?: string } | undefined)?.title ?? title,
    cardStyleInterpolator: disableSlider ? forFade : forSlide,
    // Without it a page in a browser grows to its content, and no list in it is virtual.
    cardStyle: { flex: 1 },
    animation: isStill() ? 'none' : 'default',
    isPublic,
    [SharedPathKey]: sharedPath(route),
  } as StackNavigationOptions;
}

/** Tells WeChat's browser what its menu forwards of the page in front. */
function nameForWeChat() {
  if (!NativeAction.isWeiXin()) return;
  const config = () =>
    import('@feature/share/store/ShareWxHelper').then(({ ShareWxHelper }) => ShareWxHelper.config(), warn('no card'));
  // The browser's address is forwarded too, and follows a step back a moment later.
  setTimeout(config, 200);
}

/** Whatever has led to the login's forms: who is logged in needs none. Only a guest of the phone's may want an account. */
function leaveFormer() {
  const { isLogin, isGuest } = globalStore.accountStore;
  const { name = '' } = navigationRef.getCurrentRoute() ?? {};
  if (isLogin && !isGuest) {
    if (['login', 'bindMobile'].includes(name)) globalStore.loginStore.closeLogin();
    // No login waits for this profile any more. The page below leads on.
    if (name === 'collectUserInfo' && !waitingLogin.read()) globalRouter.goBack();
  }
  closeFormerPages();
}

function onReady() {
  // Whoever has left the profile's form for another address has given up.
  if (navigationRef.getCurrentRoute()?.name !== 'collectUserInfo') waitingLogin.end();
  nameForWeChat();
  announcePage();
  leaveFormer();
}

function onStateChange(state: NavigationState | undefined) {
  if (!state) return;
  StorageHelper.save(StorageKeyConstant.NAVIGATION_STATE, withoutSecrets(state));
  noteWayBack(state);
  nameForWeChat();
  announcePage();
  leaveFormer();
}

/** In a step of its own: whoever logs somebody in or out may lead on to another page. */
const followUser = () => onLogin(() => setTimeout(leaveFormer));

export function AppNavigationContainer() {
  // By now the container has given the page its place in the browser's history.
  useEffect(noteFirstEntry, []);
  useEffect(listenToLinks, []);
  useEffect(followUser, []);
  useEffect(followDays, []);
  useEffect(followReturns, []);
  useEffect(followFromMemory, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      // On phones every link takes the road of phoneLinks: the container would take a payment's callback for a page.
      linking={isWeb() ? linking : undefined}
      documentTitle={{ formatter: (options) => options?.title || document.title }}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <PressWatch>
        <Stack.Navigator initialRouteName={globalRouter.initRouteName} screenLayout={screenLayout}>
          {entries.map(([name, entry]) => (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={() => entry.screen}
              options={({ route }) => optionsOf(entry, route)}
            />
          ))}
        </Stack.Navigator>
      </PressWatch>
    </NavigationContainer>
  );
}
