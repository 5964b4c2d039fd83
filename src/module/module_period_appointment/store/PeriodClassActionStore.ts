/*
 * Keeps the state of one booking and sends it. The lesson comes from the route and the lists from
 * the loaded teacher; choices joins them with what has been confirmed. submitForm stops at the
 * first missing choice, otherwise sends through a SendOnce and ends in the success page, a toast
 * or a warning.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { getStartAndEndTimeString, schoolTime } from '@common/helper/value/date';
import type { RouteParams, ScreenProps } from '@common/navigation/routes';
import { quietly } from '@common/network/quietly';
import { dayOf, weeksAhead } from '@common/view/calendar/days';
import { observable, observableRef } from 'mobx';
import { PeriodAppointmentApi } from '../api/PeriodAppointmentApi';
import { InviteTeacherBean } from '../bean/inviteRecords';

/** What the student chooses for a lesson; `use`: where the school uses it. */
const kinds = [
  { kind: 'grade', title: '年级', hint: '请选择年级', use: 'grade' },
  { kind: 'course_classify', title: '教学分类', hint: '请选择分类', use: 'classify' },
  { kind: 'subjects', title: '科目', hint: '请选择科目', use: undefined },
] as const;

type Kind = (typeof kinds)[number]['kind'];
/**
 * An undefined id means that nothing is chosen for that kind, which is what submitForm looks for.
 */
type Ids = Partial<Record<Kind, number | string>>;

/** The booking of a lesson that is paid by lesson hours. */
export class PeriodClassActionStore {
  readonly lesson: Partial<RouteParams['periodsClassAction']>;
  @observableRef accessor teacher = new InviteTeacherBean();
  /** Where each wheel was left, also by those who gave up. */
  @observableRef accessor turned: Ids = {};
  /**
   * Holds what was confirmed with the wheel's button; the booking is made from this and not from
   * turned.
   */
  @observableRef accessor chosen: Ids = {};
  /** Why the school does not take the booking. */
  @observable accessor warning_text = '';
  readonly sending: SendOnce;

  constructor(screen: ScreenProps<'periodsClassAction'>) {
    this.lesson = globalRouter.getParams(screen);
    // The key names the lesson, so an invite_course_id of 9 gives "lesson 9" and another lesson
    // has a key of its own.
    this.sending = new SendOnce({
      key: `lesson ${this.lesson.invite_course_id}`,
      isRepeatRefused: true,
      readRecords: () => this.findOwn(),
      // A student who has gone on to another page is not pulled away to the success page.
      reload: () => globalRouter.isInFront(screen) && this.succeed(),
    });
  }

  get class_time() {
    const { start_play = 0, end_play = 0 } = this.lesson;
    return `${schoolTime(start_play, 'yyyy/MM/dd')} ${getStartAndEndTimeString(start_play, end_play)}`;
  }

  /**
   * A kind whose switch is off is left out, and submitForm then does not ask for it either. The
   * name stays undefined while nothing is chosen, or when the chosen id is not in the list.
   */
  get choices() {
    return kinds
      .filter(({ use }) => !use || globalStore.configStore.getSwitch(use))
      .map(({ kind, ...texts }) => {
        const list = this.teacher[kind].map(({ id, name }) => ({ label: name, value: id }));
        return { ...texts, kind, list, name: list.find(({ value }) => value === this.chosen[kind])?.label };
      });
  }

  loadTeacher() {
    return PeriodAppointmentApi.getTeacherInfo(this.lesson.teacher_id ?? 0);
  }

  setTeacher(reply: Awaited<ReturnType<PeriodClassActionStore['loadTeacher']>>) {
    this.teacher = mapRecord(InviteTeacherBean, reply?.inviteTeacher);
  }

  turn(kind: Kind, id: number | string) {
    // A new object is needed, because the field is observed by reference and a change inside the
    // old one would go unnoticed.
    this.turned = { ...this.turned, [kind]: id };
  }

  choose(kind: Kind, id: number | string | undefined) {
    this.chosen = { ...this.chosen, [kind]: id };
  }

  submitForm() {
    const missing = this.choices.find(({ kind }) => this.chosen[kind] === undefined);
    if (missing) return showToast(missing.hint);
    // Taken before the request, so that it can be told afterwards whether the student is still on
    // this page.
    const isHere = notePage();
    const { invite_course_id = 0, teacher_id = 0 } = this.lesson;
    // The defaults are sent for kinds that the school does not use: null for the grade, an empty
    // string for the classification.
    const { grade = null, course_classify = '', subjects = '' } = this.chosen;
    const ids = { grade_id: grade, course_classify_id: course_classify, subject_id: subjects };
    const booking = { invite_course_id, teacher_id, ...ids };
    const book = async () => {
      const reply = await this.sending.send(() => PeriodAppointmentApi.appointClass(booking));
      const error = reply?.error ?? '';
      // Another device of the student's may have booked this very lesson.
      const isOwn = error !== '' && (await quietly(() => this.findOwn()).catch(() => [])).length > 0;
      // An empty text also clears an earlier warning. If the timetable cannot be read, the catch
      // above gives an empty list and the refusal stands.
      this.warning_text = isOwn ? '' : error;
      // On this page a refusal needs no toast, as the warning shows it; elsewhere the toast is the
      // only sign of the result.
      if (isOwn) showToast('您已预约该时段');
      else if (!isHere()) showToast(error || '预约成功');
      if (!this.warning_text && isHere()) this.succeed();
    };
    return this.sending.run(book).catch(showFailure);
  }

  private succeed() {
    // Replaces the form, so that going back does not lead to a booking already made.
    globalRouter.replace('appointSuccess', { teacher_id: this.lesson.teacher_id ?? 0 });
  }

  /** The lesson, once it is the user's. */
  private async findOwn() {
    const { invite_course_id = 0, teacher_id = 0, start_play = 0 } = this.lesson;
    // The timetable is asked for by weeks counted from the present one, so the lesson's start is
    // turned into such a number first.
    const week = weeksAhead(dayOf(start_play));
    const offers = listOf((await PeriodAppointmentApi.getInviteCourse(week, teacher_id)).invite_course);
    const { user_id } = globalStore.accountStore;
    // The offer's user_id is made a number before the strict comparison, so "7" also matches 7.
    const isOwn = offers.some((offer) => offer.id === invite_course_id && Number(offer.user_id) === user_id);
    return isOwn ? [invite_course_id] : [];
  }
}
