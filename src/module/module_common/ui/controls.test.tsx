/*
 * Renders a badge, a picture and tabs in a window of fixed size and checks what reaches the
 * screen. The tabs are driven by presses and by made-up scroll events, because nothing really
 * scrolls here. Their tests therefore play the pager's part and send the offsets that a journey or
 * a swipe would pass through.
 */
import { globalImages } from '@common/res/globalImages';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { Badge } from './Badge';
import { ImageExt } from './ImageExt';
import { Tabs } from './Tabs';

/**
 * Tabs takes its first width from the window and ignores scroll events whose layout width differs
 * by more than a point, so the window and the events share this number.
 */
const WIDTH = 375;
beforeEach(() => {
  const window = { width: WIDTH, height: 812, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
});

// A `shown` of null expects nothing to be drawn at all, while an empty one expects a badge without
// text, as for the dot of width 5.
test.each([
  { text: undefined, shown: null },
  { text: 0, shown: null },
  { text: '', dot: true, shown: null },
  { text: '0', shown: '0', width: 20 },
  { text: 42, shown: '42', width: 20 },
  { text: 100, shown: '99+', width: 30 },
  { text: 3, dot: true, shown: '', width: 5 },
  { text: 3, size: 0, shown: '3', width: 20 },
])('a badge %j', async ({ shown, width, ...props }) => {
  const { root } = await render(<Badge {...props} />);
  if (shown === null) return expect(screen.toJSON()).toBeNull();
  expect(StyleSheet.flatten(root?.props.style).width).toBe(width);
  // The pattern needs at least one character, so a dot has to give an empty list.
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(shown ? [shown] : []);
});

test('a picture that fails gives way to the default head until another one comes', async () => {
  const picture = (uri: string) => <ImageExt accessibilityLabel="头像" source={{ uri }} size={52} />;
  const shown = () => screen.getByLabelText('头像').props.source;
  const { rerender } = await render(picture('https://school/a.png'));
  expect(shown()).toEqual({ uri: 'https://school/a.png' });
  await fireEvent(screen.getByLabelText('头像'), 'error', {});
  expect(shown()).toEqual(globalImages.module_common_ic_head_default);
  // The failure belongs to the address that caused it: a new one has to be tried again.
  await rerender(picture('https://school/b.png'));
  expect(shown()).toEqual({ uri: 'https://school/b.png' });
});

describe('tabs', () => {
  // The `id` is a caller's own field, which `onChange` has to hand back with the title.
  const tabs = ['全部', '待付款', '已完成'].map((title, id) => ({ title, id }));
  const onChange = jest.fn();
  beforeEach(() => {
    return render(
      <Tabs tabs={tabs} onChange={onChange}>
        {tabs.map(({ title }) => (
          <Text key={title}>{`${title}的订单`}</Text>
        ))}
      </Tabs>,
    );
  });
  // Pages that are made but not in front may be hidden from normal queries, hence the option.
  const isMade = (title: string) => screen.queryByText(`${title}的订单`, { includeHiddenElements: true }) !== null;
  const pager = () => screen.container.queryAll(({ type }) => type === 'RCTScrollView').at(-1);
  const scrollTo = (page: number) =>
    fireEvent.scroll(pager() as NonNullable<ReturnType<typeof pager>>, {
      nativeEvent: { contentOffset: { x: page * WIDTH, y: 0 }, layoutMeasurement: { width: WIDTH, height: 700 } },
    });

  test('a press shows its page, and the pages passed on the way are neither made nor reported', async () => {
    await fireEvent.press(screen.getByRole('tab', { name: '已完成' }));
    // The press has set the goal to 2, so passing 1 is ignored, and arriving at 2 only clears the
    // goal. The single report comes from the press itself.
    await scrollTo(1);
    await scrollTo(2);
    expect(onChange.mock.calls).toEqual([[tabs[2], 2]]);
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('已完成');
    expect(tabs.map(({ title }) => isMade(title))).toEqual([true, false, true]);
  });

  test('a swipe makes the next page as it comes into view and reports it once', async () => {
    // At 0.2 the pages 0 and 1 are both in view, so page 1 is made, but rounding still gives 0. At
    // 0.8 it gives 1, which is reported, and the stop at 1 changes nothing more.
    await scrollTo(0.2);
    expect(isMade('待付款')).toBe(true);
    expect(onChange).not.toHaveBeenCalled();
    await scrollTo(0.8);
    await scrollTo(1);
    expect(onChange.mock.calls).toEqual([[tabs[1], 1]]);
  });
});

test('tabs that are still on their way leave room for the page that they share', async () => {
  const show = (tabs: { title: string }[]) => (
    <Tabs tabs={tabs} page={1}>
      <Text>全部课程</Text>
    </Tabs>
  );
  const { rerender } = await render(show([]));
  expect(screen.getByText('全部课程')).toBeOnTheScreen();
  expect(screen.queryByRole('tablist')).toBeNull();
  // Without tabs the wanted page 1 was limited to 0. The arrival of the first tabs applies it
  // again, although `page` itself has not changed.
  await rerender(show([{ title: '语文' }, { title: '数学' }]));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('数学');
});
