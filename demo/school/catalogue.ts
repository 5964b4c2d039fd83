import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { DAY, MINUTE, now, seed } from '../kit';
import { pictures } from './pictures';
import { seasonCourses } from './seasons';
import { teacherOf } from './teachers';

/** What is taught: the teacher, and the outline of every course on it. */
export const subjects = {
  math: { teacher: 'li', topics: '函数与极限 导数与微分 中值定理 不定积分 定积分及其应用 微分方程' },
  english: { teacher: 'wang', topics: '听力场景词 短对话技巧 长篇阅读 仔细阅读 翻译句型 写作模板与避坑' },
  physics: { teacher: 'zhang', topics: '匀变速直线运动 牛顿运动定律 机械能守恒 静电场 恒定电流 电磁感应' },
  coding: { teacher: 'he', topics: '认识变量 条件与循环 函数 列表与字典 读写文件 做一个记账小程序' },
  calligraphy: { teacher: 'feng', topics: '坐姿与执笔 横与竖 撇与捺 间架结构 临摹入门 写一幅作品' },
  accounting: { teacher: 'chen', topics: '会计要素 借贷记账法 存货 固定资产 收入与利润 财务报表' },
  teaching: { teacher: 'zhou', topics: '职业理念 教育法律法规 教师职业道德 教学设计 结构化面试 试讲与答辩' },
  civil: { teacher: 'wu', topics: '言语理解 数量关系 判断推理 资料分析 申论概括题 申论大作文' },
  writing: { teacher: 'zhao', topics: '读懂题目 搭好结构 写活人物 写景有层次 开头与结尾 修改自己的作文' },
  chemistry: { teacher: 'sun', topics: '实验室安全 物质的变化 酸与碱 会变色的溶液 燃烧与灭火 自制净水器' },
  painting: { teacher: 'zheng', topics: '认识颜色 点线面 画一棵树 我的家人 海底世界 布置一场小画展' },
  postgraduate: { teacher: 'liu', topics: '唯物论与辩证法 认识论 唯物史观 毛中特框架 史纲时间轴 时政热点' },
} as const;

export type Subject = keyof typeof subjects;

/** What a course's page says beyond its row; every field has its plain value here. */
const extras = {
  is_has_coupon: 0,
  is_discount: 0,
  is_join_spell: 0,
  is_has_cert: 0,
  is_vip: 0,
  /** 0: as many places as wanted. */
  store_num: 0,
  stock: 0,
  /** Sold by the customer service only. */
  is_allow_sold: 0,
  /** 2: off the shelf; then the owners' `is_go_to_study` counts. */
  status: 1,
  is_go_to_study: 1,
  /** How long buyers can study: 1 for ever, 2 for a year from now, 3 for 180 days. */
  valid_type: 1,
  /** In how many days nobody can sign up any more. */
  closesIn: 20,
  lessons: 'chapters' as 'chapters' | 'list' | 'many' | 'none',
  hasTeachers: true,
  hasCover: true,
  /** In place of the subject's own. */
  cover: undefined as keyof typeof pictures.courses | undefined,
  /** Its students have a group to learn in; live courses always do. */
  hasGroup: false,
  /** Printed books come with it, by post. */
  hasBooks: false,
  /** The school lets nobody play it. */
  isLocked: false,
};

/** Type, subject, title, price and former price in yuan, what is special about it. */
export type Entry = [Type, Subject, string, number, number?, Partial<typeof extras>?];

