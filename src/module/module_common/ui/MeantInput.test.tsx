/*
 * Checks how typed text is read, first through the functions in `meanings` alone, then through a
 * rendered `MeantInput` whose page corrects the value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MeantInput, meanings } from './MeantInput';

// Each row holds a meaning, several ways of typing and the one result that all of them must give.
// Rows whose text comes back as it was guard against reading too much into it: `86138000000` has
// too few digits after the 86 for that to be dropped.
test.each<[keyof typeof meanings, string[], string]>([
  [
    'mobile',
    [
      '138 0000-0001',
      '+86 138 0000 0001',
      '008613800000001',
      '8613800000001',
      '１３８０００００００１',
      '\u202d138‑0000‑0001\u202c',
    ],
    '13800000001',
  ],
  ['mobile', ['1380000 000'], '1380000000'],
  ['mobile', ['86138000000'], '86138000000'],
  ['mobileOrOther', ['13800000001', '＋86 138 0000 0001'], '13800000001'],
  ['mobileOrOther', [' me@b.cn '], 'me@b.cn'],
  ...['86123456', '010-8612 3456', '13800000001-12', '小 明', 'me-2@b.cn'].map(
    (text): ['mobileOrOther', string[], string] => ['mobileOrOther', [text], text],
  ),
  ['code', ['123 456', ' １２３４５６\n'], '123456'],
  ['card', [' a B-1 '], 'a B-1'],
  ['identity', ['110101 20080307 123x', '１１０１０１２００８０３０７１２３Ｘ'], '11010120080307123X'],
  ['amount', ['1.5', '1。5', '１．５', ' 01.50'], '1.5'],
  ['amount', ['0', '0.', '0.0'], '0'],
  ['amount', ['', ' '], ''],
  ['amount', ['1 5'], '1 5'],
])('as %s %j means "%s"', (meaning, texts, meant) => {
  expect(texts.map(meanings[meaning])).toEqual(texts.map(() => meant));
});

/**
 * Shared by the whole module and not reset, so the exact list of calls below holds only while a
 * single test uses it.
 */
const told = jest.fn();
function Hours() {
  const [hours, setHours] = useState('');
  const take = (text: string) => {
    told(text);
    // Caps the number at 2, so that the page's value can differ from what the field told it.
    setHours(String(Math.min(Number(text), 2)));
  };
  return <MeantInput meaning="amount" accessibilityLabel="课时" value={hours} onChangeText={take} />;
}

test('a field keeps what was typed until its page says something else', async () => {
  await render(<Hours />);
  const shown = [];
  for (const typed of ['1。0', '1。05', '5']) {
    await fireEvent.changeText(screen.getByLabelText('课时'), typed);
    shown.push(screen.getByLabelText('课时').props.value);
  }
  // `1。0` is told as `1` and comes back as `1`, so the typed text stays. `5` comes back as `2`,
  // which no longer matches, so the page's value shows.
  expect(shown).toEqual(['1。0', '1。05', '2']);
  expect(told.mock.calls).toEqual([['1'], ['1.05'], ['5']]);
});
