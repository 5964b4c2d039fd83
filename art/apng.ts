/*
 * Packs raw pixel frames into one animated PNG. Each frame's rows are compressed by compress,
 * wrapped by chunk with a length and checksum, and joined in the order that the format prescribes.
 * One counter, sequence, runs through the animation chunks and must rise without gaps.
 */
import { crc32, deflateSync } from 'node:zlib';

type Frame = { width: number; height: number; pixels: Buffer };

/**
 * Big-endian, as PNG demands; a value below 0 or above 4294967295 makes writeUInt32BE throw.
 */
const numbers = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 4);
  for (const [index, value] of values.entries()) bytes.writeUInt32BE(value, index * 4);
  return bytes;
};

function chunk(type: string, ...parts: Buffer[]) {
  // The checksum covers type and data, but the length only the data, hence the 4 subtracted.
  const body = Buffer.concat([Buffer.from(type, 'latin1'), ...parts]);
  return Buffer.concat([numbers(body.length - 4), body, numbers(crc32(body))]);
}

function compress({ width, height, pixels }: Frame) {
  // A zero before each row means "no filter". With width 2, row 1 is bytes 8 to 15.
  const rows = Array.from({ length: height }, (_, y) => [
    Buffer.from([0]),
    pixels.subarray(y * width * 4, (y + 1) * width * 4),
  ]);
  return deflateSync(Buffer.concat(rows.flat()), { level: 9 });
}

/** An animated PNG that repeats for ever; viewers without animation show its first frame. */
export function encodeApng(frames: Frame[], milliseconds: number) {
  // The first frame sets the size for all; an empty list throws here.
  const [{ width, height }] = frames;
  // Frame 0 uses number 0, frame 1 uses 1 and 2, frame 2 uses 3 and 4.
  let sequence = 0;
  const animation = frames.flatMap((frame, index) => [
    // Size, offset 0 0, duration in thousandths, then "leave the frame" and "replace what was there".
    chunk('fcTL', numbers(sequence++, width, height, 0, 0, (milliseconds << 16) | 1000), Buffer.from([0, 0])),
    index === 0 ? chunk('IDAT', compress(frame)) : chunk('fdAT', numbers(sequence++), compress(frame)),
  ]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', numbers(width, height), Buffer.from([8, 6, 0, 0, 0])),
    chunk('acTL', numbers(frames.length, 0)),
    ...animation,
    chunk('IEND'),
  ]);
}
