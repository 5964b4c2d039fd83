/*
 * Draws the covers of the courses. A table describes each one by its texts, palette, hero and
 * marks, and a single function lays them out at 640 by 360, so all covers share one arrangement.
 * The hero decides the right half: a teacher in a circle or a card with a sign. The result keeps
 * the keys of the table.
 */
import type { Picture } from '../draw';
import { at, card, ground, type Palette, pill, round, star, words } from './kit';
import { teacher } from './people';

/**
 * The title's length governs its size, but line and note are drawn at fixed sizes, so those have
 * to be kept short by whoever writes them.
 */
type Cover = {
  title: string;
  line: string;
  note: string;
  colors: Palette;
  /** Who teaches, or the sign of the subject. */
  hero: { teacher: Parameters<typeof teacher>[0] } | { sign: string };
  /** Drifting around the hero. */
  marks: [string, string, string];
  /**
   * Left out, it reaches words as undefined. It shapes the title and the marks, not the line or
   * the note.
   */
  serif?: boolean;
};

/**
 * In each palette the first two colours make the ground and the third is the accent, used for bar,
 * button and circle. Some are shared, so a change to violet or orange shows on two covers.
 */
const blue: Palette = ['#3D7BEB', '#2257C4', '#FFD45C'];
const red: Palette = ['#F04A4A', '#C9161B', '#FFD45C'];
const green: Palette = ['#2DB585', '#128260', '#FFE07A'];
const violet: Palette = ['#8E6BEA', '#5F3FC2', '#FFC1DC'];
const orange: Palette = ['#FF9A4D', '#EE6A1F', '#FFF0B8'];
const teal: Palette = ['#22B3C6', '#0C7F95', '#FFE07A'];
const ink: Palette = ['#4B5568', '#2C3444', '#F0705F'];
const gold: Palette = ['#F2B134', '#D98A12', '#FFF3CF'];
const pink: Palette = ['#F0749F', '#CF4478', '#FFE6A3'];

/**
 * The order of marks matters: the second is written in the accent colour, and the third appears
 * only on covers with a sign.
 */
const covers: Record<string, Cover> = {
  math: {
    title: '高等数学',
    line: '从极限到微积分',
    note: '考研 · 期末通用',
    colors: blue,
    hero: { teacher: 'li' },
    marks: ['∑', 'π', '√x'],
  },
  english: {
    title: '英语四级',
    line: '听说读写全面突破',
    note: 'CET-4 冲刺班',
    colors: red,
    hero: { teacher: 'wang' },
    marks: ['Hi', 'A+', 'abc'],
  },
  physics: {
    title: '高中物理',
    line: '力学电学一次讲透',
    note: '同步提高',
    colors: teal,
    hero: { sign: 'atom-2' },
    marks: ['F=ma', 'v', 'Ω'],
  },
  coding: {
    title: 'Python 编程',
    line: '零基础写出第一个程序',
    note: '项目实战',
    colors: ink,
    hero: { sign: 'code' },
    marks: ['{ }', '01', '#'],
  },
  calligraphy: {
    title: '书法入门',
    line: '一笔一画写好中国字',
    note: '硬笔 · 软笔',
    colors: ['#C8493A', '#8E2A20', '#F6DDB4'],
    hero: { sign: 'ballpen' },
    marks: ['永', '文', '墨'],
    serif: true,
  },
  accounting: {
    title: '初级会计',
    line: '实务与经济法基础',
    note: '考点精讲',
    colors: green,
    hero: { sign: 'calculator' },
    marks: ['¥', '%', '±'],
  },
  teaching: {
    title: '教师资格证',
    line: '笔试面试一站通关',
    note: '综合素质 · 教育知识',
    colors: orange,
    hero: { teacher: 'chen' },
    marks: ['教', '育', '✓'],
  },
  civil: {
    title: '公务员考试',
    line: '行测申论系统班',
    note: '国考 · 省考',
    colors: ['#3C5A99', '#223B70', '#FFD45C'],
    hero: { teacher: 'wu' },
    marks: ['公', '考', '1st'],
  },
  writing: {
    title: '语文写作',
    line: '读懂名篇，写好作文',
    note: '小升初衔接',
    colors: gold,
    hero: { sign: 'feather' },
    marks: ['诗', '词', '文'],
    serif: true,
  },
  chemistry: {
    title: '趣味化学',
    line: '看得见的化学反应',
    note: '实验公开课',
    colors: violet,
    hero: { sign: 'flask-2' },
    marks: ['Zn', 'Na', 'pH'],
  },
  painting: {
    title: '少儿绘画',
    line: '画出心里的小世界',
    note: '6–12 岁',
    colors: pink,
    hero: { teacher: 'feng' },
    marks: ['●', '▲', '■'],
  },
  postgraduate: {
    title: '考研政治',
    line: '框架清晰，背得更少',
    note: '全程直播',
    colors: ['#D93A4A', '#9C1730', '#FFD45C'],
    hero: { teacher: 'liu' },
    marks: ['研', '考', '★'],
  },
  examEnglish: {
    title: '考研英语',
    line: '真题读透，作文不背模板',
    note: '英语一 · 英语二',
    colors: violet,
    hero: { teacher: 'wang' },
    marks: ['abc', 'A+', 'Hi'],
  },
  examBundle: {
    title: '考研联报',
    line: '几门一起学，计划只排一次',
    note: '英语 · 数学 · 政治',
    colors: orange,
    hero: { sign: 'school' },
    marks: ['英', '数', '政'],
  },
};

