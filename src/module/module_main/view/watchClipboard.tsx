import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { isPoneAvailable } from '@common/helper/value/isPoneAvailable';
import { readClipboard } from '@common/host/clipboard';
import { NativeAction } from '@common/host/NativeAction';
import { isIOS } from '@common/style/device';
import { Portal } from '@common/ui/modal/Portal';
import { readStudyCard } from '../store/readStudyCard';
import { ClipboardCardPopup } from './ClipboardCardPopup';

const hasMobile = () => isPoneAvailable(globalStore.accountStore.userInfo.mobile);

/** Offers to redeem the study card that the user has copied. */
async function offerStudyCard() {
  const card = readStudyCard(await readClipboard().catch(() => ''));
  if (!card) return;
  await Portal.whenClear();
  const redeem = () => globalRouter.push('studyCardExchange', card);
  showModal(<ClipboardCardPopup clickImg={redeem} />, { popup: true });
}

/** Looks for a card now and whenever the phone says so, until the returned function is called. */
export function watchClipboard() {
  const listener = EventListenerHelper.addNativeEventListener('nativeChackClipboard', () => {
    if (hasMobile()) offerStudyCard();
  });
  if (!isIOS()) offerStudyCard();
  else if (hasMobile()) NativeAction.chackClipboard();
  return () => listener.remove();
}
