/*
 * Holds the starting content of the discussion groups: the circles, the plates with their
 * permissions, and the drafts of posts with likes and comments. It is plain data without logic,
 * tied together by numbers that depend on position. A draft names its group, plate and people by
 * number, and its comments refer to each other by their place in the list. Times are given as
 * hours before the present, so the posts stay recent whenever the data is loaded.
 */
import { pictures } from './pictures';

const { moments } = pictures;

/** Interest groups: name, picture, members, what they are for, and what they announce. */
export const circles: [string, string, number, string, string][] = [
  [
    '考研数学研习社',
    moments.notes,
    3286,
    '一起刷题、一起改错。每周三晚上集中答疑，提问前请先写出自己的思路，别人才知道你卡在哪一步。',
    '第七周打卡已经开始',
  ],
  [
    '每日英语晨读',
    pictures.news.reading,
    5120,
    '每天十五分钟，读出声来。',
    '本月晨读材料已更新，请到文库下载；连续打卡二十一天的同学可以领取纸质单词本一册。',
  ],
  ['编程新手村', moments.desk, 1874, '从第一行代码开始，报错不可怕。', '周日下午两点线上组队做小项目'],
  ['教资上岸互助', pictures.news.teachers, 2403, '笔试资料共享，面试互相试讲。', '面试报名本周五截止'],
  ['书法每日一字', pictures.goods.pens, 968, '静下心来，写好一个字。', '本周临摹：永字八法'],
  ['图书馆自习搭子', moments.shelf, 1542, '找个人一起学习，比一个人更容易坚持。', '文明占座，人走书走'],
];

/** For everybody who is not named here, a plate is open to all. */
const staff = { who_can_post: ['admin'], who_can_reply_post: ['admin'], who_can_reply_comment: ['admin'] };
/**
 * The role names are compared as text when a student writes a post, so a plate that students may
 * use must list 'student' exactly.
 */
const everybody = ['admin', 'teacher', 'student'];
/**
 * Spreading this copies references, not arrays: the open plates share the one list above, and
 * changing that list in place would change them together.
 */
const open = { who_can_post: everybody, who_can_reply_post: everybody, who_can_reply_comment: everybody };

/**
 * For interest groups. The numbers must differ from those of classPlates, because a plate is
 * looked up in both lists by number alone.
 */
export const plates = [
  { id: 1, name: '学习打卡', ...open },
  { id: 2, name: '经验分享', ...open },
  { id: 3, name: '提问求助', ...open },
  { id: 4, name: '官方公告', ...staff },
];

/**
 * In the last plate the two permissions after the spread replace the open ones; put before it,
 * they would be lost. who_can_reply_post stays open to students there.
 */
export const classPlates = [
  { id: 11, name: '班级动态', ...open },
  { id: 12, name: '作业讨论', ...open },
  {
    id: 13,
    name: '班务通知',
    ...open,
    who_can_post: ['admin', 'teacher'],
    who_can_reply_comment: ['admin', 'teacher'],
  },
];

/** Students are numbered as their users; teachers follow from 201. */
export interface Draft {
  /**
   * From 101 on an interest group, by its place in circles, so 106 is the sixth. Smaller numbers
   * are classes.
   */
  group: number;
  /**
   * Taken from plates for an interest group and from classPlates for a class.
   */
  plate: number;
  author: number;
  /**
   * Whole hours back from the moment of loading. Comments follow the post at steps of ten minutes,
   * so a post needs enough hours for its comments not to lie in the future: three comments take
   * half an hour.
   */
  hoursAgo: number;
  /**
   * May be left out, as the posts of classes do; it then becomes an empty text, and cards for
   * other apps show the content in its place.
   */
  title?: string;
  content: string;
  images?: string[];
  /**
   * Adds the one demo video after the images.
   */
  video?: boolean;
  /**
   * User numbers. Each counts one point towards the order of the list, a comment two.
   */
  likers?: number[];
  /** Who says what; a third entry is the place of the comment that it answers. */
  said?: [author: number, content: string, answers?: number][];
  /**
   * Puts the post ahead of the others in its list, however old it is or how few likes it has.
   */
  top?: boolean;
  fine?: boolean;
}

/**
 * The place in this list becomes the post's number, and comment numbers build on it: the third
 * comment of the second draft is 2 * 100 + 2 = 202. New drafts belong at the end, because one
 * inserted earlier would renumber those after it and move the seeded bookmark of post 2 to another
 * post.
 */
