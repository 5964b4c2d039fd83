import { TaskStartManager } from '@common/app/TaskStartManager';
import { mapRecords } from '@common/helper/load/mapRecord';
import { countDownTo } from '@common/helper/value/countDownTo';
import { NativeAction } from '@common/host/NativeAction';
import { linkToHome } from '@common/navigation/linkToHome';
import { observable, reaction } from 'mobx';
import { LaunchApi } from '../api/LaunchApi';
import { LaunchBean } from '../bean/LaunchBean';
import { openAdvert } from './openAdvert';

const SECONDS = 3;

/** Chooses the advert that the app starts with, and leads on to the main page. */
export class LaunchStore {
  /** Undefined until the school has answered, null when it has no advert. */
  @observable accessor launchData: LaunchBean | null | undefined;
  @observable accessor imageLoadDone = false;
  /** How long the advert still shows. */
  @observable accessor secondsLeft = SECONDS;

  async requestLaunchData() {
    // Whoever has waited for a silent school sees the main page's retry at once.
    if (TaskStartManager.getInstance().isSilent) {
      this.launchData = null;
      return;
    }
    try {
      const adverts = mapRecords(LaunchBean, await LaunchApi.getLaunchData());
      const active = adverts.filter(({ status, cover_img }) => status === 1 && cover_img);
      this.launchData = active[Math.floor(Math.random() * active.length)] ?? null;
    } catch {
      this.launchData = null;
      setTimeout(showToast, 1000, '网络加载中...');
    }
  }

  /** Leads on while the page is in front, until the returned function is called. */
  start() {
    let stop: (() => void) | undefined;
    const forget = reaction(
      () => [this.launchData, this.imageLoadDone],
      () => {
        stop?.();
        stop = this.launchData ? this.countDown() : this.goHomeIn(this.launchData === null ? 100 : SECONDS * 1000);
      },
      { fireImmediately: true },
    );
    return () => {
      forget();
      stop?.();
    };
  }

  /** The picture is there, or will never be. */
  onImageLoadEnd() {
    NativeAction.nativeLinkToAppPage();
    this.imageLoadDone = true;
  }

  linkToMorePage() {
    if (this.launchData) openAdvert(this.launchData);
  }

  /** Goes on with the second at which it was stopped. */
  private countDown() {
    let stopWaiting: (() => void) | undefined;
    const stop = countDownTo(Date.now() + (this.secondsLeft || 1) * 1000, (left) => {
      this.secondsLeft = Math.ceil(left);
      if (left === 0) stopWaiting = this.goHomeIn(300);
    });
    return () => {
      stop();
      stopWaiting?.();
    };
  }

  private goHomeIn(milliseconds: number) {
    const timer = setTimeout(linkToHome, milliseconds);
    return () => clearTimeout(timer);
  }
}
