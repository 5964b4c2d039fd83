import { QuestionTypeKey } from '../enum/practise';

/** A choice: 1 is A, 26 is Z. */
export class QuesOption {
  id = 0;
  /** HTML. */
  content = '';
}

/** A question as the server sends it. */
export class QuestionBean {
  question_id = 0;
  /** Some lists give the id under this name; then answers go there. */
  ques_id?: number;
  ques_type = QuestionTypeKey.SINGLECHOICE;
  /** HTML, like the material that several questions share. */
  ques_stem = '';
  parent_ques_stem = '';
  /** Options, or their JSON text. */
  ques_option?: QuesOption[] | string;
  /** In the server's words; `questionKinds` reads it. */
  user_answer?: unknown;
  /** Options, or one entry for each blank: a text, or all that count as right. Of a short answer it is HTML. */
  right_answer?: unknown;
  /** Of the whole run, in seconds; 0 for none. */
  limit_time = 0;
  answer_time = 0;
  score = 0;
  ques_score = 0;
  /** 1: answered for good, in practice mode. */
  is_confirm = 0;
  /** 0 where the student has not collected it. */
  collect_id = 0;
  ques_analysis = '';
  points?: ({ name: string } | string)[];
  facility_value = 0;
  accuracy = '';
  aver_rate = '';
  /** How each blank was judged. */
  detail: { is_right: number; score: number }[] = [];
  /** 1 once a teacher has judged it. */
  is_review = 2;
  review_comment = '';
  remark = '';
  user_score = 0;
  get_score = 0;
}

/** The server sends a page with one question. */
export const questionIn = (reply: unknown) => (reply as { list?: object[] } | null | undefined)?.list?.[0];
