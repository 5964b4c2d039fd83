/*
 * Holds the tutors that a page presents, and the ways to pick from them: one by id, the women, the
 * men. `tutor` completes each entry with defaults, a portrait and a sex derived from the name, and
 * the lists are built once, when the module loads. A tutor's id is the place of the portrait in
 * `headers`, not the place in `tutors`: the id 10 comes seventh there. Whoever reorders `tutors`
 * may leave the ids alone, but changes the order of `men` and, with a new first entry, whom
 * `tutorOf` falls back to.
 */
import type { StudyBean } from '../bean/StudyBean';

/** By the tutors' ids. */
const headers = [
  globalImages.module_Project_202307_header1,
  globalImages.module_Project_202307_header2,
  globalImages.module_Project_202307_header3,
  globalImages.module_Project_202307_header4,
  globalImages.module_Project_202307_header5,
  globalImages.module_Project_202307_header6,
  globalImages.module_Project_202307_header7,
  globalImages.module_Project_202307_header8,
  globalImages.module_Project_202307_header9,
  globalImages.module_Project_202307_header10,
  globalImages.module_Project_202307_header11,
  globalImages.module_Project_202307_header12,
  globalImages.module_Project_202307_header13,
  globalImages.module_Project_202307_header14,
  globalImages.module_Project_202307_header15,
  globalImages.module_Project_202307_header16,
  globalImages.module_Project_202307_header17,
  globalImages.module_Project_202307_header18,
  globalImages.module_Project_202307_header19,
  globalImages.module_Project_202307_header20,
  globalImages.module_Project_202307_header21,
  globalImages.module_Project_202307_header22,
  globalImages.module_Project_202307_header23,
  globalImages.module_Project_202307_header24,
  globalImages.module_Project_202307_header25,
];

/**
 * The picked fields must be given for every tutor; the others may be left to the defaults in
 * `tutor`. `detail` is optional here too, but the second argument of `tutor` replaces it.
 */
type Facts = Pick<StudyBean, 'id' | 'name' | 'school' | 'profession' | 'zslx'> & Partial<StudyBean>;

/**
 * The order of the spread matters: `facts` comes after the defaults and so wins over them, and
 * `detail` comes last. The tutor with the id 2 gives a `grade` and a `Rank` of 9, which replace
 * '2023级' and 0, while `hasFD` stays 1. The sex hangs on the end of the name: 1 for '学长', 0 for
 * whatever else it ends in. An id needs its picture in `headers`, which now reach from 0 to 24.
 */
const tutor = (facts: Facts, detail: string): StudyBean => ({
  header: headers[facts.id],
  sex: facts.name.endsWith('学长') ? 1 : 0,
  grade: '2023级',
  Rank: 0,
  hasFD: 1,
  ...facts,
  detail,
});

