/*
 * Plays the part of the page inside the web view: messages are fired at the view as the page's
 * script would post them, and the outcome is read from the rendered tree, the height callback and
 * the router's spy. One spy serves all tests here, so a push in an earlier one could upset a later
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { boxOf } from './Fragment';
import { RichText } from './RichText';

const push = jest.spyOn(globalRouter, 'push').mockImplementation();
/**
 * Looked up anew at each use, because a page that has ended is replaced by another view.
 */
const page = () => screen.getByLabelText('图文');
const post = (message: object | string) => {
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  return fireEvent(page(), 'message', { nativeEvent: { data, url: 'null' } });
};

// The limit is 36: at 20, a `<p` gives the fixed 40 and other markup keeps 20 with a margin of 10.
// The -2 holds where `isIOS()` is true, and -18 needs all three marks in the HTML.
test.each([
  ['<p>短</p>', 20, { height: 40, marginTop: -2 }],
  ['<b>短</b>', 20, { height: 20, marginTop: 10 }],
  ['<p>长</p>', 300, { height: 300, marginTop: 0 }],
  ['<img class="kfformula" src="data:image/png;base64,AA" data-latex="x">', 300, { height: 300, marginTop: -18 }],
])('%s that is %d high', (html, height, box) => {
  expect(boxOf(html, height)).toEqual(box);
});

test('a text takes the height that its page tells, each time', async () => {
  jest.useFakeTimers();
  const onHeight = jest.fn();
  const { rerender } = await render(<RichText nodes="<b>函数</b>" onContentHtmlHeight={onHeight} />);
  // Its words keep the place, and show only where the text itself does not come.
  expect(screen.getByText('函数')).not.toBeVisible();
  await act(async () => jest.advanceTimersByTime(3000));
  expect(screen.getByText('函数')).toBeVisible();
  for (const height of [300, 420]) await post({ type: 'setHeight', height });
  // Neither a text that is no JSON nor an unknown type may reach the callback, so its calls stay
  // at two.
  await post('no record');
  await post({ type: 'other' });
  expect(onHeight.mock.calls).toEqual([[300], [420]]);
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject({ height: 420 });
  expect(screen.queryByText('函数')).toBeNull();
  await rerender(<RichText nodes="" />);
  expect(screen.toJSON()).toBeNull();
});

test('a pressed picture opens among all others of its text, a link on the page for links', async () => {
  const press = { type: 'imgClick', index: '1', imgArr: ['https://a.example/1', 'https://a.example/2'] };
  const { rerender } = await render(<RichText nodes="<img>" />);
  await post(press);
  await post({ type: 'link', href: 'javascript:alert(1)' });
  expect(push).not.toHaveBeenCalled();
  await rerender(<RichText nodes="<img>" imgIsNeedPreview />);
  await post(press);
  await post({ type: 'link', href: 'https://b.example/' });
  expect(push.mock.calls).toEqual([
    ['bigImage', { images: [{ url: 'https://a.example/1' }, { url: 'https://a.example/2' }], index: 1 }],
    ['web', { uri: 'https://b.example/' }],
  ]);
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page that the phone has ended starts anew: %s',
  async (end) => {
    const { rerender } = await render(<RichText nodes="<img>" />);
    const ended = page();
    await rerender(<RichText nodes="<img>" />);
    // A plain rerender keeps the view; only the raised count in its `key` mounts a new one.
    expect(page()).toBe(ended);
    await fireEvent(ended, end);
    expect(page()).not.toBe(ended);
  },
);
