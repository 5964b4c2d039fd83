import { showFullScreenModal } from '@common/ui/modal/dialogs';
import { PictureViewer } from './PictureViewer';

/** Shows a picture above an open sheet, which would cover a page. */
export function watchPicture(path: string) {
  const close = showFullScreenModal(<PictureViewer pictures={[path]} index={0} onClose={() => close()} />, {
    maskClosable: true,
  });
}
