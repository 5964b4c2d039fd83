/*
 * Lists the courses of one class with the row that the study module provides, marked as class
 * courses by `isClassCourse`.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { StudyApi } from '@feature/study/api/StudyApi';
import type { CourseList } from '@feature/study/bean/CourseList';
import { StudyListView } from '@feature/study/view/list/StudyListView';

/** What the students of a class learn together. */
export function MyClassesCourseScreenContainer(screen: ScreenProps<'myClassesCourse'>) {
  // The request takes the class alone, so the list's page number is not used. The page for leave
  // reads the same request to find a lesson's status.
  const { classId = 0 } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'classesCourse'.itn()} />
      <RefreshListView
        onFetch={() => StudyApi.getMyClassCourse<Partial<CourseList>>(classId)}
        renderItem={({ item }) => <StudyListView isClassCourse data={item} />}
        placeHolderProps={{ emptyText: '暂无课程' }}
      />
    </>,
  );
}
