/*
 * Shows class packages as a paged list that can be narrowed by filter tabs. loadMenus joins two
 * tabs made from fixed texts with up to three whose options come from the server, and the result
 * is offered to one FilterMenu kept in state. The query of that menu, together with the route's
 * recommend value, becomes the query of the list, which hands it to load with a page number.
 */
import { PeriodsType, TeachingTypeText } from '@common/enum/CourseStatus';
import { CLASS_PACKAGE_LIST_KEY } from '@common/event/eventNames';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { FilterTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CourseApi } from '../api/CourseApi';
import type { ClassPackageBean } from '../bean/ClassPackageBean';
import { ClassPackageView } from '../view/ClassPackageView';

/**
 * Object keys are strings, so Number restores the numeric id: { 1: 'a' } becomes [{ id: 1, text:
 * 'a' }].
 */
const numbered = (texts: Record<number, string>) =>
  Object.entries(texts).map(([id, text]) => ({ id: Number(id), text }));

/** What the school sorts by: the list of the options, and the name of each. */
const kinds = [
  { title: '课程分类', key: 'course_classify_id', list: 'courseClassify', name: 'classify_name' },
  { title: '年级', key: 'grade_id', list: 'grades', name: 'name' },
  { title: '科目', key: 'subject_id', list: 'subjects', name: 'sub_name' },
] as const;

/**
 * The keys are taken from the list names in kinds, so a new entry there widens this type too. Each
 * is optional because a reply may lack it.
 */
type Filters = { [List in (typeof kinds)[number]['list']]?: Record<string, any>[] };

async function loadMenus(): Promise<FilterTab[]> {
  // A null or undefined reply counts as no lists, which leaves the two fixed tabs.
  const lists = (await CourseApi.classPackFilter<Filters>()) ?? {};
  const menus = kinds.flatMap(({ title, key, list, name }) => {
    const options = lists[list]?.map((entry) => ({ id: entry.id, text: entry[name] }));
    // flatMap drops the empty array, so a list the reply lacks gets no tab. A list that is present
    // but empty still goes to menuOf.
    return options ? menuOf(title, key, options) : [];
  });
  return [
    menuOf('授课类型', 'sign_type', numbered(PeriodsType)),
    menuOf('上课方式', 'teaching_type', numbered(TeachingTypeText)),
    ...menus,
  ];
}

const load = (page: number, query: object) => CourseApi.classPackageList<Partial<ClassPackageBean>>({ page, ...query });

/** Packages of lesson hours. */
export const ClassPackageListScreen = observer((screen: ScreenProps<'periods'>) => {
  const { recommend = 0 } = globalRouter.getParams(screen);
  // Created once per mounted screen. A menu built during each render would lose the chosen
  // filters.
  const [menu] = useState(() => new FilterMenu([], 3));
  return wrapWithSafe(
    <>
      <HeaderView title={'periods'.itn()} />
      <SearchHeadView url="classPackageSearch" placeholder="搜索课时包关键字" />
      <LoadDataContainerView onFetch={loadMenus} onLoadSuccess={(tabs) => menu.offer(tabs)}>
        <DropdownMenuWrapper data={menu}>
          <RefreshListView
            query={{ ...menu.query, recommend }}
            refreshKeys={CLASS_PACKAGE_LIST_KEY}
            onFetch={load}
            renderItem={({ item }) => <ClassPackageView data={item} />}
          />
        </DropdownMenuWrapper>
      </LoadDataContainerView>
    </>,
  );
});
