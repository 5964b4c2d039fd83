/*
 * Clicks on the document at chosen times and checks which clicks `PressWatch` cancels.
 */
import { render } from '@testing-library/react-native';
import { PressWatch } from './PressWatch';

/** `time`: when the finger has tapped. Each tap is dealt with at once. */
function tap(page: string, time: number) {
  Object.assign(globalRouter, { getCurrentRoute: () => ({ key: page }) });
  const click = new MouseEvent('click', { detail: 1, cancelable: true });
  Object.defineProperty(click, 'timeStamp', { value: time });
  // False when a listener has called `preventDefault`.
  return document.dispatchEvent(click);
}

test('the second of two quick taps does nothing on a page that the first has opened, however long that took', async () => {
  await render(<PressWatch>{null}</PressWatch>);
  // The third tap passes although it is quick, since the second was already noted on the login
  // page.
  expect([tap('course', 1000), tap('login', 1200), tap('login', 1300)]).toEqual([true, false, true]);
  expect([tap('course', 5000), tap('login', 5400)]).toEqual([true, true]);
});
