/*
 * Shows a loading view until the start-up tasks are through, then the navigation; the modals, the
 * loading overlay and the backstage are mounted from the first render. The switch is itself a task
 * of the last phase, so it runs after the phases before it, even when one of their tasks has
 * failed.
 */
import { askLater } from '@common/helper/failure/tries';
import { LoadingOverlay } from '@common/network/LoadingOverlay';
import { globalServer } from '@common/settings';
import { isWeb } from '@common/style/device';
import { Provider } from '@common/ui';
import { ModalView } from '@common/ui/modal/ModalView';
import { ADVERT_KEY, SMS_CODE_VERIFY } from '@common/ui/modal/modalEvents';
import { Backstage } from '@common/ui/web/Backstage';
import { RichTextHelper } from '@common/ui/web/RichTextHelper';
import { LoadingView } from '@common/view/state/LoadingView';
import { startTransition, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { AppNavigationContainer } from './AppNavigationContainer';
import { TaskStartManager, TaskTypeEnum } from './TaskStartManager';

/** Adds the site's own script and the customer service's chat to the web page. Nothing waits for them. */
function initServer(chatUrl: string) {
  const add = (src: string) => {
    // A script element that has failed does not load again, so a repeat appends a new one.
    const onerror = () => askLater(() => add(src));
    document.body.append(Object.assign(document.createElement('script'), { src, onerror }));
  };
  add('/config/show-hint.js');
  add(chatUrl);
}

/** The app: waits until everything that the first page needs is prepared. */
export function Root() {
  const [isLoadEnd, setLoadEnd] = useState(false);
  useEffect(() => {
    // As a transition, the first render of the navigation is not urgent and the loading view stays
    // until it is ready.
    TaskStartManager.getInstance().addTask(() => startTransition(() => setLoadEnd(true)), TaskTypeEnum.LAST);
    TaskStartManager.getInstance().start();
    // This needs `document`, which exists on the web only.
    if (isWeb()) initServer(globalServer.beforUrl);
    RichTextHelper.bindRichTextImgPreview();
    return RichTextHelper.removeBindRichTextImgPreview;
  }, []);
  return (
    <Provider>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      {isLoadEnd ? <AppNavigationContainer /> : <LoadingView />}
      <ModalView />
      <ModalView listenerKey={SMS_CODE_VERIFY} />
      <ModalView listenerKey={ADVERT_KEY} />
      <LoadingOverlay />
      <Backstage />
    </Provider>
  );
}
