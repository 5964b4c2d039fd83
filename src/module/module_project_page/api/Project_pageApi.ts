import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/** A page that the school has set up for the course of a book. */
export interface BookTopic {
  course_name: string;
  /** Introduces the course; many have none. */
  video_id?: string | number;
  course_id: number;
  course: { info: unknown };
}

/** Requests that only campaigns make. */
export class Project_pageApi {
  /** Somebody wants to be called; `year_kaoyan`: the year of his exam, in two digits. */
  static addActivity(name: string, professional: string, mobile: string, year_kaoyan: string) {
    return Http.post('api/app/activity2023/addActivity', { name, professional, mobile, year_kaoyan });
  }

  static getCourseById(topicId: number) {
    return Http.get<BookTopic>(path`api/app/customTopic/${topicId}`);
  }
}
