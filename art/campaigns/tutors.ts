/*
 * Draws the pictures for finding a tutor: wide invitations, filters, badges, posters and 25
 * round-numbered portraits from header1 to header25. No portrait is stored; lookOf derives each
 * from its number by remainders, so the same number gives the same person wherever it is used.
 * That is why the posters for 1, 2 and 5 show the people of header1, header2 and header5. Changing
 * the length or order of a list of looks changes many portraits at once.
 */
import { box, icon, type Picture, stack } from '../draw';
import { type Look, person } from '../person';
import { at, round, star, words } from '../school/kit';
import { type Portrait, student } from '../school/people';
import { button, type Colors, line, WIDTH } from './kit';
import { cover } from './topicKit';

/**
 * Its ground also marks 学长 in the filter and in the badge N, as the counterpart of pink.
 */
const blue: Colors = { ground: '#4C7DF0', shade: '#3D6BDA', accent: '#FFE08A', ink: '#2A4A9C' };
/**
 * Stands outside the palette, as Colors has no place for a second main colour.
 */
const pink = '#FF6F9C';

/**
 * The place in this list, not the number, picks the hair: 3 gets 'long', 8 'bun', and 13, the
 * sixth, 'long' again. A number put in the middle changes the hair of those after it, so add new
 * ones at the end.
 */
const women = [3, 8, 9, 11, 12, 13, 14, 16, 19, 22];
const womensHair: Look['hair'][] = ['long', 'bun', 'straight', 'ponytail', 'bob'];
/**
 * Three styles, and glasses also go by the remainder of 3, so each man with glasses has 'swept'
 * hair. A fourth style would break up that pairing.
 */
const mensHair: Look['hair'][] = ['short', 'swept', 'curly'];
/**
 * Seven shirts, five grounds and four cuts share no common factor. So among the numbers 1 to 25 no
 * two portraits have both the same shirt and the same ground, nor the same shirt and the same cut.
 */
const shirts = ['#34507E', '#DF1B1B', '#2E8B6B', '#6F54C6', '#16A5B8', '#F2752F', '#D6568A'];
const cuts: Look['cut'][] = ['shirt', 'hood', 'round', 'suit'];
const grounds = [
  ['#CFE0FB', '#E4EEFD'],
  ['#FFDCC2', '#FFECDD'],
  ['#D2EDC8', '#E8F6E2'],
  ['#DDD3F8', '#EDE7FC'],
  ['#FBE3B5', '#FDF1D8'],
];

/**
 * For 8: a woman, second in the list, so 'bun'; brown hair, as 8 divides by 4; shirts[1], cuts[0]
 * and grounds[3]; no glasses, as 8 % 3 is 2.
 */
function lookOf(number: number): Portrait {
  const isWoman = women.includes(number);
  const hairs = isWoman ? womensHair : mensHair;
  const [ground, halo] = grounds[number % grounds.length];
  return {
    hair: hairs[(isWoman ? women.indexOf(number) : number) % hairs.length],
    hairColor: number % 4 === 0 ? '#6B4636' : '#3B3440',
    shirt: shirts[number % shirts.length],
    cut: cuts[number % cuts.length],
    glasses: number % 3 === 1,
    ground,
    halo,
  };
}

/** A tutor with what he is known for. */
const poster = (number: number, title: string): Picture => {
  // Ground and halo are taken out because the poster paints them itself, over its whole area;
  // person gets just the features and clothes.
  const { ground, halo, ...look } = lookOf(number);
  return {
    width: 166,
    height: 206,
    content: `<rect width="166" height="206" fill="${ground}"/><circle cx="83" cy="120" r="76" fill="${halo}"/>
      ${at(8, 56, round(person(look), 150))}
      ${line(title, 83, 34, 20, blue.ink)}${star(146, 62, 7, '#FFF')}${star(18, 84, 5, '#FFF')}`,
  };
};

/** A wide button with a headline, a line below it, and a sign. */
const invitation = (
  width: number,
  height: number,
  title: string,
  note: string,
  sign: string,
  color: string,
): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="12" fill="#FFF"/>
    ${words(title, { x: 20, y: height * 0.48, size: 21, color })}
    ${words(note, { x: 20, y: height * 0.78, size: 13, color: '#777', bold: false })}
    ${at(width - 66, height / 2 - 23, icon(sign, { size: 46, color, stroke: 2.5 }))}`,
});

/**
 * The look that isn't chosen is the same grey for each filter, so color affects the first picture
 * alone.
 */
const filter = (name: string, color: string): [chosen: Picture, other: Picture] => [
  button(40, 18.5, name, color),
  button(40, 18.5, name, '#E9ECF3', '#777'),
];
/**
 * These constants go into the record by shorthand, so their names are the picture names: renaming
 * one renames its picture.
 */
const [xjSel, xj] = filter('学姐', pink);
const [xzSel, xz] = filter('学长', blue.ground);

/**
 * A radius of half the side makes each box a circle. The white one is 3 wider than the coloured
 * one, which leaves a thin white rim.
 */
const badge = (sign: string, color: string) =>
  stack(box(25, 25, '#FFF', 12.5), box(22, 22, color, 11), icon(sign, { size: 15, color: '#FFF', stroke: 2.5 }));

/** Students who passed the exam and now teach others. */
export const tutors: Record<string, Picture> = {
  bg1: cover(blue, 240),
  img1: invitation(327, 74, '联系学长学姐', '一对一辅导，上岸的人陪你上岸', 'message-circle', blue.ground),
  img2: invitation(340, 72.5, '招募学长学姐', '把你的经验讲给后来的人', 'user-plus', pink),
  bg2: invitation(340, 131, '哪位学长学姐适合你', '答几道小题，马上知道', 'clipboard-list', blue.ground),
  bg3: box(340, 31, '#E3EBFF', 8),
  ppBtn: button(70, 23, '立即匹配', blue.ground),
  itemBG: box(175, 260, '#FFF', 10),
  content1: poster(1, '讲义写满三年'),
  content2: poster(2, '总分排名第2'),
  content3: poster(5, '专硕备考全程陪'),
  conBtn: button(60, 31, '联系TA', blue.ground),
  xjSel,
  xj,
  xzSel,
  xz,
  L: badge('gender-female', pink),
  N: badge('gender-male', blue.ground),
  ...Object.fromEntries(
    Array.from({ length: 25 }, (_, index) => [`header${index + 1}`, student(lookOf(index + 1))] as const),
  ),
  detailCon: button(125, 25, '联系TA', blue.accent, blue.ink),
  detailNop: {
    width: 300,
    height: 200,
    content: `<rect width="300" height="200" rx="10" fill="#E3EBFF"/>
      ${at(16, 58, icon('users', { size: 84, color: blue.ground, stroke: 2 }))}
      ${words('一对一辅导班', { x: 116, y: 88, size: 25, color: blue.ink })}
      ${words('一人一份计划，哪里不会讲哪里', { x: 116, y: 114, size: 12, color: '#666', bold: false })}
      ${at(116, 132, button(100, 30, '去看看', blue.ground))}`,
  },
  detailBottom: {
    width: WIDTH,
    height: 55,
    content: `<rect width="${WIDTH}" height="55" fill="${blue.ground}"/>${line('联系TA，开始一对一辅导', WIDTH / 2, 35, 19, '#FFF')}`,
  },
};
