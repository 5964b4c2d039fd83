/*
 * Gathers what can be done with a lesson at present and hands it to `LessonMenu`, which shows no
 * button if nothing applies. Handouts and replays are offered only on phones.
 */
import { TeachingType } from '@common/enum/CourseStatus';
import { getWindowHeight, isWeb } from '@common/style/device';
import { type ScheduleList, TimesStatus } from '../bean/ScheduleList';
import { askLeave, remarksOf } from '../store/attendance';
import { downloadHandout, downloadReplay } from '../store/scheduleLesson';
import { LessonMenu, type MenuEntry } from './LessonMenu';

interface ScheduleMenuProps {
  data: ScheduleList;
  /** The student need not come to the lesson. */
  onLeave(): void;
}

const LEAVE_IS_OPEN = 1;

function entriesOf({ data, onLeave }: ScheduleMenuProps): MenuEntry[] {
  const { student_times_id: id, times_status, class_type } = data;
  // The requests and the comment page take 1 for any `type` other than zero, and 2 for zero.
  const type = data.type ? 1 : 2;
  const canLeave = data.is_leave === LEAVE_IS_OPEN && times_status === TimesStatus.WILL;
  const hasReplay = !isWeb() && times_status === TimesStatus.FINISH && class_type === TeachingType.ON_LINE;
  return [
    ...(data.notes_url && !isWeb() ? [{ text: '下载讲义', onPress: () => downloadHandout(data) }] : []),
    ...remarksOf(data).map(({ text, role }) => ({
      text,
      onPress: () => globalRouter.push('scheduleComment', { id, role, type }),
    })),
    ...(canLeave ? [{ text: '请假', onPress: () => void askLeave(type, id, onLeave) }] : []),
    ...(hasReplay ? [{ text: '下载回放', onPress: () => void downloadReplay(data) }] : []),
  ];
}

/** Opens below the lesson's button where there is room, else above it. */
export const ScheduleMenu = (lesson: ScheduleMenuProps) => (
  <LessonMenu
    entries={entriesOf(lesson)}
    image={globalImages.module_schedule_more}
    width={160}
    rowHeight={44}
    right={16}
    top={(y, height) => {
      // `y` is the middle of the button and `height` that of all rows. Taking sizes as unscaled,
      // in a window of 800 with `y` 700 and three rows of 44, the menu would end at 712 + 132 =
      // 844, so it begins at 700 - 132 - 20 = 548 instead.
      const below = y + adapterSize(12);
      return below + height < getWindowHeight() ? below : y - height - 20;
    }}
  />
);
