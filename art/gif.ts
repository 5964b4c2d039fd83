import { applyPalette, GIFEncoder, quantize } from 'gifenc';

/** The colours are dimmed by their transparency already. */
type Frame = { width: number; height: number; pixels: Buffer };

const FAINT = 64;
/** What becomes of a frame when the next one comes. */
const STAYS = 1;
const GOES = 2;

/** An animation that repeats for ever. A point of it is there or it is not, so soft edges are mixed with white. */
export function encodeGif(frames: Frame[], milliseconds: number) {
  const gif = GIFEncoder();
  // Each look at a drawing's pixels copies them.
  const drawn = frames.map(({ pixels }) => {
    const alphaOf = (index: number) => pixels[index - (index % 4) + 3];
    return {
      colours: Uint8Array.from(pixels, (value, index) => value + 255 - alphaOf(index)),
      isThere: Array.from({ length: pixels.length / 4 }, (_, point) => alphaOf(point * 4) >= FAINT),
    };
  });
  // Where only the inside moves, a frame holds no more than its difference from the one before.
  const isSteady = drawn.every(({ isThere }) => String(isThere) === String(drawn[0].isThere));
  for (const [number, { colours, isThere }] of drawn.entries()) {
    const points = new Uint32Array(colours.buffer);
    const former = isSteady && number > 0 && new Uint32Array(drawn[number - 1].colours.buffer);
    const palette = quantize(colours, 255, { format: 'rgb565' });
    const transparentIndex = palette.length;
    const indexes = applyPalette(colours, palette, 'rgb565').map((colour, point) =>
      isThere[point] && !(former && former[point] === points[point]) ? colour : transparentIndex,
    );
    gif.writeFrame(indexes, frames[0].width, frames[0].height, {
      palette: [...palette, [0, 0, 0]],
      delay: milliseconds,
      transparent: true,
      transparentIndex,
      dispose: isSteady ? STAYS : GOES,
    });
  }
  gif.finish();
  return gif.bytes();
}
