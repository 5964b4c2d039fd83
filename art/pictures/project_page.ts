import { bookPage } from '../campaigns/bookPage';
import type { Pictures } from '../render';

/** Each campaign draws its own, with what art/campaigns/kit.ts gives them all. */
export const pictures: Pictures = { ...bookPage };
