/*
 * Checks that looking up an unregistered key draws the fallback view and warns once, while
 * registering the key makes the same lookup give the view itself.
 */
import { render, screen } from '@testing-library/react-native';

const CourseItem = () => null;

test('a view is found by its key, and a missing one is told', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const Missing = globalComponentManager.get('course_item_view');
  await render(<Missing />);
  expect(screen.getByText('view not register,see console error')).toBeTruthy();
  expect(warn.mock.calls).toEqual([['course_item_view not register View Or Component,Please check your code']]);

  globalComponentManager.register('course_item_view', CourseItem);
  expect(globalComponentManager.get('course_item_view')).toBe(CourseItem);
  // Still one: the lookup after registering found its view without warning.
  expect(warn).toHaveBeenCalledTimes(1);
});
