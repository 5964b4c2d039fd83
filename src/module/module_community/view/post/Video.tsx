/*
 * Shows the still of a video with a play sign over it and opens the player on a press. The still's
 * address is the video's own with a suffix.
 */
import { POSTER_IMAGE_SUFFIX } from '@common/enum/CommonConstants';
import { ImageExt, Picture, StyleSheet, Touchable } from '@common/ui';
import { usePictureSize } from '@common/view/image/usePictureSize';

const WIDTH = 226;

/** A still of a video, which a press plays. */
export function Video({ url }: { url: string }) {
  const poster = url + POSTER_IMAGE_SUFFIX;
  const size = usePictureSize(poster);
  // Keeps the still's proportions at a fixed width: 1280 × 720 gives 226 × 720 / 1280, about 127.
  // Until the size is known 162 holds the place, so the card may change its height once.
  const height = size ? (WIDTH * size.height) / size.width : 162;
  return (
    <Touchable
      accessibilityLabel="播放视频"
      style={[styles.video, { height: adapterSize(height) }]}
      onPress={() => globalRouter.push('videoPlay', { url })}
    >
      <ImageExt source={{ uri: poster }} errorSource={globalImages.module_common_empty} style={styles.poster} />
      <Picture source={globalImages.module_common_ic_video_action} style={styles.play} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  video: {
    width: WIDTH,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: globalColors.backgroundColor,
  },
  poster: { position: 'absolute', width: '100%', height: '100%' },
  play: { width: 44, height: 44 },
});
