import { PeriodsType, TeachingTypeText } from '@common/enum/CourseStatus';
import { CLASS_PACKAGE_LIST_KEY } from '@common/event/eventNames';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import type { FilterQuery, FilterTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { useState } from 'react';
import { CourseApi } from '../api/CourseApi';
import type { ClassPackageBean } from '../bean/ClassPackageBean';
import { ClassPackageView } from '../view/ClassPackageView';

interface Filters {
  courseClassify?: { id: number; classify_name: string }[];
  grades?: { id: number; name: string }[];
  subjects?: { id: number; sub_name: string }[];
}

const numbered = (texts: Record<number, string>) =>
  Object.entries(texts).map(([id, text]) => ({ id: Number(id), text }));

/** What the school does not sort by has no menu. */
async function loadMenus(): Promise<FilterTab[]> {
  const { courseClassify, grades, subjects } = (await CourseApi.classPackFilter<Filters>()) ?? {};
  return [
    menuOf('授课类型', 'sign_type', numbered(PeriodsType)),
    menuOf('上课方式', 'teaching_type', numbered(TeachingTypeText)),
    courseClassify &&
      menuOf(
        '课程分类',
        'course_classify_id',
        courseClassify.map(({ id, classify_name }) => ({ id, text: classify_name })),
      ),
    grades &&
      menuOf(
        '年级',
        'grade_id',
        grades.map(({ id, name }) => ({ id, text: name })),
      ),
    subjects &&
      menuOf(
        '科目',
        'subject_id',
        subjects.map(({ id, sub_name }) => ({ id, text: sub_name })),
      ),
  ].filter((menu) => menu !== undefined);
}

const load = (page: number, query: object) => CourseApi.classPackageList<Partial<ClassPackageBean>>({ page, ...query });

/** Packages of lesson hours. */
export function ClassPackageListScreen(screen: ScreenProps<'periods'>) {
  const { recommend = 0 } = globalRouter.getParams(screen);
  const [menus, setMenus] = useState<FilterTab[]>([]);
  const [chosen, setChosen] = useState<FilterQuery>({});
  return wrapWithSafe(
    <>
      <HeaderView title={'periods'.itn()} />
      <SearchHeadView url="classPackageSearch" placeholder="搜索课时包关键字" />
      <LoadDataContainerView onFetch={loadMenus} onLoadSuccess={(tabs) => setMenus(tabs)}>
        <DropdownMenuWrapper data={menus} tabLimit={3} onSelectCallBack={(_choice, query) => setChosen(query)}>
          <RefreshListView
            query={{ ...chosen, recommend }}
            refreshKeys={CLASS_PACKAGE_LIST_KEY}
            onFetch={load}
            renderItem={({ item }) => <ClassPackageView data={item} />}
          />
        </DropdownMenuWrapper>
      </LoadDataContainerView>
    </>,
  );
}
