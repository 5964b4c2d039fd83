import type { Picture } from '../draw';
import type { Pictures } from '../render';

/** A coupon with a notch at each side of its tear line. */
const card = (value: string, body: string): Picture => ({
  width: 345,
  height: 100,
  content: `<path fill="${value}" d="M8 0h122a8 8 0 0 0 8 8v84a8 8 0 0 0-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8Z"/>
    <path fill="${body}" d="M146 0h191a8 8 0 0 1 8 8v84a8 8 0 0 1-8 8H146a8 8 0 0 0-8-8V8a8 8 0 0 0 8-8Z"/>
    <path stroke="#fff" stroke-opacity=".6" stroke-dasharray="4 4" d="M138 14v72"/>`,
});

export const pictures: Pictures = {
  // Dark enough for the grey letters that visitors see.
  List_ItemBG: card('#8E1C17', '#A32720'),
  List_ItemHasGetBG: card('#E98A7D', '#EFA398'),
  List_ItemDeltBG: card('#EDEDED', '#F4F4F4'),
};
