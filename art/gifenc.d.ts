/** The package brings no types; these are the parts that are used. */
declare module 'gifenc' {
  type Palette = [red: number, green: number, blue: number][];

  export function quantize(pixels: Uint8Array, colours: number, options: { format: 'rgb565' }): Palette;

  /** Each pixel's number in the palette. */
  export function applyPalette(pixels: Uint8Array, palette: Palette, format: 'rgb565'): Uint8Array;

  export function GIFEncoder(): {
    writeFrame(
      pixels: Uint8Array,
      width: number,
      height: number,
      options: { palette: Palette; delay: number; transparent: boolean; transparentIndex: number; dispose: number },
    ): void;
    finish(): void;
    bytes(): Uint8Array;
  };
}
