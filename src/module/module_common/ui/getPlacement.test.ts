/*
 * Checks the bubble's and arrow's coordinates for one trigger size, moved sideways through a
 * window 375 points wide.
 */
import { Dimensions } from 'react-native';
import { getPlacement, type Placement } from './getPlacement';

beforeEach(() => {
  const window = { width: 375, height: 812, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
});

const bubble = { width: 100, height: 40 };

// At x 350 the trigger's middle is 360, and a centred bubble would start at 310, beyond the last
// fitting 275. It moves to 270, and its arrow to 360 - 270 - 10 = 80.
test.each<[string, Placement, { x: number; margin?: number }, object]>([
  ['in the middle', 'bottom', { x: 200 }, { bubble: { left: 160, top: 327 }, arrow: { left: 40, top: -5 } }],
  ['at the left edge', 'bottom', { x: 10 }, { bubble: { left: 5, top: 327 }, arrow: { left: 5, top: -5 } }],
  ['with a margin', 'bottom', { x: 10, margin: 20 }, { bubble: { left: 20 }, arrow: { left: -10 } }],
  ['at the right edge', 'top', { x: 350 }, { bubble: { left: 270, top: 253 }, arrow: { left: 80, top: 35 } }],
  ['beside', 'right', { x: 100 }, { bubble: { left: 125, top: 290 }, arrow: { left: -5, top: 10 } }],
  ['beside', 'left', { x: 200 }, { bubble: { left: 90, top: 290 }, arrow: { left: 95, top: 10 } }],
])('a bubble %s (%s) stays in the window and points at its trigger', (_, placement, { x, margin }, expected) => {
  const trigger = { x, y: 300, width: 20, height: 20 };
  // Rows may leave out coordinates, as the one with a margin does for `top`.
  expect(getPlacement(placement, trigger, bubble, margin)).toMatchObject(expected);
});
