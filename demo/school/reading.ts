/*
 * Serves the school's news and its library of documents: categories, lists, single entries,
 * downloads and views. The short tuples become full records when `library` is seeded, with ids and
 * times that follow from their position. The routes read these shared records, so a view that is
 * counted moves a document in the list sorted by views.
 */
import { Hono } from 'hono';
import { fail, HOUR, ok, page, pageOfLast, seconds, seed } from '../kit';
import { pictures } from './pictures';

/**
 * Key of the picture, id in `groups`, title, description. The newest story stands first.
 */
const stories: [keyof typeof pictures.news, number, string, string][] = [
  ['exam', 1, '全国大学英语四级考试报名时间公布', '请同学们在规定时间内登录报名系统完成资格审核与缴费，逾期不再补报。'],
  ['campus', 2, '深圳科技园校区搬新家，欢迎来参观', '新校区增设两间录播教室和一间自习室，工作日 9:00–21:00 开放。'],
  [
    'award',
    2,
    '我校学员在全国青少年编程比赛中获一等奖',
    '十二岁的陈同学用三个月完成了一款帮助盲人识别红绿灯的小程序。',
  ],
  ['teachers', 2, '教研日记：一节公开课是怎样备出来的', '从选题、试讲到最后的板书，李明远老师和团队前后改了七稿。'],
  ['reading', 3, '给备考同学的五条睡眠建议', '固定起床时间，比固定睡觉时间更重要。'],
  ['calendar', 1, '考研倒计时：各科复习时间表', '数学保持手感，政治开始背框架，英语每天一篇阅读。'],
  ['exam', 1, '教师资格面试常见问题解答', '试讲可以带教材吗？结构化抽到没准备过的题怎么办？'],
];

/**
 * The ids come from the order of the names, and the stories refer to them by number; a new name
 * belongs at the end.
 */
const groups = ['考试动态', '校园新闻', '学习方法'].map((name, index) => ({ id: index + 1, name }));

/** Name, kind, author, description, category. */
const files: [string, string, string, string, number][] = [
  ['高等数学公式大全', 'pdf', '李明远', '覆盖极限、导数、积分和级数的常用公式，可打印。', 11],
  ['四级高频词 800', 'xlsx', '王若溪', '按出现次数排序，含音标与例句。', 11],
  ['考研政治思维导图', 'pdf', '刘国栋', '五门课程一张图看清。', 11],
  ['教师资格试讲教案模板', 'docx', '周雅琴', '小学语文、数学、英语各三篇。', 12],
  ['初级会计分录速查表', 'xls', '陈静怡', '', 12],
  ['申论大作文范文十篇', 'doc', '吴振华', '附评分要点。', 12],
  ['Python 入门课件', 'pptx', '何子轩', '与点播课同步。', 2],
];

/**
 * The first story is 2 hours old, the second 21, and each has 133 fewer clicks than the one
 * before. Views of documents jump about on purpose of the remainder: 0, 377, 754, 231 and so on,
 * so sorting by views gives another order than sorting by time.
 */
export const library = seed(() => ({
  news: stories.map(([picture, group, title, description], index) => ({
    id: index + 1,
    group,
    title,
    description,
    created_at: seconds() - (index * 19 + 2) * HOUR,
    click_rate: 1204 - index * 133,
    thumb_img: pictures.news[picture],
    content: `<p><img src="${pictures.news[picture]}" style="width:100%"></p><p>${description}</p>`,
  })),
  documents: files.map(([name, file_ext, author, instruction, group], index) => ({
    id: index + 1,
    name,
    author,
    file_ext,
    instruction,
    group,
    created_at: seconds() - (index * 50 + 5) * HOUR,
    browse_base: 100,
    browse_num: (index * 377) % 900,
  })),
}));

/**
 * A child's id is its parent's id times ten plus a digit, as 11 and 12 under 1. The list route
 * relies on this to find the parent.
 */
const categories = [
  { id: 0, name: '全部' },
  {
    id: 1,
    name: '备考资料',
    child: [
      { id: 0, name: '全部' },
      { id: 11, name: '升学' },
      { id: 12, name: '考证' },
    ],
  },
  { id: 2, name: '课件' },
];

const document = (id: string) => library.documents.find((found) => found.id === Number(id));

export const reading = new Hono()
  .get('/api/app/information/classify', () => ok(groups))
  .post('/api/app/information/index', async (c) => {
    const { classify_id, ...asked } = await c.req.json();
    // A missing or zero category means all the news.
    const chosen = library.news.filter(({ group }) => !Number(classify_id) || group === Number(classify_id));
    return pageOfLast(chosen, c, asked);
  })
  .post('/api/app/information/detail', async (c) => {
    const { information_id } = await c.req.json();
    const found = library.news.find(({ id }) => id === Number(information_id));
    return found ? ok(found) : fail(201, '文章已删除');
  })
  .get('/api/app/library/classify', () => ok(categories))
  .get('/api/app/library/list/:group', (c) => {
    const kind = Number(c.req.param('group'));
    // A document is found under its own category, under the parent and under 0 for all: one in 11
    // answers to 11, 1 and 0. For group 2 the division gives 0, so it answers to 2 and 0.
    const documents = library.documents.filter(({ group }) => [0, group, Math.floor(group / 10)].includes(kind));
    const isHot = c.req.query('order') === 'hot';
    // Sorts a copy; otherwise the documents keep their seeded order, the newest first.
    return page(isHot ? documents.toSorted((a, b) => b.browse_num - a.browse_num) : documents, c);
  })
  .get('/api/app/library/detail/:id', (c) => {
    const found = document(c.req.param('id'));
    return found ? ok(found) : fail(201, '文档已删除');
  })
  .get('/api/app/library/download/:id', (c) => ok({ download_url: new URL('/demo/handout.pdf', c.req.url).href }))
  .put('/api/app/library/pv/:id', (c) => {
    const found = document(c.req.param('id'));
    // An unknown document is passed over, and the app still gets a success.
    if (found) found.browse_num++;
    return ok();
  });
