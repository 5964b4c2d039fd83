/** What the student has practised so far. */
export class PractiseTopBean {
  answer_num = 0;
  /** In per cent, without the sign. */
  right_rate = '';
  avatar = '';
  nickname = '';
}

/** A chapter, with the chapters below it. */
export interface PractiseBottomBean {
  id: number;
  name: string;
  answer_num: number;
  ques_num: number;
  children?: PractiseBottomBean[];
}

/** A group of questions in a book, with the groups below it. */
export interface QuestionGroup {
  id: number;
  name: string;
  ques_num: number;
  child?: QuestionGroup[];
}
