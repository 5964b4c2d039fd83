/*
 * Composes a figure from SVG layers on a square of 100. A Look picks a hair style, which supplies
 * one path behind the body and one over the head, and a cut, which adds details to the shirt.
 * person joins these with the fixed face, painting from back to front.
 */
import type { Picture } from './draw';

/**
 * This and the two fronts below begin and end beside the head, near x 29 and 71 at y 46 to 47, so
 * each can be paired with any back.
 */
const fringe = 'M29.5 47C27 31 37 20.5 50 20.500S73 31 70.5 47c-5-3-8-8-9-13-7 6-18 9-24 8-3 1-6 3-8 5Z';
const parting = 'M29.5 47C27.5 31 37 20.5 50 20.500S72.5 31 70.5 47c-9-3-17-9-20.5-17-3.5 8-11.5 14-20.5 17Z';
const swept = 'M28.5 46C27 30 37 20 51 20s24 11 20.5 26c-2-1-3-4-3.5-8-10 1-20-1-26-6-2 7-6 12-13.5 14Z';

/** What lies behind the head and what lies over it. */
const hairs = {
  swept: ['', swept],
  short: [
    '',
    'M29.5 45c-3-13 4-24 16-26 12-3 25 3 26 15 .5 4 0 8-1 11-2-2-3-6-4-10-5-3-9-4-15-4-7 0-13 2-18 5-1 3-2 6-4 9Z',
  ],
  long: ['M25 88c-2-12 1-26 1-42 0-18 11-28 24-28s24 10 24 28c0 16 3 30 1 42Z', fringe],
  straight: ['M25 88c-2-12 1-26 1-42 0-18 11-28 24-28s24 10 24 28c0 16 3 30 1 42Z', parting],
  bob: [
    'M25 63c-3-5-.5-13-.5-19 0-16 11.5-26 25.5-26s25.5 10 25.5 26c0 6 2.5 14-.5 19-3 3-8 4-12 3H37c-4 1-9 0-12-3Z',
    fringe,
  ],
  bun: ['M50 5a9 9 0 0 1 5 16.500H45A9 9 0 0 1 50 5Z', parting],
  ponytail: ['M62 22c15-5 23 7 20 21-1 9-5 16-11 20 2-13 0-27-9-41Z', swept],
  pigtails: [
    'M22 42a8 8 0 0 1 8 8c0 7-3 13-8 16-5-3-8-9-8-16a8 8 0 0 1 8-8ZM78 42a8 8 0 0 1 8 8c0 7-3 13-8 16-5-3-8-9-8-16a8 8 0 0 1 8-8Z',
    fringe,
  ],
  curly: [
    '',
    'M30 47a7 7 0 0 1-3-11 8 8 0 0 1 7-11 9 9 0 0 1 13-7 10 10 0 0 1 14 2 8.5 8.5 0 0 1 10 9 8 8 0 0 1 2 10 7 7 0 0 1-3 8c-2-3-3-6-4-9a8 8 0 0 1-9-3 9 9 0 0 1-12 1 8 8 0 0 1-10 2c-1 3-3 6-5 9Z',
  ],
} as const;

/**
 * Each cut is a function, although only suit reads the tie's colour, so that person can call
 * whichever was chosen in the same way.
 */
const clothes = {
  round: () => '',
  shirt: () => '<path fill="#FFF" d="m40.5 70 9.5 10-8.5 6-6.5-14ZM59.5 70 50 80l8.5 6 6.5-14Z"/>',
  suit: (
    tie: string,
  ) => `<path fill="#FFF" d="M39 70.500h22L50 96Z"/><path fill="${tie}" d="M47.5 79h5l-1 3.5 3 11-4.5 5-4.5-5 3-11Z"/>
    <path fill="#000" fill-opacity=".16" d="m39 70.5 11 28-17-17 3-10ZM61 70.500l-11 28 17-17-3-10Z"/>`,
  hood: () => `<path fill="#000" fill-opacity=".14" d="M36 73.5c2-1 4-2 6-2.3 1 9 15 9 16 0 2 .3 4 1.3 6 2.3-1 16-27 16-28 0Z"/>
    <path stroke="#FFF" stroke-width="1.8" stroke-linecap="round" d="M44 84v9M56 84v9"/>`,
};

/**
 * Only hair and shirt are required; person has a fallback for the rest.
 */
export type Look = {
  hair: keyof typeof hairs;
  hairColor?: string;
  skin?: [face: string, shade: string];
  shirt: string;
  cut?: keyof typeof clothes;
  tie?: string;
  glasses?: boolean;
  headset?: boolean;
};

const face = '#4A3B3B';

/** Somebody friendly from the shoulders up, 100 square. */
export function person({ hair, hairColor = '#3B3440', skin = ['#FFDFC8', '#F2BFA0'], shirt, ...look }: Look): Picture {
  const [back, front] = hairs[hair];
  // The lenses are half transparent and go in before the pupils, which therefore stay dark.
  const glasses = `<g fill="#FFF" fill-opacity=".5" stroke="${face}" stroke-width="1.5">
    <circle cx="42" cy="47" r="6"/><circle cx="58.5" cy="47" r="6"/><path fill="none" d="M48 46.500q2.2-1.5 4.5 0"/></g>`;
  // The band ends at x 28.5 and 71.5, where the two ear pieces are centred. It is added last, as
  // it has to cover the hair.
  const headset = `<path fill="none" stroke="#3D4654" stroke-width="3" d="M28.5 46a21.5 22.5 0 0 1 43 0"/>
    <rect x="24.5" y="41" width="7.5" height="13" rx="3.7" fill="#DF1B1B"/><rect x="68" y="41" width="7.5" height="13" rx="3.7" fill="#DF1B1B"/>
    <path fill="none" stroke="#3D4654" stroke-width="2" stroke-linecap="round" d="M72 54c0 6-5 8-11 8"/><circle cx="60" cy="62" r="2.4" fill="#3D4654"/>`;
  // The order is the depth: the head must follow the neck to hide its top, and the front hair must
  // follow the head. The shading under the chin reaches below the head's edge at y 65, so a strip
  // of it stays visible.
  const content = `<path fill="${hairColor}" d="${back}"/>
    <path fill="${shirt}" d="M14 100c1-20 15-30 36-30s35 10 36 30Z"/>${clothes[look.cut ?? 'round'](look.tie ?? '#DF1B1B')}
    <path fill="${skin[0]}" d="M42 60h16v12a8 8 0 0 1-16 0Z"/><path fill="${skin[1]}" d="M42 60h16v5.500c-5 3.5-11 3.5-16 0Z"/>
    <g fill="${skin[0]}"><circle cx="30.5" cy="48" r="3.5"/><circle cx="69.5" cy="48" r="3.5"/><circle cx="50" cy="45" r="20"/></g>
    <path fill="${hairColor}" d="${front}"/>
    <g fill="#F0705F" fill-opacity=".28"><circle cx="38.5" cy="53" r="3.2"/><circle cx="62" cy="53" r="3.2"/></g>
    ${look.glasses ? glasses : ''}<g fill="${face}"><circle cx="42.5" cy="47" r="2"/><circle cx="58" cy="47" r="2"/></g>
    <path fill="none" stroke="${face}" stroke-width="2" stroke-linecap="round" d="M44.5 55c3.5 3.5 8 3.5 11.5 0"/>
    ${look.headset ? headset : ''}`;
  return { width: 100, height: 100, content };
}
