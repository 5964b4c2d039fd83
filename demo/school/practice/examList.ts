export interface Exam {
  id: number;
  name: string;
  course: number;
  /** In minutes; 0 for no limit. */
  minutes: number;
  /** 0: as often as wanted. */
  times: number;
  hasShort?: boolean;
  /** 1: a teacher marks the short answers. */
  audit: number;
  /** What has to be studied first, in per cent. */
  rate: number;
  /** In days from the start. */
  ends: number;
}

/** The exams that belong to courses. */
export const exams: Exam[] = [
  {
    id: 1,
    name: 'Python 基础阶段测验',
    course: 14,
    minutes: 30,
    times: 3,
    hasShort: true,
    audit: 1,
    rate: 0,
    ends: 30,
  },
  { id: 2, name: '线性代数期末考试', course: 16, minutes: 0, times: 0, audit: 1, rate: 0, ends: 90 },
  { id: 3, name: '高等数学入学摸底', course: 5, minutes: 45, times: 1, hasShort: true, audit: 2, rate: 0, ends: 10 },
  { id: 4, name: 'Python 项目结业考试', course: 14, minutes: 60, times: 2, audit: 1, rate: 80, ends: 60 },
  { id: 5, name: '高等数学单元测试（一）', course: 5, minutes: 20, times: 2, audit: 1, rate: 0, ends: -1 },
  { id: 6, name: '初级会计模拟考试', course: 15, minutes: 60, times: 0, audit: 1, rate: 0, ends: 60 },
];
