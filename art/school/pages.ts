/*
 * Composes the pictures for the news, the entrances of the home page and the logos. News pictures
 * mostly share one scene, a gradient ground with a pale disc and stars, and differ in palette and
 * in the figure set in the middle. The figures are either a subject's sign on a card or teachers
 * scaled down beforehand.
 */
import { icon, type Picture, scaled, svg } from '../draw';
import { pictures as launch } from '../pictures/launch';
import { at, card, ground, type Palette, round, star } from './kit';
import { teacher } from './people';

/**
 * The first two colours make the ground and the third the stars. The ground defines a gradient
 * with a fixed id, so a figure must not bring another of that name.
 */
const scene = (colors: Palette, figure: string): Picture => ({
  width: 480,
  height: 320,
  content: `${ground(480, 320, colors)}<circle cx="240" cy="170" r="130" fill="#FFF" fill-opacity=".16"/>${figure}${star(76, 74, 14, colors[2])}${star(412, 240, 10, colors[2])}${star(398, 62, 8, '#FFF')}`,
});

/**
 * The cast is needed because map returns a plain array type and forgets that there are three. The
 * order matters only for matching names to variables.
 */
const [li, wang, sun] = (['li', 'wang', 'sun'] as const).map((name) => round(teacher(name), 190)) as [
  Picture,
  Picture,
  Picture,
];

/**
 * A card's sign takes the darker colour of its ground. Among the teachers, li is written last and
 * a little larger, and so stands in front of the other two.
 */
export const news: Record<string, Picture> = {
  campus: {
    width: 480,
    height: 320,
    content: `<path fill="#FFC4BB" d="M0 0h480v320H0Z"/><circle cx="372" cy="74" r="34" fill="#FFE9B8"/><g transform="translate(0 77)">${scaled(svg('launch/campus'), 1.28).content}</g>`,
  },
  exam: scene(['#5B93F3', '#2A5DCB', '#FFD45C'], card(240, 164, 138, 'clipboard-check', '#2A5DCB', '#FFD45C')),
  award: scene(['#F8BE48', '#DE8F16', '#FFF6DC'], card(240, 164, 138, 'trophy', '#DE8F16', '#FFF0C4')),
  teachers: scene(
    ['#F4645F', '#CB1D22', '#FFD45C'],
    at(30, 130, sun) + at(260, 130, wang) + at(145, 116, scaled(li, 1.08)),
  ),
  reading: scene(['#36BF93', '#158063', '#FFE07A'], card(240, 164, 138, 'books', '#158063', '#FFE07A')),
  calendar: scene(['#9A79EE', '#6444C8', '#FFC1DC'], card(240, 164, 138, 'calendar-event', '#6444C8', '#FFC1DC')),
};

/** An entrance of the home page, 45 points. */
const entrance = (from: string, to: string, sign: string): Picture => ({
  width: 90,
  height: 90,
  content: `<defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="90" height="90" rx="30" fill="url(#ground)"/><circle cx="66" cy="66" r="30" fill="#FFF" fill-opacity=".14"/>${at(22, 22, icon(sign, { size: 46, color: '#FFF', filled: true }))}`,
});

/**
 * The first colour begins the gradient at the upper left, the second ends it at the lower right.
 */
export const entrances: Record<string, Picture> = {
  course: entrance('#FF7A6E', '#DF1B1B', 'book'),
  live: entrance('#FFA45C', '#F26A1B', 'device-tv'),
  practice: entrance('#5B9BFF', '#2A62DB', 'clipboard-text'),
  classes: entrance('#4FD0A5', '#17976F', 'school'),
  teacher: entrance('#A98BF5', '#6B49D1', 'user'),
  goods: entrance('#FF8DB3', '#DB4A80', 'shopping-cart'),
  group: entrance('#FFC44D', '#EE9410', 'discount'),
  news: entrance('#4CC8DA', '#128FA8', 'article'),
  clockin: entrance('#FF9470', '#E94B2C', 'calendar-event'),
  library: entrance('#7C93F2', '#4358CB', 'folder'),
  oneToOne: entrance('#5FC7F5', '#1E88C9', 'headphones'),
  hours: entrance('#F7B267', '#D9772B', 'hourglass'),
  booking: entrance('#8FD16A', '#4E9A2C', 'alarm'),
  vip: entrance('#F0C36B', '#B9812A', 'crown'),
  mall: entrance('#F58BD0', '#C9449C', 'gift'),
};

/**
 * The cast only satisfies the compiler; nothing checks at run time that nlogo is there.
 */
export const logos = { emblem: svg('launch/emblem'), name: launch.nlogo as Picture };
