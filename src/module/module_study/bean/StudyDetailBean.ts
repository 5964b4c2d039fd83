import { PeriodBean } from '@feature/course/bean/outlineBeans';

/** How a request for leave from a lesson stands. */
export enum LeaveStatusEnum {
  NORMAL = 0,
  TOREAD = 1,
  AGREE = 2,
  REFUSE = 3,
  CANCEL = 4,
  CALCELSTUDY = 5,
}

/** A lesson of a course that is being studied. */
export class StudyPeriodBean extends PeriodBean {
  /** The text of a lesson on site. */
  content = '';
  /** Under which the phone keeps the lesson's recording. */
  video_id = 0;
  /** 2: stays with the school. */
  is_download = 0;
  /** Its chapter's title, and what the phone's list of downloads is sorted by. */
  title = '';
  classify_name = '';
  end_play = '';
  /** Only for lessons of a class. */
  period_id = 0;
  leave_allow = 0;
  leave_status = LeaveStatusEnum.NORMAL;
  is_approve = 0;
}

export interface CertBean {
  cert_name: string;
  cert_url: string;
}

/** What is studied of a course. It has chapters or lessons. */
export class StudyDetailBean {
  course: { is_comment?: number } = {};
  periods: object[] = [];
  chapter: { title: string; child?: object[] }[] = [];
  lastStudyChapterId = 0;
  /** Earned since the course was last opened. */
  cert: CertBean[] = [];
}
