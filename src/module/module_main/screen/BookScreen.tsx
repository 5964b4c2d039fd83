import { MainApi } from '@common/api/MainApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { protocolOf } from '@common/helper/link/openLink';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { LoadingView } from '@common/view/state/LoadingView';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Opens the page behind a short link in place of this one: the way back would only lead forward again. */
function follow(address = '') {
  if (!isWeb()) {
    globalRouter.goBack();
    return openLink(address);
  }
  const protocol = address && protocolOf(address);
  // Another program opens above the app.
  if (!protocol?.startsWith('http')) globalRouter.replace('home');
  if (protocol) window.location.replace(address);
}

export function BookScreen(screen: ScreenProps<'abc'>) {
  const id = globalRouter.getParamsByKey(screen, 'id');
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      MainApi.getLink(id)
        .catch(showFailure)
        .then((link) => isHere && follow(link?.url));
      return () => {
        isHere = false;
      };
    }, [id]),
  );
  return <LoadingView />;
}
