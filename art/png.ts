/*
 * Turns a drawing's pixels into the bytes of a PNG file that stores a palette and one number for
 * each point. The colours are numbered first; header, palette, transparency and packed rows then
 * each become a chunk, joined in the order the format asks for.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Drawing } from './draw';
import { numberColours } from './palette';

/**
 * Wraps data as PNG wants it: four bytes of length, four of name, the content, four of checksum,
 * which makes the 12 extra bytes. A header of 13 bytes gives 25, with its checksum at 21.
 */
function chunk(name: string, data: Iterable<number>) {
  const content = Uint8Array.from(data);
  const bytes = Buffer.alloc(content.length + 12);
  bytes.writeUInt32BE(content.length);
  bytes.write(name, 4, 'latin1');
  bytes.set(content, 8);
  // The checksum covers name and content but not the length, and subarray looks into the same
  // memory, so both must be written before this.
  bytes.writeUInt32BE(crc32(bytes.subarray(4, -4)), content.length + 8);
  return bytes;
}

/** With a palette: a picture takes less than half of what its points would. */
export function encodePng({ width, height, pixels }: Drawing) {
  // 256 is the most that a number of one byte can tell apart.
  const { palette, numbers } = numberColours(pixels, 256);
  // Width and height fill eight bytes and the two settings below two more. The last three keep the
  // zeros of alloc: the standard compression, the standard filters and no interlacing.
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width);
  head.writeUInt32BE(height, 4);
  // Eight bits a point, with a palette.
  head.set([8, 3], 8);
  // Each row has one byte more than its points. That first byte names the row's filter and stays
  // 0, which means none. With a width of 4, row 1 begins at 5 and its points at 6.
  const rows = new Uint8Array((width + 1) * height);
  for (let row = 0; row < height; row++) {
    rows.set(numbers.subarray(row * width, (row + 1) * width), row * (width + 1) + 1);
  }
  // The pixels hold colours already multiplied by their alpha, while PNG wants them plain: 100 at
  // alpha 128 becomes 199. An alpha of 0 divides by 1 instead, which avoids a division by zero.
  const undimmed = palette.flatMap(([red, green, blue, alpha]) =>
    [red, green, blue].map((value) => Math.round((value * 255) / (alpha || 1))),
  );
  // Stands in the order of the palette, as tRNS matches its entries by position. When every colour
  // is opaque the chunk is left out, since a missing entry counts as 255.
  const alphas = palette.map(([, , , alpha]) => alpha);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('PLTE', undimmed),
    ...(alphas.some((alpha) => alpha < 255) ? [chunk('tRNS', alphas)] : []),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', []),
  ]);
}
