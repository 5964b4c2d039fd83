/*
 * Opens the pickers by a press as a user would, turns their wheels through accessibility actions
 * and compares what the wheels show with what the callbacks get. Time is faked, so the helpers
 * must let it pass before a sheet or a turned wheel has settled.
 */
import { Provider } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { DatePicker } from './DatePicker';
import { Picker } from './Picker';

const classes = [
  { label: '一年级', value: 1, children: [{ label: '一班', value: 11 }] },
  {
    label: '二年级',
    value: 2,
    children: [
      { label: '一班', value: 21 },
      { label: '二班', value: 22 },
    ],
  },
];

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const show = (picker: ReactNode) => render(<Provider>{picker}</Provider>);
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await pass(300);
};
const wheels = () => screen.getAllByRole('adjustable');
/**
 * The text of a wheel may arrive under either prop, depending on how the view was rendered.
 */
const shown = () => wheels().map((wheel) => wheel.props['aria-valuetext'] ?? wheel.props.accessibilityValue?.text);
/**
 * Positive rows lead down the list, to later items; negative ones lead back.
 */
const turn = async (wheel: number, rows: number) => {
  for (let i = 0; i < Math.abs(rows); i++) {
    await fireEvent(wheels()[wheel], 'accessibilityAction', {
      nativeEvent: { actionName: rows > 0 ? 'increment' : 'decrement' },
    });
  }
  // Longer than the 150 ms after which a wheel reports its row, so several steps make one report.
  await pass(200);
};

beforeEach(() => void jest.useFakeTimers());

test('turning a wheel brings the choices of the next one; only OK chooses', async () => {
  const onOk = jest.fn();
  const onPickerChange = jest.fn();
  await show(
    <Picker data={classes} cols={2} value={[2, 22]} onOk={onOk} onPickerChange={onPickerChange}>
      <Text>班级</Text>
    </Picker>,
  );
  await press('班级');
  expect(shown()).toEqual(['二年级', '二班']);
  await turn(0, -1);
  expect(shown()).toEqual(['一年级', '一班']);
  await press('取消');
  await press('班级');
  expect(shown()).toEqual(['二年级', '二班']);
  await turn(1, -1);
  await press('确定');
  // Only 1 is kept from the first turn, so the second wheel falls to its first item, 11. The turn
  // after reopening starts from [2, 22] again and gives [2, 21].
  expect(onPickerChange.mock.calls).toEqual([[[1, 11]], [[2, 21]]]);
  expect(onOk.mock.calls).toEqual([[[2, 21]]]);
});

// Turns are rows for year, month and day. From 31 May, three months back would be 31 February and
// becomes the 28th; 20 November 2030 lies past the latest day and becomes 15 June.
test.each([
  ['the last day of a shorter month', new Date(2027, 4, 31), [0, -3, 0], ['2027年', '2月', '28日']],
  ['not after the latest day', new Date(2029, 10, 20), [1, 0, 0], ['2030年', '6月', '15日']],
  ['not before the earliest day', new Date(2026, 1, 3), [-1, 0, 0], ['2025年', '9月', '10日']],
])('a date: %s', async (_, value, turns, expected) => {
  const onOk = jest.fn();
  await show(
    <DatePicker value={value} minDate={new Date(2025, 8, 10)} maxDate={new Date(2030, 5, 15, 12)} onOk={onOk}>
      <Text>生日</Text>
    </DatePicker>,
  );
  await press('生日');
  for (const [wheel, rows] of turns.entries()) await turn(wheel, rows);
  expect(shown()).toEqual(expected);
  await press('确定');
  const [year, month, day] = expected.map((text) => Number.parseInt(text, 10));
  // Midnight is expected even where the latest day was given as noon, since clamping drops the
  // time.
  expect(onOk.mock.calls).toEqual([[new Date(year, month - 1, day)]]);
});
