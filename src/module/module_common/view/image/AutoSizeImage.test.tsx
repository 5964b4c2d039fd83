/*
 * Draws a picture from an address with a faked window and a faked picture size, and checks the
 * style it ends up with when its space gives a width, a height or neither.
 */
import { StyleSheet } from '@common/ui';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, Image } from 'react-native';
import { AutoSizeImage } from './AutoSizeImage';

test.each([
  [
    [600, 300],
    [350, 0],
    [350, 175],
  ],
  [
    [600, 300],
    [0, 100],
    [200, 100],
  ],
  [
    [1000, 500],
    [0, 0],
    [375, 187.5],
  ],
  [
    [100, 50],
    [0, 0],
    [100, 50],
  ],
])('a picture of %j in a space of %j becomes %j', async (picture, space, [width, height]) => {
  // Counts only for a space of 0 by 0: 1000 by 500 shrinks to 375 by 187.5, and 100 by 50 stays.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 812, scale: 3, fontScale: 1 });
  jest.spyOn(Image, 'getSize').mockImplementation(((_: string, done: (...size: number[]) => void) => {
    done(...picture);
  }) as typeof Image.getSize);
  await render(<AutoSizeImage accessibilityLabel="海报" source={{ uri: 'https://school.example/a.png' }} />);
  const image = screen.getByLabelText('海报');
  await fireEvent(image, 'layout', { nativeEvent: { layout: { width: space[0], height: space[1] } } });
  await waitFor(() => expect(StyleSheet.flatten(image.props.style)).toMatchObject({ width, height }));
});
