import { vipTexts } from './res/texts';

export function VipModuleIndex() {
  addTranslations(vipTexts);
}
