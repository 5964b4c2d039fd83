import { CourseTypeEnum } from '@common/enum/CourseType';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { menuOf } from '@common/view/filter/menus';
import { DemoApi } from '../api/DemoApi';

/** What the courses can be chosen by; the list does not wait for it. */
export class CourseFiltersStore {
  readonly filters = new FilterMenu();

  async load() {
    const { classify } = await DemoApi.getCourseGroups();
    this.filters.offer([
      menuOf(
        '课程分类',
        'classify_id',
        classify.map(({ id, name }) => ({ id, text: name })),
      ),
      menuOf('上课方式', 'course_type', [
        { id: CourseTypeEnum.BIG_CLASS, text: '直播' },
        { id: CourseTypeEnum.VIDEO_CLASS, text: '视频' },
      ]),
      { tabType: 'normal', title: '会员免费', queryKey: 'is_vip' },
    ]);
  }
}
