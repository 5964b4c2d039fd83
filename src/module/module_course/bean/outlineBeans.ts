import { isDoubleTeacher, isMultipleClass } from '@common/enum/CourseType';

export class Teachers {
  teacher_name = '';
}

/** A file that comes with a lesson. */
export interface DatumBean {
  datum_id: number;
  file_name: string;
}

const NAME_LENGTH = 10;

/** A lesson in a course's outline. */
export class PeriodBean {
  id = 0;
  course_type = 0;
  /** In a course of several kinds: this lesson's own. */
  periods_type = 0;
  periods_title = '';
  /** In minutes. */
  periods_length = 0;
  /** How far it is; of a lesson with two teachers its big room. */
  play_type = 0;
  /** The small room. */
  min_play_type = 0;
  min_class = 0;
  /** The lesson's and its chapter's place, from 0. */
  index = 0;
  parentIndex = 0;
  datum: DatumBean[] = [];
  /** Everybody may watch it. */
  is_try_see = 0;
  /** Ready to be shown. */
  start_play = '';
  teachers: Teachers[] = [];

  realType() {
    return isMultipleClass(this.course_type) ? this.periods_type : this.course_type;
  }

  doubleTeacher() {
    return this.teachers.map(({ teacher_name }) => teacher_name).join(',');
  }

  teacherName() {
    const names = isDoubleTeacher(this.course_type) ? this.doubleTeacher() : (this.teachers[0]?.teacher_name ?? '');
    return names.slice(0, NAME_LENGTH);
  }
}

export class ChapterBean {
  id = 0;
  title = '';
  child: PeriodBean[] = [];
}
