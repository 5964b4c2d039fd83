/*
 * Shows the calendar page and feeds it with the student's own lessons. `ownLessons` hands the
 * store two questions, one for the marked days of a month and one for the lessons of a day, and
 * both give an empty list to a guest without a request. Pulling the page down sends a refresh
 * event and keeps the spinner up until the store has its marks.
 */
import { UPDATE_COURSE_CALENDAR_LIST } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshControl } from '@common/view/list/RefreshControl';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { StudyApi } from '../api/StudyApi';
import { type LessonSource, StudyCalendarStore } from '../store/StudyCalendarStore';
import { StudyCalendarView } from '../view/calendar/StudyCalendarView';

/** Guests have no lessons: asking the school for them would open the login page. */
const ifKnown = async <Answer,>(ask: () => Promise<Answer[]>) => (globalStore.accountStore.isLogin ? ask() : []);

const ownLessons: LessonSource = {
  days: (month) => ifKnown(() => StudyApi.getStudyCourseSchedule<string>(month)),
  lessons: (time) => ifKnown(() => StudyApi.getStudyCourseLiveTime<object>(time)),
};

/** The days on which the student has lessons. */
export function StudyCalendarScreen() {
  const store = usePageStore(() => new StudyCalendarStore(ownLessons));
  const [isPulled, setPulled] = useState(false);
  const refresh = async () => {
    setPulled(true);
    refreshPage(UPDATE_COURSE_CALENDAR_LIST, true);
    // `marked` is read after the event has been sent; taken earlier, it could be the promise of a
    // load that is already over.
    await store.marked;
    setPulled(false);
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'studyCalendar'.itn()} />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={refresh} />}
      >
        <StudyCalendarView store={store} />
      </ScrollView>
    </>,
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
