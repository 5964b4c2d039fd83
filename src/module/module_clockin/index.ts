import { clockinImages } from './res/images';

export function ClockinModuleIndex() {
  registerImages(clockinImages);
}
