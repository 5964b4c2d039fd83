import { laterOnPage } from '@common/helper/page/laterOnPage';
import type { Refusal } from '../../store/playGate';
import { StudyShelvesAlertView } from './StudyShelvesAlertView';

/** Says why a lesson does not play, and leads on from there. */
export function showRefusal({ text, next }: Refusal = {}) {
  if (text) showToast(text);
  if (next === 'home') laterOnPage(1000, () => globalRouter.replace('home'));
  if (next === 'offShelf') showStudyCustomAlertView(<StudyShelvesAlertView message={'courseShelves'.itn()} />);
}
