/** Who wrote a message. */
export enum CommunicateBelongEnum {
  ME = 0,
  TEACHER = 1,
}

/** The lesson that student and teacher write about. */
export interface LessonInfo {
  teacher_avatar: string;
  teacher_name: string;
  course_time: string;
}

/** The names of files by their addresses, one in each record. */
type FileNames = Record<string, string>[];

export interface CommunicateBean {
  base_info?: Partial<LessonInfo>;
  /** In groups: a list of lists, or a record of them. */
  communicate?: object;
}

export class MessageBean {
  id = 0;
  belong = CommunicateBelongEnum.ME;
  teacher_name = '';
  content = '';
  created_at = 0;
  img_url: FileNames = [];
  file: FileNames = [];
}

export interface MessageFile {
  name: string;
  path: string;
}

/** What the student asks the teacher. */
export interface Question {
  content: string;
  images: MessageFile[];
}
