import { MainApi } from '@common/api/MainApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import type { BannerBean } from '@common/bean/mainBeans';
import { presentGround } from '@common/ground/ground';
import { warn } from '@common/helper/failure/warn';
import { observable, observableRef, reaction } from 'mobx';
import { UserQuestion } from './UserQuestion';

const noteOld = warn('the unread messages are not counted');

/** What the home page remembers for as long as the app runs. */
export class IndexStore {
  @observable accessor unReadMsgCount = 0;
  @observableRef accessor bannerData: BannerBean[] = [];
  @observableRef accessor advertiseBannerData: BannerBean[] = [];
  /** Banners turn by themselves, but only while somebody sees them. */
  @observable accessor isBannerAuto = true;
  /** The choice of exam goals has opened by itself. */
  isShowTag = false;
  /** Nobody has closed the floating adviser. */
  @observable accessor isShowServer = true;
  readonly unread = new UserQuestion(MainApi.getUnReadMsgList, (categories) =>
    this.setUnReadMsgCount(categories.reduce((sum, { not_read }) => sum + (Number(not_read) || 0), 0)),
  );

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.autorunTask(), TaskTypeEnum.INIT);
  }

  /** Whether the user may look at other schools. */
  get showSchoolSelect(): boolean {
    return globalStore.configStore.isCrossSchoolBuy() || !globalStore.accountStore.isLogin;
  }

  autorunTask() {
    const follow = () => {
      this.setUnReadMsgCount(0);
      this.unread.askEarly().catch(noteOld);
    };
    reaction(() => presentGround().user, follow, { fireImmediately: true });
  }

  loadUnRadMsg() {
    this.unread.ask().catch(noteOld);
  }

  setUnReadMsgCount(count: number) {
    this.unReadMsgCount = count;
  }

  setBannerData(banners: BannerBean[]) {
    this.bannerData = banners;
  }

  setAdvertiseBannerData(banners: BannerBean[]) {
    this.advertiseBannerData = banners;
  }

  setIsBannerAuto(isAuto: boolean) {
    this.isBannerAuto = isAuto;
  }
}