export const drafts: Draft[] = [
  {
    group: 101,
    plate: 4,
    author: 201,
    hoursAgo: 30,
    title: '考研数学第七周学习安排',
    content:
      '本周复习多元函数微分学。周三 20:00 集中答疑，请提前把问题发在"提问求助"版块。\n建议顺序：先看例题，再做课后题，最后整理错题。\n周日之前完成第七周测验，成绩会计入阶段报告。',
    images: [moments.plan],
    likers: [1, 101, 102, 103, 104, 105],
    top: true,
  },
  {
    group: 101,
    plate: 2,
    author: 102,
    hoursAgo: 3,
    title: '三个月把极限从"看不懂"学到"不丢分"',
    content:
      '基础差的同学别急着刷难题。我先把七种未定式各抄了五道例题，每天睡前只看错的那一步，两周之后再做真题，明显顺手了。笔记放在下面，字丑见谅。',
    images: [moments.notes, moments.desk, moments.plan],
    likers: [101, 103, 105, 106, 107],
    said: [
      [103, '第二页的泰勒展开能再拍清楚一点吗？'],
      [102, '晚上回去重拍一张。', 0],
      [1, '太有用了，已经抄了一份！'],
    ],
    fine: true,
  },
  {
    group: 102,
    plate: 1,
    author: 104,
    hoursAgo: 1,
    title: '晨读第 18 天',
    content: '今天读的是环保主题，生词比昨天少了一半。窗外的天刚亮，感觉一整天都很清醒。',
    images: [moments.run],
    likers: [1, 102, 106],
    said: [[106, '一起坚持到 21 天！']],
  },
  {
    group: 106,
    plate: 3,
    author: 105,
    hoursAgo: 6,
    title: '周末有人一起去市图书馆吗',
    content: '周六早上八点半到，想找两位同学坐一桌，互相监督不看手机。中午可以一起吃食堂。',
    images: [moments.shelf],
    likers: [103],
    said: [
      [107, '算我一个，我带插线板。'],
      [105, '太好了，到时候门口见！', 0],
    ],
  },
  {
    group: 103,
    plate: 2,
    author: 212,
    hoursAgo: 9,
    title: '三分钟看懂循环为什么停不下来',
    content: '很多同学在 while 循环里忘了改变条件。录了一小段演示，跟着敲一遍就明白了。',
    video: true,
    likers: [1, 101, 104, 105, 107],
    said: [[101, '原来我的电脑没有坏……']],
  },
  {
    group: 102,
    plate: 2,
    author: 1,
    hoursAgo: 20,
    title: '我的四级听力提分笔记',
    content: '从 120 分到 190 分，主要做了三件事：精听、跟读、整理同义替换。每天一篇，贵在不断。',
    images: [moments.notes, moments.desk, moments.run, moments.plan],
    likers: [102, 103, 104, 106],
    said: [
      [104, '精听一篇大概要多久？'],
      [1, '刚开始四十分钟，后来二十分钟就够了。', 0],
      [106, '同义替换表求分享～'],
    ],
    fine: true,
  },
  {
    group: 106,
    plate: 1,
    author: 107,
    hoursAgo: 26,
    title: '今日学习监督员上岗',
    content: '它压着我的课本睡了一下午，我只好去背单词了。',
    images: [moments.cat],
    likers: [1, 101, 102, 103, 104, 105, 106],
    said: [
      [102, '这位监督员收徒吗？'],
      [103, '建议发工资（小鱼干）。'],
    ],
  },
  {
    group: 104,
    plate: 2,
    author: 103,
    hoursAgo: 28,
    title: '试讲抽到没准备过的课文怎么办',
    content: '先花三分钟写目标和板书，再想两个提问。考官更看重你和"学生"的互动，不是背了多少。',
    likers: [104, 105],
    said: [[105, '板书真的很重要，我上次就是写得太满。']],
  },
  {
    group: 105,
    plate: 1,
    author: 106,
    hoursAgo: 33,
    title: '"永"字第三十遍',
    content: '捺画终于不抖了。老师说手腕放松以后，笔自己会走。',
    images: [pictures.courses.calligraphy, moments.desk],
    likers: [101, 107],
  },
  {
    group: 103,
    plate: 3,
    author: 101,
    hoursAgo: 47,
    title: '列表和元组到底该用哪个',
    content: '课上说元组不能改，那什么时候一定要用元组呢？有没有生活里的例子？',
    likers: [104],
    said: [
      [212, '不希望别人改动的数据就用元组，比如一年有哪十二个月。'],
      [101, '懂了，谢谢老师！', 0],
    ],
  },
  {
    group: 101,
    plate: 1,
    author: 103,
    hoursAgo: 50,
    title: '第 12 天打卡',
    content: '完成第六章全部例题，错了四道，都是计算粗心。',
    images: [moments.plan, moments.notes, moments.shelf, moments.desk, moments.run],
    likers: [102],
  },
  {
    group: 104,
    plate: 3,
    author: 1,
    hoursAgo: 70,
    title: '结构化面试要不要背模板',
    content: '准备了十几道题，总觉得说出来很生硬，想听听大家的办法。',
    images: [moments.desk],
    likers: [103],
    said: [[103, '背思路，不背句子，录音听两遍就自然了。']],
  },
  {
    group: 102,
    plate: 4,
    author: 202,
    hoursAgo: 96,
    title: '本月晨读材料已更新',
    content: '主题为旅行、环保和科技，共 21 篇，附音频与生词表。',
    likers: [101, 104, 106],
  },
  {
    group: 105,
    plate: 2,
    author: 211,
    hoursAgo: 120,
    title: '零基础怎么选第一支毛笔',
    content: '兼毫中楷就够用，不必买贵的。新笔先用温水泡开，写完洗净挂起来，能陪你很久。',
    images: [pictures.goods.pens],
    likers: [105, 106],
  },
  // Of classes
  {
    group: 1,
    plate: 13,
    author: 201,
    hoursAgo: 5,
    content: '下次班会请大家带上这周的错题本，我们一起讲评。',
    likers: [1, 102],
    said: [[102, '收到！']],
    top: true,
  },
  {
    group: 1,
    plate: 12,
    author: 102,
    hoursAgo: 8,
    content: '第三题用洛必达做出来和答案差一个负号，有同学一样吗？',
    images: [moments.notes],
    said: [[1, '分母求导的时候漏了负号，我也错在这里。']],
  },
  {
    group: 1,
    plate: 11,
    author: 1,
    hoursAgo: 27,
    content: '第一阶段测评进步了十一名，谢谢同桌每天晚上陪我对答案！',
    images: [moments.plan, moments.desk],
    likers: [102, 103],
  },
  {
    group: 6,
    plate: 11,
    author: 105,
    hoursAgo: 31,
    content: '衔接班的讲义比学校的好懂多了，推荐先看例题旁边的小字。',
    images: [moments.shelf],
    likers: [1],
  },
];
