/*
 * Builds the school's question bank when the module loads. Small builders turn short marked text
 * into drafts without numbers; some drafts are written out by hand, others are made in loops from
 * numbers or pairs of words. Joining the lists at the end gives every draft its number by
 * position, so inserting, removing or moving one changes the numbers of all that follow. Nothing
 * here depends on chance, which keeps numbers and the order of options the same at every start.
 */
import { QuestionTypeKey as Kind } from '@feature/practise/enum/practise';
import { formula } from './formula';

/** A chapter of three levels: subject, chapter, section. */
export const chapters: { subject: string; parts: Record<string, string[]> }[] = [
  {
    subject: '教师资格',
    parts: {
      职业理念: ['教育观', '学生观', '教师观'],
      法律法规: ['教育法', '教师法'],
      文化素养: ['历史常识', '文学常识', '科技常识'],
    },
  },
  {
    subject: '高等数学',
    parts: { 导数与极限: ['求导法则', '极限计算'], 积分: ['不定积分', '定积分'], 综合: ['证明与计算'] },
  },
  { subject: '大学英语', parts: { 词汇: ['近义辨析', '固定搭配'], 阅读: ['细节理解'], 写作: ['书信写作'] } },
];

/**
 * The kind decides the shape of right. Choices and judgments hold option numbers; a short answer
 * holds one HTML string. Blanks hold one list for each gap with every text that counts:
 * "H2O/H₂O|100" becomes [["H2O","H₂O"],["100"]].
 */
export interface BankQuestion {
  /**
   * The place in the bank, counted from 1.
   */
  id: number;
  kind: Kind;
  stem: string;
  /**
   * Empty for blanks, short answers and a bare material, which offer nothing to choose from.
   */
  options: string[];
  /** Numbers of the right options from 1, texts of blanks, or the school's own answer. */
  right: number[] | string[][] | string;
  /**
   * The name of a section in the chapters above. Only the text ties the two together, so a section
   * has to be renamed in both places.
   */
  section: string;
  /**
   * The explanation that goes with the answer. Some builders write one from the right answer when
   * none is given.
   */
  analysis: string;
  /** Shared by several questions. */
  material?: string;
}

/**
 * What the builders return. The number is missing because it is known only once all lists are
 * joined.
 */
type Draft = Omit<BankQuestion, 'id'>;

/** The place of the right option differs from question to question. */
function single(section: string, stem: string, right: string, wrong: string, analysis = ''): Draft {
  // The "|" parts the wrong options, so none of them may contain one. That goes for formulas as
  // well, which are joined with the same sign before they come here.
  const others = wrong.split('|');
  // Taken from the length of the stem, so it varies between questions yet stays the same at every
  // start. The stem about “shallow” has 31 characters and three wrong options: 31 % 4 is 3, so
  // “deep” comes after “opaque”, “intolerant” and “modern”, and right is [4]. Rewording a stem can
  // move its right option.
  const place = stem.length % (others.length + 1);
  // Inserts without replacing anything. A place equal to the number of wrong options puts the
  // right one last, which is why the remainder above is taken by one more than their number.
  const options = others.toSpliced(place, 0, right);
  return {
    kind: Kind.SINGLECHOICE,
    section,
    stem,
    options,
    right: [place + 1],
    analysis: analysis || `正确选项是“${right}”。`,
  };
}

/**
 * The two options are the same for every judgment, so right is [1] for a true statement and [2]
 * for a false one. The analysis has to be given, since there is no text to build one from.
 */
const judge = (section: string, stem: string, isRight: boolean, analysis: string): Draft => ({
  kind: Kind.JUDGMENT,
  section,
  stem,
  options: ['正确', '错误'],
  right: [isRight ? 1 : 2],
  analysis,
});

