/*
 * Draws what the pages about exam books need: a tall description for each book, the three steps to
 * its course, and the buttons and dialogs around them. The descriptions all come from detail,
 * whose height grows with the number of points. The mathematics books share one set of points
 * through mathCourse and differ in title and label. Everything is built once, when the module
 * loads.
 */
import { box, disc, icon, type Picture, red, stack, white } from '../draw';
import { at, card, pill, star, words } from '../school/kit';
import { button, type Colors, line, WIDTH } from './kit';

const colors: Colors = { ground: '#DF1B1B', shade: '#C41216', accent: '#FFE3A8', ink: '#7A1414' };

/** What a book's course brings, under one another. */
function detail(title: string, subject: string, sign: string, points: [string, string][]): Picture {
  // The head takes 190, each point 92, and 20 are left at the foot: three points make 466 plus 20,
  // so 486.
  const height = 190 + points.length * 92 + 20;
  // The signs are chosen by place from a list of four, so a fifth point would need a fifth sign.
  const rows = points.map(([name, text], index) => {
    // Cards start at 190, 282 and 374. Each is 80 high, which leaves gaps of 12.
    const y = 190 + index * 92;
    // The disc of 36 sits 22 below the card's top, which centres it in the 80. The words start at
    // 78, or 14 to the right of the disc.
    return `<rect x="15" y="${y}" width="345" height="80" rx="10" fill="#FFF"/>
      ${at(28, y + 22, stack(disc(36, '#FFE9E5'), icon(['video', 'pencil', 'message-question', 'certificate'][index], { size: 20, color: red })))}
      ${words(name, { x: 78, y: y + 35, size: 16, color: '#333' })}${words(text, { x: 78, y: y + 58, size: 12, color: '#888', bold: false })}`;
  });
  // The title is cut after its fourth character, whatever it says: 考研英语词汇精讲配套课 becomes 考研英语 above
  // 词汇精讲配套课. A new title should therefore have a natural break there. The coloured head bulges
  // down to 162 in the middle and so ends above the first card at 190. Its path spells out 375, so
  // it has to change together with WIDTH.
  return {
    width: WIDTH,
    height,
    content: `<path fill="#FFF1EF" d="M0 0h${WIDTH}v${height}H0Z"/><path fill="${colors.ground}" d="M0 0h375v140q-187 44-375 0Z"/>
      <path fill="${colors.shade}" d="M0 0h120L0 110Z"/>${card(312, 80, 66, sign, red, colors.accent)}
      ${pill(subject, 20, 26, 12, colors.accent, colors.ink)}${words(title.slice(0, 4), { x: 20, y: 86, size: 24 })}
      ${words(title.slice(4), { x: 20, y: 118, size: 24 })}${rows.join('')}`,
  };
}

/**
 * The kind appears only in the small label above the title; the points stay the same for every
 * book.
 */
const mathCourse = (title: string, kind: string) =>
  detail(title, kind, 'math-function', [
    ['逐题视频讲解', '扫描书上的题号，看名师讲透每一道题'],
    ['同步刷题', '章节题目随书更新，错题自动归集'],
    ['学习群答疑', '教辅老师每天在线，不让问题过夜'],
  ]);
const exercises = (kind: string) => mathCourse('考研数学基础训练题集', kind);
const papers = (kind: string) => mathCourse('考研数学历年真题解析', kind);

/**
 * Each step is matched by place with a sign in flow, so both lists must keep the same order and
 * length.
 */
const steps = ['加入学习群', '领取课程', '开始学习'];
/**
 * The discs of 40 start at 42, 167 and 292, so their centres are at 62, 187 and 312, just where
 * the dashed line begins, passes and ends. The line is drawn first, so that the discs cover it. A
 * fourth step would fall outside the width.
 */
const flow: Picture = {
  width: WIDTH,
  height: 120,
  content: `<path fill="#FFF1EF" d="M0 0h375v120H0Z"/><path stroke="#F5B5B0" stroke-width="2" stroke-dasharray="5 5" d="M62 44h250"/>
    ${steps.map((step, index) => `${at(42 + index * 125, 24, stack(disc(40, red), icon(['users', 'gift', 'book'][index], { size: 22, color: white, stroke: 2 })))}${line(step, 62 + index * 125, 92, 14, '#333')}`).join('')}`,
};

