/*
 * Draws the row by its registered name and checks its words and its press.
 */
import { drawRow } from '@common/view/registry/drawRow';
import { fireEvent, screen } from '@testing-library/react-native';

test('news say when they came and how often they were read, and open', async () => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  // Seconds, given as text: the expected row shows that the mapping still makes a time of them.
  const created_at = String(Date.parse('2026-03-08T12:00:00+08:00') / 1000);
  // Without a time the date is left out.
  expect(await drawRow('news_item', {})).toBe('0次浏览');
  expect(await drawRow('news_item', { id: 1, title: '报名', created_at, click_rate: 35 })).toBe(
    '报名 2026/03/08 12:00 35次浏览',
  );
  await fireEvent.press(screen.getByRole('button'));
  expect(push).toHaveBeenCalledWith('newsDetail', { id: 1 });
});