/** Right options carry a star. */
function several(kind: Kind, section: string, stem: string, marked: string): Draft {
  // The stars are still on the options here; they are needed for the next two steps and are taken
  // off only in the result.
  const options = marked.split('|');
  // An empty array adds nothing to the flat result, so only starred places remain, counted from 1.
  // “安史之乱|*辛亥革命|*五四运动|*鸦片战争” gives [2, 3, 4].
  const right = options.flatMap((option, index) => (option.startsWith('*') ? index + 1 : []));
  // The places count from 1 and the array from 0, hence the - 1; slice(1) drops the star. For the
  // example above the analysis names the last three options.
  const names = right.map((place) => options[place - 1].slice(1)).join('、');
  return {
    kind,
    section,
    stem,
    options: options.map((text) => text.replace('*', '')),
    right,
    analysis: `应选${names}。`,
  };
}

/** Blanks are separated by "|", what counts as right in one of them by "/". */
const blanks = (section: string, stem: string, right: string, analysis = ''): Draft => ({
  kind: Kind.FILLBLANK,
  section,
  stem,
  options: [],
  right: right.split('|').map((texts) => texts.split('/')),
  analysis: analysis || `答案：${right.replaceAll('|', '；').replaceAll('/', ' 或 ')}。`,
});

/**
 * Right is a model answer to read, wrapped as a paragraph, and not something to compare with
 * letter by letter. All short answers share one analysis, which says that points are given for the
 * main ideas.
 */
const short = (section: string, stem: string, right: string): Draft => ({
  kind: Kind.BRIEFANSWER,
  section,
  stem,
  options: [],
  right: `<p>${right}</p>`,
  analysis: '按要点给分，言之有理即可。',
});

/** Powers, limits and areas, each with its own numbers. */
const sums: Draft[] = [2, 3, 4, 5, 6].flatMap((n) => [
  single(
    '求导法则',
    `函数 ${formula(`f(x)=x^{${n + 1}}`)} 的导数是（　）`,
    formula(`${n + 1}x^{${n}}`),
    [formula(`x^{${n}}`), formula(`${n}x^{${n + 1}}`), formula(`${n + 1}x^{${n + 1}}`)].join('|'),
    `由幂函数求导法则 ${formula("(x^a)'=ax^{a-1}")} 可得。`,
  ),
  single(
    '极限计算',
    `${formula(`\\lim_{x\\to 0}\\frac{\\sin ${n}x}{x}`)} 等于（　）`,
    String(n),
    `0|1|${formula(`\\frac{1}{${n}}`)}`,
    `利用重要极限，${formula(`\\sin ${n}x\\sim ${n}x`)}。`,
  ),
  blanks(
    '定积分',
    `${formula(`\\int_0^1 ${n + 1}x^{${n}}\\,dx`)} = ______`,
    '1',
    `原函数为 ${formula(`x^{${n + 1}}`)}，代入上下限得 1。`,
  ),
  judge('不定积分', `${formula(`\\int x^{${n}}dx=\\frac{x^{${n + 1}}}{${n + 1}}+C`)}`, true, '由幂函数积分公式可得。'),
]);

/**
 * The questions written out by hand. They come first in the bank, so a new one put among them
 * moves the numbers of everything after it, the calculated ones and the words included. In blanks
 * the stem needs one ______ for each part between "|", and an answer cannot itself contain "|" or
 * "/", as both are used to split it.
 */
