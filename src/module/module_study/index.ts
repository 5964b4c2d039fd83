import { studyImages } from './res/images';

export function StudyModuleIndex() {
  registerImages(studyImages);
}
