import { isStudyPlayBackEnd, PlayStatus, showStudyPlayBackView } from '@common/enum/CourseStatus';
import { isAudio, isDoubleTeacher, isVideo } from '@common/enum/CourseType';
import { StyleSheet } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { Image, View } from 'react-native';
import { toClassLeave } from '../../store/classLeave';
import { ClassLeave } from './ClassLeave';
import { Handouts } from './Handouts';
import { LessonCard } from './LessonCard';
import type { LessonRowProps } from './lessonRow';
import { PillButton } from './RoomLine';

function pictureOf(playType: number) {
  if (playType === PlayStatus.NOT_START || playType === PlayStatus.UN_START) {
    return globalImages.module_course_ic_course_status_unstart;
  }
  if (playType === PlayStatus.LOADING) return globalImages.module_course_ic_course_live_loading;
  if (playType === PlayStatus.END_PLAY_BACK) return globalImages.module_study_play_back_icon;
  return globalImages.module_course_ic_course_status_end;
}

/** A lesson of a course that is taught to a class: leave can be asked from it. */
export const StudyClassDetailView = observer(({ data, store, playStudy }: LessonRowProps) => {
  const { course_type: type, play_type, min_play_type } = data;
  const hasRooms = isDoubleTeacher(type) && (showStudyPlayBackView(play_type) || showStudyPlayBackView(min_play_type));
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
      sign={!isAudio(type) && !isVideo(type) && <Image source={pictureOf(play_type)} style={styles.sign} />}
    >
      <Handouts data={data} store={store} />
      {hasRooms && (
        <View style={styles.rooms}>
          <PillButton
            title="查看大教室回放"
            isEnabled={isStudyPlayBackEnd(play_type)}
            onPress={() => playStudy(data, 'big')}
          />
          <PillButton
            title="查看小教室回放"
            isEnabled={isStudyPlayBackEnd(min_play_type)}
            onPress={() => playStudy(data, 'small')}
          />
        </View>
      )}
      <ClassLeave leave_status={data.leave_status} leave_allow={data.leave_allow} onLeave={askLeave} />
    </LessonCard>
  );
});

const styles = StyleSheet.create({
  sign: { width: 15, height: 15, marginRight: 5 },
  rooms: { marginTop: 10, flexDirection: 'row', justifyContent: 'flex-end', columnGap: 10 },
});
