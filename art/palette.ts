/**
 * Reduces RGBA pixels to a palette and one palette number per pixel. Each pixel is read as a
 * single 32-bit number, so that equal colours can be counted, and colourOf takes it apart again,
 * lowest byte first.
 */
const colourOf = (point: number) => [point & 255, (point >> 8) & 255, (point >> 16) & 255, point >>> 24];

const difference = (one: number[], other: number[]) =>
  one.reduce((sum, value, index) => sum + (value - other[index]) ** 2, 0);

/** Pixels by the numbers of their colours. Of too many, others stand for those that change the picture least. */
export function numberColours(pixels: Uint8Array, most: number) {
  const points = new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4);
  const uses = new Map<number, number>();
  for (const point of points) uses.set(point, (uses.get(point) ?? 0) + 1);
  const byUse = [...uses].sort(([, one], [, other]) => other - one);

  // At 0 every colour gets its own entry. Otherwise the limit doubles until the palette fits: a
  // colour at difference 3 used 10 times weighs 30, so it is kept at 16 and merged at 32.
  for (let harmless = uses.size > most ? 1 : 0; ; harmless *= 2) {
    const palette: number[][] = [];
    const numbers = new Map<number, number>();
    for (const [point, count] of byUse) {
      const colour = colourOf(point);
      const differences = palette.map((known) => difference(colour, known));
      const least = Math.min(...differences);
      numbers.set(point, least * count > harmless ? palette.push(colour) - 1 : differences.indexOf(least));
    }
    if (palette.length <= most)
      return { palette, numbers: Uint8Array.from(points, (point) => numbers.get(point) ?? 0) };
  }
}
