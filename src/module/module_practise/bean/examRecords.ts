import { QuestionTypeKey } from '../enum/practise';

/** How far an exam is for the student (`test_status`). */
export enum TestStatusEnum {
  Waiting = -1,
  Doing = 0,
  HasReview = 1,
  WaitingReview = 2,
  HasSubmit = 3,
}

export const TestStatus: Record<TestStatusEnum, string> = {
  [TestStatusEnum.Waiting]: '待考试',
  [TestStatusEnum.Doing]: '待提交',
  [TestStatusEnum.HasReview]: '已批阅',
  [TestStatusEnum.WaitingReview]: '待批阅',
  [TestStatusEnum.HasSubmit]: '已提交',
};

/** Whether the student may take an exam now. */
export enum ExamFinishConditionEnum {
  NotComplete = 0,
  Complete = 1,
  NotBuy = 2,
  CourseExpire = 3,
  NotPublish = 4,
  CountLimit = 5,
}

/** An exam in the student's list; times are in seconds. */
export class MineExam {
  id = 0;
  test_title = '';
  test_status = TestStatusEnum.Waiting;
  has_expired = 0;
  /** Of the last attempt, and of the one under way; 0 for none. */
  current_report_id = 0;
  report_id = 0;
  /** 0: as often as wanted. */
  times = 0;
  has_tested_num = 0;
  get_score = 0;
  pass_score = 0;
  score = 0;
  time = 0;
  total_ques_num = 0;
  submit_time = 0;
  course_titles = '';
}

/** An exam of a course. */
export class CourseExam {
  id = 0;
  name = '';
  /** What the student can do with it: 1 nothing before signing up. */
  status = 0;
  report_id = 0;
  draft_report_id = 0;
}

export class ExamDetail {
  name = '';
  ques_num = 0;
  /** In seconds; 0 for no limit. */
  time = 0;
  score = 0;
  pass_score = 0;
  remark = '';
  info: { type: QuestionTypeKey; count: number; score: number }[] = [];
}

export class ExamRecord {
  id = 0;
  submit_time = 0;
  answer_time = 0;
}

export interface ExamCondition {
  isFinishCondition: ExamFinishConditionEnum;
  /** 1: all of the courses count, else one is enough. */
  conditionType: number;
  conditionDetail?: ConditionCourse[];
}

export class ConditionCourse {
  course_id = 0;
  title = '';
  course_type = 0;
  /** How much of it must be studied, in per cent. */
  rate = 0;
  isCanBuy = 0;
}

export class PaperQuestion {
  question_type = QuestionTypeKey.SINGLECHOICE;
  sort = 0;
  ques_stem = '';
  /** The questions about a material. */
  children: object[] = [];
}

export interface ExamPaper {
  question: object[];
  card_info: object[];
  report_info: { test_name: string; test_status: number };
}

/** How an attempt went. */
export class ExamReport {
  name = '';
  test_id = 0;
  test_status = TestStatusEnum.WaitingReview;
  score = 0;
  is_pass = 0;
  /** 1: a teacher marks the short answers. */
  audit = 0;
  submit_time = 0;
  answer_time = 0;
  user_answer_count = 0;
  times = 0;
  test_score = 0;
  pass_score = 0;
  user_score = 0;
  subjective_score = 0;
  right_count = 0;
  wrong_count = 0;
  not_answer_count = 0;
  short_answer_count = 0;
}
