import type { Picture } from '@common/res/globalImages';

/** A student who passed the exam and now teaches others. */
export interface StudyBean {
  id: number;
  /** A family name, and 学姐 or 学长. */
  name: string;
  header: Picture;
  /** 0: a woman; 1: a man. */
  sex: number;
  school: string;
  profession: string;
  /** The year in which he began there. */
  grade: string;
  /** The type of his master's degree. */
  zslx: '学硕' | '专硕';
  /** By the score of the whole exam; 0 where it isn't told. */
  Rank: number;
  /** 1: has worked with the school's handouts for years. */
  hasFD: number;
  detail: string;
}
