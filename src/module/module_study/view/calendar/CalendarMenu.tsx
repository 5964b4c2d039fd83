import { PlayStatus } from '@common/enum/CourseStatus';
import { ClassLiveStatus } from '@common/enum/PlayEnums';
import { UPDATE_COURSE_CALENDAR_LIST } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { askLeave, remarksOf } from '@feature/schedule/store/attendance';
import { LessonMenu, type MenuEntry } from '@feature/schedule/view/LessonMenu';
import type { CalendarLesson } from '../../bean/CalendarLesson';

const LEAVE_IS_OPEN = 2;

const reload = () => refreshPage(UPDATE_COURSE_CALENDAR_LIST, true);

/** What can be done with a lesson that the school arranges. */
function entriesOf(lesson: CalendarLesson): MenuEntry[] {
  const { notes_url, student_times_id: id } = lesson;
  const type = lesson.type === ClassLiveStatus.GROUP_CLASS ? 2 : 1;
  const isOver = ![PlayStatus.UN_START, PlayStatus.LOADING].includes(lesson.playStatus());
  return [
    ...(notes_url ? [{ text: '查看讲义', onPress: () => openLink(notes_url) }] : []),
    ...remarksOf(lesson).map(({ text, role }) => ({
      text,
      onPress: () => globalRouter.push('scheduleComment', { id, role, type, title: text }),
    })),
    ...(lesson.is_leave === LEAVE_IS_OPEN && !isOver
      ? [{ text: '请假', onPress: () => void askLeave(type, id, reload) }]
      : []),
  ];
}

/** Opens above the lesson's button, over its card. */
export const CalendarMenu = ({ data }: { data: CalendarLesson }) => (
  <LessonMenu
    entries={data.arrange_id ? entriesOf(data) : []}
    image={globalImages.module_study_calendar_more_icon}
    width={136}
    rowHeight={40}
    right={20}
    top={(y, height) => Math.max(y + adapterSize(20) - height, 0)}
  />
);
