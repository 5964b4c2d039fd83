/*
 * Hands a chapter and a course from the route to the player and lays it out by the window's shape.
 * Wider than high, the film takes all the height; otherwise it is a 16:9 box under the header.
 */
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { StatusBar, useWindowDimensions } from 'react-native';
import { Player } from './Player';

/** A recorded lesson, where a browser's link leads. It fills a screen that lies on its side. */
export function VideoScreen(screen: ScreenProps<'video'>) {
  const { chapter_id, course_id } = globalRouter.getParams(screen);
  const { width, height } = useWindowDimensions();
  // Read from the live window size, so turning the phone switches the layout. A square counts as
  // upright.
  const isWide = width > height;
  return wrapWithSafe(
    <>
      <StatusBar hidden={isWide} />
      {!isWide && <HeaderView isShowHeadForce title={itnFormat('video')} />}
      <Player chapterId={chapter_id} courseId={course_id} styles={isWide ? styles.wide : styles.video} />
    </>,
    !isWide,
  );
}

const styles = StyleSheet.create({ video: { width: '100%', aspectRatio: 16 / 9 }, wide: { flex: 1 } });
