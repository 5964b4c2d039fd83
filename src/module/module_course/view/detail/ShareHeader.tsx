/*
 * Gives a course's page a header with two looks, chosen by `opacity`, and does the sharing behind
 * its button. A press runs `share` through a `Once`; it fetches the link, then the poster
 * templates, and opens a sheet with both results. A failed link ends in `showFailure`, while
 * failed templates only mean a sheet without posters. `FloatingBack` can also stand alone, without
 * a share button.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { NativeAction } from '@common/host/NativeAction';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { ShareApi } from '@common/view/share/ShareApi';
import { ShareView } from '@common/view/share/ShareView';
import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useState } from 'react';
import { View } from 'react-native';

interface ShareHeaderProps {
  courseId: number;
  /** Below 1 the cover shows behind it. */
  opacity: number;
  title: string;
  /** What the page fades in while it scrolls. */
  stripRef?: Ref<View>;
  headerRef?: Ref<View>;
}

async function share(courseId: number) {
  // Must be taken before the first `await`: after both requests `isHere()` tells whether the user
  // is still on this page, so that the sheet does not open over another one.
  const isHere = notePage();
  // The default turns an undefined `url` into text, without which the `replace` below would throw.
  const { url = '', ...card } = await ShareApi.courseShare(courseId);
  // Without templates there are no posters, but the link can be shared all the same.
  const templates = await ShareApi.getShareTemplateList().catch(() => []);
  // `id` and `url` stand after the spread, so they win over fields of the same name in the card. A
  // link ending in 'course-detail?id=7' then ends in 'course_detail?id=7'.
  const shareInfo = { ...card, id: courseId, url: url.replace('course-detail', 'course_detail') };
  if (isHere()) showBottomModal(<ShareView shareInfo={shareInfo} needGenerating={listOf(templates).length > 0} />);
}

/** Over the cover two buttons float; further down the page has a header like any other. */
export const ShareHeader = observer(({ courseId, opacity, title, stripRef, headerRef }: ShareHeaderProps) => {
  // One `Once` serves both looks, so the button stays busy if the header changes from one to the
  // other during a request.
  const [sending] = useState(() => new Once());
  const top = useStatusBarHeight();
  // Even 0.99 still counts as transparent: title, back button and share button move into the
  // header only when the fade is complete.
  const isTransparent = opacity < 1;
  const press = () => sending.run(() => share(courseId)).catch(showFailure);
  // Gives `false`, which draws nothing, where the host wants no share button; the way back
  // remains.
  const shareButton = (picture: number) =>
    NativeAction.isShowShareButton() && (
      <Touchable accessibilityLabel="分享" isBusy={sending.isRunning} hitSlop={10} onPress={press}>
        <Picture source={picture} style={styles.icon} />
      </Touchable>
    );
  return (
    <>
      <View ref={stripRef} style={[styles.strip, { height: top }]} />
      <HeaderView
        isTransparent
        _ref={headerRef}
        isHideBack={isTransparent}
        title={isTransparent ? '' : title}
        rightView={
          !isTransparent && <View style={styles.right}>{shareButton(globalImages.module_common_ic_share)}</View>
        }
      />
      {isTransparent && !isWeb() && (
        <FloatingBack>{shareButton(globalImages.module_common_ic_share_init)}</FloatingBack>
      )}
    </>
  );
});

/** The way back on phones, also while there is no page yet to carry a header. */
export const FloatingBack = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.floating, { top: useStatusBarHeight() }]}>
    <Touchable accessibilityLabel="返回" hitSlop={10} onPress={() => globalRouter.goBack()}>
      <Picture source={globalImages.module_common_ic_back_init} style={styles.icon} />
    </Touchable>
    {children}
  </View>
);

/**
 * The strip starts out invisible, and no prop here changes that; it can only be brought out
 * through `stripRef`.
 */
const styles = StyleSheet.create({
  strip: { opacity: 0, backgroundColor: 'white' },
  right: { marginRight: 15 },
  icon: { width: 25, height: 25 },
  floating: {
    position: 'absolute',
    zIndex: 11,
    left: 15,
    right: 15,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