const facts: Draft[] = [
  single('教育观', '素质教育的核心是培养学生的（　）', '创新精神和实践能力', '应试技巧|服从意识|竞争意识'),
  single('教育观', '“为了每位学生的发展”体现的教育观是（　）', '素质教育面向全体学生', '精英教育|应试教育|终身教育'),
  single('学生观', '“一把钥匙开一把锁”说明教育要尊重学生的（　）', '个体差异性', '顺序性|阶段性|不平衡性'),
  single('学生观', '教师不应当众公布学生成绩排名，主要是为了保护学生的（　）', '人格尊严', '受教育权|财产权|休息权'),
  single('教师观', '教学相长反映的新型师生关系是（　）', '相互促进、共同成长', '教师中心|学生服从|互不干涉'),
  single('教师观', '现代教师观认为，教师是学生学习的（　）', '促进者和引导者', '管理者|评判者|旁观者'),
  single('教育法', '我国义务教育的年限为（　）', '九年', '六年|十二年|十五年'),
  single('教育法', '《中华人民共和国义务教育法》规定，凡年满（　）周岁的儿童应当入学。', '六', '五|七|八'),
  single('教师法', '取得教师资格的人员首次任教时，应当有（　）', '试用期', '考察期|见习假|保护期'),
  single('教师法', '教师节定于每年的（　）', '9月10日', '10月1日|5月4日|6月1日'),
  single('历史常识', '“四大发明”中最早出现的是（　）', '造纸术', '印刷术|火药|指南针'),
  single('历史常识', '都江堰的主持修建者是（　）', '李冰', '郑国|大禹|王景'),
  single('历史常识', '中国历史上第一个统一的封建王朝是（　）', '秦朝', '夏朝|汉朝|唐朝'),
  single('历史常识', '丝绸之路的开辟者是（　）', '张骞', '班超|玄奘|郑和'),
  single('文学常识', '“采菊东篱下，悠然见南山”的作者是（　）', '陶渊明', '王维|孟浩然|谢灵运'),
  single('文学常识', '《红楼梦》的作者是（　）', '曹雪芹', '罗贯中|施耐庵|吴承恩'),
  single('文学常识', '“史家之绝唱，无韵之离骚”评价的是（　）', '《史记》', '《汉书》|《左传》|《资治通鉴》'),
  single('文学常识', '《狂人日记》发表于（　）', '1918年', '1911年|1921年|1949年'),
  single('科技常识', '地球上最大的生物圈层所获得的能量主要来自（　）', '太阳', '地热|月球|潮汐'),
  single('科技常识', '人体最大的器官是（　）', '皮肤', '肝脏|大脑|肺'),
  single(
    '近义辨析',
    'The new policy will ______ thousands of small companies.（　）',
    'affect',
    'effect|infect|perfect',
  ),
  single('近义辨析', 'She has a good ______ of reading before sleep.（　）', 'habit', 'custom|tradition|practice'),
  single('近义辨析', 'Please ______ me of the meeting tomorrow.（　）', 'remind', 'remember|recall|memorize'),
  single(
    '近义辨析',
    'He ______ to pass the exam after months of hard work.（　）',
    'managed',
    'tried|succeeded|wanted',
  ),
  single('固定搭配', 'We are looking forward to ______ you again.（　）', 'seeing', 'see|saw|seen'),
  single('固定搭配', 'The meeting was put ______ until next Friday.（　）', 'off', 'on|up|away'),
  single('固定搭配', 'It is no use ______ over spilt milk.（　）', 'crying', 'to cry|cry|cried'),
  single('固定搭配', 'He is capable ______ finishing the work alone.（　）', 'of', 'in|to|for'),
  single('历史常识', '“贞观之治”出现在（　）统治时期。', '唐太宗', '汉武帝|唐玄宗|康熙帝'),
  single('历史常识', '张骞出使西域的时期是（　）', '西汉', '秦朝|东汉|唐朝'),
  single('文学常识', '“但愿人长久，千里共婵娟”的作者是（　）', '苏轼', '李白|辛弃疾|柳永'),
  single('文学常识', '《骆驼祥子》的作者是（　）', '老舍', '鲁迅|茅盾|巴金'),
  single('科技常识', '光在真空中的传播速度约为每秒（　）', '30 万千米', '3 万千米|340 米|3000 千米'),
  single('科技常识', '发现青蒿素的中国科学家是（　）', '屠呦呦', '袁隆平|钱学森|邓稼先'),
  single('教师法', '教师对学校作出的处理不服的，可以提出（　）', '申诉', '抗诉|公诉|自诉'),
  single('固定搭配', 'The story is ______ on a true event.（　）', 'based', 'depended|founded|built'),
  judge('教育观', '素质教育就是多开展文体活动。', false, '素质教育是全面发展的教育，不等于文体活动。'),
  judge('学生观', '学生是独立意义的人，不以教师的意志为转移。', true, '这是“以人为本”的学生观。'),
  judge('教师观', '教师的工作只在课堂上完成。', false, '备课、家校沟通、研修都是教师的工作。'),
  judge(
    '教育法',
    '适龄儿童因身体状况需要延缓入学的，由父母提出申请并经批准。',
    true,
    '见义务教育法关于延缓入学的规定。',
  ),
  judge('教师法', '学校可以随意扣发教师的工资。', false, '教师依法享有按时获取工资报酬的权利。'),
  judge('历史常识', '赤壁之战奠定了三国鼎立的基础。', true, '此战之后三方格局逐步形成。'),
  judge('文学常识', '《西游记》是我国第一部长篇历史演义小说。', false, '第一部长篇历史演义小说是《三国演义》。'),
  judge('科技常识', '声音在真空中也能传播。', false, '声音的传播需要介质。'),
  judge('固定搭配', '“be used to doing”表示“过去常常做”。', false, '它表示“习惯于做”；“used to do”才是“过去常常做”。'),
  judge('近义辨析', '“economic”侧重“经济的”，“economical”侧重“节约的”。', true, '二者词义不同。'),
  several(
    Kind.MULTIPLECHOICE,
    '教育观',
    '素质教育要求（　）',
    '*面向全体学生|*促进全面发展|只抓考试成绩|*促进个性发展',
  ),
  several(
    Kind.MULTIPLECHOICE,
    '学生观',
    '“以人为本”的学生观认为学生是（　）',
    '*发展的人|*独特的人|*具有独立意义的人|被动接受的人',
  ),
  several(Kind.MULTIPLECHOICE, '教师观', '新课程倡导的教师角色有（　）', '*引导者|*研究者|*合作者|唯一的权威'),
  several(Kind.MULTIPLECHOICE, '教育法', '下列属于义务教育特征的有（　）', '*强制性|*免费性|选拔性|*普及性'),
  several(Kind.MULTIPLECHOICE, '教师法', '教师享有的权利有（　）', '*教育教学权|*科学研究权|体罚学生权|*进修培训权'),
  several(Kind.MULTIPLECHOICE, '历史常识', '下列属于唐朝诗人的有（　）', '*李白|*杜甫|苏轼|*白居易'),
  several(
    Kind.MULTIPLECHOICE,
    '文学常识',
    '下列作品属于四大名著的有（　）',
    '*《水浒传》|《聊斋志异》|*《三国演义》|*《西游记》',
  ),
  several(Kind.MULTIPLECHOICE, '科技常识', '下列属于可再生能源的有（　）', '*风能|*太阳能|煤炭|*水能'),
  several(
    Kind.MULTIPLECHOICE,
    '求导法则',
    '下列求导正确的有（　）',
    `*${formula("(\\sin x)'=\\cos x")}|*${formula("(e^x)'=e^x")}|${formula("(\\ln x)'=x")}`,
  ),
  several(Kind.MULTIPLECHOICE, '固定搭配', '后面接动名词的动词有（　）', '*enjoy|*finish|decide|*avoid'),
  several(
    Kind.INDEFINITECHOICE,
    '教师观',
    '教师处理课堂突发事件时，恰当的做法有（　）',
    '*冷静分析原因|当众训斥学生|*课后个别谈话|停课追究责任',
  ),
  several(
    Kind.INDEFINITECHOICE,
    '学生观',
    '面对学习困难的学生，教师应当（　）',
    '*查明原因|*分层布置作业|放弃辅导|*及时鼓励',
  ),
  several(Kind.INDEFINITECHOICE, '历史常识', '下列发生在近代的事件有（　）', '安史之乱|*辛亥革命|*五四运动|*鸦片战争'),
  several(Kind.INDEFINITECHOICE, '科技常识', '属于哺乳动物的有（　）', '*鲸|*蝙蝠|企鹅|海马'),
  several(Kind.INDEFINITECHOICE, '近义辨析', '可以表示“重要的”词有（　）', '*significant|*vital|trivial|*crucial'),
  blanks(
    '文学常识',
    '海内存知己，______。______，儿女共沾巾。',
    '天涯若比邻|无为在歧路',
    '出自王勃《送杜少府之任蜀州》。',
  ),
  blanks('文学常识', '《论语》记载“学而不思则罔，______”。', '思而不学则殆'),
  blanks('历史常识', '新中国成立于______年。', '1949/一九四九'),
  blanks('历史常识', '世界上现存最早的、标有确切日期的雕版印刷品是《______》。', '金刚经'),
  blanks('科技常识', '水的化学式是______，在标准大气压下的沸点是______摄氏度。', 'H2O/H₂O|100'),
  blanks('科技常识', '太阳系中体积最大的行星是______。', '木星'),
  blanks('教育法', '国家实行九年______教育制度。', '义务'),
  blanks('固定搭配', 'She insisted ______ paying the bill.', 'on/upon'),
  blanks('固定搭配', 'He was so tired that he fell ______ at once.', 'asleep'),
  blanks('求导法则', `常数函数的导数等于______。`, '0/零'),
  short(
    '教育观',
    '请简述素质教育的内涵。',
    '①面向全体学生；②促进学生全面发展；③促进学生个性发展；④以培养创新精神和实践能力为重点。',
  ),
  short(
    '教师观',
    '新课程背景下，教师的教学行为应当发生哪些变化？',
    '①对待师生关系强调尊重、赞赏；②对待教学强调帮助、引导；③对待自我强调反思；④对待同事强调合作。',
  ),
  short('学生观', '结合实例说明怎样尊重学生的个体差异。', '从了解学生、分层教学、多元评价三方面作答，并结合实例。'),
  short(
    '证明与计算',
    `证明：当 ${formula('x>0')} 时，${formula('\\ln(1+x)<x')}。`,
    `令 ${formula('f(x)=x-\\ln(1+x)')}，则 ${formula("f'(x)=\\frac{x}{1+x}>0")}，故 ${formula('f(x)>f(0)=0')}。`,
  ),
  short(
    '书信写作',
    'Write an email to invite your foreign teacher to the school’s reading club.',
    '说明邀请目的、时间地点、活动内容，语气礼貌，120 词左右。',
  ),
  short('历史常识', '简述“一带一路”与古代丝绸之路的联系。', '从路线、经贸往来、文化交流三方面作答。'),
];

