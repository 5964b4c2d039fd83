import type { Pictures } from '@common/res/globalImages';
import { studyImages } from './res/images';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof studyImages> {}
}

export function StudyModuleIndex() {
  registerImages(studyImages);
}
