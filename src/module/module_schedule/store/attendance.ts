import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { TeachingType } from '@common/enum/CourseStatus';
import { ClassLiveStatus } from '@common/enum/PlayEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { ScheduleApi } from '../api/ScheduleApi';

/** What lists say of a lesson that the school arranges. */
interface ArrangedLesson {
  /** A `ClassLiveStatus`. */
  type: number;
  /** A `TeachingType`. */
  class_type: number;
  class_name: string;
  attend_status: number;
  /** What the student and the teacher think of the lesson. */
  s_remark: string;
  t_remark: string;
}

/** Whether a lesson names its classroom: those of one student do, and others on site. */
export const hasClassroom = ({ type, class_type, class_name }: ArrangedLesson) =>
  class_name !== '' &&
  (type === ClassLiveStatus.OTO_CLASS || (type !== ClassLiveStatus.OTD_CLASS && class_type === TeachingType.FACE));

/** The evaluations that an attended lesson has or waits for. */
export function remarksOf({ attend_status, s_remark, t_remark }: ArrangedLesson) {
  if (attend_status !== YesOrNoEnum.YES) return [];
  const own = { text: s_remark ? '查看评价' : '评价课次', role: 'student' };
  return t_remark ? [own, { text: '查看老师点评', role: 'teacher' }] : [own];
}

const sending = new Once();

/** Asks for leave from a lesson. `reload` shows how it stands: without an answer, too, leave may have been granted. */
export async function askLeave(type: number, student_times_id: number, reload: () => void) {
  await showConfirm({ title: '', message: '请假后不能取消，确定请假吗？' });
  const leave = async () => {
    await ScheduleApi.onLeave({ type, student_times_id }).finally(reload);
    showToast('请假成功！');
  };
  sending.run(leave).catch(showFailure);
}
