import { PracticeType } from '../enum/practise';

/** What became of a run. */
export class ReportBean {
  id = 0;
  type = PracticeType.RANDOM;
  title = '';
  /** In seconds, like the time that the answers took. */
  submit_time = 0;
  answer_time = 0;
  right_num = 0;
  wrong_num = 0;
  total_num = 0;
  /** Questions without an answer, and short answers. */
  draft_num = 0;
  no_answer_num = 0;
  /** Ready to be shown. */
  accuracy = '';
  /** Of a paper's questions that need no teacher. */
  user_score = 0;
  /** 2: the free answers leave no further try. */
  is_can_do = 0;
  /** Entries, or parts of a paper with their entries. */
  answer_sheet: object[] = [];
}

/** A course that explains a paper's questions. */
export class PackageCourseBean {
  course_id = 0;
  is_buy = 0;
  title = '';
  course_type = 0;
}
