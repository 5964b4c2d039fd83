import type { ScreenProps } from '@common/navigation/routes';
import { wrapWithSafe } from '@common/navigation/WrapWithSafe';
import { PictureViewer } from '@common/view/picture/PictureViewer';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { StatusBar } from 'react-native';

const close = () => globalRouter.goBack();

export function BigImageScreen(screen: ScreenProps<'bigImage'>) {
  const { images = [], index = 0 } = globalRouter.getParams(screen);
  if (!images.length) return wrapWithSafe(<EmptyStateView />);
  return wrapWithSafe(
    <>
      <StatusBar barStyle="light-content" />
      <PictureViewer pictures={images.map(({ url }) => url)} index={index} onClose={close} />
    </>,
    false,
  );
}
