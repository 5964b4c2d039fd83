import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { NoAnswer, orRefusal, Refusal } from '@common/network/failures';
import { PayApi } from '@common/pay/PayApi';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { dayOf, today, weekdayOf, weeksAhead } from '@common/view/calendar/days';
import { AppointmentRecordApi } from '@feature/appointment_record/api/AppointmentRecordApi';
import { AppointmentRecordStatusEnum } from '@feature/appointment_record/enum/AppointmentEnums';
import { takeFree } from '@feature/pay/store/takeFree';
import { action, observable, observableRef } from 'mobx';
import { AppointmentApi } from '../api/AppointmentApi';
import { type BookingInfo, InviteStatus, LessonSlot, TeacherItemBean } from '../bean/appointmentRecords';
import { weekTime } from './weekTime';

export const isFree = ({ invite_status }: LessonSlot) =>
  invite_status === InviteStatus.OPEN || invite_status === InviteStatus.FREE;

/** When a teacher can be booked, and the booking. */
export class PlanStore {
  readonly teacher_id: number;
  @observableRef accessor teacher = new TeacherItemBean();
  /** Nothing for today, whichever day that is by now. */
  @observable private accessor chosen: string | undefined;
  /** Those of the chosen day. */
  @observableRef accessor times: LessonSlot[] = [];
  /** Why the school shows no slots. */
  @observable accessor notice: string | undefined;
  /** It stays chosen while the user looks at other days. */
  @observableRef accessor oto_course: LessonSlot | undefined;
  /** The school is asked about the chosen slot. Each has its own: nobody waits for the answer about another one. */
  @observableRef accessor asking = new Once();
  readonly booking = new SendOnce({
    key: 'lesson',
    isRepeatRefused: true,
    async readRecords() {
      const booked = { page: 1, limit: 100, type: AppointmentRecordStatusEnum.WAIT_FOR_CLASS };
      return listOf(await AppointmentRecordApi.getList<{ id: number }>(booked)).map(({ id }) => id);
    },
    isRecordOf: async (lesson, slot) => Number(lesson) === slot,
    reload: () => this.showAnew(),
  });

  constructor(screen: ScreenProps<'appointment_plan'>) {
    this.teacher_id = globalRouter.getParams(screen).id ?? 0;
  }

  get weekTime() {
    return weekTime().flat();
  }

  get isSelect() {
    return this.chosen ?? today();
  }

  /** Visitors are not told which slots are over. */
  get login() {
    return globalStore.accountStore.isLogin;
  }

  private async getTeacher() {
    const reply = await AppointmentApi.getTeacher(this.teacher_id);
    this.teacher = mapRecord(TeacherItemBean, reply?.teacher);
  }

  setSelectTime(day: string) {
    this.chosen = day === today() ? undefined : day;
  }

  @action setOtoCourse(slot: LessonSlot) {
    if (slot.oto_course_id !== this.oto_course?.oto_course_id) this.asking = new Once();
    this.oto_course = slot;
  }

  /** A refusal takes the place of the times alone. */
  async requestInfo() {
    if (!this.teacher.id) this.getTeacher().catch(warn('the teacher is not shown'));
    const day = { week_day: weekdayOf(this.isSelect) + 1, is_next: weeksAhead(this.isSelect) > 0 ? 1 : 0 } as const;
    const reply = await orRefusal(AppointmentApi.getTeacherInvite({ teacher_id: this.teacher_id, ...day }));
    return { notice: reply instanceof Refusal ? reply.message : undefined, reply };
  }

  @action setPlan({ notice, reply }: Awaited<ReturnType<PlanStore['requestInfo']>>) {
    this.notice = notice;
    if (notice === undefined)
      this.times = mapRecords(LessonSlot, (reply as { otoCourseList?: unknown })?.otoCourseList);
  }

  /** Asks the school about the chosen slot, and then the user. */
  ensure(ask: (slot: LessonSlot, info: BookingInfo) => void) {
    const slot = this.oto_course;
    if (!slot) return showToast('请选择预约时间');
    const isHere = notePage();
    const { asking } = this;
    const askSchool = async () => {
      const info = await AppointmentApi.getInviteConfirm(slot.oto_course_id);
      if (isHere() && asking === this.asking) ask(slot, info ?? {});
    };
    return asking.run(askSchool).catch((failure) => (asking === this.asking ? this.tellWhy(failure, slot) : undefined));
  }

  /** A free lesson is booked at once, any other is paid first. */
  downOrder(slot: LessonSlot, { section_price }: BookingInfo) {
    if (!globalStore.accountStore.checkLogin()) return;
    const { oto_course_id: id } = slot;
    const type = ShopTypeEnum.OTO_CLASS;
    if (section_price !== 0) return globalRouter.push('payConfirm', { id, type });
    const shop_infos = JSON.stringify([{ shop_id: id, shop_type: type, product_number: 1, coupon_id: '' }]);
    const book = async () => {
      const order = async () => {
        const placed = await PayApi.submitOrder({ order_type: OrderTypeEnum.Normal, shop_infos });
        if (checkEmpty(placed)) throw new NoAnswer('there is no order');
        return placed;
      };
      if (await takeFree(this.booking, order, id)) showToast('成功');
      await this.showAnew();
    };
    return this.booking.run(book).catch((failure) => this.tellWhy(failure, slot));
  }

  /** Whoever is refused may have been too late, or has booked the very lesson on another device. */
  private async tellWhy(failure: unknown, { oto_course_id, start_play }: LessonSlot) {
    if (failure instanceof Refusal) {
      this.setSelectTime(dayOf(start_play));
      await this.showAnew();
    }
    const now = this.times.find((slot) => slot.oto_course_id === oto_course_id);
    if (now?.invite_status !== InviteStatus.BOOKED) return showFailure(failure);
    this.oto_course = undefined;
    showToast('您已预约该时段');
  }

  private showAnew() {
    return this.requestInfo().then((plan) => this.setPlan(plan), warn('the slots are old'));
  }
}
