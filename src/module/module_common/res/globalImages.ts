import type { ImageRequireSource } from 'react-native';

export type Picture = ImageRequireSource;

/** The key of every picture. Each feature's `res/images.ts` adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ImageTable {}

/** Every picture by key, as soon as code that names it has loaded: art/bringPictures.js sees to that. */
export const globalImages = {} as ImageTable;

export function registerImages(pictures: Partial<ImageTable>) {
  Object.assign(globalImages, pictures);
}
