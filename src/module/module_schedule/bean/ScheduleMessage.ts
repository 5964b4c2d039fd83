import { CommunicateBelongEnum, type LessonInfo } from '@feature/communicate/bean/communicateRecords';

export interface ScheduleCommunicateBean {
  base_info?: Partial<LessonInfo>;
  communicate?: object[];
}

export interface MessageFile {
  file_name: string;
  file_url: string;
}

/** What student or teacher have written about an arranged lesson. */
export class ScheduleMessage {
  id = 0;
  belong = CommunicateBelongEnum.ME;
  teacher_name = '';
  chat_content = '';
  created_at = 0;
  img_url: MessageFile[] = [];
  file: MessageFile[] = [];
}
