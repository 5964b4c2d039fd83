/*
 * Draws one lesson of the outline: a row to press with number, title, status, time and teacher,
 * and below it the replay buttons and the lesson's files. The lesson comes from the parent, the
 * course and the group from contexts. The row and both replay buttons lead to pressLesson through
 * one shared Once, and differ only in the room they pass.
 */
import { PlayStatus } from '@common/enum/CourseStatus';
import { isDoubleTeacher, isFace } from '@common/enum/CourseType';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { RoomSize } from '@common/view/player/Lesson';
import { GroupContextContext } from '@feature/group/view/GroupContextContext';
import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';
import { View } from 'react-native';
import type { PeriodBean } from '../../bean/outlineBeans';
import { CourseHelper } from '../../store/CourseHelper';
import { pressLesson } from '../../store/pressLesson';
import { DetailContextContext } from '../detail/DetailContextContext';
import { Datum } from './Datum';
import { LessonState } from './LessonState';

interface PeriodProps {
  data: PeriodBean;
  /**
   * Chooses the numbering. Within a chapter both indexes count from 0 and are raised by one, so
   * parentIndex 1 and index 2 read "2-3". Outside a chapter only the lesson's own index is shown.
   */
  isInChapter?: boolean;
}

/** A lesson of the outline. */
export const Period = observer(({ data: lesson, isInChapter = false }: PeriodProps) => {
  const { courseData: course } = useContext(DetailContextContext);
  const { spellGroupData: group } = useContext(GroupContextContext);
  // Created in the state initializer, so the row keeps one instance for as long as it is mounted.
  // A new one on each render would know nothing of a press still running.
  const [sending] = useState(() => new Once());
  // The outer call fixes the room and returns the handler for the press. The async wrapper turns
  // an error thrown at once by pressLesson into a rejection, so that the catch receives it like a
  // later one.
  const press = (room: RoomSize) => () =>
    void sending.run(async () => pressLesson({ lesson, course, group, room })).catch(showFailure);

  const { play_type, min_play_type, min_class } = lesson;
  const type = lesson.realType();
  // Replays are offered for a double-teacher lesson that is bought or free to try, once it has
  // ended. An end without playback passes too, because the small room is judged by its own status:
  // if play_type is END_NOT_ALLOW_PLAY_BACK, min_play_type is END_PLAY_BACK and min_class is 1,
  // only the small room's button appears.
  const hasRooms =
    isDoubleTeacher(type) &&
    (course.isBuy() || Boolean(lesson.is_try_see)) &&
    [PlayStatus.END_PLAY_BACK, PlayStatus.END_NOT_ALLOW_PLAY_BACK].includes(play_type);
  return (
    <>
      <Touchable
        isBusy={sending.isRunning}
        style={[styles.row, !isInChapter && lesson.index === 0 && styles.first]}
        onPress={press('')}
      >
        <View style={globalStyles.rowItemCenter}>
          {isInChapter ? (
            <Text style={styles.place}>{`${lesson.parentIndex + 1}-${lesson.index + 1}`}</Text>
          ) : (
            <Text style={styles.number}>{CourseHelper.getShowIndex(lesson.index)}</Text>
          )}
          <Text numberOfLines={1} style={styles.title}>
            {lesson.periods_title}
          </Text>
          {Boolean(lesson.is_try_see) && !isFace(type) && (
            <Picture source={globalImages.module_course_chapter_test} accessibilityLabel="试听" style={styles.trial} />
          )}
          <LessonState type={type} playType={play_type} />
        </View>
        {lesson.start_play !== '' && (
          <Text style={styles.line}>{`开课时间：${lesson.start_play} | ${lesson.periods_length}分钟`}</Text>
        )}
        {lesson.teacherName() !== '' && <Text style={styles.line}>{`授课讲师：${lesson.teacherName()}`}</Text>}
      </Touchable>
      <View style={styles.below}>
        {hasRooms && (
          <View style={styles.rooms}>
            {play_type === PlayStatus.END_PLAY_BACK && <Room title="查看大教室回放" onPress={press('big')} />}
            {min_play_type === PlayStatus.END_PLAY_BACK && min_class === 1 && (
              <Room title="查看小教室回放" onPress={press('small')} />
            )}
          </View>
        )}
        {lesson.datum.map((file, i) => (
          <Datum key={file.datum_id} data={file} position={i + 1} />
        ))}
      </View>
    </>
  );
});

/**
 * Shows no busy state itself: while a replay is being opened, the lesson's row above is the one
 * marked busy.
 */
const Room = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Touchable style={styles.room} onPress={onPress}>
    <Text style={styles.roomText}>{title}</Text>
  </Touchable>
);

/**
 * The 56 of the number's width returns as the left margin of place, line and below, which keeps
 * everything under the title aligned. Change them together.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 19, paddingRight: 15 },
  first: { paddingTop: 9 },
  number: { width: 56, flexShrink: 0, fontSize: 19, textAlign: 'center', color: globalColors.titleColor },
  place: { flexShrink: 0, marginLeft: 56, marginRight: 12, fontSize: 15, color: globalColors.titleColor },
  title: { flexShrink: 1, fontSize: 15, color: globalColors.titleColor },
  trial: { width: 28, height: 14, marginLeft: 12 },
  line: { marginTop: 6, marginLeft: 56, fontSize: 12, color: globalColors.supportColor },
  below: { marginLeft: 56, marginRight: 15 },
  rooms: { marginTop: 10, flexDirection: 'row', columnGap: 15 },
  room: {
    width: 127,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
    justifyContent: 'center',
    alignItems: 'center',
    borderColor: globalColors.mainColor,
  },
  roomText: { fontSize: 14, color: globalColors.mainColor },
});
