import type { ImageRequireSource } from 'react-native';
import type { commonImages } from './images';

export type Pictures<Table> = Record<keyof Table, ImageRequireSource>;

/**
 * Every picture by key. A feature that registers its own names them in its `index.ts`:
 * `declare module '@common/res/globalImages' { interface ImageTable extends Pictures<typeof courseImages> {} }`
 */
export interface ImageTable extends Pictures<typeof commonImages> {}

export const globalImages = {} as ImageTable;

/** A later registration wins for a key that two features define. */
export function registerImages(pictures: Partial<ImageTable>) {
  Object.assign(globalImages, pictures);
}
