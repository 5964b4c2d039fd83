/** The kind of a question (`ques_type`). */
export enum QuestionTypeKey {
  SINGLECHOICE = 1,
  JUDGMENT = 2,
  MULTIPLECHOICE = 3,
  INDEFINITECHOICE = 4,
  BRIEFANSWER = 5,
  MATERIAL = 6,
  FILLBLANK = 7,
}

/** What a run of questions belongs to. */
export enum PracticeType {
  RANDOM = 1,
  PAPER = 2,
  SPECIAL = 3,
  EXAM = 4,
  /** The wrong-question book. */
  ERROR = 5,
  /** A paper that the student has put together. */
  FREE = 6,
  TEST = 7,
  COLLECTION = 8,
  HOMEWORK = 9,
  CLOCK = 10,
}

/** How an answer was judged (`status` of a card's entry). */
export enum ANSWERSTATUS {
  RIGHT = 1,
  ERROR = 2,
  NODONE = 3,
  /** A short answer: only a teacher can judge it. */
  NOSUPORT = 4,
}

/** How a homework's short answer was judged; its other answers are as above. */
export enum HOMEWORKANSWERSTATUS {
  NOREVIEW = 4,
  REVIEW = 5,
}

/** How far a homework is (`status`, `hw_status`). */
export enum HWSTATUS {
  NOSUBMIT = 1,
  NOREVIEW = 2,
  ISREVIEW = 3,
  EXPIRED = 4,
  HASWITHDRAWN = 5,
}

/** `status` of a card's entry while a run is answered: nothing is judged yet. */
export enum ISDONE {
  DONE = 2,
  NODONE = 3,
}

/** In practice mode each answer can be confirmed, and then shows its analysis. */
export enum PracticeModeKeyENUM {
  EXAM = 1,
  TEST = 2,
}

/** What covers the question. */
export enum SheetModalKey {
  CLOSE = 0,
  CARD = 1,
  FEEDBACK = 2,
  PAPAERINFO = 3,
}

/** For what a card is asked. */
export enum ScantronType {
  ISANALYSIS = 1,
  ANSWER = 2,
}

/** Which questions a review shows. */
export enum REPORTTYPE {
  ALLANALYSIS = 1,
  ERRORANALYSIS = 2,
}

/** How the wrong-question book groups its questions. */
export enum MISTAKESDATATYPE {
  ALL = 0,
  POINTTYPE = 1,
  PAPERTYPE = 2,
  SPECIALTYPE = 3,
}

/** Kinds of practice whose runs are recorded; the numbers are those of `PracticeType`. */
export enum PractiseTypeEnum {
  RANDOM = 1,
  PAPER = 2,
  SPECIAL = 3,
  FREE = 6,
}

export const PractiseType: Record<PractiseTypeEnum, string> = {
  [PractiseTypeEnum.RANDOM]: '随机练习',
  [PractiseTypeEnum.PAPER]: '套卷练习',
  [PractiseTypeEnum.SPECIAL]: '专项练习',
  [PractiseTypeEnum.FREE]: '自由组卷',
};

export enum ReportStatusEnum {
  SUBMIT = 1,
  DRAFT = 2,
}

/** What the school counts answers of, for students without a membership. */
export enum checkUseCountKey {
  RANDOM = 1,
  SPECIAL = 3,
  FREE = 6,
  ERROR = 'error',
}

/** What can be wrong with a question. */
export enum CorrectErrorType {
  QUESSTEM = 1,
  OPTIONS = 2,
  ANSWER = 3,
  PARSING = 4,
}

export const CorrectErrorTypeContent: Record<CorrectErrorType, string> = {
  [CorrectErrorType.QUESSTEM]: '题干错误',
  [CorrectErrorType.OPTIONS]: '选项错误',
  [CorrectErrorType.ANSWER]: '答案错误',
  [CorrectErrorType.PARSING]: '解析错误',
};
