import { MainApi } from '@common/api/MainApi';
import { BannerBean, NavItem } from '@common/bean/mainBeans';
import { mapRecords } from '@common/helper/load/mapRecord';
import { wait } from '@common/helper/value/wait';
import { answerTo } from '@common/network/askAhead';
import { observable, observableRef } from 'mobx';
import { convertIndexData } from './convertIndexData';

const bannersOf = (reply: unknown) => mapRecords(BannerBean, reply).filter(({ banner_img }) => banner_img);

/** What the school puts on its home page. */
export class HomePageStore {
  @observableRef accessor entrances: NavItem[] = [];
  /** Where they first stood in the window. */
  @observableRef accessor entranceBand: { top: number; bottom: number } | undefined;
  /** What stands on the page is known. */
  @observable accessor isFilled = false;

  /** A part that fails holds up no other. */
  readonly load = async () => {
    // In a step of its own: what the page looks like meanwhile is still being drawn.
    await wait();
    return Promise.allSettled([
      answerTo(MainApi.getAppIndex),
      answerTo(MainApi.getNav),
      answerTo(MainApi.getBanner),
      answerTo(MainApi.getAdvertiseBanner),
    ]);
  };

  /** Gives the rows, and fails without them. Entrances and banners that did not arrive stay as they were. */
  readonly show = ([blocks, entrances, banners, offers]: Awaited<ReturnType<HomePageStore['load']>>) => {
    const { indexStore } = globalStore;
    if (entrances.status === 'fulfilled') this.entrances = mapRecords(NavItem, entrances.value);
    if (banners.status === 'fulfilled') indexStore.setBannerData(bannersOf(banners.value));
    if (offers.status === 'fulfilled') indexStore.setAdvertiseBannerData(bannersOf(offers.value));
    this.isFilled = true;
    if (blocks.status === 'rejected') throw blocks.reason;
    return convertIndexData(blocks.value);
  };
}
