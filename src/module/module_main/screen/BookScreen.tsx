import { MainApi } from '@common/api/MainApi';
import { showFailure } from '@common/helper/showFailure';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { LoadingView } from '@common/view/state/LoadingView';
import { useEffect } from 'react';

/** Goes to the page behind a short link, and leaves no step of its own on the way back. */
async function follow(id: string) {
  const link = await MainApi.getLink(id).catch(showFailure);
  if (!isWeb()) globalRouter.goBack();
  else if (!link?.url) globalRouter.replace('home');
  openLink(link?.url);
}

export function BookScreen(screen: ScreenProps<'abc'>) {
  const id = globalRouter.getParamsByKey(screen, 'id');
  useEffect(() => void follow(id), [id]);
  return <LoadingView />;
}