/**
 * Used twice: as the material of four reading questions and as the stem of the material that has
 * none. The questions rest on its details, such as ten in the evening, forty per cent and the
 * twenty new seats, so a change here can make their answers wrong.
 */
const passage =
  'The school library now opens until ten in the evening. Since the change, the number of visitors has grown by forty per cent. Most of them say that they come for the quiet rooms rather than for the books. The head of the library plans to add twenty more seats next spring.';
/**
 * The three questions on this story all turn on how the teacher reacts, so their right answers
 * depend on that part of the text.
 */
const story =
  '课上，小明突然学起了鸟叫，全班大笑。王老师没有生气，而是说：“学得真像！下节课我们正好要写一篇关于春天的作文，请你第一个发言。”此后小明上课认真了许多。';
/**
 * The groups add up to the 400 students: 80 + 160 + 120 + 40. The answers below are worked out
 * from them: 1 to 3 hours is 160 of 400, or 40%, and 3 hours or more is 120 + 40 = 160, again 40%.
 * Changing one figure means working them out anew.
 */
const chart =
  '某校对 400 名学生每周阅读时间的统计：不足 1 小时的 80 人，1 至 3 小时的 160 人，3 至 5 小时的 120 人，5 小时以上的 40 人。';

/**
 * Returns copies with the material added and leaves the drafts given to it as they were. Questions
 * of one group carry the very same text, which is what shows that they belong together, as there
 * is no number for a material.
 */
