/*
 * Builds the filter menus of a course list and the query that follows from them. The parameters
 * that the page was opened with are fixed in the constructor; loadClassify fetches levels and
 * categories and offers the menus to data, which keeps the user's choice. query then lays the
 * fixed parameters over that choice.
 */
import { VipApi } from '@common/api/VipApi';
import { CourseTypeEnum } from '@common/enum/CourseType';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { FilterOption, FilterTab } from '@common/view/filter/FilterTab';
import { menuOf, orderMenu } from '@common/view/filter/menus';
import { type ClassifyEntry, CourseApi } from '../api/CourseApi';
import type { CourseListParams } from '../routes';

/**
 * Whatever is not an array, such as a missing list, gives no options.
 */
const optionsOf = (entries?: { id: number; name: string }[]): FilterOption[] =>
  Array.isArray(entries) ? entries.map(({ id, name }) => ({ id, text: name })) : [];

/**
 * The child field is read only where children is null or undefined; an empty children list stays
 * empty.
 */
const childrenOf = ({ children, child }: ClassifyEntry) => optionsOf(children ?? child);

/** Which courses a page lists, and what they can be chosen by. */
export class CourseListStore {
  readonly data = new FilterMenu([], 3);
  private readonly fixed: Omit<CourseListParams, 'title'>;

  /**
   * The title is split off, as the rest goes into the query unchanged.
   */
  constructor({ title, ...fixed }: CourseListParams) {
    this.fixed = fixed;
  }

  /** What the page was opened for counts before what is chosen on it. */
  get query() {
    const chosen = this.data.query;
    // Later entries win, so the fixed parameters stand last. The test is whether vip_id is
    // present, not whether it is truthy: a chosen 0 also sets is_vip.
    return { ...chosen, ...('vip_id' in chosen && { is_vip: 1 }), recommend: '', ...this.fixed };
  }

  /**
   * Goes by course_type, while loadClassify leaves out the categories by is_public.
   */
  isPublicCourse() {
    return this.fixed.course_type === CourseTypeEnum.PUBLIC_CLASS;
  }

  async loadClassify() {
    const { nav_id, recommend } = this.fixed;
    // Both requests run side by side. Failing levels only cost the membership menu, but failing
    // categories reject the whole call.
    const [levels, groups] = await Promise.all([
      VipApi.getLevels().catch(warn('the courses cannot be chosen by level')),
      CourseApi.getClassFy(nav_id, recommend),
    ]);
    const category: FilterTab = {
      tabType: 'double',
      title: '课程分类',
      queryKey: 'classify_id',
      data: [
        { text: '全部' },
        ...listOf(groups?.classify).map((entry) => ({ id: entry.id, text: entry.name, children: childrenOf(entry) })),
      ],
    };
    // Each attribute becomes a menu of its own, and all of them share one queryKey.
    const attributes = listOf(groups?.attrclassify).map(
      (entry): FilterTab => ({
        tabType: 'single',
        title: entry.name ?? '',
        queryKey: 'attr_val_id',
        data: childrenOf(entry),
      }),
    );
    // menuOf puts an option for all in front, so the menu is worth showing only from two entries
    // on.
    const members = menuOf('会员免费', 'vip_id', optionsOf(levels ?? []));
    this.data.offer([
      orderMenu(),
      ...(this.fixed.is_public ? [] : [category]),
      ...attributes,
      ...(members.data.length > 1 ? [members] : []),
    ]);
  }
}
