/*
 * Draws the certificate of completion as one picture: a double gold frame, a sign, the title, two
 * centred lines and a seal. The check by satisfies keeps the exact key known to those who import
 * it.
 */
import { icon, type Picture } from '../draw';
import { at, words } from './kit';

/**
 * Colours the frame and the sign above the title.
 */
const GOLD = '#D79A2B';
/**
 * For the small texts; the title has a red of its own.
 */
const INK = '#5A4630';

/**
 * Centres a text on x 320, half of the width of 640. Nothing here wraps a long sentence, so it is
 * split by hand into two calls, 38 points apart.
 */
const line = (value: string, y: number) =>
  words(value, { x: 320, y, size: 22, color: INK, anchor: 'middle', bold: false, serif: true });

/** What a student gets at the end of a course. */
export const certificates = {
  completion: {
    width: 640,
    height: 480,
    content: `<rect width="640" height="480" fill="#FFF9EC"/><g fill="none" stroke="${GOLD}"><rect x="18" y="18" width="604" height="444" stroke-width="6"/><rect x="30" y="30" width="580" height="420" stroke-width="1.500"/></g>
    ${at(290, 52, icon('school', { size: 60, color: GOLD, stroke: 3 }))}
    ${words('结业证书', { x: 320, y: 186, size: 62, color: '#B5392B', anchor: 'middle', serif: true })}
    ${line('该学员已修完课程的全部内容，', 254)}${line('考核成绩合格，准予结业。', 292)}
    ${words('思途学堂', { x: 96, y: 400, size: 24, color: INK, serif: true })}${at(470, 334, icon('rosette-discount-check', { size: 84, color: '#CF1A20', filled: true }))}`,
  },
} satisfies Record<string, Picture>;
