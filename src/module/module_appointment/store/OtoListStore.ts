/*
 * Keeps what the user has chosen to narrow the list of teachers and turns it into the query. The
 * base class is given the store with the searched name and supplies the search; this class adds
 * the day, the level and the attributes. The options are fetched separately, and the user's own
 * grade is chosen once both it and the attributes are known. dispose has to be called to end that
 * waiting.
 */
import { listOf } from '@common/helper/load/listOf';
import { observable, observableRef, when } from 'mobx';
import { AppointmentApi, type TeacherQuery } from '../api/AppointmentApi';
import type { TeacherAttribute, TeacherLevel } from '../bean/appointmentRecords';
import { ANY_TIME, type Id, TeacherListStore } from './TeacherListStore';

/** The user's own grade among the attributes of the profile. */
const GRADE = 1;

/** The teachers of one-to-one lessons. */
export class OtoListStore extends TeacherListStore<TeacherQuery> {
  /** The chosen day; empty for any. */
  @observable accessor selectTime = '';
  @observableRef accessor teachLeve: TeacherLevel[] = [];
  @observableRef accessor attrList: TeacherAttribute[] = [];
  @observableRef accessor level_id: Id = '';
  /** The chosen value of each attribute, by its place in the list. */
  @observableRef accessor attr_val_id = new Map<number, Id>();
  /** Both the user's grade and the attributes may come last. */
  private readonly stopWaiting = when(
    () => this.attrList.length > 0 && this.ownGrade() !== '',
    () => this.chooseOwnGrade(),
  );

  constructor() {
    super(globalStore.appointmentStore);
    // The fields of this class get their values only after super returns, and getParams reads
    // them, so the first search starts here.
    this.search();
  }

  async getOtoCourseOptions() {
    // Attributes that have arrived are kept. After a failure or an empty list the next call asks
    // again.
    if (this.attrList.length > 0) return;
    const options = await AppointmentApi.getOtoCourseOptions();
    this.teachLeve = listOf(options?.otoTeacherLevel);
    this.attrList = listOf(options?.attrList);
  }

  private ownGrade() {
    const attribute = globalStore.accountStore.userInfo.attr.find(({ attr_id }) => attr_id === GRADE);
    // Becomes text because the ids may be numbers or texts; an empty text means that no grade is
    // known.
    return String(attribute?.attr_val_id ?? '');
  }

  /**
   * With the grade '42' and 年级 at place 1, the map gets 1 → 42. A value already chosen there
   * stays. `when` fires once, so a later reset does not bring the grade back.
   */
  private chooseOwnGrade() {
    this.attrList.forEach(({ attr_name, child }, index) => {
      const own = listOf(child).find(({ attr_val_id }) => String(attr_val_id) === this.ownGrade());
      if (attr_name === '年级' && own && !this.attr_val_id.has(index)) this.setTeachSearchAttr(index, own.attr_val_id);
    });
  }

  get conditions() {
    const levels = {
      title: '老师类型',
      options: this.teachLeve.map(({ level_id, level_name }) => ({ id: level_id, title: level_name })),
      chosen: this.level_id,
      choose: (id: Id) => this.setTeachSearch(id),
    };
    // The place in attrList is the key in attr_val_id, so both must count alike.
    const attributes = this.attrList.map(({ attr_name, child }, index) => ({
      title: attr_name,
      options: listOf(child).map(({ attr_val_id, attr_val_name }) => ({ id: attr_val_id, title: attr_val_name })),
      chosen: this.attr_val_id.get(index),
      choose: (id: Id) => this.setTeachSearchAttr(index, id),
    }));
    return [levels, ...attributes];
  }

  getSetSelectTime(day: string) {
    this.selectTime = day;
  }

  setTeachSearch(id: Id) {
    this.level_id = id;
  }

  setTeachSearchAttr(index: number, id: Id) {
    // A copy is needed, because the field notices only a new map and not a change within the old
    // one.
    this.attr_val_id = new Map(this.attr_val_id).set(index, id);
  }

  protected resetTime() {
    this.selectTime = '';
    this.studyTime = ANY_TIME;
  }

  protected resetConditions() {
    this.level_id = '';
    this.attr_val_id = new Map();
  }

  protected getParams(teacher_name: string) {
    const { selectTime, studyTime, level_id } = this;
    // The school writes them as 2027-1-31.
    const day = selectTime.replaceAll('-0', '-');
    // For 2021-5-7 without a time the start is '2021-5-7 00:00:00'; with neither day nor time it
    // is empty, which sets no limit.
    const moment = (time: string, usual: string) => (time || day ? `${day} ${time || usual}` : '');
    return {
      teacher_name,
      start_time: moment(studyTime.startTime, '00:00:00'),
      end_time: moment(studyTime.endTime, '23:59:59'),
      level_id,
      attr_val_id: [...this.attr_val_id.values()].join(','),
    };
  }

  dispose() {
    super.dispose();
    // Without a known grade the reaction is still waiting, and would go on watching the global
    // account store.
    this.stopWaiting();
  }
}
