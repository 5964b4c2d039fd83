import { mainImages } from './res/images';

export function MainModuleIndex() {
  addTranslations({
    en: { login: 'login', count: '{{count}}test' },
    zh: { test: '测试', count: '{{count}}test' },
  });
  registerImages(mainImages);
}