const entries: Entry[] = [
  [Type.PUBLIC_CLASS, 'postgraduate', '考研政治公开课：三个月怎么背才不慌', 0],
  [Type.PUBLIC_CLASS, 'chemistry', '周末实验室：厨房里的化学反应', 0],
  [Type.PUBLIC_CLASS, 'english', '四级真题直播精讲：阅读提速的三个习惯', 0],
  [Type.PUBLIC_CLASS, 'coding', '一小时写出你的第一个小游戏', 0],
  [Type.BIG_CLASS, 'math', '考研数学高等数学全程班（直播+回放）', 1280, 1680, { is_has_coupon: 1 }],
  [Type.BIG_CLASS, 'postgraduate', '考研政治全程直播班', 899, 1099, { is_join_spell: 1 }],
  [Type.BIG_CLASS, 'civil', '国考行测申论系统班', 1980, 2480, { is_discount: 1 }],
  [Type.BIG_CLASS, 'english', '大学英语四级 30 天冲刺班', 299, 399, { is_has_coupon: 1, is_join_spell: 1 }],
  [Type.SMALL_CLASS, 'writing', '五年级作文小班：从流水账到好文章', 1200, 1500],
  [Type.SMALL_CLASS, 'physics', '高一物理同步提高小班', 1680],
  [Type.SMALL_CLASS, 'painting', '少儿创意绘画小班（6–8 岁）', 960, 1200, { is_join_spell: 1 }],
  [Type.OTO_CLASS, 'english', '英语口语一对一：雅思 6.5 分计划', 3600],
  [Type.OTO_CLASS, 'math', '大学数学期末一对一答疑', 480],
  [Type.VIDEO_CLASS, 'coding', 'Python 编程从零到项目实战', 399, 599, { is_has_cert: 1, is_vip: 1 }],
  [Type.VIDEO_CLASS, 'accounting', '初级会计实务考点精讲', 268, 368, { is_has_coupon: 1, is_has_cert: 1 }],
  [Type.VIDEO_CLASS, 'math', '线性代数 20 讲', 0, 0, { is_has_cert: 1 }],
  [Type.VIDEO_CLASS, 'teaching', '教师资格证笔试：综合素质高频考点', 199, 299, { is_vip: 1 }],
  [Type.VIDEO_CLASS, 'physics', '高中物理力学专题突破', 129.9],
  [Type.AUDIO_CLASS, 'english', '每天十分钟听懂新闻英语', 59, 99],
  [Type.AUDIO_CLASS, 'writing', '睡前听古诗：唐诗里的四季', 0],
  [Type.PICTURE_CLASS, 'accounting', '经济法基础图文速记手册', 39.9, 59],
  [Type.PICTURE_CLASS, 'civil', '申论金句与素材卡片', 19.9, 0, { is_vip: 1 }],
  [Type.FACE_CLASS, 'teaching', '教师资格面试面授集训营（广州）', 2680, 3280, { is_has_cert: 1 }],
  [Type.FACE_CLASS, 'calligraphy', '成人硬笔书法周末面授班', 1580],
  [
    Type.SYSTEM_CLASS,
    'accounting',
    '初级会计取证系统课',
    1280,
    1880,
    { is_discount: 1, is_has_cert: 1, hasBooks: true },
  ],
  [Type.SYSTEM_CLASS, 'coding', '少儿编程系统课（一年）', 4980, 5980],
  [Type.VIP_CLASS, 'postgraduate', '会员专享：考研复试面试指导', 199, 299, { is_vip: 1 }],
  [Type.GROUP_CLASS, 'english', '四级口语分组练习营', 360],
  [Type.GROUP_CLASS, 'civil', '结构化面试分组演练', 680, 880],
  [Type.DOUBLE_TEACHER_CLASS, 'math', '初升高数学衔接双师课', 1380, 1680, { is_has_coupon: 1 }],
  [Type.DOUBLE_TEACHER_CLASS, 'chemistry', '趣味化学双师实验课', 680],
  [Type.MULTIPLE_CLASS, 'teaching', '教师资格证笔试面试一站通关', 1980, 2580, { is_discount: 1 }],
  [Type.MULTIPLE_CLASS, 'calligraphy', '书法入门：录播+直播点评', 499, 699, { is_join_spell: 1 }],
  [Type.VIDEO_CLASS, 'painting', '亲子水彩：一起画四季', 89, 129, { lessons: 'list', valid_type: 3 }],
  [Type.BIG_CLASS, 'physics', '高考物理押题直播课', 199, 299, { store_num: 200 }],
  [Type.FACE_CLASS, 'writing', '现代诗写作周末工作坊', 680, 0, { closesIn: -2 }],
  [Type.SMALL_CLASS, 'postgraduate', '考研复试全真模拟小班', 2980, 0, { is_allow_sold: 1 }],
  [Type.VIDEO_CLASS, 'coding', '算法五百题：逐题讲解', 499, 699, { lessons: 'many', valid_type: 2 }],
  [Type.VIDEO_CLASS, 'english', '大学英语六级词汇精讲', 159, 199, { valid_type: 3, is_vip: 1 }],
  [Type.VIDEO_CLASS, 'civil', '往年省考真题解析', 99, 0, { status: 2 }],
  [Type.VIDEO_CLASS, 'accounting', '会计法规解读（上一版）', 129, 0, { status: 2 }],
  [Type.VIDEO_CLASS, 'teaching', '普通话水平测试训练（停止服务）', 59, 0, { status: 2, is_go_to_study: 0 }],
  [Type.BIG_CLASS, 'math', '小升初数学思维直播课', 299, 399, { is_join_spell: 1 }],
  [Type.BIG_CLASS, 'chemistry', '中考化学实验题直播班', 259, 359, { is_join_spell: 1, valid_type: 2 }],
  [Type.SMALL_CLASS, 'coding', '机器人编程寒假小班', 880, 1080, { is_join_spell: 1, store_num: 40, stock: 12 }],
  [Type.AUDIO_CLASS, 'calligraphy', '字里行间：听书法背后的故事', 29, 0, { hasCover: false, hasTeachers: false }],
  [Type.VIDEO_CLASS, 'chemistry', '化学方程式速记（筹备中）', 49, 0, { lessons: 'none' }],
  [Type.VIDEO_CLASS, 'physics', '内部教研课：电路故障分析', 0, 0, { isLocked: true }],
];

