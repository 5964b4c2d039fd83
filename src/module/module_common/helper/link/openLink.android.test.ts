/*
 * Opens addresses as on Android with both ways out recorded, the host call and the router's push,
 * to see which one openLink takes.
 */
import { recordHostCalls } from '@common/host/recordHostCalls';
import { openLink } from './openLink';

// The ending counts only in the path: plan.pdf behind a question mark or before .html stays with
// the web view.
test.each([
  ['https://school.example/讲义.PDF?sign=1', 'viewer'],
  ['/files/plan.docx', 'viewer'],
  ['https://school.example/view?file=plan.pdf', 'web view'],
  ['https://school.example/plan.pdf.html', 'web view'],
])('Android shows %s in its %s', (address, place) => {
  const calls = recordHostCalls();
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  openLink(address, '讲义');
  const uri = expect.stringContaining(address);
  if (place === 'viewer') expect(calls).toEqual([['AppActionModule.toPage', 'preview/detail', { uri, title: '讲义' }]]);
  else expect(push.mock.calls).toEqual([['web', { uri, title: '讲义' }]]);
});
