import { CommonApi } from '@common/api/CommonApi';
import { isWebAddress } from '@common/helper/openLink';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { NoAnswer } from '@common/network/failures';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { WebRoom } from './WebRoom';

/** The school's web room. */
export function LivePlayScreen(screen: ScreenProps<'livePlay'>) {
  const { course_id = 0, chapter_id = 0, ...room } = globalRouter.getParams(screen);
  const [address, setAddress] = useState('');

  const load = async () => {
    const { type, arrange_id, meeting_id } = room;
    const { web_url = '' } = await CommonApi.getPcRoomCode(course_id, chapter_id, { type, arrange_id, meeting_id });
    if (!isWebAddress(web_url)) throw new NoAnswer('the school named no room');
    return web_url;
  };

  return wrapWithSafe(
    <>
      <HeaderView isShowHeadForce title="直播" />
      <LoadDataContainerView onFetch={load} onLoadSuccess={(url) => setAddress(url)}>
        <WebRoom address={address} />
      </LoadDataContainerView>
    </>,
  );
}
