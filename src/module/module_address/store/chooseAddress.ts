import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { ChooseAddressEvent } from '@common/event/eventNames';
import { keepForVisit, keptForVisit, presentVisit } from '@common/helper/keep/visitNotes';
import type { RouteParams } from '@common/navigation/routes';
import { sessionStore } from '@common/storage/sessionStore';

const ASKER = 'address_asker';

interface Choice {
  /** 0: there was none to choose. */
  id?: number;
  /** The page that asked has not heard of it: it was not there. */
  isNews?: boolean;
}

/** For the page that asked, should the browser load it anew. */
export const keepAddress = (choice: Choice, visit?: string) => keepForVisit('address', choice, visit);
export const keptAddress = (): Choice => keptForVisit('address') ?? {};

/** Opens the user's own addresses for the page in front, which hears of the chosen one by `ChooseAddressEvent`. */
export function askForAddress(params: RouteParams['addressList']) {
  sessionStore.set(ASKER, presentVisit());
  globalRouter.push('addressList', params);
}

/** The page that wants the address hears of it when it is in front again, or is only made then. */
export function chooseAddress(id: number) {
  keepAddress({ id, isNews: !globalRouter.canGoBack() }, sessionStore.get(ASKER));
  globalRouter.goBack();
  EventListenerHelper.sendEvent(ChooseAddressEvent, id);
}
