/*
 * Turns a school's class attributes into filter menus for the class list: loadAttributes fetches
 * the reply, setClassify builds the order menu and whichever attribute menus are switched on, and
 * classify receives them in one offer.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { FilterTab } from '@common/view/filter/FilterTab';
import { menuOf, orderMenu } from '@common/view/filter/menus';
import { type ClassAttributes, ClassesApi } from '../api/ClassesApi';

const optionsOf = (entries: ClassAttributes['gradeData']) =>
  listOf(entries).map(({ id, name }) => ({ id, text: name }));

/** Which classes are listed, and in which order. */
export class ClassesListStore {
  /** All menus at once: where the school sorts by nothing, its orders stand side by side. */
  readonly classify = new FilterMenu();

  async loadAttributes() {
    try {
      this.setClassify((await ClassesApi.getClassifyAndGrade()) ?? {});
    } catch (failure) {
      // The order menu needs no reply, so the list can still be sorted after a failure. Rethrowing
      // leaves the caller to report it.
      this.setClassify({});
      throw failure;
    }
  }

  private setClassify({ config, classifyData, gradeData }: ClassAttributes) {
    const menus: FilterTab[] = [{ ...orderMenu(), selectIndex: 0 }];
    // Number accepts the switch as text or as a number. Without a config it gives NaN, which
    // equals nothing, so the menu is left out.
    if (Number(config?.switch_sch_attr_classify) === YesOrNoEnum.YES) {
      menus.push(menuOf('班级分类', 'course_classify_id', optionsOf(classifyData)));
    }
    if (Number(config?.switch_sch_attr_grade) === YesOrNoEnum.YES) {
      menus.push(menuOf('grade'.itn(), 'grade_id', optionsOf(gradeData)));
    }
    this.classify.offer(menus);
  }
}
