/*
 * Asks the school for the room named by the route's parameters and shows its web address, if the
 * answer has a valid one. Without an address a browser shows the notice about the app, and a phone
 * shows a button that hands the same ids to PlayLauncher, which asks for the room in its own way
 * and opens the host's player.
 */
import { CommonApi } from '@common/api/CommonApi';
import { isWebAddress } from '@common/helper/link/openLink';
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { isWeb } from '@common/style/device';
import { Button } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { InAppOnly } from './InAppOnly';
import { PlayLauncher } from './PlayLauncher';
import { WebRoom } from './WebRoom';

/** The school's web room. Lessons without one take place in the app. */
export function LivePlayScreen(screen: ScreenProps<'livePlay'>) {
  const { course_id = 0, chapter_id = 0, period_id, type, arrange_id, meeting_id } = globalRouter.getParams(screen);
  // Empty means that no web room is known. Once set, an address stays, as the update below prefers
  // the one already open.
  const [address, setAddress] = useState('');
  const enter = () => {
    // The launcher takes these ids as strings and an empty one for none, so 0 must become '' and
    // not '0'.
    const [chapter, period] = [String(chapter_id || ''), String(period_id || '')];
    PlayLauncher.playNormalVideoORLive(chapter, period, type, arrange_id, meeting_id);
  };

  return wrapWithSafe(
    <>
      <HeaderView isShowHeadForce title="直播" />
      <LoadDataContainerView
        loadsOnce
        onFetch={() => CommonApi.getPcRoomCode(course_id, chapter_id, { type, arrange_id, meeting_id })}
        // Loaded again, as after a login, it must throw nobody out of the lesson.
        onLoadSuccess={(room) =>
          setAddress((open) => open || (room?.web_url && isWebAddress(room.web_url) ? room.web_url : ''))
        }
      >
        {address && <WebRoom address={address} />}
        {!address && isWeb() && <InAppOnly />}
        {!address && !isWeb() && (
          <Button type="primary" onPress={enter}>
            {itnFormat('playClass')}
          </Button>
        )}
      </LoadDataContainerView>
    </>,
  );
}
