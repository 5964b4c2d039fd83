/*
 * Loads the share card and then the poster data of one challenge, builds the link, and shows the
 * share sheet if the check noted at the start still holds after both replies.
 */
import { notePage } from '@common/helper/page/notePage';
import { NativeAction } from '@common/host/NativeAction';
import { HttpUtils } from '@common/network/HttpUtils';
import { ShareApi } from '@common/view/share/ShareApi';
import { ShareView } from '@common/view/share/ShareView';

/** Offers to share a challenge: its link, and its poster where the school has made one. */
export async function shareChallenge(id: number) {
  const isHere = notePage();
  const card = (await ShareApi.clockInShare(id)) ?? {};
  // A failure here costs only the poster: `String(undefined)` holds no `http`. A failure of the
  // card's request rejects the whole call.
  const { poster_img } = (await ShareApi.clockInTakeInfo(id).catch(() => undefined)) ?? {};
  const hasPoster = String(poster_img).includes('http');
  // An address ending in `?share_source=ab&x=1` gives `ab`, one without the parameter gives 0.
  const share_source = /.*share_source=([^&]*)/.exec(card.url ?? '')?.[1] ?? 0;
  const url = HttpUtils.appendParams(`${NativeAction.getBaseH5Url()}clockin_detail`, { id, share_source });
  if (isHere()) {
    showBottomModal(<ShareView shareInfo={{ ...card, id, url }} needGenerating={hasPoster} isClockIn={hasPoster} />);
  }
}
