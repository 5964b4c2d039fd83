import { LoadingOverlay } from '@common/network/LoadingOverlay';
import { Provider } from '@common/ui';
import { ModalView } from '@common/ui/modal/ModalView';
import { SMS_CODE_VERIFY } from '@common/ui/modal/modalEvents';
import { ToastView } from '@common/ui/modal/Toast';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { AppNavigationContainer } from './AppNavigationContainer';
import { TaskStartManager, TaskTypeEnum } from './TaskStartManager';

/** The app: empty until everything that the first page needs is prepared. */
export function Root() {
  const [isLoadEnd, setLoadEnd] = useState(false);
  useEffect(() => {
    TaskStartManager.getInstance().addTask(() => setLoadEnd(true), TaskTypeEnum.LAST);
    TaskStartManager.getInstance().start();
  }, []);
  return (
    <>
      <Provider>
        <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
        {isLoadEnd && <AppNavigationContainer />}
        <ModalView />
        <ModalView listenerKey={SMS_CODE_VERIFY} />
        <LoadingOverlay />
      </Provider>
      <ToastView />
    </>
  );
}
