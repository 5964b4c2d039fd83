import type { CommissionInfoBean } from '@common/distribute/distributeBeans';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';
import type { CourseBean } from './CourseBean';

/** A class as its own page shows it. Prices in fen, times in seconds. */
export class ClassesDetailInfoBean {
  id = 0;
  name = '';
  cover_image = '';
  price = 0;
  underlined_price = 0;
  /** How many places are taken, and how many there are. */
  sales_num = 0;
  compilation_num = 0;
  has_buy = 0;
  /** The class among the user's own. */
  min_class_id = 0;
  course_classify_name = '';
  grade_name = '';
  /** 1: for ever, else until `valid_time`. */
  valid_type = 1;
  valid_time = 0;
  /** How many days a buyer has left: below 0 once they are over, empty where that says nothing. */
  valid_end_days = '';
  teachers: { id: number; avatar: string; real_name: string }[] = [];
  courses: Partial<CourseBean>[] = [];
  introduction = '';

  isBuy() {
    return this.has_buy === 1;
  }

  isBuyOrJoinStudy() {
    return this.isBuy();
  }

  needContinueBuy() {
    return Number.parseInt(this.valid_end_days, 10) < 0;
  }
}

/** What the school answers for a class's page. */
export class ClassesDetailBean {
  info = new ClassesDetailInfoBean();
  /** To be claimed for this class. */
  coupon: CouponBean[] = [];
  /** What it earns who recommends it. */
  distribute_item?: CommissionInfoBean;
}
