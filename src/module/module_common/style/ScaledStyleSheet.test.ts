/*
 * Checks the scaled sizes against three windows and a tablet, with iOS as the platform whose part
 * is merged in. Each test sets the window first, because sizes are worked out when a style is
 * created.
 */
import { Dimensions, Platform } from 'react-native';
import { adapterSize, StyleSheet } from './ScaledStyleSheet';

/**
 * Leaving out isPad also turns a tablet back into a phone.
 */
function showOn(width: number, height: number, isPad = false) {
  const window = { width, height, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  Object.defineProperty(Platform, 'isPad', { value: isPad, configurable: true });
}

const create = () =>
  StyleSheet.create({
    title: {
      fontSize: 15,
      width: '100%',
      borderWidth: 0.5,
      marginTop: -0.4,
      padding: 0,
      shadowOffset: { width: 10, height: 10 },
      ios: { height: 30 },
      android: { height: 40 },
    },
  }).title;

/**
 * What no phone changes: a percentage, a zero and the sizes inside a nested record.
 */
const common = { width: '100%', padding: 0, shadowOffset: { width: 10, height: 10 } };

test('sizes follow the shorter side of a phone, and none of them vanishes', () => {
  // At 414 points, 15 becomes 16.56 and so 17, while 0.5 becomes 0.55 and so 1.
  const onLargePhone = { ...common, fontSize: 17, borderWidth: 1, marginTop: -1, height: 33 };
  showOn(414, 896);
  expect(create()).toEqual(onLargePhone);
  showOn(896, 414);
  expect(create()).toEqual(onLargePhone);
  showOn(360, 740);
  expect(create()).toEqual({ ...common, fontSize: 14, borderWidth: 1, marginTop: -1, height: 29 });
  expect([adapterSize(2.5), adapterSize(0.5), adapterSize(0)]).toEqual([2, 1, 0]);
});

test('a tablet keeps the sizes of the design, and its own platform part', () => {
  showOn(1024, 768, true);
  expect(create()).toEqual({ ...common, fontSize: 15, borderWidth: 0.5, marginTop: -0.4, height: 30 });
  expect(adapterSize(0.5)).toBe(0.5);
});
