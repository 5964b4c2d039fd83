import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { screenLayout } from '@common/ground/screenLayout';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { followFloatingPlayer, UploadRecordConsts } from '@common/view/player/playerEvents';
import type { OtherWay } from '@common/view/state/ErrorView';
import { LoadState } from '@common/view/state/LoadState';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { useDeferredValue, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { isLinkTab } from '../store/isLinkTab';
import { mainStore } from '../store/MainStore';
import { openShopLink } from '../store/openShopLink';
import { PushRouterHelper } from '../store/PushRouterHelper';
import { buildTabs } from '../tabs';
import { MyTabBar } from '../view/MyTabBar';

const Tab = createBottomTabNavigator();

/** Below the main page lies the advert of the start: Android's back button leaves the app instead of showing it again. */
function leaveApp() {
  const pages = globalRouter.getNavigation()?.getRootState()?.routes ?? [];
  if (pages.at(-1)?.name !== 'home' || pages.at(-2)?.name !== 'launch') return false;
  BackHandler.exitApp();
  return true;
}

/** On phones: opens what a push message or a live room leads to, and counts a floating lesson as study time. */
function listenToHost() {
  if (isWeb()) return;
  const listeners = [
    EventListenerHelper.addNativeEventListener(
      UploadRecordConsts.PUSH_MESSAGE_ROUTER,
      PushRouterHelper.handlePushMessageRouter,
    ),
    EventListenerHelper.addNativeEventListener<{ url?: string }>('liveToShop', ({ url }) => openShopLink(url)),
    ...followFloatingPlayer(),
    BackHandler.addEventListener('hardwareBackPress', leaveApp),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

const MainTabs = observer(() => {
  // Deferred from nothing to all: what takes long to draw for the first time is drawn in small steps.
  const tabs = buildTabs(useDeferredValue(mainStore.getNavList(), []));
  if (!tabs.length) return null;
  const tabList = tabs.map(({ item: { name, url, nav_img, nav_img_checked } }) => ({
    text: name,
    route: url,
    icon: nav_img,
    iconChecked: nav_img_checked,
  }));
  return (
    <Tab.Navigator
      initialRouteName={tabs.find(({ name }) => !isLinkTab(name))?.name}
      backBehavior="none"
      screenLayout={screenLayout}
      tabBar={(bar) => <MyTabBar {...bar} showLabel={mainStore.isShowTabLabel()} tabList={tabList} />}
    >
      {tabs.map(({ name, item, screen, isPublic }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          initialParams={{ nav_id: item.id }}
          options={{
            headerShown: false,
            tabBarLabel: item.name,
            title: item.name,
            ...{ isPublic },
          }}
        />
      ))}
    </Tab.Navigator>
  );
});

const downloads: OtherWay = {
  title: '我的下载',
  needsNoLine: true,
  open: () => NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH, {}),
};

/** The app's main page: the school's choice of pages, as tabs. */
export const MainScreen = observer(() => {
  useEffect(listenToHost, []);
  return (
    <LoadDataContainerView
      loadsOnce
      onFetch={() => mainStore.load()}
      onLoadSuccess={(navList) => mainStore.setNavList(navList)}
      onLoadFail={(_, setLoadState) => mainStore.isHasNavList() && setLoadState(LoadState.Finish)}
      otherWay={!isWeb() && globalStore.accountStore.isLogin ? downloads : undefined}
    >
      <MainTabs />
    </LoadDataContainerView>
  );
});
