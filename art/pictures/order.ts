/*
 * Draws the signs of the order pages. The label for courses bought together is taken from the
 * course pictures, so both places show the same one. The receipt is white and partly transparent,
 * so it shows only on a coloured ground.
 */
import { badge, disc, grey, icon, type Picture, red, stack, svg, white } from '../draw';
import type { Pictures } from '../render';
import { pictures as course } from './course';

/** A receipt that fades into the coloured head of an order's page. */
const receipt: Picture = {
  width: 120,
  height: 100,
  content: `<g transform="translate(18 -4) rotate(12 50 50)"><g fill="${white}" fill-opacity=".22">
    <path d="M14 8h60a6 6 0 0 1 6 6v88l-8-6-8 6-10-6-10 6-10-6-10 6-8-6-8 6V14a6 6 0 0 1 6-6Z"/></g>
    <g stroke="${white}" stroke-opacity=".5" stroke-width="5" stroke-linecap="round"><path d="M24 28h40M24 44h40M24 60h22"/></g></g>`,
};

/**
 * One shape in two colours, for the plain and the highlighted state.
 */
const filter = (color: string) => icon('filter', { size: 14, pad: 1, color });

export const pictures: Pictures = {
  ic_lianbao: course.ic_union_discount,
  ic_filter: filter(grey.middle),
  ic_filter_hover: filter(red),
  bg_header: receipt,
  icon_order_detail_address: icon('edit', { size: 18, color: grey.light }),
  logistic: badge(red, 'truck-delivery', { size: 22 }),
  ic_refund_success: stack(disc(90, '#13CC59'), icon('check', { size: 50, color: white, stroke: 2 })),
  bg_empty: svg('order/no_parcel'),
};
