/** Whether a certificate is the student's (`status`). */
export enum CertificateStatus {
  NOT_OBTAINED = 0,
  OBTAINED = 1,
  WITHDRAWN = 2,
}

export enum CertificateCourseTypeEnum {
  COMPULSORY = 1,
  ELECTIVE = 2,
}

export interface ConditionCourse {
  type: CertificateCourseTypeEnum;
  course_id: number;
  course_name: string;
  /** How far each lesson must be studied, in per cent. */
  progress: string | number;
}

export interface ConditionExam {
  type: CertificateCourseTypeEnum;
  name?: string;
  test_name?: string;
  /** 1: to pass it, else it is enough to take part. */
  gain_style: number;
}

/** A certificate, and what it takes to earn it. */
export class CertificateBean {
  id = 0;
  name = '';
  status = CertificateStatus.NOT_OBTAINED;
  number = '';
  /** In seconds. */
  created_at = 0;
  /** The picture's address. */
  url = '';
  course_info: ConditionCourse[] = [];
  exam_info: ConditionExam[] = [];
  /** How many elective courses and exams are enough. */
  option_num = 0;
  exam_num = 0;
  reason = '';
  withdraw_time = 0;
  withdraw?: { reason?: string; withdraw_time?: number };
}
