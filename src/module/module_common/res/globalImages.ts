import type { ImageRequireSource } from 'react-native';

export type Pictures<Table> = Record<keyof Table, ImageRequireSource>;

/** Every picture by key. Each feature's `res/images.ts` adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ImageTable {}

export const globalImages = {} as ImageTable;

/** A later registration wins for a key that two features define. */
export function registerImages(pictures: Partial<ImageTable>) {
  Object.assign(globalImages, pictures);
}
