/*
 * Adds the module's texts when called; importing it adds none.
 */
import { communityTexts } from './res/texts';

export function CommunityModuleIndex() {
  addTranslations(communityTexts);
}
