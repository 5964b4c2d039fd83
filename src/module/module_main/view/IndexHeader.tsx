/*
 * Stacks the two image banners, the clock-in banner and the grid of entrances, and draws them
 * again when the store data it reads changes. The grid is left out while there are no entrances.
 */
import { observer } from 'mobx-react-lite';
import type { HomePageStore } from '../store/HomePageStore';
import { openEntrance } from '../store/openEntrance';
import { BannerView } from './BannerView';
import { ClockinBanner } from './ClockinBanner';
import { NavEntranceView } from './NavEntranceView';

/** Height for a width of 1. */
export const MAIN_BANNER = 0.424;
const OFFER_BANNER = 0.241;

/** Above the school's blocks: banners and entrances. */
export const IndexHeader = observer(({ store }: { store: HomePageStore }) => {
  const { indexStore } = globalStore;
  return (
    <>
      <BannerView data={indexStore.bannerData} ratio={MAIN_BANNER} />
      <ClockinBanner />
      {store.entrances.length > 0 && (
        <NavEntranceView
          data={store.entrances}
          onItemClick={openEntrance}
          onPlace={(top, bottom) => {
            // Only the first measurement is kept: `??=` writes while the band is null or
            // undefined, so later layouts leave it alone.
            store.entranceBand ??= { top, bottom };
          }}
        />
      )}
      <BannerView data={indexStore.advertiseBannerData} ratio={OFFER_BANNER} />
    </>
  );
});
