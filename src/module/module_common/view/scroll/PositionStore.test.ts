/*
 * Drives a PositionStore without drawing a page: fake section views answer `measure` from a shared
 * scroll offset, and `scroll` moves that offset and sends the matching event. The expected numbers
 * rest on a status bar and page header of 76 together and tabs of 43. Timers are faked, because
 * the store takes 100 ms without a scroll event as the end of a journey.
 */
import type { ScrollView, View } from 'react-native';
import { PositionStore } from './PositionStore';
import { ViewScrollHelper } from './ViewScrollHelper';

/** A page of three sections, 800 high, with a status bar of 20. */
function openPage(tops = [450, 900, 1400]) {
  const position = new PositionStore(20);
  const page = { offset: 0 };
  for (const [index, top] of tops.entries()) {
    // The top within the page stays fixed while the top on the screen moves: a section at 900
    // answers 374 once the page has scrolled 526.
    const view: Pick<View, 'measure'> = { measure: (answer) => answer(0, top, 375, 300, 0, top - page.offset) };
    position.sectionProps(index).ref(view as View);
  }
  position.wrapperRootProps().onLayout({ nativeEvent: { layout: { height: 800 } } } as never);
  const scroll = async (y: number) => {
    // The page must move before the event is sent, since the store measures the views while
    // handling it.
    page.offset = y;
    await position.measure({ nativeEvent: { contentOffset: { x: 0, y } } } as never, []);
  };
  return { position, scroll };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the tabs follow the scroll', async () => {
  const { position, scroll } = openPage();
  const seen = [];
  // A section counts once its top on the screen is below 450 - 76 = 374. The second one, at 900,
  // stands at 374 after 526 and at 373 after 527, so the tab changes there. The tabs themselves
  // show only past 76.
  for (const y of [76, 77, 526, 527, 1026, 1027, 500, 76]) {
    await scroll(y);
    seen.push([y, position.tabVisible, position.tabIndex]);
  }
  expect(seen).toEqual([
    [76, false, 0],
    [77, true, 0],
    [526, true, 0],
    [527, true, 1],
    [1026, true, 1],
    [1027, true, 2],
    [500, true, 0],
    [76, false, 0],
  ]);
});

test('the tabs follow the sections as they stand on the page', async () => {
  const { position, scroll } = openPage([900, 450, 1400]);
  const seen = [];
  for (const y of [77, 527, 1027]) {
    await scroll(y);
    seen.push(position.tabIndex);
  }
  expect(seen).toEqual([1, 0, 2]);
});

test('of short sections the one counts that a press on its tab leads to', async () => {
  const { position, scroll } = openPage([450, 600, 700]);
  const scrollTo = jest.fn();
  position.scrollViewProps().ref({ scrollTo } as Partial<ScrollView> as ScrollView);
  // Fills the store's list of places; without it `tabPress` finds no section and does nothing.
  await scroll(200);
  for (const tab of [0, 1, 2]) {
    position.tabPress(tab);
    // Lets the journey end, so that the next scroll really works out the tab instead of keeping
    // the pressed one. For the first tab the page goes to 450 - 111 = 339, which puts the tops at
    // 111, 261 and 361: all count as begun, and the uppermost in sight wins.
    jest.advanceTimersByTime(100);
    await scroll(scrollTo.mock.lastCall?.[0].y);
    expect(position.tabIndex).toBe(tab);
  }
});

test('a missing section is passed over', async () => {
  const { position, scroll } = openPage();
  position.refArr[0] = null;
  // Leaves a gap in the list, unlike the null above; both must keep their place so that the third
  // section still has number 2.
  delete position.refArr[1];
  expect(await ViewScrollHelper.getY(position.refArr)).toEqual([null, undefined, { y: 1400, pageY: 1400 }]);
  await scroll(700);
  expect([position.tabVisible, position.tabIndex]).toEqual([true, 2]);
});

test('a pressed tab stays chosen while the page travels to its section, and follows the user afterwards', async () => {
  const { position, scroll } = openPage();
  const scrollTo = jest.fn();
  position.scrollViewProps().ref({ scrollTo } as Partial<ScrollView> as ScrollView);
  await scroll(100);
  position.tabPress(2);
  // Below the status bar, the header and the tabs.
  expect(scrollTo).toHaveBeenCalledWith({ y: 1400 - 43 - 76 + 8, animated: true });
  for (const y of [400, 800, 1289]) {
    // Less than the 100 ms of silence, and each scroll starts the wait again, so the journey goes
    // on.
    jest.advanceTimersByTime(90);
    await scroll(y);
    expect([position.tabIndex, position.scrollEnable]).toEqual([2, false]);
  }
  // The async form is needed because the store measures once more before it lets the user scroll.
  await jest.advanceTimersByTimeAsync(100);
  expect(position.scrollEnable).toBe(true);
  await scroll(600);
  expect(position.tabIndex).toBe(1);
});

test('a section is reached that moves on while the rows above it come into sight', async () => {
  const { position, scroll } = openPage();
  const scrollTo = jest.fn();
  position.scrollViewProps().ref({ scrollTo } as Partial<ScrollView> as ScrollView);
  await scroll(100);
  position.tabPress(2);
  // Each new place sends the page off again after the silence; the repeated 1760 differs by
  // nothing and ends the journey.
  for (const top of [1700, 1760, 1760]) {
    position.sectionProps(2).onLayout({ nativeEvent: { layout: { y: top } } } as never);
    await scroll(scrollTo.mock.lastCall?.[0].y);
    expect(position.scrollEnable).toBe(false);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(scrollTo.mock.calls.map(([{ y }]) => y + 111)).toEqual([1400, 1700, 1760]);
  expect([position.tabIndex, position.scrollEnable]).toEqual([2, true]);
});

test('the header fades in while the cover leaves', async () => {
  const { position } = openPage();
  // A round number in place of the one derived from the cover: 50 / 200 gives 0.25, and a pull to
  // -20 is held at 0.
  position.opacityMaxHeight = 200;
  const setNativeProps = jest.fn();
  const { onScroll } = position.scrollViewProps([{ current: { setNativeProps } as Partial<View> as View }]);
  for (const y of [-20, 50, 199, 200]) await onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as never);
  expect(setNativeProps.mock.calls.map(([{ style }]) => style.opacity)).toEqual([0, 0.25, 0.995, 1]);
  expect(position.opacity).toBe(1);
});

test('in a community the last section tells when it reaches the top', async () => {
  const { position, scroll } = openPage();
  // `openPage` builds a course page, and `useScreen` is readonly to TypeScript, hence the
  // assignment around it.
  Object.assign(position, { useScreen: 'community' });
  await scroll(1399);
  expect(position.showPlate).toBe(false);
  await scroll(1400);
  expect(position.showPlate).toBe(true);
});
