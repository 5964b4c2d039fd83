/*
 * Loads posters through `ShareStore`, shows them in a banner and makes a picture of the one in
 * front when a place to share is pressed. The banner tells the store its page, and that page picks
 * both the view to capture and the data for `ShareView`, so the two stay in step. The picture
 * leaves as an event together with the chosen place.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SHARE_SHOT_IMGAE } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { Banner, capturePicture, StyleSheet } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import type { ShareTarget } from '@common/view/share/ShareConfig';
import { ShareView } from '@common/view/share/ShareView';
import { LoadingView } from '@common/view/state/LoadingView';
import { LoadState } from '@common/view/state/LoadState';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ShareStore } from '../store/ShareStore';
import { CloseButton } from '../view/CloseButton';
import { SharePosterView } from '../view/SharePosterView';

/** Makes posters of what is shared; a press on one of the places below shares the one in front as a picture. */
export const ShareScreenContainter = observer((screen: ScreenProps<'share'>) => {
  const store = usePageStore(() => new ShareStore(screen));
  // The views by their poster's index, in a ref because a change of them need not draw the page
  // again.
  const posters = useRef<(View | null)[]>([]);
  // Measured from the outer view and handed to each poster; 0 until the first layout.
  const [height, setHeight] = useState(0);
  // Kept in state so that drawing again does not make another; a new one would know nothing of a
  // capture that is still running.
  const [capture] = useState(() => new Once());

  const share = async (item: ShareTarget) => {
    // Looked up before the wait, so a swipe during the capture does not change which poster is
    // shared.
    const poster = posters.current[store.page];
    // The capture is awaited before `sendEvent` is called: if it fails, no event goes out. Nothing
    // happens either where no poster stands on the page.
    if (poster) EventListenerHelper.sendEvent(SHARE_SHOT_IMGAE, { item, url: await capturePicture(poster) });
  };
  return wrapWithBottomSafe(
    <>
      <View style={styles.posters} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <LoadDataContainerView
          onFetch={store.load}
          onLoadSuccess={(_, setLoadState) => {
            // A load can succeed and still bring no poster, as when a challenge has no
            // `template_img` or the list of templates is empty.
            if (!store.shareImages.length) setLoadState(LoadState.Empty);
          }}
        >
          <Banner
            autoplay={false}
            dotStyle={styles.dot}
            dotActiveStyle={styles.active}
            afterChange={(page) => store.setPage(page)}
          >
            {store.shareImages.map((poster, index) => (
              <SharePosterView
                key={index}
                data={poster}
                codeUrl={store.base64Code}
                isPunchClock={store.isPunchClock}
                height={height}
                ref={(view) => {
                  // React passes `null` when the view goes away, which keeps `share` from
                  // capturing a poster that has left the page.
                  posters.current[index] = view;
                }}
              />
            ))}
          </Banner>
        </LoadDataContainerView>
        {!store.shareImages.length && <CloseButton />}
        {capture.isRunning && <LoadingView style={StyleSheet.absoluteFill} />}
      </View>
      <ShareView
        isPoster
        shareInfo={store.shareImages[store.page]}
        shareStyle={styles.places}
        clickCallBack={(target) => capture.run(() => share(target)).catch(() => showToast('海报生成失败，请重试'))}
      />
    </>,
  );
});

const styles = StyleSheet.create({
  posters: { flex: 1, marginHorizontal: 15 },
  dot: { backgroundColor: '#ccc' },
  active: { backgroundColor: globalColors.mainColor },
  places: { height: 120 },
});
