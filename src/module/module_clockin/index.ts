import type { Pictures } from '@common/res/globalImages';
import { clockinImages } from './res/images';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof clockinImages> {}
}

export function ClockinModuleIndex() {
  registerImages(clockinImages);
}
