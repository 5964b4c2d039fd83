import { HWSTATUS } from '@feature/practise/enum/practise';

/** It has questions to answer; later only its report is left. */
export const isOpen = (status: HWSTATUS) =>
  ![HWSTATUS.NOREVIEW, HWSTATUS.ISREVIEW, HWSTATUS.HASWITHDRAWN].includes(status);

/** What a student has to do at home; times are in seconds. */
export class HomeworkBean {
  id = 0;
  hw_name = '';
  /** What the teacher says about it; lists leave it out. */
  hw_remark = '';
  status = HWSTATUS.NOSUBMIT;
  created_at = 0;
  end_time = 0;
  ques_count = 0;
  /** 2: it is marked with points. */
  is_set_score = 0;
  score = '';
  /** Of the course. */
  title = '';
  /** Of the lesson. */
  periods_name = '';
}

/** How many homeworks there are of each status. */
export class HomeworkCounts {
  no_submit_num = 0;
  submit_num = 0;
  correction_num = 0;
  expired_num = 0;
  callback_num = 0;
  total_num = 0;
}

/** How a homework went. With points the results are points, else percentages of right answers. */
export class HomeworkReportBean {
  hw_name = '';
  hw_status = HWSTATUS.NOREVIEW;
  is_set_score = 0;
  comment = '';
  answer_time = 0;
  /** In seconds: when it was handed in. */
  updated_at = 0;
  completion_rate = 0;
  right_count = 0;
  wrong_count = 0;
  not_count = 0;
  /** Short answers that wait for the teacher, and those that do not any more. */
  no_review = 0;
  review = 0;
  score = 0;
  total_score = 0;
  objective_score = 0;
  subjective_score = 0;
  max_score = '';
  ave_score = '';
}
