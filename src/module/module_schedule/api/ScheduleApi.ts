/*
 * Gathers the requests of the schedule pages as static methods without state. Those that read
 * return the result of `Http.get` directly, while those that send, ask for leave or delete pass
 * theirs through `changing`. Remarks are read and written at the same address, and differ by the
 * HTTP method and the fields sent.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/**
 * Flags are optional numbers, so a reply may leave a kind out instead of sending 0.
 */
type Flags<Name extends string> = { [Flag in Name]?: number };

interface Attendance {
  /** 1, or 2 for lessons of classes. */
  type: number;
  student_times_id: number;
}

/** Requests about the lessons that the school arranges under contracts. */
export class ScheduleApi {
  /** Which contracts the student has: 1 for yes. */
  static getScheduleTab() {
    return Http.get<Flags<'has_one_contracts' | 'has_many_contracts' | 'has_team_contracts'>>(
      'api/app/arrange/contract/tab/show',
    );
  }

  /** And which packages of lesson hours. */
  static getCoursePackageTab() {
    return Http.get<Flags<'ono_ono' | 'ono_more' | 'class'>>('api/app/arrange/contract/type');
  }

  static getArrangeClass() {
    return Http.get<{ id: number; class_name: string }[]>('api/app/arrange/class');
  }

  /**
   * `asked` goes out whole, so further filters in the caller's object, such as `times_status`, are
   * sent too.
   */
  static getArrangeList(asked: { page: number; type: number; arrange_type: number }) {
    return Http.get<PageBean>('api/app/arrange/list', asked);
  }

  /**
   * `type` is here the kind of package, not the 1 or 2 of `Attendance`.
   */
  static getArrangePeriods(asked: { page: number; type: number }) {
    return Http.get<PageBean>('api/app/arrange/periods', asked);
  }

  static getCommentPeriods(lesson: Attendance) {
    return Http.get<{ s_remark?: string; t_remark?: string }>('api/app/arrange/evaluate', { ...lesson });
  }

  static commentPeriods(evaluation: Attendance & { s_remark: string }) {
    return changing(Http.post('api/app/arrange/evaluate', evaluation));
  }

  static onLeave(lesson: Attendance) {
    return changing(Http.post('api/app/arrange/leave', lesson));
  }

  /**
   * `Chat` is the caller's word for the reply and is not checked at run time. The id stands in the
   * path and again among the parameters.
   */
  static getChatList<Chat>(id: number, user_id: number) {
    return Http.get<Chat>(path`api/app/arrange/chatList/${id}`, { id, user_id });
  }

  /** `img_url`: the pictures as JSON text. */
  static submitChatInfo(id: number, user_id: number, chat_content: string, img_url: string) {
    return changing(Http.post(path`api/app/arrange/chatList/save/${id}`, { id, user_id, chat_content, img_url }));
  }

  static delete(id: number) {
    return changing(Http.delete(path`api/app/arrange/chatList/delete/${id}`));
  }
}
