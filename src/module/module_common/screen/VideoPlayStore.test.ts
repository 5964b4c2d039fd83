/*
 * Drives the store with fake timers and a simulated player, and checks when the controls show or
 * hide and how the slider and the film's time depend on each other. Each test begins with a film
 * that is loaded and playing; player events are raised by calling the listeners that the store
 * registered.
 */
import { VideoPlayStore } from './VideoPlayStore';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockListeners: Record<string, (event?: object) => void> = {};
/**
 * `play` and `pause` raise `playingChange` themselves, because the store sets `paused` only in
 * that listener.
 */
const mockFilm = {
  duration: 90.5,
  currentTime: 0,
  play: jest.fn(() => mockListeners.playingChange({ isPlaying: true })),
  pause: jest.fn(() => mockListeners.playingChange({ isPlaying: false })),
  release: jest.fn(),
  addListener: (name: string, listener: () => void) => Object.assign(mockListeners, { [name]: listener }),
};
jest.mock('expo-video', () => ({ createVideoPlayer: () => mockFilm }));

const wait = (milliseconds: number) => jest.advanceTimersByTime(milliseconds);
let store: VideoPlayStore;
const controls = () => `${store.visible ? 'shown' : 'hidden'}, ${store.paused ? 'paused' : 'playing'}`;

beforeEach(() => {
  // Must come before the store, whose constructor already starts the progress interval.
  jest.useFakeTimers();
  store = new VideoPlayStore('/film.mp4');
  expect(controls()).toBe('shown, paused');
  store.start();
  mockListeners.statusChange({ status: 'readyToPlay' });
});
afterEach(() => store.dispose());

test('one tap shows or hides the controls after a moment, two play or pause at once', () => {
  const tap = (after = 0) => {
    wait(after);
    store.followMedia();
  };
  expect(controls()).toBe('shown, playing');
  wait(2000);
  expect(controls()).toBe('hidden, playing');
  tap();
  wait(299);
  expect(controls()).toBe('hidden, playing');
  wait(1);
  expect(controls()).toBe('shown, playing');
  // The second tap comes 200 ms after the first, within the 300 allowed, so it pauses at once and
  // the pending single tap is dropped. The 2000 ms until hiding count from this second tap.
  tap();
  tap(200);
  expect(controls()).toBe('shown, paused');
  wait(1999);
  expect(controls()).toBe('shown, paused');
  wait(1);
  expect(controls()).toBe('hidden, paused');
});

test('the slider follows the film, unless a finger moves it; at the end both wait for another start', () => {
  mockFilm.currentTime = 12.7;
  // Two ticks of 250 ms: the first sets `currentTime` to 12.7, the second takes the slider to the
  // floor of that, 12.
  wait(500);
  expect([store.currentTime, store.slideValue]).toEqual([12.7, 12]);
  store.drag(40);
  // Longer than the 2000 ms for hiding, yet the controls stay, and ticks do not overwrite the 40
  // while the drag lasts.
  wait(3000);
  expect([controls(), store.currentTime]).toEqual(['shown, playing', 40]);
  store.release(41);
  expect(mockFilm.currentTime).toBe(41);

  wait(2000);
  mockListeners.playToEnd();
  // The film is already back at 0, but ticks are ignored while paused, so the end stays on
  // display.
  wait(5000);
  expect([controls(), store.currentTime, store.slideValue]).toEqual(['shown, paused', 90.5, 90.5]);
  expect(mockFilm.currentTime).toBe(0);
  store.togglePlay();
  // The first call was `start` in `beforeEach`.
  expect(mockFilm.play).toHaveBeenCalledTimes(2);
});
