import { BottomNav } from '@common/bean/mainBeans';
import { observable } from 'mobx';

/** The tabs that the school shows on the main page. */
export class MainStore {
  @observable accessor navList = new BottomNav();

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
