import { CommonApi } from '@common/api/CommonApi';
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { LoadState } from '@common/view/state/LoadState';
import { useRef, useState } from 'react';
import { LessonVideo } from './LessonVideo';

const NoPermission = () => <EmptyStateView emptyText="没有播放权限" />;

/** A recorded lesson in a browser. */
export function VideoScreen(screen: ScreenProps<'video'>) {
  const { chapter_id = 0, course_id = 0 } = globalRouter.getParams(screen);
  const container = useRef<LoadDataContainerRef>(null);
  const [lesson, setLesson] = useState({ address: '', startAt: 0 });

  const load = async () => {
    const stoppedAt = globalStore.accountStore.isLogin ? CommonApi.getStartTime(chapter_id).catch(() => 0) : 0;
    const { video_url = '' } = (await CommonApi.getVideoParams(chapter_id, course_id)) ?? {};
    return { address: video_url, startAt: Number(await stoppedAt) || 0 };
  };

  return wrapWithSafe(
    <>
      <HeaderView isShowHeadForce title={itnFormat('video')} />
      <LoadDataContainerView
        ref={container}
        onFetch={load}
        onLoadSuccess={(loaded, setLoadState) => {
          setLesson(loaded);
          if (!loaded.address) setLoadState(LoadState.Empty);
        }}
        onLoadFail={(failure, setLoadState) => {
          if ((failure as { code?: number })?.code === HttpCodeEnum.ERROR_INTERCEPT) setLoadState(LoadState.Empty);
        }}
        emptyView={NoPermission}
      >
        <LessonVideo
          {...lesson}
          chapterId={chapter_id}
          onFail={() => container.current?.setLoadState(LoadState.Error)}
        />
      </LoadDataContainerView>
    </>,
  );
}
