/*
 * Composes the start page and the school's signs from one emblem, two lines of lettering and a
 * slogan. The parts are made once and reused at other scales.
 */
import { grey, type Picture, red, scaled, svg, text } from '../draw';
import type { Pictures } from '../render';

const emblem = svg('launch/emblem');

/**
 * The start page enlarges this by 1.45, which turns size 20 into 29.
 */
const name = text('思途学堂', { size: 20, color: grey.dark });
const latin = text('STUDOVIA', { size: 9, color: grey.light });

const slogan = text('让学习更简单', { size: 16, color: red });

/**
 * Uses only the content, so the outer picture alone decides what size the whole has.
 */
const at = (left: number, top: number, { content }: Picture) =>
  `<g transform="translate(${left} ${top})">${content}</g>`;

/** The emblem with the school's name, for the foot of the start page. */
const sign: Picture = {
  width: 157,
  height: 50,
  content: at(6, 3, scaled(emblem, 0.44)) + at(61, 9, name) + at(62, 34, latin),
};

export const pictures: Pictures = {
  nlogo: sign,
  logo: scaled(emblem, 0.8),
  title: slogan,
  QvnLaunch: {
    width: 375,
    height: 667,
    content: `<rect width="375" height="667" fill="#FFF5F3"/>${at(0, 477, svg('launch/campus'))}${at(250, 120, svg('launch/plane'))}
      ${at(147, 190, scaled(emblem, 0.8))}${at(130, 292, scaled(name, 1.45))}${at(140, 334, slogan)}`,
  },
};
