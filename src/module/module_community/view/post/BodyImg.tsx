/*
 * Shows one picture of a post in one of three ways: across the page on the post's own page, in its
 * own proportions when it is the only one, otherwise as a square tile. A press opens the viewer
 * with all the resources.
 */
import { ImageExt, StyleSheet, Touchable } from '@common/ui';
import { AutoSizeImage } from '@common/view/image/AutoSizeImage';
import { usePictureSize } from '@common/view/image/usePictureSize';
import type { PostResource } from '../../bean/postRecords';

interface BodyImgProps {
  /** All that the post shows. */
  resources: PostResource[];
  index: number;
  /** On the post's own page, as wide as that. */
  isWhole: boolean;
}

const TILE = { width: 102, height: 102 };

/** The only picture of a post shows in its own shape, in design points. */
function singleSize({ width, height }: { width: number; height: number }) {
  // The longer side is limited and the other follows: 400 × 300 is scaled by 0.54 to 216 × 162,
  // and 300 × 600 by 0.48 to 144 × 288. A smaller picture keeps its size, as the scale never
  // exceeds 1.
  const scale = width >= height ? Math.min(216, width) / width : Math.min(288, height) / height;
  return { width: width * scale, height: height * scale };
}

/** One of a post's pictures. */
export function BodyImg({ resources, index, isWhole }: BodyImgProps) {
  const uri = resources[index].resource_url;
  // No resource is left out of the list, so that `index` still points at the pressed one.
  const watch = () =>
    globalRouter.push('bigImage', { images: resources.map(({ resource_url: url }) => ({ url })), index });
  return (
    <Touchable accessibilityLabel={'watchImage'.itn()} onPress={watch}>
      {isWhole ? (
        <AutoSizeImage source={{ uri }} style={styles.whole} />
      ) : resources.length === 1 ? (
        <SinglePicture uri={uri} />
      ) : (
        <Tile uri={uri} {...TILE} />
      )}
    </Touchable>
  );
}

function SinglePicture({ uri }: { uri: string }) {
  const size = usePictureSize(uri);
  // Nothing is drawn until the size is known.
  return size ? <Tile uri={uri} {...singleSize(size)} /> : null;
}

const Tile = ({ uri, width, height }: { uri: string; width: number; height: number }) => (
  <ImageExt
    source={{ uri }}
    errorSource={globalImages.module_common_empty}
    style={[styles.tile, { width: adapterSize(width), height: adapterSize(height) }]}
  />
);

const styles = StyleSheet.create({ whole: { width: '100%' }, tile: { borderRadius: 4 } });
