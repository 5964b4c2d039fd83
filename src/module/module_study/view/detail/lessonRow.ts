import type { RoomSize } from '@common/view/player/Lesson';
import type { StudyPeriodBean } from '../../bean/StudyDetailBean';
import type { StudyDetailStore } from '../../store/StudyDetailStore';

/** What the study page gives to each of its lessons. */
export interface LessonRowProps {
  data: StudyPeriodBean;
  store: StudyDetailStore;
  /** Marks the lesson and plays it; of one with two teachers the recording of a room. */
  playStudy(lesson: StudyPeriodBean, room?: RoomSize): void;
}
