/*
 * Loads a class together with its announcements and hands them to the views for the header, the
 * announcements and the courses. The calendar stands apart: it has its own store, which asks for
 * the days and the lessons of the same class. A withdrawn class counts as a failed load and is not
 * shown.
 */
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone, orGone } from '@common/network/failures';
import { ImageExt } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { COVER_HEIGHT } from '@common/view/scroll/PositionStore';
import { StudyCalendarStore } from '@feature/study/store/StudyCalendarStore';
import { StudyCalendarView } from '@feature/study/view/calendar/StudyCalendarView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { MyClassesApi } from '../api/MyClassesApi';
import type { Announcement } from '../bean/classRecords';
import { MyClassDetailBean } from '../bean/MyClassesBean';
import { MyClassCourseList } from '../view/MyClassCourseList';
import { MyClassesAnnouncementItem } from '../view/MyClassesAnnouncementItem';
import { MyClassesHeaderInfoItem } from '../view/MyClassesHeaderInfoItem';

/**
 * Ties the calendar to one class: both requests keep `id`, so the store itself deals only with
 * days and moments.
 */
const newCalendar = (id: number) =>
  new StudyCalendarStore({
    days: () => MyClassesApi.myUserClassCalendar(id),
    lessons: (time) => MyClassesApi.myUserClassCalendarTime(id, time),
  });

/** A class of the student's own, and the ways to all that it offers. */
export function MyClassDetailScreenContainer(screen: ScreenProps<'myClassDetail'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  // One state for both replies, so that a single update shows them together.
  const [data, setData] = useState({ detail: new MyClassDetailBean(), announcements: [] as Announcement[] });
  const calendar = usePageStore(() => newCalendar(id));
  // `Promise.all` fails as soon as one request does, so the class is not shown without its
  // announcements. Only the class goes through `orGone`, as having no announcements is normal.
  // Just their first page is asked for, by the default of `page`.
  const load = () =>
    Promise.all([orGone(MyClassesApi.myUserClassDetail(id), '班级不存在'), MyClassesApi.myAnnouncementList(id)]);
  return wrapWithSafe(
    <>
      <HeaderView title={'classDetail'.itn()} />
      <LoadDataContainerView
        onFetch={load}
        onLoadSuccess={([reply, announcements]) => {
          // The reply is plain data; `isWithdrawn` and the texts for dates exist only on the bean.
          const detail = mapRecord(MyClassDetailBean, reply);
          // Thrown before `setData`, so a withdrawn class never reaches the views. Both fields
          // have to be 2; one of them alone still opens the class.
          if (detail.isWithdrawn()) throw new Gone('班级已下架无法继续学习，\n如有疑问请联系班主任～');
          setData({ detail, announcements: listOf(announcements?.list) });
        }}
      >
        <ScrollView showsVerticalScrollIndicator={false}>
          <ImageExt
            source={{ uri: data.detail.cover_image }}
            errorSource={globalImages.module_common_empty}
            style={cover}
          />
          <MyClassesHeaderInfoItem data={data.detail} />
          <MyClassesAnnouncementItem data={data.announcements} classId={id} />
          <MyClassCourseList data={data.detail} classId={id} />
          <StudyCalendarView store={calendar} />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

/**
 * `as const` keeps '100%' a literal type; as a plain string it would not fit the type of a width.
 */
const cover = { width: '100%', height: COVER_HEIGHT } as const;
