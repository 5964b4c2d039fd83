/*
 * Checks that nativeView draws the host's view only where UIManager has a configuration for its
 * name, and otherwise a plain View that keeps the style, here the height of 200.
 */
import { render, screen } from '@testing-library/react-native';
import { UIManager } from 'react-native';
import { nativeView } from './nativeView';

test.each([
  { config: { Commands: {} }, drawn: 'Film' },
  // To draw it all the same would take the page with it.
  { config: null, drawn: 'View' },
])('a view of the host with the configuration $config is drawn as $drawn', async ({ config, drawn }) => {
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue(config as never);
  const Film = nativeView('Film');
  await render(<Film style={{ height: 200 }} />);
  expect(screen.toJSON()).toMatchObject({ type: drawn, props: { style: { height: 200 } } });
});
