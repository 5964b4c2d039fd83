/*
 * Runs one glide and one banner of two slides twice, first with less motion asked for and then
 * without, by calling the listener that the motion module has registered.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo, Animated, Text } from 'react-native';
import { Banner } from './Banner';
import { glide, isStill } from './motion';

isStill();
/**
 * The listener is the second argument of the first registration, so calling it stands for a change
 * in the settings.
 */
const [[, tell]] = jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown as [
  [string, (isReduced: boolean) => void],
];

test.each([
  ['less motion', 'is there at once, and turns nothing by itself', true, [1], 0],
  ['nothing', 'moves there, and turns the slides', false, [], 1],
])('whoever asks for %s %s', async (_wish, _answer, isReduced, steps, timers) => {
  tell(isReduced);
  const value = new Animated.Value(0);
  const seen: number[] = [];
  value.addListener((step) => seen.push(step.value));
  const motion = glide(value, { toValue: 1, duration: 250, useNativeDriver: false });
  motion.start();
  // A duration of 0 sets the value within `start()`; otherwise the first step waits for a frame.
  expect(seen).toEqual(steps);
  motion.stop();

  const turn = jest.spyOn(globalThis, 'setInterval');
  const slides = await render(
    <Banner>
      <Text>一</Text>
      <Text>二</Text>
    </Banner>,
  );
  expect(turn).toHaveBeenCalledTimes(timers);
  await slides.unmount();
});
