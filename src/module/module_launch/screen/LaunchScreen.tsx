/*
 * Shows an advert with a countdown while the requests of the main page are already on their way.
 * The store loads the advert, counts the seconds and follows a press; the page draws from
 * `launchData` and `secondsLeft` and reports when the picture has ended loading.
 */
import { MainApi } from '@common/api/MainApi';
import { usePageStore } from '@common/helper/page/usePageStore';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { askAhead } from '@common/network/askAhead';
import { Picture, Touchable } from '@common/ui';
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import { LaunchStore } from '../store/LaunchStore';
import { AdvertPicture } from '../view/AdvertPicture';
import { CountDownRing } from '../view/CountDownRing';

/** The main page opens with its content as soon as the advert is over. */
function askForHome() {
  // The methods are passed on without their class, so they must not rely on `this`.
  const { getBottomNav, getAppIndex, getNav, getBanner, getAdvertiseBanner } = MainApi;
  askAhead(getBottomNav, getAppIndex, getNav, getBanner, getAdvertiseBanner);
}

/** The first page on phones: an advert of the school for a moment, then the main page. */
export const LaunchScreen = observer(() => {
  const store = usePageStore(() => new LaunchStore());
  // `void` drops the promise, since an effect may only return a cleanup function.
  useEffect(() => void store.requestLaunchData(), [store]);
  useEffect(askForHome, []);
  // `useCallback` keeps the function the same between renders; otherwise each tick of the
  // countdown would run the effect again. What `start` returns serves as the cleanup when the page
  // loses focus.
  useFocusEffect(useCallback(() => store.start(), [store]));
  const top = useStatusBarHeight() + adapterSize(10);
  const { launchData: advert, secondsLeft } = store;

  // An advert of type 1 has no target, so it cannot be pressed. The ring counts from 3 seconds:
  // with 2 left it shows 67 percent.
  return wrapWithSafe(
    <View style={styles.page}>
      <Touchable
        activeOpacity={1}
        accessibilityLabel={advert?.title || '广告'}
        clickEnable={Boolean(advert) && advert?.type !== 1}
        style={styles.page}
        onPress={() => store.linkToMorePage()}
      >
        {advert && <AdvertPicture uri={advert.cover_img} onLoadEnd={() => store.onImageLoadEnd()} />}
        <View style={styles.band}>
          <Picture source={globalImages.module_launch_nlogo} style={styles.logo} />
        </View>
      </Touchable>
      <View style={[styles.ring, { top, right: adapterSize(10) }]}>
        <CountDownRing seconds={secondsLeft} percent={Math.round((secondsLeft / 3) * 100)} />
      </View>
    </View>,
    false,
  );
});

// The advert keeps its proportions to the screen, so nothing here is scaled.
const styles = {
  page: { flex: 1, backgroundColor: 'white', overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 120,
    alignItems: 'center',
    backgroundColor: 'white',
  },
  logo: { width: 157, height: 50 },
  ring: { position: 'absolute' },
} satisfies Record<string, ViewStyle>;
