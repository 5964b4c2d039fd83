import { icon, type Picture, white } from '../draw';
import type { Pictures } from '../render';

/** A coupon with a notch at each side of its tear line. */
const card = (value: string, body: string): Picture => ({
  width: 345,
  height: 100,
  content: `<path fill="${value}" d="M8 0h122a8 8 0 0 0 8 8v84a8 8 0 0 0-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8Z"/>
    <path fill="${body}" d="M146 0h191a8 8 0 0 1 8 8v84a8 8 0 0 1-8 8H146a8 8 0 0 0-8-8V8a8 8 0 0 0 8-8Z"/>
    <path stroke="#fff" stroke-opacity=".6" stroke-dasharray="4 4" d="M138 14v72"/>`,
});

/** Confetti on a warm sky, where a campaign's coupon lies. */
const ground: Picture = {
  width: 375,
  height: 380,
  content: `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#FF6A4D"/><stop offset="1" stop-color="#FFE3D6"/></linearGradient></defs>
    <path fill="url(#sky)" d="M0 0h375v380H0z"/><g fill="#fff" fill-opacity=".18"><circle cx="40" cy="30" r="70"/><circle cx="340" cy="70" r="50"/></g>
    <g fill="#FFD24D"><circle cx="70" cy="88" r="5"/><circle cx="300" cy="40" r="4"/><path d="m190 30 8 14-16 2ZM250 90l12 4-9 9Z"/></g>`,
};

export const pictures: Pictures = {
  // Dark enough for the grey letters that visitors see.
  List_ItemBG: card('#8E1C17', '#A32720'),
  List_ItemHasGetBG: card('#E98A7D', '#EFA398'),
  List_ItemDeltBG: card('#EDEDED', '#F4F4F4'),
  ADD_BG: ground,
  ADD_couponBg: card('#DF1B1B', '#EF4A38'),
  ADD_couponBgHasGet: card('#E9603F', '#F58A5E'),
  ADD_couponBgHasUse: card('#B98A83', '#CBA29B'),
  ADD_couponExBg: card('#EDEDED', '#F4F4F4'),
  Add_typClose: icon('x', { size: 18, color: white }),
};
