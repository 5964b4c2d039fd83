/*
 * Draws the signs of the payment page: ways to pay, the marks of a choice and the empty address.
 * In the address box the icon ends at 118 and the words start at 126, both placed by hand.
 */
import { badge, disc, grey, icon, type Picture, red, stack, text, white } from '../draw';
import type { Pictures } from '../render';

const alipay = '#1677FF';

/**
 * The radius of 8.25 and half the stroke fill the 18 exactly. The ticked disc is 18 wide too, so
 * choosing a way to pay moves nothing.
 */
const ring: Picture = {
  width: 18,
  height: 18,
  content: `<circle cx="9" cy="9" r="8.25" fill="${white}" stroke="${grey.line}" stroke-width="1.5"/>`,
};

/** An empty place for an address, with words that ask for one. */
const wanted: Picture = {
  width: 315,
  height: 64,
  content: `<rect x=".5" y=".5" width="314" height="63" rx="8" fill="#FFF8F7" stroke="#F5B5B0" stroke-dasharray="5 4"/>
    <g transform="translate(98 22)">${icon('map-pin-plus', { size: 20, color: red }).content}</g>
    <g transform="translate(126 25)">${text('添加收货地址', { size: 15, color: red }).content}</g>`,
};

export const pictures: Pictures = {
  address: icon('map-pin', { size: 20, color: red }),
  pay_address: wanted,
  purchase: icon('chevron-right', { size: [6, 10], color: grey.light }),
  pay_check: stack(disc(18, red), icon('check', { size: 10, color: white, stroke: 1.8 })),
  pay_no_check: ring,
  pay_wx: badge('#07C160', 'brand-wechat', { size: 26 }),
  pay_zhifubao: badge(alipay, 'brand-alipay', { size: 26 }),
  fpay: badge(alipay, 'calendar-repeat', { size: 26 }),
  copyOrder: icon('copy', { size: 14, color: grey.light }),
};
