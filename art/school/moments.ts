/*
 * Draws the pictures that students share, in upright and wide frames. Backgrounds that take a
 * width and height serve both shapes, while most subjects are fixed markup with coordinates for
 * one of them. The record at the end joins a background and its subject, in that order, since
 * whatever comes later in SVG covers what came before. All of it is computed once, on loading, and
 * gives the same pictures every time.
 */
import { icon, type Picture } from '../draw';
import { at, words } from './kit';

/**
 * Adds no ground, so the content itself has to fill the frame.
 */
const photo = (width: number, height: number, content: string): Picture => ({ width, height, content });

/**
 * The grain lies at shares of the height, so it suits both shapes: at 79.2, 180 and 280.8 in a
 * frame 360 high.
 */
const wood = (width: number, height: number) =>
  `<path fill="#E9C79B" d="M0 0h${width}v${height}H0Z"/><path stroke="#DDB583" stroke-width="3" d="M0 ${height * 0.22}h${width}M0 ${height * 0.5}h${width}M0 ${height * 0.78}h${width}"/>`;

/**
 * Rules 26 apart, the first at y itself: 11 of them from 118 end at 378.
 */
const lines = (x: number, y: number, width: number, count: number, color = '#C9D4E8') =>
  Array.from(
    { length: count },
    (_, row) => `<path stroke="${color}" stroke-width="2" d="M${x} ${y + row * 26}h${width}"/>`,
  ).join('');

const cup = (x: number, y: number) => `<g transform="translate(${x} ${y})">
  <circle r="40" fill="#FFF"/><circle r="31" fill="#7A4A2B"/><path fill="none" stroke="#FFF" stroke-width="10" d="M36-14a16 16 0 0 1 0 28"/><path fill="none" stroke="#E9CBAE" stroke-width="4" stroke-linecap="round" d="M-14 0q14-14 28 0"/></g>`;

/**
 * The page turns about 180, 240, the middle of its 360 by 480 photo; the pen has a group of its
 * own and keeps its own angle. Baselines are 52 apart, two rules, and stand 10 above a rule: 108
 * over 118, 160 over 170. The yellow marker is painted over the writing and needs its half opacity
 * to leave it legible.
 */
const notebook = `<g transform="rotate(-4 180 240)"><rect x="46" y="52" width="268" height="370" rx="10" fill="#FFF"/>
  <path fill="#DF1B1B" d="M46 62a10 10 0 0 1 10-10h18v370H56a10 10 0 0 1-10-10Z"/>${lines(92, 118, 200, 11)}
  ${words('极限与连续', { x: 94, y: 108, size: 26, color: '#2A5DCB' })}${words('lim sin x / x = 1', { x: 96, y: 160, size: 22, color: '#333', bold: false })}
  ${words('注意：x → 0', { x: 96, y: 212, size: 20, color: '#DF1B1B', bold: false })}${words('(1 + 1/n)ⁿ → e', { x: 96, y: 264, size: 22, color: '#333', bold: false })}
  <path fill="#FFD45C" fill-opacity=".5" d="M92 140h196v28H92Z"/></g>
  <g transform="translate(292 330) rotate(24)"><path fill="#2F6FDB" d="M-9-130H9V40H-9Z"/><path fill="#F2D2A9" d="M-9 40H9L0 66Z"/><path fill="#333" d="m-3 57 3 9 3-9Z"/></g>`;

const laptop = `<rect x="96" y="70" width="230" height="150" rx="10" fill="#3D4654"/><rect x="106" y="80" width="210" height="130" rx="4" fill="#DFF0FF"/>
  ${at(176, 106, icon('player-play', { size: 70, color: '#DF1B1B', filled: true }))}<path fill="#C8CFDA" d="M76 220h270l18 26a6 6 0 0 1-5 9H63a6 6 0 0 1-5-9Z"/><path fill="#AAB3C2" d="M182 236h58v10h-58Z"/>`;

/**
 * The x2 of 0 makes the sky's gradient run straight down, as it would otherwise slant to the
 * right. The hills follow the sun to hide its lower part, and the runner comes last, with the feet
 * on the track that starts at 222.
 */
const sunrise = `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#6FA8F5"/><stop offset=".7" stop-color="#FFD9B0"/></linearGradient></defs>
  <path fill="url(#sky)" d="M0 0h480v220H0Z"/><circle cx="330" cy="170" r="46" fill="#FFF0C4"/><path fill="#5E9C76" d="M0 180q80-40 170-14t180-8 130 12v60H0Z"/>
  <path fill="#D9603F" d="M0 222h480v138H0Z"/><g stroke="#FFF" stroke-width="4" fill="none"><path d="m150 222-110 138M220 222l-40 138M290 222l30 138M360 222l110 138"/></g>
  ${at(196, 176, icon('run', { size: 96, color: '#333', stroke: 7 }))}`;

