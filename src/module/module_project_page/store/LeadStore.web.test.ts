/*
 * Keeps a partly filled form under one history entry, then builds new stores on that entry and on
 * a pushed one: only the first brings it back.
 */
import { LeadStore } from './LeadStore';

test('the form is still filled in on the way back from the privacy text, and empty for whoever opens the page anew', () => {
  window.history.replaceState({ id: 'first' }, '');
  const left = Object.assign(new LeadStore(), { name: '林晓雨', isThisYear: 1, isAgreed: true });
  left.keep();
  expect(new LeadStore()).toMatchObject({ name: '林晓雨', marjor: '', isThisYear: 1, isAgreed: true });
  window.history.pushState({ id: 'second' }, '');
  expect(new LeadStore().name).toBe('');
});