/** In the order in which the page presents them. */
export const tutors = [
  tutor(
    { id: 0, name: '陈学长', school: '华东211高校', profession: '应用数学', zslx: '学硕' },
    '备考时把每道错题都写成了讲义，后来带过三届学弟学妹。擅长把一道难题拆成几步简单的事，基础弱也不用怕。',
  ),
  tutor(
    { id: 1, name: '林学长', school: '华南985高校', profession: '电子信息', zslx: '专硕', Rank: 2 },
    '二战上岸，总分第二。走过的弯路都记着，你不用再走一遍。',
  ),
  tutor(
    { id: 2, name: '苏学姐', school: '华北师范院校', profession: '教育学原理', zslx: '学硕', grade: '2022级', Rank: 9 },
    '跨专业考教育学，从零开始背书。可以带你搭框架、练论述，每周一次背诵抽查。',
  ),
  tutor(
    { id: 3, name: '周学长', school: '西南211高校', profession: '机械工程', zslx: '专硕' },
    '数学二和专业课都可以问我，回复很快。',
  ),
  tutor(
    { id: 4, name: '何学长', school: '华中985高校', profession: '计算机技术', zslx: '专硕', grade: '2022级' },
    '在职备考一年，每天只有四个小时。很懂怎样在时间不够时做取舍，数据结构和操作系统讲得最多。',
  ),
  tutor(
    { id: 5, name: '郑学长', school: '东北211高校', profession: '材料学', zslx: '学硕' },
    '英语从四级没过到考研七十分，靠的是每天两篇真题精读。愿意陪你把真题读透。',
  ),
  tutor(
    { id: 10, name: '许学姐', school: '华东财经院校', profession: '金融', zslx: '专硕' },
    '金融专硕在读，擅长把公式讲成故事。计算题一步一步带你写。',
  ),
  tutor(
    { id: 6, name: '罗学长', school: '西北985高校', profession: '物理学', zslx: '学硕' },
    '喜欢刨根问底，也欢迎你刨根问底。高等数学、线性代数都能讲。',
  ),
  tutor(
    { id: 7, name: '沈学姐', school: '华东外语院校', profession: '英语笔译', zslx: '专硕' },
    '英语一八十二分。作文逐句批改，帮你攒出自己的表达，不背模板。',
  ),
  tutor(
    { id: 8, name: '梁学姐', school: '华南211高校', profession: '社会学', zslx: '学硕', grade: '2021级' },
    '即将毕业，三年里一直在做辅导。从择校、复习到复试都陪学生走过，最会安抚考前的焦虑。',
  ),
  tutor(
    { id: 9, name: '高学长', school: '华北211高校', profession: '土木工程', zslx: '专硕', Rank: 1, hasFD: 0 },
    '专业第一上岸，笔记全部留着。',
  ),
  tutor(
    { id: 11, name: '叶学姐', school: '华中师范院校', profession: '心理学', zslx: '学硕', Rank: 1 },
    '专业第一。心理统计是很多人的难关，我会用生活里的例子把它讲明白，再一起做历年真题。',
  ),
  tutor(
    { id: 13, name: '唐学姐', school: '西南985高校', profession: '汉语言文学', zslx: '学硕' },
    '文学史按时间线讲，背起来不乱。每周给你改一篇论述题。',
  ),
  tutor(
    { id: 14, name: '冯学长', school: '华东985高校', profession: '软件工程', zslx: '专硕', Rank: 5 },
    '跨考计算机，四门专业课三个月过完一轮。计划怎么排，来问我。',
  ),
  tutor(
    { id: 15, name: '曹学姐', school: '东北师范院校', profession: '思想政治', zslx: '学硕', Rank: 1 },
    '政治八十分，专业第一。选择题讲方法，大题讲逻辑，考前一起过一遍时政。',
  ),
  tutor(
    { id: 16, name: '蒋学长', school: '华北985高校', profession: '控制工程', zslx: '专硕' },
    '自动控制原理和数学一，都可以从头讲起。',
  ),
  tutor(
    { id: 12, name: '韩学姐', school: '华东211高校', profession: '法学', zslx: '学硕' },
    '法条不用死记。用案例带你理解，再把知识点连成一张网。',
  ),
  tutor(
    { id: 17, name: '邓学长', school: '西北211高校', profession: '工商管理', zslx: '专硕', Rank: 58, hasFD: 0 },
    '踩线进复试，最后逆袭录取。复试怎么准备，我最有发言权。',
  ),
  tutor(
    { id: 18, name: '彭学姐', school: '华南师范院校', profession: '学前教育', zslx: '学硕', Rank: 10 },
    '耐心是我最大的优点。每天睡前可以和你对一遍当天的计划。',
  ),
  tutor(
    { id: 19, name: '曾学长', school: '华中211高校', profession: '电气工程', zslx: '专硕' },
    '电路题刷了上千道，总结出二十个题型，一对一讲给你听。',
  ),
  tutor(
    { id: 20, name: '吕学长', school: '华东理工院校', profession: '化学工程', zslx: '专硕', Rank: 25 },
    '普通本科考上理想学校。相信方法，也相信坚持。',
  ),
  tutor(
    { id: 21, name: '丁学姐', school: '华北财经院校', profession: '会计学', zslx: '学硕', Rank: 48 },
    '边实习边备考，把碎片时间用到了极致。可以帮你做一份能坚持下去的时间表。',
  ),
  tutor(
    { id: 22, name: '魏学长', school: '西南211高校', profession: '生物学', zslx: '学硕', Rank: 1 },
    '专业第一。生物化学的代谢图，我能带你从头画到尾。',
  ),
  tutor(
    { id: 23, name: '姚学长', school: '东北985高校', profession: '历史学', zslx: '学硕', grade: '2022级', hasFD: 0 },
    '爱讲历史，也爱听你讲。',
  ),
  tutor(
    {
      id: 24,
      name: '薛学长',
      school: '华南理工院校',
      profession: '建筑学',
      zslx: '专硕',
      grade: '2022级',
      Rank: 4,
      hasFD: 0,
    },
    '快题和理论都能辅导，画图时多问一句为什么，分数就上去了。',
  ),
];

/** Whom a link means; the first one where it names nobody. */
export const tutorOf = (id = 0) => tutors.find((one) => one.id === id) ?? tutors[0];

/** The women have an order of their own. */
export const women = [10, 2, 7, 8, 11, 13, 15, 12, 18, 21].map((id) => tutorOf(id));
/**
 * Follows `tutors` by itself, while `women` is a list of ids written by hand: a new woman has to
 * be entered there as well. An id there that no tutor has would not fail but put the first tutor
 * among the women, as `tutorOf` falls back to him.
 */
export const men = tutors.filter(({ sex }) => sex === 1);
