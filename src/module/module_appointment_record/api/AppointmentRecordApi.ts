import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { LessonRating, Rating } from '../bean/Rating';

/** Requests about the one-to-one lessons that the user has booked. */
export class AppointmentRecordApi {
  static getList<Lesson>(query = {}) {
    return Http.post<PageBean<Lesson>>('api/app/oto/myInviteCourse/index', query);
  }

  /** Step 1 gives the text that asks the user, step 0 cancels the lesson. */
  static cancel(id: number, step: 0 | 1) {
    return changing(Http.get<string>(path`api/app/oto/cancelInvite/${id}/${step}`));
  }

  /** Sends a rating; with the `comment_id` of an earlier one and an empty `tag_id` it reads that one. */
  static otoCommentSend(rating: LessonRating | { comment_id: number; tag_id: '' }) {
    const request = Http.post<Rating>('api/app/oto/comment/send', rating);
    return rating.tag_id === '' ? request : changing(request);
  }

  /** What the rating of a lesson needs beyond the lesson's own record. */
  static otoCommentInfo(id: number | string = '') {
    return Http.get<{ is_comment?: number }>(path`api/app/oto/comment/info/${id}`);
  }
}
