import { loginImages } from './res/images';
import { loginTexts } from './res/texts';

export function LoginModuleIndex() {
  addTranslations(loginTexts);
  registerImages(loginImages);
}
