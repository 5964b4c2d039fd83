// Expo's video takes for granted that this has run.
import 'expo-modules-core';
import { isBrowser } from '@common/style/device';
import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import { action, observable } from 'mobx';

const SECOND_TAP = 300;
const AUTO_HIDE = 2000;
const PROGRESS = 250;

/** A film whose controls hide by themselves. One tap shows or hides them, two play or pause. Times are in seconds. */
export class VideoPlayStore {
  @observable accessor currentTime = 0;
  @observable accessor duration = 1;
  /** Where the slider stands. */
  @observable accessor slideValue = 0;
  @observable accessor isMuted = false;
  @observable accessor paused = true;
  @observable accessor visible = true;
  @observable accessor isFailed: boolean;
  readonly player: VideoPlayer;
  private isDragged = false;
  private taps = 0;
  private tapTimer?: ReturnType<typeof setTimeout>;
  private hideTimer?: ReturnType<typeof setTimeout>;
  private progress = setInterval(() => this.onProgress(this.player.currentTime), PROGRESS);

  /** Without an address there is no film: a link can bring none. */
  constructor(private readonly url?: string) {
    this.isFailed = !url;
    this.player = createVideoPlayer(url ?? null);
    this.player.addListener('statusChange', ({ status }) => {
      if (status === 'readyToPlay') this.onLoad();
      if (status === 'error') this.isFailed = true;
    });
    this.player.addListener(
      'playingChange',
      action(({ isPlaying }) => {
        this.paused = !isPlaying;
      }),
    );
    this.player.addListener('playToEnd', () => this.onEnd());
  }

  dispose() {
    clearInterval(this.progress);
    clearTimeout(this.tapTimer);
    clearTimeout(this.hideTimer);
    this.player.release();
  }

  /** The film is on the page: iPhones load nothing of it before it is to play. */
  start() {
    if (!this.url) return;
    // Browsers start no film before the user has touched the page.
    if (isBrowser && navigator.userActivation?.hasBeenActive === false) return;
    this.player.play();
    this.hideSoon();
  }

  /** Also said after each seek. */
  @action private onLoad() {
    if (this.duration === 1) this.duration = this.player.duration;
  }

  @action private onProgress(currentTime: number) {
    if (this.paused || this.isDragged) return;
    this.slideValue = Math.floor(this.currentTime);
    this.currentTime = currentTime;
  }

  @action private onEnd() {
    clearTimeout(this.hideTimer);
    this.player.pause();
    this.visible = true;
    this.slideValue = this.currentTime = this.duration;
    this.player.currentTime = 0;
  }

  togglePlay() {
    if (this.paused) this.player.play();
    else this.player.pause();
    this.hideSoon();
  }

  @action toggleSound() {
    this.isMuted = !this.isMuted;
    // iPhones let no page set the volume.
    this.player.muted = this.isMuted;
  }

  /** The controls stay under the finger. */
  @action drag(seconds: number) {
    clearTimeout(this.hideTimer);
    this.isDragged = true;
    this.currentTime = seconds;
  }

  @action release(seconds: number) {
    this.isDragged = false;
    this.slideValue = this.currentTime = seconds;
    this.player.currentTime = seconds;
    this.hideSoon();
  }

  followMedia() {
    clearTimeout(this.tapTimer);
    const isSecond = ++this.taps === 2;
    if (isSecond) {
      this.taps = 0;
      this.togglePlay();
    }
    this.tapTimer = setTimeout(() => {
      this.taps = 0;
      if (!isSecond) this.toggleControls();
    }, SECOND_TAP);
  }

  @action private toggleControls() {
    if (this.visible) clearTimeout(this.hideTimer);
    else this.hideSoon();
    this.visible = !this.visible;
  }

  private hideSoon() {
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(() => {
      this.visible = false;
    }, AUTO_HIDE);
  }

  @action reload() {
    this.isFailed = false;
    this.player.replace(this.url ?? null);
  }
}
