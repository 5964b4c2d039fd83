/*
 * Plays fingers and key presses on a stage of three pictures and checks which one is in front and
 * how it lies. Fake timers stand in for the time that turns and double taps take, so they must run
 * on before a result is read.
 */
import { PictureStage } from './PictureStage';
import { fitInto } from './zoom';

const screen = { width: 400, height: 800 };
const onTap = jest.fn();

/** Three pictures, the one in front twice as wide as high. */
function open(index = 1) {
  const stage = new PictureStage(3, index, onTap);
  stage.setSize(stage.index, { width: 400, height: 200 }, screen);
  return stage;
}

/** Each step: where the fingers are. */
function touch(stage: PictureStage, ...steps: [x: number, y: number][][]) {
  // The first step puts the fingers down, the others move them, and the end lifts them.
  const [first, ...others] = steps.map((fingers) => fingers.map(([x, y]) => ({ x, y })));
  stage.grab(first);
  for (const fingers of others) stage.move(fingers);
  stage.release();
  // Outlasts both a turn and the wait for a second tap, 250 ms each.
  jest.advanceTimersByTime(300);
}

const look = (stage: PictureStage) =>
  [stage.scale, stage.shift.x, stage.shift.y].map((value) => (value as any).__getValue());

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// Fitted whole, the long picture would be only 80 wide; it takes the full width instead and runs
// beyond the screen's height.
test.each([
  ['a picture that is whole in the screen', { width: 1000, height: 1000 }, { width: 400, height: 400 }],
  ['a high one', { width: 100, height: 400 }, { width: 200, height: 800 }],
  ['a long one as wide as the screen', { width: 800, height: 8000 }, { width: 400, height: 4000 }],
])('%s', (_, picture, size) => {
  expect(fitInto(picture, screen)).toEqual(size);
});

/**
 * The last step sets the speed. From 180 to 179 it is 1, too slow for a flick, so the distance of
 * 121 decides, being over a quarter of 400.
 */
const drag = (...xs: number[]) => xs.map((x): [number, number][] => [[x, 400]]);

test.each([
  ['a quarter of the screen turns to the next picture', drag(300, 180, 179), 2],
  ['a flick does so too', drag(300, 290, 270), 2],
  ['less does not', drag(300, 250, 249), 1],
  ['to the right turns back', drag(100, 200, 201), 0],
  ['up and down turns nothing', [[[100, 400]], [[100, 200]]] as [number, number][][], 1],
])('a drag: %s', (_, steps, index) => {
  const stage = open();
  touch(stage, ...steps);
  expect(stage.index).toBe(index);
  expect(onTap).not.toHaveBeenCalled();
});

test('two quick presses turn two pictures', () => {
  const stage = open(0);
  stage.turn(1);
  jest.advanceTimersByTime(50);
  // The first turn is still under way, so this one must count from its goal, 1, and not from the
  // picture in front, 0.
  stage.turn(1);
  jest.advanceTimersByTime(300);
  expect(stage.index).toBe(2);
});

test('there is nothing beyond the last picture', () => {
  // An index beyond the end is brought back to the last picture, 2.
  const stage = open(7);
  touch(stage, ...drag(300, 100, 50));
  stage.turn(1);
  jest.advanceTimersByTime(300);
  expect(stage.index).toBe(2);
});

test('two fingers zoom; the picture then moves as far as its edge, and only then the row', () => {
  const stage = open();
  // Around the middle of the screen, to three times the size.
  touch(
    stage,
    [
      [150, 400],
      [250, 400],
    ],
    [
      [50, 400],
      [350, 400],
    ],
  );
  expect(look(stage)).toEqual([3, 0, 0]);
  touch(stage, ...drag(300, 200, 199));
  expect(look(stage)).toEqual([3, -101, 0]);
  expect(stage.index).toBe(1);
  // At three times the size the picture can shift by (1200 - 400) / 2 = 400. Of the way to -451
  // the row gets 51, too little to turn.
  touch(stage, ...drag(399, 50, 49));
  expect([stage.index, ...look(stage)]).toEqual([1, 3, -400, 0]);
  touch(stage, ...drag(300, 100, 99));
  expect([stage.index, ...look(stage)]).toEqual([2, 1, 0, 0]);
});

test('a tap closes, two zoom to the point and back', () => {
  const stage = open();
  const tap = () => {
    stage.grab([{ x: 100, y: 400 }]);
    stage.release();
  };
  tap();
  tap();
  // The tap lies 100 left of the middle, and that point stays put: 100 * (2.5 - 1) = 150 to the
  // right.
  expect(look(stage)).toEqual([2.5, 150, 0]);
  tap();
  tap();
  expect(look(stage)).toEqual([1, 0, 0]);
  jest.advanceTimersByTime(300);
  expect(onTap).not.toHaveBeenCalled();
  tap();
  jest.advanceTimersByTime(300);
  expect(onTap).toHaveBeenCalledTimes(1);
});
