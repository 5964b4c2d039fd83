import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { Player } from './Player';

/** A recorded lesson in a browser. */
export function VideoScreen(screen: ScreenProps<'video'>) {
  const { chapter_id, course_id } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView isShowHeadForce title={itnFormat('video')} />
      <Player chapterId={chapter_id} courseId={course_id} styles={styles.video} />
    </>,
  );
}

const styles = StyleSheet.create({ video: { width: '100%', aspectRatio: 16 / 9 } });
