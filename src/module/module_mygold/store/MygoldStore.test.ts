/*
 * Takes one store through its life on prepared replies: first balance, renewal, purchase, refusal
 * and end.
 */
import { recordHostCalls } from '@common/host/recordHostCalls';
import { answerRequests } from '@common/network/answerRequests';
import { waitFor } from '@testing-library/react-native';
import { MygoldStore } from './MygoldStore';

test('the balance follows a purchase and its page, but no refusal, for as long as its page is open', async () => {
  recordHostCalls();
  const answers = { 'api/app/getIOSCenterInfo': { data: { integral: 12_345 } } };
  const sent = answerRequests(answers);
  const store = new MygoldStore();
  // Before the first reply the text is the plain '0', unlike the '0.00' of a balance that was
  // fetched.
  expect(store.integral).toBe('0');
  await waitFor(() => expect(store.integral).toBe('123.45'));
  for (const [change, integral, balance] of [
    [() => store.renew(), 0, '0.00'],
    [() => 'goldStatusChange'.sendEvent(), 17_345, '173.45'],
  ] as const) {
    // Set before `change()`, since the next request is answered from this same object.
    answers['api/app/getIOSCenterInfo'].data.integral = integral;
    change();
    await waitFor(() => expect(store.integral).toBe(balance));
  }
  Object.assign(answers['api/app/getIOSCenterInfo'], { code: 203, msg: '稍后再试' });
  await store.getBalance();
  expect(store.integral).toBe('173.45');
  store.dispose();
  'goldStatusChange'.sendEvent();
  // The constructor, `renew`, the first event and the direct call make four requests; the event
  // after `dispose` adds none.
  expect(sent).toHaveLength(4);
});