const present: Picture = {
  width: 130,
  height: 113,
  content: `${card(65, 62, 72, 'gift', red, '#FFD45C')}${star(16, 30, 9, '#FFD45C')}${star(118, 84, 7, '#FFD45C')}`,
};

/** Room for a code of 80 points in its white field, and for the word that closes it at the foot. */
const codeCard: Picture = {
  width: 335,
  height: 350,
  content: `<rect width="335" height="350" rx="14" fill="${colors.ground}"/><path fill="${colors.shade}" d="M0 14A14 14 0 0 1 14 0h130L0 130Z"/>
    ${line('扫码加入学习群', 167, 52, 24, colors.accent)}${line('名师答疑 · 资料共享 · 每日打卡', 167, 82, 13, '#FFF')}
    <rect x="112" y="134" width="110" height="110" rx="8" fill="#FFF"/>${line('长按识别二维码', 167, 274, 13, '#FFF')}
    <path stroke="#FFF" stroke-opacity=".3" d="M20 310h295"/>${line('关闭', 167, 336, 15, '#FFF')}`,
};

/**
 * The disc of 48 starts at 92, which centres it in 232. It ends at 66, within the tinted head,
 * which reaches down to 80 in the middle. The white below stays empty.
 */
const goals: Picture = {
  width: 232,
  height: 216,
  content: `<rect width="232" height="216" rx="12" fill="#FFF"/><path fill="#FFE9E5" d="M0 12A12 12 0 0 1 12 0h208a12 12 0 0 1 12 12v50q-116 36-232 0Z"/>
    ${at(92, 18, stack(disc(48, red), icon('target-arrow', { size: 28, color: white, stroke: 2 })))}`,
};

/**
 * Has no ground of its own: BookPageSucceeBG lays it on a white box, which must keep the same size
 * of 288. The large disc starts at 84, so its centre is at 144, half of the width.
 */
const success: Picture = {
  width: 288,
  height: 288,
  content: `${at(84, 50, stack(disc(120, '#FFE9E5'), disc(88, red), icon('check', { size: 48, color: white, stroke: 6 })))}
    ${star(60, 70, 12, '#FFD45C')}${star(234, 90, 9, '#FFD45C')}${star(220, 176, 7, red)}${star(66, 168, 8, red)}`,
};

/** The courses that come with the school's exam books. */
export const bookPage: Record<string, Picture> = {
  Next: present,
  GetBtn: button(114, 33, '立即领取', red),
  Close: stack(disc(30, '#000', { opacity: 0.4 }), icon('x', { size: 14, color: white, stroke: 2 })),
  QRbg: codeCard,
  TagTipBg: goals,
  BookPage: detail('考研英语词汇精讲配套课', '英语', 'abc', [
    ['词根词缀，成串记忆', '随书 30 天计划，每天一课'],
    ['真题例句', '每个重点词都配近十年真题原句'],
    ['每日听写', '学习群里打卡，老师批改'],
  ]),
  BookPage2: detail('考研英语语法与长难句配套课', '英语', 'language', [
    ['拆句六步法', '从主干到从句，一眼看清结构'],
    ['每日一句', '真题长难句逐句精讲'],
    ['翻译批改', '学习群里提交译文，老师点评'],
  ]),
  BookPage3: exercises('数学一'),
  BookPage4: exercises('数学二'),
  BookPage5: exercises('数学三'),
  BookPage6: papers('数学一'),
  BookPage7: papers('数学二'),
  BookPage8: papers('数学三'),
  BookPage9: mathCourse('考研数学基础复习教材', '数学'),
  BookPageFlow: flow,
  InputBtn: button(150, 43, '加入学习群', '#FF8A1F'),
  GetCourseBtn: button(150, 43, '领取课程', red),
  BookPageGotoStudy: button(150, 43, '去学习', red),
  BookPageSucceeBG: stack(box(288, 288, white), success),
};
