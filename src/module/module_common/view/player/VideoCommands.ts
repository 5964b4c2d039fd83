import type { DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { isAndroid } from '@common/style/device';
import type { RefObject } from 'react';
import { sendCommand } from './RCTVideo';

/** What a page can ask of the video that it shows. Before the video is there, nothing happens. */
export class VideoCommands {
  /** In the floating mode the video plays on in a small window, also when its page closes. */
  isFloatScreen = false;

  constructor(private view: RefObject<any>) {}

  startPlay = () => this.send('startPlay');
  pausePlay = () => this.send('pausePlay');
  continuePlay = () => this.send('continuePlay');
  stopPlay = () => this.send('stopPlay');
  reloadPlay = () => this.send('reloadPlay');
  restartPlay = () => this.send('restartPlay');
  seekTo = (seconds = 0) => this.send('seekTo', String(seconds));

  setupFullHorizonPlayScreen = () => this.show('setupFullHorizonPlayScreen', false);
  setupHalfVerticalPlayScreen = () => this.show('setupHalfVerticalPlayScreen', false);
  setupSimpleFloatPlayScreen = () => this.show('setupSimpleFloatPlayScreen', true);
  setupManualRotation = (isOn: boolean) => this.send('setupManualRotation', isOn);
  androidScreenChange = (isLandscape: boolean) => this.send('onScreenChange', isLandscape);

  removeAndPauseVideoPlayerView = () => this.send('removeAndPauseVideoPlayerView');
  resetVideoPlayerView = () => this.send('resetVideoPlayerView');
  destroyPlay = () => this.send('destroyVideoPlayerView');
  setNativeProps = (props: object) => this.view.current?.setNativeProps?.(props);

  /** `speed`: 1 lets the student drag the slider and change the speed. */
  setupOnlineVideoWithId(
    videoId: number | string,
    token: string,
    userName = '',
    userNumber: number | string = '',
    startAt = 0,
    speed = 1,
    title = '',
  ) {
    this.setup('setupOnlineVideoWithId', [String(videoId), token, userName, String(userNumber), startAt, title], speed);
  }

  setupLocalVideoWithDownloadModel(
    videoId: number | string,
    room: DOWNLOAD_ROOM_TYPE,
    userName = '',
    userNumber: number | string = '',
    speed = 1,
  ) {
    const values = [String(videoId), room, userName, String(userNumber)];
    this.setup('setupLocalVideoWithDownloadModel', values, speed);
  }

  /** Android's player asks the host for all but the first two. */
  private setup(command: string, values: unknown[], speed: number) {
    if (isAndroid()) return this.send(command, ...values.slice(0, 2));
    this.send(command, ...values);
    this.send('sliderDragOrSpeedPlayEnabled', String(speed));
  }

  private show(screen: string, isFloating: boolean) {
    this.isFloatScreen = isFloating;
    this.send(screen);
  }

  private send(command: string, ...values: unknown[]) {
    if (this.view.current) sendCommand(this.view.current, command, values);
  }
}