/**
 * Coordinates count from 240, 206. The body reaches down to 56, two units past the top of the
 * books at 54, so no gap shows between them.
 */
const cat = `<g transform="translate(240 206)"><rect x="-170" y="54" width="340" height="40" rx="6" fill="#2F6FDB"/><rect x="-150" y="94" width="300" height="36" rx="6" fill="#DF1B1B"/><path fill="#FFF" d="M-160 62h310v24h-310ZM-140 101h280v22h-280Z"/>
  <path fill="#F5A45A" d="M-120 56c-14-74 50-112 124-108 78 4 128 44 122 108Z"/><path fill="none" stroke="#F5A45A" stroke-width="24" stroke-linecap="round" d="M112 46q54-4 40-50"/>
  <path fill="#F5A45A" d="m-128-48-4-52 40 24q16-5 32 0l40-24-4 52q6 46-52 46t-52-46Z"/><path fill="none" stroke="#6B3F1D" stroke-width="5" stroke-linecap="round" d="M-104-42q8 8 16 0M-64-42q8 8 16 0M-82-24q6 6 12 0"/>
  <path stroke="#DD8336" stroke-width="9" stroke-linecap="round" d="M-10-44v26M20-48v28M50-44v26"/></g>`;

/**
 * Three boards, 146 apart, with eight books on each.
 */
const shelf = Array.from({ length: 3 }, (_, row) => {
  const colors = ['#DF1B1B', '#2F6FDB', '#1FA463', '#F5A623', '#8A5BD6', '#57606F', '#F0643C', '#12B7F5'];
  // A book's drop of 0, 8, 16 or 24 is added to its top and taken from its height, so that its
  // foot stays on the board. Book 1 of row 0 drops (7 % 4) * 8 = 24: top 68, height 80, foot 148.
  // Steps of 3 through eight colours use each one once in a row, which holds only while the two
  // numbers share no factor.
  const books = colors.map(
    (_color, i) =>
      `<rect x="${34 + i * 37}" y="${44 + row * 146 + ((i * 7 + row * 5) % 4) * 8}" width="32" height="${104 - ((i * 7 + row * 5) % 4) * 8}" rx="3" fill="${colors[(i * 3 + row) % 8]}"/>`,
  );
  return `${books.join('')}<path fill="#A8713F" d="M16 ${148 + row * 146}h328v16H16Z"/>`;
}).join('');

/**
 * Three rows of seven days, of which the first 12 are ticked. Day 11 falls in column 4, row 1, so
 * its cell is at 266, 176 and its tick at 274, 194. The tick's offset of 8 centres its 24 units in
 * a cell 40 wide.
 */
const week = `<rect x="60" y="40" width="360" height="280" rx="14" fill="#FFF"/><path fill="#1FA463" d="M60 54a14 14 0 0 1 14-14h332a14 14 0 0 1 14 14v36H60Z"/>
  ${words('本周计划', { x: 240, y: 75, size: 24, anchor: 'middle' })}${Array.from(
    { length: 21 },
    (_, day) =>
      `<rect x="${78 + (day % 7) * 47}" y="${108 + Math.floor(day / 7) * 68}" width="40" height="58" rx="6" fill="${day < 12 ? '#D5F0E1' : '#F2F4F7'}"/>${
        day < 12
          ? at(
              86 + (day % 7) * 47,
              126 + Math.floor(day / 7) * 68,
              icon('check', { size: 24, color: '#1FA463', stroke: 3 }),
            )
          : ''
      }`,
  ).join('')}`;

/** What students take pictures of, in all shapes. */
export const moments: Record<string, Picture> = {
  notes: photo(360, 480, wood(360, 480) + notebook),
  desk: photo(480, 360, wood(480, 360) + laptop + cup(410, 120)),
  run: photo(480, 360, sunrise),
  cat: photo(480, 360, `<path fill="#FCEBD9" d="M0 0h480v360H0Z"/><path fill="#E9C79B" d="M0 300h480v60H0Z"/>${cat}`),
  shelf: photo(360, 480, `<path fill="#F3E3CE" d="M0 0h360v480H0Z"/>${shelf}`),
  plan: photo(480, 360, wood(480, 360) + week),
};
