/*
 * Requests the course groups and the pages of courses that the demos show.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import type { FilterQuery } from '@common/view/filter/FilterTab';

export class DemoApi {
  static getCourseGroups() {
    return Http.get<{ classify: { id: number; name: string }[] }>('api/app/courseClassify');
  }

  /**
   * The query is spread last, so a limit or page within it would win.
   */
  static getCourses(page: number, query: FilterQuery) {
    return Http.get<PageBean>('api/app/courseBasis', { limit: 10, page, ...query });
  }
}
