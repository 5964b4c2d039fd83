/*
 * Maps one record of the schedule to a card with its time, kind, place, state and menu. A tap
 * enters the lesson only if `canPlay` allows it; otherwise the card gets no `onPress`. Leave taken
 * in the menu is reported through `onLeave`, so that the list's owner can load anew.
 */
import { ClassLiveStatusText, TeachingType } from '@common/enum/CourseStatus';
import { ClassLiveStatus } from '@common/enum/PlayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Badge, Picture, StyleSheet, Touchable } from '@common/ui';
import { useState } from 'react';

import { ScheduleList, ScheduleStatus, TimesStatus } from '../bean/ScheduleList';
import { hasClassroom } from '../store/attendance';
import { canPlay, play, timeOf } from '../store/scheduleLesson';
import { ScheduleMenu } from './ScheduleMenu';
import { LessonState, TimedLessonCard } from './TimedLessonCard';

const { OTO_CLASS, OTD_CLASS, GROUP_CLASS } = ClassLiveStatus;

/**
 * A function, so `globalImages` is read while rendering and not when the module loads.
 */
const pictures = (): Record<number, number> => ({
  [TimesStatus.WILL]: globalImages.module_schedule_will,
  [TimesStatus.DOING]: globalImages.module_schedule_doing,
  [TimesStatus.FINISH]: globalImages.module_schedule_finish,
  [TimesStatus.CANCEL]: globalImages.module_schedule_cancel,
});

/** Where a lesson on site takes place; those of classes have only their classroom. */
function placeOf({ type, class_type, province, city, distinct, address }: ScheduleList) {
  // On site, a lesson of `OTO_CLASS` can show both classroom and address, one of `OTD_CLASS` only
  // the address. An empty string makes the card leave the line out.
  const hasPlace = class_type === TeachingType.FACE && (type === OTO_CLASS || type === OTD_CLASS);
  const place = province + city + distinct + address;
  return hasPlace && place ? `上课地点：${place}` : '';
}

/** A lesson that the school arranged. */
export function ScheduleListView({ data, onLeave }: { data: object; onLeave(): void }) {
  const lesson = mapRecord(ScheduleList, data);
  const { type, times_status } = lesson;
  // A `type` without a text of its own is labelled as a class. Only `ON_LINE` counts as live;
  // every other `class_type` is tagged as on site. The message button gets the unmapped `data`
  // because it compares records by identity.
  return (
    <TimedLessonCard
      clock={globalImages.module_schedule_calendarlist_time}
      time={timeOf(lesson, ' - ')}
      tags={[
        ClassLiveStatusText[type] ?? ClassLiveStatusText[GROUP_CLASS],
        lesson.class_type === TeachingType.ON_LINE ? '直播' : '面授',
      ]}
      title={lesson.subject_name}
      lines={[
        `${lesson.classify_name} ${lesson.grade_name}`,
        lesson.teacher_name,
        hasClassroom(lesson) ? `上课教室：${lesson.room_name}` : '',
        placeOf(lesson),
      ]}
      corner={
        <>
          <LessonState
            text={ScheduleStatus[times_status]}
            image={pictures()[times_status]}
            isLive={times_status === TimesStatus.DOING}
          />
          {type === OTO_CLASS && <MessageButton data={data} />}
        </>
      }
      menu={<ScheduleMenu data={lesson} onLeave={onLeave} />}
      onPress={canPlay(lesson) ? () => void play(lesson) : undefined}
    />
  );
}

/** Leads to what student and teacher write each other. */
function MessageButton({ data }: { data: object }) {
  const { id, is_read } = mapRecord(ScheduleList, data);
  // Holds the opened record and not a mere flag. While the list keeps the same object the dot
  // stays away; a reload that brings a new object makes `is_read` decide again, and only 0 brings
  // the dot back.
  const [opened, setOpened] = useState<object>();
  // The school may tell of newer messages when the list loads again.
  const isRead = is_read !== 0 || opened === data;
  const open = () => {
    setOpened(data);
    globalRouter.push('scheduleCommunicate', { id });
  };
  return (
    <Touchable
      accessibilityLabel={`${'communicateRecord'.itn()}${isRead ? '' : ' 有新消息'}`}
      hitSlop={10}
      style={styles.message}
      onPress={open}
    >
      <Picture source={globalImages.module_schedule_ic_schedule_message} />
      {!isRead && <Badge dot corner text="new" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({ message: { marginLeft: 10 } });
