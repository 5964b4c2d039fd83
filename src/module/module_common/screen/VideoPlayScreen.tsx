/*
 * Plays one film with its own controls in place of the player's. The address from the route goes
 * to the store, which owns the player and the timers; the screen draws what the store observes and
 * hands taps and slider moves back to it. A poster, whose address is the film's plus a suffix,
 * lies under the film and gives the box its proportions. The film starts in an effect, so only
 * after the view has been mounted.
 */
import { POSTER_IMAGE_SUFFIX } from '@common/enum/CommonConstants';
import { usePageStore } from '@common/helper/page/usePageStore';
import { formatMediaTime } from '@common/helper/value/duration';
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { getWindowWidth } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { QvnSlider } from '@common/view/form/QvnSlider';
import { VideoNotice } from '@common/view/player/VideoNotice';
import { VideoView } from 'expo-video';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { VideoPlayStore } from './VideoPlayStore';

/**
 * `label` is read aloud and not drawn; `style` puts the sign in its place on the page.
 */
interface SignProps {
  label: string;
  image: ImageSourcePropType;
  style: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * `hitSlop` widens the touch area by 10 on each side, as the images are small targets for a
 * finger.
 */
const Sign = ({ label, image, style, onPress }: SignProps) => (
  <Touchable accessibilityLabel={label} hitSlop={10} style={style} onPress={onPress}>
    <Picture source={image} />
  </Touchable>
);

/** One film by its address, over the whole screen. */
export const VideoPlayScreen = observer((screen: ScreenProps<'videoPlay'>) => {
  const url = globalRouter.getParamsByKey(screen, 'url');
  const poster = url && url + POSTER_IMAGE_SUFFIX;
  const store = usePageStore(() => new VideoPlayStore(url));
  // Height divided by width, 1 until the poster's size is known. A poster of 1920 by 1080 gives
  // 0.5625, so in a window 400 wide the box becomes 225 high. `maxHeight` caps tall films at the
  // page, and `contain` then fits the picture inside the box.
  const [shape, setShape] = useState(1);
  useEffect(() => store.start(), [store]);
  // Runs again only when the poster's address changes. A reported width of 0 divides by 1, which
  // keeps the shape from becoming infinite.
  useEffect(() => {
    if (!poster) return;
    Image.getSize(
      poster,
      (width, height) => setShape(height / (width || 1)),
      // It stays square.
      () => undefined,
    );
  }, [poster]);

  const width = getWindowWidth();
  const top = useStatusBarHeight();
  // These are read on every render, but `currentTime` and `slideValue` only while the controls are
  // shown. Hidden controls therefore cost no redraw at each progress tick.
  const { paused, isMuted, visible, isFailed } = store;
  // Later children lie above earlier ones, so the order counts: the close sign comes after the
  // failure notice and stays within reach when the film fails, while sound, play and slider are
  // left out then. A tap on the film goes to `followMedia`, which tells one tap from two. While
  // the slider is dragged, only the shown time changes; the film seeks once, on release.
  return wrapWithSafe(
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Touchable accessibilityLabel="视频" activeOpacity={1} style={styles.media} onPress={() => store.followMedia()}>
        <View style={{ width, height: width * shape, maxHeight: '100%' }}>
          {poster !== '' && <Picture source={{ uri: poster }} style={styles.poster} />}
          <VideoView
            player={store.player}
            nativeControls={false}
            contentFit="contain"
            playsInline
            style={styles.film}
          />
        </View>
      </Touchable>
      {isFailed && (
        <View style={StyleSheet.absoluteFill}>
          <VideoNotice text="视频暂时无法播放" button={url && itnFormat('reload')} onPress={() => store.reload()} />
        </View>
      )}
      <Sign
        label="关闭"
        image={globalImages.module_common_ic_player_close}
        style={[styles.close, { top }]}
        onPress={() => globalRouter.goBack()}
      />
      {!isFailed && (
        <Sign
          label={isMuted ? '打开声音' : '静音'}
          image={
            isMuted
              ? globalImages.module_common_ic_player_volume_close
              : globalImages.module_common_ic_player_volume_open
          }
          style={[styles.volume, { top }]}
          onPress={() => store.toggleSound()}
        />
      )}
      {visible && !isFailed && (
        <>
          <Sign
            label={paused ? '播放' : '暂停'}
            image={paused ? globalImages.module_common_ic_player_play : globalImages.module_common_ic_player_pause}
            style={styles.play}
            onPress={() => store.togglePlay()}
          />
          <View style={styles.bar}>
            <Text style={styles.time}>{formatMediaTime(store.currentTime)}</Text>
            <QvnSlider
              accessibilityLabel="进度"
              value={store.slideValue}
              max={store.duration}
              thumb={globalImages.module_common_slider_normal_icon}
              minimumTrackTintColor="white"
              maximumTrackTintColor="rgba(255,255,255,0.3)"
              onChange={(seconds) => store.drag(seconds)}
              onAfterChange={(seconds) => store.release(seconds)}
            />
            <Text style={styles.time}>{formatMediaTime(store.duration)}</Text>
          </View>
        </>
      )}
    </View>,
    false,
  );
});

/**
 * The close and sound signs get `top` from the status bar's height, to which `marginTop` adds 15:
 * a bar of 44 puts them at 59. The shifts of -22 centre a play sign of 44 by 44.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  media: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  poster: { position: 'absolute', width: '100%', height: '100%' },
  // In browsers a film without a position lies below the poster.
  film: { position: 'relative', width: '100%', height: '100%' },
  close: { position: 'absolute', left: 16, marginTop: 15 },
  volume: { position: 'absolute', right: 16, marginTop: 15 },
  play: { position: 'absolute', top: '50%', left: '50%', transform: [{ translateX: -22 }, { translateY: -22 }] },
  bar: { position: 'absolute', left: 16, right: 16, bottom: 20, flexDirection: 'row', alignItems: 'center' },
  time: { fontSize: 12, color: 'white' },
});
