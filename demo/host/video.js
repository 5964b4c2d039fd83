// The video player of the phone in the preview: it takes the app's commands, and reports as that platform's player does.
globalThis.phoneVideo = ({ platform, send, turn }) => {
  const isAndroid = platform === 'android';
  // The numbers differ between the platforms: 4 means paused on Android but playing on iOS. On
  // Android stalled and ready share the 2, so the app cannot tell them apart there.
  const STATUS = isAndroid
    ? { loading: 1, ready: 2, stalled: 2, playing: 3, paused: 4, stopped: 5, ended: 6, failed: -1 }
    : { loading: 1, stalled: 2, ready: 3, playing: 4, paused: 5, failed: 6, ended: 7, stopped: 8 };

  /** Its methods are the commands of the view that it is drawn into. */
  class Player {
    /**
     * The view is a ref: its current value is read anew at each report, so callbacks that change
     * between renders are still reached.
     */
    constructor(element, view) {
      const video = document.createElement('video');
      const box = document.createElement('div');
      Object.assign(this, { element, view, video, box });
      box.className = 'phone-video';
      box.append(video);
      element.append(box);
      Object.assign(video, {
        controls: view.current.needDefaultUi !== false,
        playsInline: true,
        onloadstart: () => this.#tellStatus('loading'),
        onloadedmetadata: () => {
          // A lesson watched to its end begins anew.
          if (video.currentTime >= Math.floor(video.duration)) video.currentTime = 0;
          this.#tellStatus('ready');
        },
        onplaying: () => this.#tellStatus('playing'),
        onwaiting: () => this.#tellStatus('stalled'),
        // At the end of a film browsers fire pause before ended, with video.ended already true;
        // the check keeps a false 'paused' from being told.
        onpause: () => video.ended || this.#tellStatus('paused'),
        onended: () => this.#tellStatus('ended'),
        onerror: () => this.#tellStatus('failed'),
        ontimeupdate: () => {
          // Whole seconds, rounded down: 12.7 of 300.4 is told as 12 of 300.
          const report = { currentTime: Math.floor(video.currentTime), duration: Math.floor(video.duration) };
          this.#tell('onVideoProgressCallback', 'key_player_progress_change', report, 'floatVideoPlayProgress');
        },
      });
      if (video.controls) this.#addButtons();
    }

    #addButtons() {
      const add = (textContent, onclick) =>
        this.box.appendChild(Object.assign(document.createElement('button'), { textContent, onclick }));
      // The window's present shape decides: wider than high turns to portrait, otherwise to
      // landscape.
      add('旋转', () => turn(innerWidth > innerHeight ? 'PORTRAIT' : 'LANDSCAPE'));
      const lock = add('锁定', () => {
        // The button's label is the only record of the lock, so a change of its words must be made
        // in both lines.
        const locked = lock.textContent === '锁定';
        lock.textContent = locked ? '解锁' : '锁定';
        this.#tell('onLockScreenCallBack', 'key_player_lock_screen', { locked });
      });
      add('关闭', () => {
        this.destroyVideoPlayerView();
        this.#tell('onCloseWindowCallback', 'key_player_close_window', {});
      }).className = 'phone-video-close';
    }

    /** The view hears it; on Android the whole app too, on iOS the main page while the player floats. */
    #tell(callback, androidEvent, report, floatEvent) {
      this.view.current[callback]?.({ nativeEvent: report });
      // On iOS the box counts as floating while it hangs directly in the body, where
      // setupSimpleFloatPlayScreen puts it. Reports without a floatEvent, such as the lock, then
      // reach the view alone.
      if (isAndroid) send(androidEvent, report);
      else if (floatEvent && this.box.parentNode === document.body) send(floatEvent, report);
    }
    #tellStatus(name) {
      const report = { playStatus: STATUS[name] };
      this.#tell('onVideoStatusCallback', 'key_player_status_change', report, 'floatVideoPlayStatus');
    }
    #open(film) {
      this.video.src = film;
      this.startPlay();
    }

    setupOnlineVideoWithId(id) {
      this.#open(`/demo/lesson.mp4?video=${id}`);
    }
    setupLocalVideoWithDownloadModel(id, room) {
      this.#open(`/demo/lesson.mp4?download=${id}&room=${room}`);
    }
    startPlay() {
      // A browser lets no film begin before the page was touched.
      this.video.play().catch(() => undefined);
    }
    continuePlay() {
      this.startPlay();
    }
    restartPlay() {
      this.seekTo(0);
      this.startPlay();
    }
    reloadPlay() {
      // Setting src again, even to the same address, makes the browser load the film anew.
      this.#open(this.video.src);
    }
    pausePlay() {
      this.video.pause();
    }
    stopPlay() {
      this.video.pause();
      this.#tellStatus('stopped');
    }
    seekTo(seconds) {
      this.video.currentTime = seconds;
    }
    setupHalfVerticalPlayScreen() {
      this.element.append(this.box);
    }
    setupFullHorizonPlayScreen() {
      this.element.append(this.box);
    }
    setupSimpleFloatPlayScreen() {
      // Appending moves the one box instead of copying it, so the same video element and its
      // handlers go on serving.
      document.body.append(this.box);
    }
    onScreenChange(isLandscape) {
      turn(isLandscape ? 'LANDSCAPE' : 'PORTRAIT');
    }
    destroyVideoPlayerView() {
      this.video.pause();
      this.box.remove();
    }
  }

  const players = new WeakMap();
  // The app passes the drawn element first, then the command's values. A command for an element
  // without a player does nothing.
  const command = (name) => [name, (element, ...values) => players.get(element)?.[name](...values)];
  // Class methods are not enumerable, so Object.keys would find none. Private methods are not
  // listed, so each public method added to Player becomes a command by itself.
  const commands = Object.getOwnPropertyNames(Player.prototype).filter((name) => name !== 'constructor');
  return {
    ...Object.fromEntries(commands.map(command)),
    draw: (element, view) => void players.set(element, new Player(element, view)),
  };
};