const withMaterial = (material: string, ...questions: Draft[]) =>
  questions.map((question) => ({ ...question, material }));

/**
 * The questions of one material stand side by side, so they get consecutive numbers in the bank. A
 * question added to a material belongs inside its call, where it gets the same text and keeps the
 * group unbroken.
 */
const materials: Draft[] = [
  ...withMaterial(
    passage,
    single(
      '细节理解',
      'How late does the library stay open now?（　）',
      'Until ten in the evening',
      'Until nine|All night|Until midnight',
    ),
    single(
      '细节理解',
      'Why do most visitors come?（　）',
      'For the quiet rooms',
      'For the books|For the computers|For the teachers',
    ),
    single(
      '细节理解',
      'What will happen next spring?（　）',
      'There will be more seats',
      'The library will move|It will close earlier|New books will arrive',
    ),
    judge('细节理解', 'The number of visitors has doubled.', false, 'It has grown by forty per cent.'),
  ),
  ...withMaterial(
    story,
    single('教师观', '王老师的做法体现了（　）', '教育机智', '放任自流|教师权威|形式主义'),
    several(Kind.MULTIPLECHOICE, '学生观', '王老师尊重了学生的（　）', '*人格尊严|*个体特点|隐私权|*发展可能'),
    short(
      '教师观',
      '请从教师观的角度评析王老师的教育行为。',
      '①教师是学生学习的促进者；②尊重、赞赏学生；③善于引导，因势利导。',
    ),
  ),
  ...withMaterial(
    chart,
    single('证明与计算', '每周阅读 1 至 3 小时的学生占（　）', '40%', '20%|30%|10%'),
    blanks('证明与计算', '每周阅读不少于 3 小时的学生共______人，占______%。', '160|40'),
    single('证明与计算', '人数最少的一组是（　）', '5 小时以上', '不足 1 小时|1 至 3 小时|3 至 5 小时'),
  ),
];

