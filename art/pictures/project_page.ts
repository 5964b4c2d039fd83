import { beginStudy } from '../campaigns/beginStudy';
import { bookPage } from '../campaigns/bookPage';
import { codes } from '../campaigns/codes';
import { june } from '../campaigns/june';
import { lucky } from '../campaigns/lucky';
import { may } from '../campaigns/may';
import { christmas, doubleTwelve, newYear } from '../campaigns/winter';
import type { Picture } from '../draw';
import type { Pictures } from '../render';

const named = (start: string, pictures: Record<string, Picture>): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [start + name, picture]));

/** Each campaign draws its own, with what art/campaigns/kit.ts gives them all. */
export const pictures: Pictures = {
  ...bookPage,
  ...lucky,
  ...codes,
  ...beginStudy,
  ...named('DoubleT_', doubleTwelve),
  ...named('Chrismas_', christmas),
  ...named('NewYear_', newYear),
  ...named('202305_', may),
  ...named('202306_', june),
};
