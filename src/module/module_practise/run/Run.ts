import type { PracticeType } from '../enum/practise';

interface BaseRun {
  type: PracticeType;
  /** Gives the answer card as the server sends it. */
  loadCard(): Promise<unknown>;
  /** Gives the question at a place of the card, from 1; in a book the question with an id. */
  loadQuestion(number: number): Promise<unknown>;
}

/** Questions that the school saves and judges. */
export interface AnswerRun extends BaseRun {
  family: 'answer';
  report_id: number;
  /** It was broken off, and goes on at the first open question. */
  isContinue: boolean;
  /** What is right in a question, once the student has confirmed the answer; only where that can be done. */
  loadAnalysis?(question_id: number): Promise<object>;
  /** Where the school takes each answer. */
  path: string;
  /** Takes the run's time in seconds. */
  handIn(seconds: number): Promise<unknown>;
  /** Whether there is only the report left: the run may have been handed in elsewhere, or taken back. */
  hasReport(): Promise<boolean>;
  /** Shows the report, once the run is handed in. */
  openReport(): void;
}

/** What became of a run that was handed in. */
export interface ReviewRun extends BaseRun {
  family: 'review';
}

/** Questions that the student has collected or got wrong; the app judges the answers, and nobody saves them. */
export interface BookRun extends BaseRun {
  family: 'book';
  /** Counts an answer, where the school lets visitors answer only so many. */
  countAnswer?(): Promise<unknown>;
  removeQuestion?(id: number, isAutomatic: boolean): Promise<unknown>;
}

export type Run = AnswerRun | ReviewRun | BookRun;