/** A material whose questions are missing: as the school's editors sometimes leave it. */
const lonely: Draft = {
  kind: Kind.MATERIAL,
  section: '细节理解',
  stem: passage,
  options: [],
  right: '',
  analysis: '本材料暂未配题。',
};

/** Each word with its opposite. */
const words: Draft[] = Object.entries({
  ancient: 'modern',
  generous: 'mean',
  temporary: 'permanent',
  voluntary: 'forced',
  artificial: 'natural',
  optimistic: 'pessimistic',
  flexible: 'rigid',
  shallow: 'deep',
  transparent: 'opaque',
  tolerant: 'intolerant',
}).flatMap(([word, opposite], index, all) => [
  single(
    '近义辨析',
    `The opposite of “${word}” is（　）`,
    opposite,
    [1, 2, 3].map((step) => all[(index + step) % all.length][1]).join('|'),
  ),
  ...(index % 2 ? [blanks('近义辨析', `Write the opposite of “${word}”: ______`, opposite)] : []),
]);

/** All questions of the school, in a fixed order. */
export const bank: BankQuestion[] = [...facts, ...sums, ...materials, lonely, ...words].map((draft, index) => ({
  id: index + 1,
  ...draft,
}));

/**
 * Takes a number or its text, as ids from a request may be either: "12" finds question 12.
 * Anything that is not the number of a question gives undefined, which callers have to expect; a
 * missing id becomes NaN and matches nothing.
 */
export const questionOf = (id: unknown) => bank.find((question) => question.id === Number(id));
