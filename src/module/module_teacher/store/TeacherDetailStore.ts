/*
 * Loads a teacher and works out which ways of booking and which comments apply. `loadData` fetches
 * both replies, and `setBean` must then store them, since the getters read only what it has set.
 * Someone may teach by level, by lesson hours, or both.
 */
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { orGone } from '@common/network/failures';
import { action, observable, observableRef } from 'mobx';
import { TeacherApi } from '../api/TeacherApi';
import { type TeacherAttribute, TeacherInfoBean } from '../bean/teacherRecords';

export class TeacherDetailStore {
  @observableRef accessor headInfo: TeacherInfoBean | undefined;
  /** The same person as a teacher for lesson hours. */
  @observableRef accessor inviterTeacher: TeacherInfoBean | undefined;
  @observableRef accessor listData: TeacherAttribute[] = [];
  /** Of who teaches in both ways: which comments are shown. */
  @observable accessor showsHours = true;

  constructor(readonly id: number) {}

  loadData() {
    const detail = orGone(TeacherApi.getTeacherDetailInfo(this.id), '老师不存在');
    return Promise.all([detail, TeacherApi.getTeacherHeadInfo(this.id)]);
  }

  /**
   * Takes the replies in the order in which `loadData` lists them. Being an action, it shows all
   * its changes to observers at once.
   */
  @action setBean([detail, head]: Awaited<ReturnType<TeacherDetailStore['loadData']>>) {
    const introduction = { attr_name: '老师简介', attr_value: [{ attr_value_name: detail?.intro ?? '' }] };
    // The introduction is added as a last attribute, so the page draws it like the others, even
    // when its text is empty.
    this.listData = [...listOf(detail?.attr), introduction];
    const { teacher, inviteTeacher } = head ?? {};
    this.headInfo = checkEmpty(teacher) ? undefined : mapRecord(TeacherInfoBean, teacher);
    const { level_name, tag_content } = this.headInfo ?? {};
    // The server sends an empty list when there are no lesson hours, hence `checkEmpty`. Level and
    // tags are taken from `headInfo`, which therefore has to be set first.
    this.inviterTeacher = checkEmpty(inviteTeacher)
      ? undefined
      : mapRecord(TeacherInfoBean, { ...inviteTeacher, level_name, tag_content });
  }

  /** Lessons are paid one by one. */
  get hasLevel() {
    return Boolean(this.headInfo?.level_name);
  }

  get isPeriods() {
    return this.inviterTeacher !== undefined;
  }

  changeActive(showsHours: boolean) {
    this.showsHours = showsHours;
  }

  /** The ways to book a lesson. */
  get bookings() {
    const { id, inviterTeacher } = this;
    const hours = {
      title: '课时约课',
      open: () => globalRouter.push('PeriodsTeacherDetail', { teacher_id: inviterTeacher?.teacher_id ?? 0 }),
    };
    const paid = { title: '计费约课', open: () => globalRouter.push('appointment_plan', { id }) };
    // With both ways, two buttons with distinct titles are needed; with one, the title is simply
    // '立即预约'.
    if (this.hasLevel && this.isPeriods) return [hours, paid];
    if (this.isPeriods) return [{ ...hours, title: '立即预约' }];
    // The 'oto' switch counts only for a teacher with a level and no hours: if it is off, there is
    // no button at all.
    return this.hasLevel && globalStore.configStore.getSwitch('oto') ? [{ ...paid, title: '立即预约' }] : [];
  }
}
