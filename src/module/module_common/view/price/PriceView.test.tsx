/*
 * Renders prices and lines of a bill and compares the text that a reader would see, in its order.
 * The school's mark lives in the global store, so tests set it before rendering and it is cleared
 * after each one. The last tests look at colours, at coins against money, and at the caller's
 * styles.
 */
import { StyleSheet } from '@common/ui';
import { render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentProps } from 'react';
import { AmountRow } from './AmountRow';
import { PriceView } from './PriceView';

/**
 * Called without an argument it removes the mark. The change runs in an action because the store
 * is observed.
 */
const setMark = (price_svg?: string) =>
  runInAction(() => {
    globalStore.configStore.configs = { other_setting: { price_svg } };
  });

/** Everything that is read on the screen, in its order. */
const textOf = (node: unknown): string => {
  // Joins lists, goes down into the children of elements, and turns null into nothing, so a hidden
  // price reads as an empty text.
  if (Array.isArray(node)) return node.map(textOf).join('');
  return node && typeof node === 'object' ? textOf((node as { children: unknown }).children) : String(node ?? '');
};

afterEach(() => setMark());

const goods = { isEntityPrice: true };
const former = { isMidLinePrice: true };

// Each row holds the props, the expected text and, if given, the school's mark. The mark "$" is a
// single character and loses to the unit, while "HK$" replaces it.
test.each<[Partial<ComponentProps<typeof PriceView>>, string, string?]>([
  [{ price: 1500 }, '¥15'],
  [{ price: 1550 }, '¥15.50'],
  [{ price: 1505 }, '¥15.05'],
  [{ price: 1 }, '¥0.01'],
  [{ price: -150 }, '¥-1.50'],
  [{ price: 199, isUnitEnd: true }, '1.99¥'],
  [{ price: 0 }, '免费'],
  [{ price: 0, isNeedShowFree: false }, '¥0'],
  [{ price: 0, ...former }, ''],
  [{ price: 0, ...former, isAlwaysShowPrice: true }, '免费'],
  [{ price: 0, ...former, isAlwaysShowPrice: true, isNeedShowFree: false }, '¥0'],
  [{ price: 'soon' as never }, '免费'],
  [{ price: '1999' as never }, '¥19.99'],
  [{ price: 100, unit: '积分', ...goods }, '积分1'],
  [{ price: 100, unit: '积分', ...goods }, '积分1', '$'],
  [{ price: 100, ...goods }, 'HK$1', 'HK$'],
])('%j shows %s', async (...[props, text, mark]) => {
  setMark(mark);
  // The rows are partial, so a price of 0 stands in until the row's own overrides it.
  await render(<PriceView price={0} {...props} />);
  await waitFor(() => expect(textOf(screen.toJSON())).toBe(text));
});

// A bill shows 0 as an amount unless the line asks for "free". The minus is a text of its own
// before the mark: 2050 reads as -¥20.50.
test.each<[ComponentProps<typeof AmountRow>, string]>([
  [{ label: '运费', fen: 0 }, '运费¥0'],
  [{ label: '优惠券', fen: 2050, sign: '-' }, '优惠券-¥20.50'],
  [{ label: '联报优惠', fen: 0, isNeedShowFree: true }, '联报优惠免费'],
])('on a bill %j reads %s', async (line, text) => {
  await render(<AmountRow {...line} />);
  expect(textOf(screen.toJSON())).toBe(text);
});

test.each([true, false])("the school's drawing stands in the price's colour (goods: %s)", async (isEntityPrice) => {
  // The second path has its attribute in capitals, to show that the case does not matter.
  setMark('<svg><path fill="#333" d="M0 0"/><path FILL="#abcdef"/></svg>');
  await render(<PriceView price={100} color="blue" isEntityPrice={isEntityPrice} />);
  await waitFor(() => {
    const shapes = JSON.stringify(screen.toJSON()).matchAll(/"RNSVG(Group|Path)".*?"payload":(\d+)/g);
    // The payload is a colour as one number, alpha first: ff0000ff is opaque blue, ffff0000 opaque
    // red.
    const colors = Array.from(shapes, ([, name, color]) => [name, Number(color).toString(16)]);
    // Red is what a shape without a colour of its own takes from its group.
    expect(colors).toEqual([
      ['Group', 'ffff0000'],
      ['Path', 'ff0000ff'],
      ['Path', 'ff0000ff'],
    ]);
  });
  // A drawn mark adds no text, so only the amount is left.
  expect(textOf(screen.toJSON())).toBe('1');
});

test('what the App Store sells costs coins, goods cost money', async () => {
  const isStore = jest.spyOn(globalStore.configStore, 'getIosPriceText').mockReturnValue('金币');
  await render(
    <>
      <PriceView price={100} />
      <PriceView price={100} isEntityPrice />
    </>,
  );
  expect(textOf(screen.toJSON())).toBe('金币1¥1');
  // The store is shared, so the mocked text must not reach the next test.
  isStore.mockRestore();
});

test("the caller's size holds for the whole amount, and its colour for the unit too", async () => {
  await render(<PriceView price={150} style={{ fontSize: 30, color: 'blue' }} />);
  // Merges the list of styles into one object, in which later entries have already won.
  const look = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(look(/^1/)).toMatchObject({ fontSize: 30, color: 'blue' });
  expect(look('.50').fontSize).toBe(30);
  expect(look('¥').color).toBe('blue');
});
