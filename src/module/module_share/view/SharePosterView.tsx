import { getWindowWidth } from '@common/style/device';
import { ImageExt, StyleSheet } from '@common/ui';
import type { ShareInfoBean } from '@common/view/share/ShareInfoBean';
import { LoadingView } from '@common/view/state/LoadingView';
import { type Ref, useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { CloseButton } from './CloseButton';
import { ClockInStrip, LinkStrip } from './PosterStrip';

interface SharePosterViewProps {
  data: ShareInfoBean;
  codeUrl: string;
  isPunchClock: boolean;
  /** Of the page. */
  height: number;
  /** The poster as it is shared. */
  ref: Ref<View>;
}

/** Above and below the poster: the dots of the pages stand there. */
const MARGIN = 20;

/** A picture with what is shared written over its foot, as large as fits. */
export function SharePosterView({ data, codeUrl, isPunchClock, height, ref }: SharePosterViewProps) {
  const { cover_img } = data;
  /** Of the picture; null when the school has lost it. */
  const [natural, setNatural] = useState<{ width: number; height: number } | null>();
  useEffect(() => {
    const keep = (w: number, h: number) => setNatural({ width: w, height: h });
    Image.getSize(cover_img, keep, () => setNatural(null));
  }, [cover_img]);

  const box = { width: getWindowWidth() - 30, height: height - 2 * MARGIN };
  const picture = natural ?? box;
  const scale = Math.min(1, box.width / picture.width, box.height / picture.height);
  const size = { width: picture.width * scale, height: picture.height * scale };
  const Strip = isPunchClock ? ClockInStrip : LinkStrip;
  return (
    <View style={[styles.page, { height }]}>
      <View style={size}>
        {natural === undefined ? (
          <LoadingView />
        ) : (
          <View ref={ref} collapsable={false} style={[styles.poster, size]}>
            {natural && <ImageExt source={{ uri: cover_img }} style={size} />}
            {(isPunchClock || Boolean(codeUrl)) && <Strip data={data} codeUrl={codeUrl} height={size.height} />}
          </View>
        )}
        <CloseButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  poster: { borderRadius: 15, backgroundColor: globalColors.mainColor, overflow: 'hidden' },
});
