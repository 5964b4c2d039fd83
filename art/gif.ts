import { GIFEncoder } from 'gifenc';
import type { Drawing } from './draw';
import { numberColours } from './palette';

const FAINT = 64;
/** What becomes of a frame when the next one comes. */
const STAYS = 1;
const GOES = 2;

/** An animation that repeats for ever. A point of it is there or it is not, so soft edges are mixed with white. */
export function encodeGif(frames: Drawing[], milliseconds: number) {
  const { width, height } = frames[0];
  const size = width * height;
  const pixels = Buffer.concat(frames.map((frame) => frame.pixels));
  const alphaOf = (index: number) => pixels[index - (index % 4) + 3];
  const { palette, numbers } = numberColours(
    pixels.map((value, index) => (index % 4 < 3 ? value + 255 - alphaOf(index) : 255)),
    255,
  );
  const isThere = (point: number) => pixels[point * 4 + 3] >= FAINT;
  // Where only the inside moves, a frame holds no more than its difference from the one before.
  const isSteady = numbers.every((_, point) => isThere(point) === isThere(point % size));
  const transparentIndex = palette.length;
  const drawn = numbers.map((colour, point) =>
    isThere(point) && !(isSteady && colour === numbers[point - size]) ? colour : transparentIndex,
  );
  const gif = GIFEncoder();
  for (const number of frames.keys()) {
    gif.writeFrame(drawn.subarray(number * size, (number + 1) * size), width, height, {
      // One for all frames.
      palette: number === 0 ? [...palette, [0, 0, 0]] : undefined,
      delay: milliseconds,
      transparent: true,
      transparentIndex,
      dispose: isSteady ? STAYS : GOES,
    });
  }
  gif.finish();
  return gif.bytes();
}
