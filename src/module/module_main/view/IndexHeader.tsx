import { StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { Image } from 'react-native';
import { openEntrance } from '../helper/openEntrance';
import type { HomePageStore } from '../store/HomePageStore';
import { BannerView } from './BannerView';
import { NavEntranceView } from './NavEntranceView';

/** Height for a width of 1. */
export const MAIN_BANNER = 0.424;
const OFFER_BANNER = 0.241;

/** Above the school's blocks: banners and entrances. */
export const IndexHeader = observer(({ store }: { store: HomePageStore }) => {
  const { configStore, indexStore } = globalStore;
  return (
    <>
      <BannerView data={indexStore.bannerData} ratio={MAIN_BANNER} />
      {configStore.getSwitch('take') && (
        <Touchable accessibilityLabel="打卡" style={styles.clockin} onPress={() => globalRouter.push('clockin')}>
          <Image source={globalImages.module_clockin_banner} style={styles.clockinPicture} />
        </Touchable>
      )}
      {store.entrances.length > 0 && <NavEntranceView data={store.entrances} onItemClick={openEntrance} />}
      <BannerView data={indexStore.advertiseBannerData} ratio={OFFER_BANNER} />
    </>
  );
});

const styles = StyleSheet.create({
  clockin: { backgroundColor: 'white' },
  clockinPicture: { width: '100%', height: 90 },
});
