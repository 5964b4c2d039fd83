/*
 * Turns the chosen day, time range and conditions into the query for the list of teachers. The
 * setters just change fields; confirm and search come from the base class, for which this class
 * supplies the conditions, the two resets and getParams.
 */
import { listOf } from '@common/helper/load/listOf';
import { today } from '@common/view/calendar/days';
import { ANY_TIME, type Id, TeacherListStore } from '@feature/appointment/store/TeacherListStore';
import { observable, observableRef } from 'mobx';
import { type InviteTeacherQuery, PeriodAppointmentApi } from '../api/PeriodAppointmentApi';
import type { InviteTeacherOptionsBean } from '../bean/inviteRecords';

const ANYBODY = { grade_id: '', subjects_id: '', course_classify_id: '' } as const;

/** What teachers can be chosen by: the list of the options, and the name of each; `use`: where the school uses it. */
const kinds = [
  { key: 'grade_id', title: '年级', list: 'grades', name: 'name', use: 'grade' },
  { key: 'course_classify_id', title: '分类', list: 'courseClassify', name: 'classify_name', use: 'classify' },
  { key: 'subjects_id', title: '科目', list: 'subjects', name: 'sub_name', use: undefined },
] as const;

/** The teachers whose lessons are paid by lesson hours. */
export class PeriodTeacherListStore extends TeacherListStore<InviteTeacherQuery> {
  /** The chosen day; empty for any. */
  @observable accessor selectDate = '';
  @observableRef accessor teachSearch: Record<keyof typeof ANYBODY, Id> = ANYBODY;
  @observableRef accessor options: InviteTeacherOptionsBean | undefined;

  constructor() {
    super(globalStore.periodAppointmentStore);
    // Has to follow super(), because the fields that getParams reads are set up once super() has
    // returned.
    this.search();
  }

  async getPeriodsTeacherOptions() {
    // Options that are there are kept, so they are fetched once. An empty reply becomes {} and is
    // not asked for again, while a failed request leaves them unset for the next call.
    this.options ??= (await PeriodAppointmentApi.getPeriodsTeacherOptions()) ?? {};
  }

  get conditions() {
    return kinds
      .filter(({ use }) => !use || globalStore.configStore.getSwitch(use))
      .map(({ key, title, list, name }) => ({
        title,
        options: listOf<Record<string, any>>(this.options?.[list]).map((entry) => ({
          id: entry.id,
          title: entry[name],
        })),
        chosen: this.teachSearch[key],
        choose: (id: Id) => this.setTeachSearch(key, id),
      }));
  }

  setDate(day: string) {
    this.selectDate = day;
  }

  setTeachSearch(key: keyof typeof ANYBODY, id: Id) {
    // Copied rather than changed in place: ANYBODY is shared with the resets, and the field is
    // observed by reference.
    this.teachSearch = { ...this.teachSearch, [key]: id };
  }

  confirm() {
    // Must come before super.confirm(), so that a confirmation without a day already counts as one
    // for today.
    this.selectDate ||= today();
    super.confirm();
  }

  protected resetTime() {
    this.selectDate = '';
    this.studyTime = ANY_TIME;
  }

  protected resetConditions() {
    this.teachSearch = ANYBODY;
  }

  protected getParams(teacher_name: string) {
    const { selectDate, studyTime, teachSearch } = this;
    // Gives whole seconds for a time at +08:00: 2021-05-12 without a time range runs from
    // 1620748800 to 1620835199. Without a day both ends are empty, even if a time range is set.
    const moment = (time: string) => (selectDate ? String(Date.parse(`${selectDate}T${time}+08:00`) / 1000) : '');
    const start_time = moment(studyTime.startTime || '00:00:00');
    const end_time = moment(studyTime.endTime || '23:59:59');
    return { ...teachSearch, start_time, end_time, teacher_name };
  }
}