/**
 * Texts start at x 62 to 64, because the middle 530 of 640 begins at 55: anything further left
 * would be lost in the lists. The short bar above the title follows the title's size, at y 74.1
 * for size 66 and 84.45 for size 57.
 */
function draw({ title, line, note, colors, hero, marks, serif }: Cover): Picture {
  const [from, to, accent] = colors;
  // The smallest of three limits wins. The second counts only characters outside printable ASCII,
  // which are about as wide as the size; the third counts all of them. Four Chinese characters
  // allow 71.25 and are held at 66, five get 57, and Python 编程 with nine characters gets 48.9. A
  // title wholly in ASCII divides by 0, which gives Infinity and leaves the other limits to
  // decide.
  const size = Math.min(66, 285 / title.replace(/[ -~]/g, '').length, 440 / title.length);
  // Testing for the key tells the two kinds of hero apart and lets the type follow. The portrait
  // of 300 placed at 330, 60 has its middle at x 480, like the circles, and ends exactly at the
  // lower edge, 360.
  const figure =
    'teacher' in hero
      ? `<circle cx="480" cy="215" r="130" fill="${accent}" fill-opacity=".92"/><circle cx="480" cy="215" r="152" fill="none" stroke="#FFF" stroke-opacity=".25" stroke-width="3"/>${at(330, 60, round(teacher(hero.teacher), 300))}`
      : card(482, 186, 170, hero.sign, to, accent);
  // The third place, at 564, 312, lies within the portrait's square, so a cover with a teacher
  // takes just the first two marks.
  const drifting = marks.slice(0, 'teacher' in hero ? 2 : 3).map((mark, index) => {
    // Each entry gives x, y and size. The cast holds because marks has exactly three members and
    // index therefore stays below 3.
    const [x, y, big] = [
      [345, 84, 34],
      [556, 66, 40],
      [564, 312, 28],
    ][index] as [number, number, number];
    return words(mark, { x, y, size: big, color: index === 1 ? accent : '#FFFFFF8C', anchor: 'middle', serif });
  });
  // Lists show the middle 530 points of the width.
  return {
    width: 640,
    height: 360,
    content: `${ground(640, 360, [from, to, accent])}<circle cx="590" cy="30" r="120" fill="#FFF" fill-opacity=".07"/>
      ${drifting.join('')}${figure}${star(330, 322, 10, '#FFFFFFB0')}${star(365, 128, 8, accent)}
      <rect x="64" y="${150 - size * 1.15}" width="34" height="7" rx="3.5" fill="${accent}"/>
      ${words(title, { x: 62, y: 168, size, serif })}${words(line, { x: 64, y: 212, size: 24, color: '#FFFFFFE0', bold: false })}${pill(note, 64, 252, 21, accent, to)}`,
  };
}

/**
 * Draws all covers as the module loads, each under its key from the table.
 */
export const courses = Object.fromEntries(Object.entries(covers).map(([name, cover]) => [name, draw(cover)]));
