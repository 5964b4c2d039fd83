/*
 * Wraps the native player so that a page deals with plain reports and one object of commands.
 * Reports come from the view's callbacks and, on Android, also from events to the whole app; both
 * ways meet in one relay, which drops repeated statuses. Leaving the page pauses the video and
 * unmounting ends it, except while it floats in its own window.
 */
import { QVNLayoutTypeEnum } from '@common/enum/PlayEnums';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { frontPage, isPageCovered } from '@common/navigation/frontPage';
import { isAndroid } from '@common/style/device';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { NavigationContext } from '@react-navigation/native';
import { reaction } from 'mobx';
import { type Ref, useContext, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { AndroidVideoUtil, type PlayProgress, type PlayStatus, readPlayStatus } from './playerEvents';
import { RCTVideo, type RCTVideoProps } from './RCTVideo';
import { StudyProgressUploader } from './StudyProgressUploader';
import { VideoCommands } from './VideoCommands';

/**
 * What a page hears, already taken out of `nativeEvent`, with the status in the app's own numbers.
 */
interface Reports {
  onVideoStatusCallback(report: PlayStatus): void;
  onVideoProgressCallback(report: PlayProgress): void;
  onLockScreenCallBack(report: { locked: boolean }): void;
  onCloseWindowCallback(): void;
}

interface VideoViewProps extends Partial<Reports>, Omit<RCTVideoProps, keyof Reports | 'ref'> {
  ref?: Ref<VideoCommands>;
}

/** Brings the player's reports to the page. Android's player sends each to its view and to the whole app. */
function relay(page: { current: Partial<Reports> }): Reports {
  // Shared by both ways, so it must live as long as the view. Playing, playing, paused, playing
  // reaches the page as playing, paused, playing.
  let last: number;
  return {
    onVideoStatusCallback(report) {
      const status = readPlayStatus(report);
      if (status.playStatus === last) return;
      last = status.playStatus;
      page.current.onVideoStatusCallback?.(status);
    },
    // Only the status is filtered. The other reports pass as they come, so a page may hear the
    // same one twice.
    onVideoProgressCallback: (report) => page.current.onVideoProgressCallback?.(report),
    onLockScreenCallBack: (report) => page.current.onLockScreenCallBack?.(report),
    onCloseWindowCallback: () => page.current.onCloseWindowCallback?.(),
  };
}

/** A video on any platform. The page says through `ref` what to play, and stops the video when it closes. */
export function VideoView({ ref, ...props }: VideoViewProps) {
  const view = useRef(null);
  const latest = useRef(props);
  // Renewed at every render: the relay is made once, yet calls the callbacks of the latest render.
  latest.current = props;
  // Made once per view. A new object at each render would run the cleanup below and stop the
  // video.
  const [commands] = useState(() => new VideoCommands(view));
  const [reports] = useState(() => relay(latest));
  const [landScape, setLandScape] = useState(false);
  /** Absent in a modal. */
  const page = useContext(NavigationContext);
  useImperativeHandle(ref, () => commands, [commands]);
  // Takes the back button only in landscape. The flag falls when the player reports the turn, not
  // when the command is sent.
  useBackPress(landScape, () => commands.androidScreenChange(false));

  useEffect(() => {
    if (!isAndroid()) return;
    // Without a page `isFocused` gives undefined, which is not false, so a video in a modal hears
    // everything.
    const listen = <Report,>(event: string, hear: (report: Report) => void) =>
      // The player of the page above speaks to the whole app as well.
      EventListenerHelper.addEventListener<Report>(event, (report) => page?.isFocused() !== false && hear(report));
    const listeners = [
      listen<{ isLandScape: boolean }>(AndroidVideoUtil.KEY_LANDSCAPE_SCREEN, (turn) => setLandScape(turn.isLandScape)),
      listen(AndroidVideoUtil.KEY_PLAYER_STATUS_CHANGE, reports.onVideoStatusCallback),
      listen(AndroidVideoUtil.KEY_PLAYER_PROGRESS_CHANGE, reports.onVideoProgressCallback),
      listen(AndroidVideoUtil.KEY_PLAYER_LOCK_SCREEN, reports.onLockScreenCallBack),
      listen(AndroidVideoUtil.KEY_PLAYER_CLOSE_WINDOW, reports.onCloseWindowCallback),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [page, reports]);

  useEffect(() => {
    // A floating video is meant to go on while other pages are open.
    const pause = () => commands.isFloatScreen || commands.pausePlay();
    if (page) return page.addListener('blur', pause);
    // A modal goes out of sight with the page that it was opened on.
    const opener = frontPage();
    // A reaction does not run for its first value, so opening the modal pauses nothing. Returning
    // it ends the watching with the effect.
    return reaction(() => isPageCovered(opener), pause);
  }, [page, commands]);

  // Later the view is gone and takes no command.
  useLayoutEffect(
    () => () => {
      // The floating player outlives this view, so the upload of study time must go on as well.
      if (commands.isFloatScreen) return;
      StudyProgressUploader.stopPollingUpload();
      commands.stopPlay();
      commands.destroyPlay();
    },
    [commands],
  );

  // Props before the spread are defaults that a page may replace. The ref and the four callbacks
  // come after it, so a page cannot cut off the relay.
  return (
    <RCTVideo
      isFullscreen={false}
      manualRotation
      layoutType={QVNLayoutTypeEnum.QVNLayoutType_Vertical}
      {...props}
      ref={view}
      onVideoStatusCallback={({ nativeEvent }) => reports.onVideoStatusCallback(nativeEvent)}
      onVideoProgressCallback={({ nativeEvent }) => reports.onVideoProgressCallback(nativeEvent)}
      onLockScreenCallBack={({ nativeEvent }) => reports.onLockScreenCallBack(nativeEvent)}
      onCloseWindowCallback={reports.onCloseWindowCallback}
    />
  );
}
