/*
 * Reckons what a bundle of courses costs under a campaign and sends it to the payment page.
 * onLoadSuccess takes the three replies of loadData and sets up checkedCourse, which onChange then
 * edits. The prices, the discounts and the complaint are all derived from that list when they are
 * asked for, so nothing has to be updated after a change. submit checks the complaint and the
 * login before it passes the list on.
 */
import { CourseValidType } from '@common/enum/CourseStatus';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import { Gone, orGone } from '@common/network/failures';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { action, observableRef } from 'mobx';
import { CourseApi } from '../api/CourseApi';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { DiscountBean, DiscountDetailBean, type ParamsBean, tierAt } from '../bean/discountBeans';

/** Beyond this many places a course counts as never full. */
const UNLIMITED = 999_999;

/**
 * The same line serves for the sums here and for the order in submit.
 */
const lineOf = ({ id, course_type, price, title }: DiscountDetailBean | CourseDetailInfo): ParamsBean => ({
  coupon_id: 0,
  shop_id: id,
  shop_type: course_type,
  price,
  title,
});

/** What several courses cost together. The school reckons again for the order. */
export class DiscountDetailStore {
  @observableRef accessor discountDetail = new DiscountBean();
  @observableRef accessor courseList: DiscountDetailBean[] = [];
  @observableRef accessor course = new CourseDetailInfo();
  /** What is to be bought, the current course among it. */
  @observableRef accessor checkedCourse: ParamsBean[] = [];

  constructor(
    readonly courseId: number,
    readonly discountId: number,
  ) {}

  /**
   * The order of the replies is the one that onLoadSuccess takes apart.
   */
  loadData() {
    const { courseId, discountId } = this;
    return Promise.all([
      CourseApi.unionDiscount(courseId),
      CourseApi.discountDetail(discountId, courseId),
      orGone(CourseApi.courseDetail(courseId), '商品不存在'),
    ]);
  }

  @action onLoadSuccess([campaigns, courses, current]: Awaited<ReturnType<DiscountDetailStore['loadData']>>) {
    const campaign = mapRecords(DiscountBean, campaigns).find(({ id }) => id === this.discountId);
    // Thrown before any field is written, so a campaign that is gone leaves the earlier state
    // whole.
    if (!campaign) throw new Gone('活动不存在');
    this.discountDetail = campaign;
    this.courseList = mapRecords(DiscountDetailBean, courses);
    this.course = mapRecord(CourseDetailInfo, current?.info);
    // Whoever had to log in first finds chosen what they chose before.
    const chosen = this.courseList.filter(
      (course) => course.is_required !== 1 && this.isChecked(course.id) && !this.isDisabled(course),
    );
    // chosen has to be worked out from the old list before this line replaces it. It leaves out
    // required courses, so none of them gets a second line beside those from mandatory.
    this.checkedCourse = [...this.mandatory, this.course, ...chosen].map(lineOf);
  }

  /**
   * A required course that the user owns already is not bought again.
   */
  private get mandatory() {
    return this.courseList.filter(({ is_required, has_buy }) => is_required === 1 && has_buy !== 1);
  }

  get isHasRequiredCourses() {
    return this.mandatory.length > 0;
  }

  isMandatory(id: number) {
    return this.mandatory.some((course) => course.id === id);
  }

  isChecked(id: number) {
    return this.checkedCourse.some(({ shop_id }) => shop_id === id);
  }

  isDisabled({ disabled, has_buy, is_sold_out }: DiscountDetailBean) {
    return disabled === 1 || has_buy === 1 || is_sold_out === 1;
  }

  /**
   * Switches a course on or off without asking isMandatory or isDisabled; the caller has to do
   * that. The list is replaced, not changed in place, because the field is observed by reference.
   */
  onChange(course: DiscountDetailBean) {
    if (this.isChecked(course.id)) this.deleteCheckedCourse(course.id);
    else this.checkedCourse = [...this.checkedCourse, lineOf(course)];
  }

  deleteCheckedCourse(id: number) {
    this.checkedCourse = this.checkedCourse.filter(({ shop_id }) => shop_id !== id);
  }

  /**
   * In hundredths of the currency unit, as the texts of complaint show by dividing by 100.
   */
  get price() {
    return this.checkedCourse.reduce((sum, { price }) => sum + price, 0);
  }

  get countDiscountPrice() {
    const { count, count_rebate } = this.discountDetail.rules;
    // Where the campaign has shares, they replace the fixed amounts altogether, even if too few
    // courses are ticked for any share.
    if (!count_rebate?.length) return tierAt(count, this.checkedCourse.length)?.price ?? 0;
    // The rebate is the percentage still to be paid: 80 on 15000 takes 3000 off.
    const rebate = tierAt(count_rebate, this.checkedCourse.length)?.rebate;
    return rebate ? (this.price * (100 - rebate)) / 100 : 0;
  }

  /**
   * The tier is looked up by what the first discount leaves: 520 less 100 is 420 and misses a tier
   * at 500.
   */
  get priceDiscountPrice() {
    return tierAt(this.discountDetail.rules.price, this.price - this.countDiscountPrice)?.price ?? 0;
  }

  /**
   * Discounts can exceed the price: 600 less 1000 costs 0, not -400.
   */
  get discountPrice() {
    return Math.max(this.price - this.countDiscountPrice - this.priceDiscountPrice, 0);
  }

  validTime({ valid_type, has_buy, valid_end_time, valid_time }: DiscountDetailBean) {
    if (valid_type === CourseValidType.FOREVER) return '长期有效';
    // An owner sees the end of their own access; everyone else sees the terms on sale.
    if (has_buy === 1) return schoolTime(valid_end_time, 'yyyy/MM/dd');
    return valid_type === CourseValidType.END_TIME ? `${schoolTime(valid_time, 'yyyy/MM/dd')}截止` : `${valid_time}天`;
  }

  /** Why the courses cannot be ordered like this. */
  private get complaint() {
    const { course, checkedCourse } = this;
    const { min_course_count, min_course_price } = this.discountDetail;
    // A store_num of 0 counts as unlimited too, so a stock of 0 alone does not mean full.
    const isLimited = course.store_num > 0 && course.store_num < UNLIMITED;
    if (isLimited && course.stock === 0) return '你来晚了哦,名额已经没有了';
    // The current course and the required ones count towards the minimum.
    if (min_course_count > checkedCourse.length) return `报名满${min_course_count}门课程才能参与活动~`;
    if (min_course_price <= this.price) return undefined;
    // With a single course the text asks for a second one; from two on it names the amount, so 950
    // reads 9.5.
    return checkedCourse.length < 2 ? '报名满2门才能参与活动~' : `报名课程满${min_course_price / 100}才能参与活动~`;
  }

  submit() {
    const { courseId, course, discountId, checkedCourse, complaint } = this;
    const { accountStore } = globalStore;
    // Without a login the complaint is passed over and checkLogin comes first. An owner gets no
    // complaint either, as they go on to study below.
    if (accountStore.isLogin && !course.isBuy() && complaint) return showToast(complaint);
    closeModal();
    if (!accountStore.checkLogin()) return;
    if (course.isBuy()) return globalRouter.push('studyDetail', { course_id: courseId });
    globalRouter.push('payConfirm', {
      id: courseId,
      type: course.course_type,
      order_type: OrderTypeEnum.Discount,
      discount_id: discountId,
      shop_infos: JSON.stringify(checkedCourse),
    });
  }
}
