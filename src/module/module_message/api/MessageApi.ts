/*
 * Posts the three message requests: summaries by kind, marking as read, and one page of a kind.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import type { MessageBean } from '../bean/messageRecords';

export class MessageApi {
  /**
   * Typed `unknown`, so the caller has to map the reply itself.
   */
  static getList() {
    return Http.post<unknown>('api/app/message/classifyMessage');
  }

  /** Marks all messages as read. */
  static clearRead() {
    return Http.post('api/app/message/mark/read');
  }

  static getDetail(page: number, message_classify: string) {
    return Http.post<PageBean<Partial<MessageBean>>>('api/app/message/getMessage', { page, message_classify });
  }
}
