/*
 * Stands between a link to a lesson and the room where it plays. The route's parameters are the
 * lesson: a browser packs them into the link for the app, while the app hands them to
 * `PlayLauncher`. There the room is entered once without a tap, and again on each press of the
 * button, which serves a student who has come back to this page. The page loads nothing itself and
 * keeps no state.
 */
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { openAppDownload } from '@common/helper/link/openAppDownload';
import { getUrlParams } from '@common/helper/value/format';
import { NativeAction } from '@common/host/NativeAction';
import { itnFormat } from '@common/i18n/translations';
import type { RouteParams, ScreenProps } from '@common/navigation/routes';
import { wrapWithBottomSafe } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { APP_LINK } from '@common/settings';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { showAlert } from '@common/ui/modal/dialogs';
import { HeaderView } from '@common/view/header/HeaderView';
import { useEffect } from 'react';
import { View } from 'react-native';
import { PlayLauncher } from './PlayLauncher';

type Lesson = RouteParams['playMiddle'];

/**
 * The whole lesson goes into the query, so the page that opens in the app has the same ids to
 * choose a room by.
 */
function openApp(lesson: Lesson) {
  // WeChat lets no page open another app.
  if (NativeAction.isWeiXin()) showAlert(itnFormat('chooseRightTopBtnAndOpenInBroswer'));
  else window.location.assign(`${APP_LINK}play_middle?${getUrlParams(lesson)}`);
}

/**
 * A course id wins over the rest: with it, chapter, period and arrangement are ignored. Otherwise
 * `{ chapter_id: 71 }` gives '71', '' and OTHER, and an `arrange_id` beside it changes the type to
 * OTOANDOTC. The `|| ''` matters, since `String(undefined)` would pass on the word 'undefined' as
 * an id.
 */
function enterRoom({ course_id, chapter_id, period_id, arrange_id }: Lesson) {
  if (course_id) return PlayLauncher.playOTOLiveMedia(String(course_id));
  const type = arrange_id ? RoomTypeEnum.OTOANDOTC : RoomTypeEnum.OTHER;
  PlayLauncher.playNormalVideoORLive(String(chapter_id || ''), String(period_id || ''), type, arrange_id);
}

/** In a browser it offers to take the lesson in the app; the app, opened by that link, enters the room at once. */
export function PlayMiddleScreen(screen: ScreenProps<'playMiddle'>) {
  const lesson = globalRouter.getParams(screen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the page opens
  useEffect(() => {
    // Browsers render this page too. Without the check they would go straight to a room and never
    // make the offer.
    if (!isWeb()) enterRoom(lesson);
  }, []);

  return wrapWithBottomSafe(
    <>
      <HeaderView title={itnFormat('playClass')} />
      <View style={styles.page}>
        <View style={styles.badge}>
          <Picture source={globalImages.module_common_play_middle_bg} style={styles.ground} />
          <Picture source={globalImages.module_common_play_middle_logo} style={styles.logo} />
        </View>
        <View style={styles.slogan}>
          <Picture source={globalImages.module_common_play_middle} style={styles.playing} />
          <Text style={styles.sloganText}>{itnFormat('oneYearTwoHundredTeacherPlaying')}</Text>
        </View>
        {isWeb() ? (
          <>
            <Button type="primary" style={styles.button} onPress={() => openApp(lesson)}>
              {itnFormat('openApp')}
            </Button>
            <Text style={styles.hint}>{itnFormat('doNotOpenAppAndImmediateDownloadOnMarket')}</Text>
            <Touchable accessibilityRole="link" style={styles.download} onPress={openAppDownload}>
              <Text style={styles.downloadText}>{itnFormat('immediateDownload')}</Text>
            </Touchable>
          </>
        ) : (
          <Button type="primary" style={styles.button} onPress={() => enterRoom(lesson)}>
            {itnFormat('playClass')}
          </Button>
        )}
      </View>
    </>,
  );
}

/**
 * `ground` is taken out of the layout, so it lies behind `logo` instead of pushing it aside; the
 * badge then centres the logo with (120 - 72) / 2 = 24 around it. The button's radius is half its
 * height, which makes its ends round: change both together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 120, backgroundColor: 'white' },
  badge: { width: 120, height: 120, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute', width: 120, height: 120 },
  logo: { width: 72, height: 72 },
  slogan: { marginTop: 28, flexDirection: 'row', alignItems: 'center' },
  playing: { width: 24, height: 24, marginRight: 8 },
  sloganText: { fontSize: 16, color: globalColors.titleColor },
  button: { marginTop: 48, width: 255, height: 44, borderRadius: 22 },
  hint: { marginTop: 40, fontSize: 13, color: globalColors.supportColor },
  download: { padding: 12 },
  downloadText: { fontSize: 14, color: globalColors.mainColor },
});
