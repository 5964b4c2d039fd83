/*
 * Plays, pauses and unmounts the step's video on a fake clock and checks how many seconds were
 * reported.
 */
import { answerRequests } from '@common/network/answerRequests';
import { Player } from '@common/view/player/Player';
import { act, render, waitFor } from '@testing-library/react-native';
import { ClockinStepVideo } from './ClockinStepVideo';

jest.mock('@common/view/player/Player', () => ({ Player: jest.fn(() => null) }));

test('only the seconds in which the video plays are counted', async () => {
  answerRequests({ 'api/app/clockIn/take/videoToken/77': { data: { token: 't' } } });
  const update = jest.fn();
  const { unmount } = await render(<ClockinStepVideo videoId={77} update={update} />);
  await waitFor(() => expect(Player).toHaveBeenCalled());
  const [player] = jest.mocked(Player).mock.lastCall ?? [];
  expect(player).toMatchObject({ videoId: 77, token: 't' });
  // The clock is faked only after the token has arrived, and before the first interval is set.
  jest.useFakeTimers();
  const after = async (tell: (() => void) | undefined, seconds: number) => {
    // The event gets an `act` of its own, so the effect has set or cleared the interval before
    // time moves.
    await act(async () => tell?.());
    await act(async () => jest.advanceTimersByTime(seconds * 1000));
    return update.mock.calls.length;
  };
  const counts = [await after(player?.onPlay, 5), await after(player?.onPause, 5), await after(player?.onPlay, 2)];
  await unmount();
  expect([...counts, await after(undefined, 5)]).toEqual([5, 5, 7, 7]);
  jest.useRealTimers();
});
