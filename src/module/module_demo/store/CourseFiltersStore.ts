import { CourseTypeEnum } from '@common/enum/CourseType';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { DemoApi } from '../api/DemoApi';

/** What the courses can be chosen by; the list does not wait for it. */
export class CourseFiltersStore {
  readonly filters = new FilterMenu();

  async load() {
    const { classify } = await DemoApi.getCourseGroups();
    this.filters.offer([
      {
        tabType: 'single',
        title: '课程分类',
        queryKey: 'classify_id',
        data: [{ title: '全部', id: 0 }, ...classify.map(({ id, name }) => ({ title: name, id }))],
      },
      {
        tabType: 'single',
        title: '上课方式',
        queryKey: 'course_type',
        data: [
          { title: '全部', id: 0 },
          { title: '直播', id: CourseTypeEnum.BIG_CLASS },
          { title: '视频', id: CourseTypeEnum.VIDEO_CLASS },
        ],
      },
      { tabType: 'normal', title: '会员免费', queryKey: 'is_vip' },
    ]);
  }
}
