import { MainApi } from '@common/api/MainApi';
import { TaskStartManager } from '@common/app/TaskStartManager';
import { BottomNav } from '@common/bean/mainBeans';
import { answerTo } from '@common/network/askAhead';
import { NoAnswer } from '@common/network/failures';
import { observable } from 'mobx';
import { buildTabs } from '../tabs';

/** The tabs that the school shows on the main page. */
export class MainStore {
  @observable accessor navList = new BottomNav();
  private hasFailed = false;

  /** A second try begins with what the start has missed; after a silent start the first fails at once. */
  async load() {
    const start = TaskStartManager.getInstance();
    if (this.hasFailed) {
      await start.start();
      globalStore.accountStore.loadUseInfo();
    }
    this.hasFailed = true;
    if (start.isSilent) throw new NoAnswer('the school keeps silent');
    const navList = await answerTo(MainApi.getBottomNav);
    // Without a tab nobody would get anywhere, nor have anything to try again with.
    if (!buildTabs(navList?.index).length) throw new NoAnswer('the school has sent no tabs');
    this.hasFailed = false;
    return navList;
  }

  setNavList(navList: BottomNav) {
    this.navList = navList;
  }

  isHasNavList() {
    return this.navList.index.length > 0;
  }

  getNavList() {
    return this.navList.index;
  }

  isShowTabLabel() {
    return !this.navList.style?.[0]?.check;
  }
}

/** Outlives the main page, which some pages open anew. */
export const mainStore = new MainStore();