/** When the lesson of the day begins, in minutes from now: one runs, others come later or are over. */
const STARTS = [-20, 90, -180, 240];

/** Those whose teacher has another lesson then. */
const OTHER_STARTS: Record<number, number> = { 12: 90, 13: 240, 28: 360 };

export const catalogue = seed(() => {
  const start = Math.floor(now() / 1000 / (5 * MINUTE)) * 5 * MINUTE;
  const course = (id: number, [course_type, subject, title, price, former = 0, more]: Entry) => {
    const offer = { ...extras, ...more };
    const { teacher_id, teacher_name, avatar, teacher_avatar } = teacherOf(subjects[subject].teacher);
    const teachers = offer.hasTeachers ? [{ teacher_id, teacher_name, avatar, teacher_avatar }] : [];
    const start_play_date = start + (OTHER_STARTS[id] ?? STARTS[(id - 1) % STARTS.length]) * MINUTE;
    return {
      ...offer,
      id,
      course_id: id,
      course_basis_id: id,
      course_type,
      subject,
      title,
      cover_img: offer.hasCover ? pictures.courses[offer.cover ?? subject] : '',
      price: Math.round(price * 100),
      underlined_price: Math.round(former * 100),
      is_free: price ? 0 : 1,
      is_show_discount: offer.is_discount,
      /** In tenths of the former price. */
      discount: offer.is_discount ? String(Math.round((price / former) * 100) / 10) : '',
      valid_time: { 1: 0, 2: start + 365 * DAY, 3: 180 }[offer.valid_type] ?? 0,
      enter_end_date: start + offer.closesIn * DAY,
      sales_num: (id * 7919) % 2600,
      sales_base: 100,
      browse_num: (id * 104_729) % 24_000,
      browse_base: 200,
      brows_num: (id * 104_729) % 24_000,
      teachers,
      teachers_list: teachers,
      start_play_date,
      end_play_date: start_play_date + 90 * MINUTE,
      created_at: start - (id - 1) * DAY,
    };
  };
  return {
    courses: entries.map((entry, index) => course(index + 1, entry)),
    /** Sold by campaigns alone. */
    ofSeasons: Object.entries(seasonCourses).map(([id, entry]) => course(Number(id), entry)),
  };
});

export type Course = (typeof catalogue.courses)[number];

/** 1 not begun, 2 running, 4 over and recorded. */
export function playType(start: number, end: number) {
  const time = now() / 1000;
  if (time < start) return 1;
  return time <= end ? 2 : 4;
}

/** The page that tries out how campaigns open the app's own pages asks for these. */
const tried: Record<number, number> = { 392: 5, 443: 8 };

/** With those that no list shows. */
export const allCourses = () => [...catalogue.courses, ...catalogue.ofSeasons];

export function courseOf(asked: unknown) {
  const id = Number(asked);
  return allCourses().find((course) => course.id === (tried[id] ?? id));
}
