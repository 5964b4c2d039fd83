/*
 * Shows a list of pictures over the whole screen, starting at a given one. The list and the start
 * come from the route's parameters, and closing goes back one page. Without pictures, a titled
 * page with an empty state appears instead.
 */
import { itnFormat } from '@common/i18n/translations';
import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { HeaderView } from '@common/view/header/HeaderView';
import { PictureViewer } from '@common/view/picture/PictureViewer';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { StatusBar } from 'react-native';

const close = () => globalRouter.goBack();

export function BigImageScreen(screen: ScreenProps<'bigImage'>) {
  // Both defaults matter when the page opens without parameters: `images` becomes [], so the empty
  // state is drawn and `images.map` never meets undefined.
  const { images = [], index = 0 } = globalRouter.getParams(screen);
  const hasImages = images.length > 0;
  return wrapWithSafe(
    hasImages ? (
      <>
        <StatusBar barStyle="light-content" />
        <PictureViewer pictures={images.map(({ url }) => url)} index={index} onClose={close} />
      </>
    ) : (
      <>
        <HeaderView title={itnFormat('watchImage')} />
        <EmptyStateView />
      </>
    ),
    !hasImages,
  );
}
