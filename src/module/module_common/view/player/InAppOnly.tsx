import { hasAppDownload, openAppDownload } from '@common/helper/link/openAppDownload';
import { hostingApp } from '@common/host/hostingApp';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { VideoNotice } from './VideoNotice';

/** In a browser, for lessons to which the school gives it no address. */
export const InAppOnly = observer(() => {
  useEffect(() => void globalStore.configStore.need('app_download'), []);
  // The app plays no film for the pages inside it.
  if (hostingApp.isApp === 1) return <VideoNotice text="这段视频暂时不能在这里播放" />;
  return (
    <VideoNotice
      text="请在学校的App中观看"
      button={hasAppDownload() ? '下载App' : undefined}
      onPress={openAppDownload}
    />
  );
});
