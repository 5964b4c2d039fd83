/*
 * Reads, sends and deletes the messages about a one-to-one lesson. The two calls that alter data
 * are wrapped in `changing`; the read is not.
 */
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CommunicateBean } from '../bean/communicateRecords';

interface Lesson {
  oto_course_id: number;
  teacher_id: number;
  user_id: number;
}

export class CommunicateApi {
  static getInfo(lesson: Lesson) {
    return Http.post<CommunicateBean>('api/app/oto/communicate/index', lesson);
  }

  /** `img_url`: JSON text. */
  static submit(message: Lesson & { content: string; img_url: string }) {
    return changing(Http.post('api/app/oto/communicate/send', message));
  }

  /**
   * `id` is that of the message, not of the lesson.
   */
  static delete(id: number) {
    return changing(Http.delete(path`api/app/oto/communicate/${id}`));
  }
}
