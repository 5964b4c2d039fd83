/*
 * Sends the requests for a student's homework: lists, counts, a single homework, its answer card
 * and questions, and the hand-in. Replies typed `unknown` are raw, and callers turn them into
 * records, as `mapRecord` and `Card` do.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import type { HomeworkBean, HomeworkCounts } from '../bean/homeworkRecords';

export class HomeworkApi {
  /** `status`: 0 for all; `class_id`: 0 for all classes. */
  static getHomeworkByStatus(page: number, status: number, class_id: number) {
    return Http.get<PageBean<HomeworkBean>>('api/app/user/homework/list', { status, page, class_id });
  }

  /**
   * Uses the same address as the list by status, but sends neither status nor class.
   */
  static getHomeworkByTitle(page: number, title: string) {
    return Http.get<PageBean<HomeworkBean>>('api/app/user/homework/list', { title, page });
  }

  static listNum(class_id: number) {
    return Http.get<HomeworkCounts>('api/app/user/homework/listNum', { class_id });
  }

  static getDetail(id: number) {
    return Http.get<unknown>('api/app/user/homework/detail', { id });
  }

  /** The answer card, and what became of the homework. */
  static scantran(report_id: number) {
    return Http.post<unknown>('api/app/user/homework/scantron', { report_id });
  }

  /**
   * The options come fourth, so `undefined` holds the place of the third argument.
   */
  static question(page: number, report_id: number) {
    return Http.post<unknown>('api/app/user/homework/question', { page, report_id }, undefined, { showLoading: true });
  }

  /**
   * `answer_time` is in seconds, as `handIn` passes it.
   */
  static answerSubmit(answer_time: number, report_id: number) {
    return changing(Http.post('api/app/user/homework/storeReport', { answer_time, report_id }));
  }
}
