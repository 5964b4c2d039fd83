import { applyPalette, GIFEncoder, quantize } from 'gifenc';

/** The colours are dimmed by their transparency already. */
type Frame = { width: number; height: number; pixels: Buffer };

const FAINT = 64;

/** An animation that repeats for ever. A point of it is there or it is not, so soft edges are mixed with white. */
export function encodeGif(frames: Frame[], milliseconds: number) {
  const gif = GIFEncoder();
  for (const { width, height, pixels } of frames) {
    const alphaOf = (index: number) => pixels[index - (index % 4) + 3];
    const mixed = pixels.map((value, index) => value + 255 - alphaOf(index));
    const palette = quantize(mixed, 255, { format: 'rgb565' });
    const colours = applyPalette(mixed, palette, 'rgb565');
    const transparentIndex = palette.length;
    gif.writeFrame(
      colours.map((colour, point) => (alphaOf(point * 4) < FAINT ? transparentIndex : colour)),
      width,
      height,
      { palette: [...palette, [0, 0, 0]], delay: milliseconds, transparent: true, transparentIndex },
    );
  }
  gif.finish();
  return gif.bytes();
}
