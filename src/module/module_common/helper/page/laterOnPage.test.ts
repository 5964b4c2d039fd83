/*
 * Plays two delayed actions with fake timers and a replaced front route: the first loses its page
 * before the second is over, the other keeps it and runs once.
 */
import { laterOnPage } from './laterOnPage';

test('what was meant for a page is dropped when another one is in front by then', async () => {
  jest.useFakeTimers();
  const front = jest.spyOn(globalRouter, 'getCurrentRoute').mockReturnValue({ key: 'course', name: 'course' });
  const action = jest.fn();
  laterOnPage(1000, action);
  front.mockReturnValue({ key: 'pay', name: 'pay' });
  jest.advanceTimersByTime(1000);
  expect(action).not.toHaveBeenCalled();
  laterOnPage(1000, action);
  jest.advanceTimersByTime(1000);
  expect(action).toHaveBeenCalledTimes(1);
  front.mockRestore();
  jest.useRealTimers();
});
