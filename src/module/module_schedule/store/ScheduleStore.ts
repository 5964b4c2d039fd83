import { ClassLiveStatusText, TeachingTypeText } from '@common/enum/CourseStatus';
import { ClassLiveStatus } from '@common/enum/PlayEnums';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { SingleTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { action, observable, observableRef } from 'mobx';
import { ScheduleApi } from '../api/ScheduleApi';
import { ScheduleStatus } from '../bean/ScheduleList';

export interface Choice {
  id: number;
  text: string;
}

const MY_PACKAGES = 4;

const choices = (texts: Record<number, string>): Choice[] =>
  Object.entries(texts).map(([id, text]) => ({ id: Number(id), text }));

/** The kinds that the school says yes to, in their order: with one student, with several, with a class. */
const kindsOf = (flags: unknown[]) => choices(ClassLiveStatusText).filter((_, index) => Number(flags[index]) === 1);

/** Whoever had to log in again is where he was. */
const stay = (offered: Choice[], chosen: number) => offered.find(({ id }) => id === chosen) ?? offered[0];

const start = () =>
  Promise.all([ScheduleApi.getCoursePackageTab(), ScheduleApi.getScheduleTab(), ScheduleApi.getArrangeClass()]);

/** The lessons that the school arranges for the student, and the hours that pay for them. */
export class ScheduleStore {
  /** None where there is nothing to choose. */
  @observableRef accessor scheduleTabs: Choice[] = [];
  @observableRef accessor packageTabs: Choice[] = [];
  /** The chosen tab, and the chosen kind of packages. */
  @observable accessor tab = 0;
  @observable accessor periodType = 1;
  /** The filters of the chosen tab. Choices stay with those that another tab has too. */
  readonly downTabs = new FilterMenu();
  private filters: SingleTab[] = [];

  /** Without an answer there are no tabs, and the lessons of all kinds in one list. */
  init() {
    return start()
      .then((replies) => this.setTabs(replies))
      .catch(warn('the lessons have no tabs'));
  }

  @action private setTabs([packages, contracts, classes]: Awaited<ReturnType<typeof start>>) {
    const { has_one_contracts, has_many_contracts, has_team_contracts } = contracts;
    const kinds = kindsOf([has_one_contracts, has_many_contracts, has_team_contracts]);
    const packageKinds = kindsOf([packages.ono_ono, packages.ono_more, packages.class]);
    const tabs = packageKinds.length > 0 ? [...kinds, { id: MY_PACKAGES, text: '我的课时包' }] : kinds;
    this.scheduleTabs = tabs.length > 1 ? tabs : [];
    this.packageTabs =
      packageKinds.length > 1 ? packageKinds.map(({ id, text }) => ({ id, text: `${text}课时包` })) : [];
    this.periodType = stay(packageKinds, this.periodType)?.id ?? 1;
    this.filters = [
      menuOf('课次状态', 'times_status', choices(ScheduleStatus)),
      menuOf('上课方式', 'class_type', choices(TeachingTypeText)),
      menuOf(
        '班课名称',
        'class_name',
        listOf(classes).map(({ id, class_name }) => ({ id, text: class_name })),
      ),
    ];
    // Who has nothing but packages sees them.
    this.tab = (stay(this.scheduleTabs, this.tab) ?? tabs.find(({ id }) => id === MY_PACKAGES))?.id ?? 0;
    this.offerFilters();
  }

  @action selectTabs(tab: number) {
    this.tab = tab;
    this.offerFilters();
  }

  /** Only lessons of classes can be found by their class. */
  private offerFilters() {
    const filters = this.isOfClass ? this.filters : this.filters.slice(0, -1);
    this.downTabs.offer(this.scheduleTabs.length > 0 ? filters : []);
  }

  selectPackages(kind: number) {
    this.periodType = kind;
  }

  get showsPackages() {
    return this.tab === MY_PACKAGES;
  }

  get query() {
    return { type: this.isOfClass ? 2 : 1, arrange_type: this.tab, ...this.downTabs.query };
  }

  private get isOfClass() {
    return this.tab === ClassLiveStatus.GROUP_CLASS;
  }
}
