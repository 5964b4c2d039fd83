import { listOf } from '@common/helper/load/listOf';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { addDays, today, weeksAhead } from '@common/view/calendar/days';
import { action, observable, observableRef } from 'mobx';
import { PeriodAppointmentApi } from '../api/PeriodAppointmentApi';
import { InviteCourseBean, type InviteCourseWeekBean, InviteTeacherBean } from '../bean/inviteRecords';

/** A lesson with the part of the day that it is in. */
export interface TimedLesson {
  lesson: InviteCourseBean;
  time_name: string;
}

/** A teacher whose lessons are paid by lesson hours, and when there is time for one. */
export class PeriodsTeacherDetailStore {
  readonly id: number;
  @observableRef accessor inviteTeacher = new InviteTeacherBean();
  /** Nothing for today, whichever day that is by now. */
  @observable private accessor chosen: string | undefined;
  /** The days of the shown week. */
  @observableRef accessor dates: string[] = [];
  /** In the order of the teacher's day. */
  @observableRef accessor lessons: TimedLesson[] = [];

  constructor(screen: ScreenProps<'PeriodsTeacherDetail'>) {
    this.id = globalRouter.getParams(screen).teacher_id ?? 0;
  }

  /** The facts that the school uses, each with its names. */
  get facts() {
    const { grade, course_classify, subjects } = this.inviteTeacher;
    const { configStore } = globalStore;
    const names = (list: { name: string }[]) => list.map(({ name }) => name).join('/');
    return [
      ...(configStore.getSwitch('grade') ? [`年级：${names(grade)}`] : []),
      ...(configStore.getSwitch('classify') ? [`分类：${names(course_classify)}`] : []),
      `科目：${names(subjects)}`,
    ];
  }

  /** The chosen day. */
  get selectTime() {
    return this.chosen ?? today();
  }

  /** The month of the week's first day. */
  get curDate() {
    const [first] = this.dates;
    return first ? `${first.slice(0, 4)}年${first.slice(5, 7)}月` : '';
  }

  lessonsOn(day: string) {
    return this.lessons.filter(({ lesson }) => lesson.start_play_date === day);
  }

  setInviteTeacher(reply: Awaited<ReturnType<typeof PeriodAppointmentApi.getTeacherInfo>>) {
    this.inviteTeacher = mapRecord(InviteTeacherBean, reply?.inviteTeacher);
  }

  getCourse() {
    return PeriodAppointmentApi.getInviteCourse(weeksAhead(this.selectTime), this.inviteTeacher.teacher_id);
  }

  @action setTable(week: InviteCourseWeekBean) {
    this.dates = listOf(week?.date);
    const offered = mapRecords(InviteCourseBean, week?.invite_course);
    this.lessons = listOf(week?.course_time).flatMap(({ id, time_name }) =>
      offered.filter(({ timetable_id }) => timetable_id === Number(id)).map((lesson) => ({ lesson, time_name })),
    );
  }

  setSelectTime(day: string) {
    this.chosen = day === today() ? undefined : day;
  }

  turnWeek(weeks: 1 | -1) {
    this.setSelectTime(addDays(this.selectTime, 7 * weeks));
  }
}
