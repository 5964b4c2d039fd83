/*
 * Fills the common lesson card for a class course with a state picture, the files, the room
 * replays and the request for leave. Presses on the card or a replay go to playStudy, the latter
 * with its room, while leave collects its ids from both the store and the lesson.
 */
import { isAudio, isVideo } from '@common/enum/CourseType';
import { Picture, StyleSheet } from '@common/ui';
import { observer } from 'mobx-react-lite';

import { toClassLeave } from '../../store/classLeave';
import { ClassLeave } from './ClassLeave';
import { Handouts } from './Handouts';
import { LessonCard } from './LessonCard';
import type { LessonRowProps } from './lessonRow';
import { RoomReplays } from './RoomReplays';
import { statePicture } from './statePicture';

/** A lesson of a course that is taught to a class: leave can be asked from it. */
export const StudyClassDetailView = observer(({ data, store, playStudy }: LessonRowProps) => {
  // For a lesson with two teachers play_type is the state of the big room and min_play_type that
  // of the small one.
  const { course_type: type, play_type, min_play_type } = data;
  // The store is told of the lesson before the leave page is asked for. The course title falls
  // back to an empty text while courseInfo is not there.
  const askLeave = () => {
    store.handleChapterSelectedDatas(data);
    toClassLeave({
      class_id: store.classId,
      course_id: store.courseId,
      course_periods_id: data.period_id,
      course_title: store.courseInfo?.title ?? '',
      period_title: data.periods_title,
      is_approve: data.is_approve,
    });
  };
  return (
    <LessonCard
      data={data}
      type={type}
      isSelected={store.selectedId === data.id}
      onPress={() => playStudy(data)}
      sign={!isAudio(type) && !isVideo(type) && <Picture source={statePicture(play_type)} style={styles.sign} />}
    >
      <Handouts data={data} store={store} />
      <RoomReplays type={type} big={play_type} small={min_play_type} onPress={(room) => playStudy(data, room)} />
      <ClassLeave leave_status={data.leave_status} leave_allow={data.leave_allow} onLeave={askLeave} />
    </LessonCard>
  );
});

const styles = StyleSheet.create({ sign: { width: 15, height: 15, marginRight: 5 } });
