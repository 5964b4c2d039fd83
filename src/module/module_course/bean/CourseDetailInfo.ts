import { CourseValidType } from '@common/enum/CourseStatus';
import { isFace } from '@common/enum/CourseType';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { TimeManager } from '@common/network/TimeManager';

/** What comes with a course beside its lessons. */
export class ServiceBean {
  name = '';
  description = '';
}

/** What members get of a course. */
export interface CourseVipTerms {
  /** 1: members study it for nothing; 2: they do not. */
  is_vip_course?: number;
  /** The level that the page invites to. */
  firstVip?: { name?: string };
}

/** A course as its page shows it; every decision about buying it asks this record. Prices in fen, times in seconds. */
export class CourseDetailInfo {
  id = 0;
  course_type = 0;
  title = '';
  cover_img = '';
  price = 0;
  /** A former price; 0 for none. */
  underlined_price = 0;
  /** Until when one can sign up for a face-to-face course. */
  enter_end_date = 0;
  /** Places left, where `store_num` limits them. */
  stock = 0;
  /** 0: as many places as wanted. */
  store_num = 0;
  sales_num = 0;
  /** HTML. */
  course_details = '';
  /** In tenths of the price: 8.5 takes 15 % off. */
  discount = '';
  valid_type = 0;
  /** Until when, or for how many days, a buyer can study. */
  valid_time = 0;
  /** The same for this user, who has bought it. */
  valid_end_time = 0;
  valid_end_days: number | string = '';
  service: ServiceBean[] = [];
  province_name = '';
  city_name = '';
  district_name = '';
  address = '';
  /** The QR picture that greets the buyer, and its heading. */
  code_img = '';
  code_title = '';
  /** Not 0: sold by the customer service only. */
  is_allow_sold = 0;
  /** These count as the number 1 only, so no text becomes one. */
  is_buy?: number;
  is_join_study?: number;
  /** 1, also as text: users claim it, and pay nothing. */
  is_free?: number | string;
  /** A `CourseDetailStatusEnum`. */
  status = 0;
  /** 0: once the course is off the shelf, its buyers may not go on either. */
  is_go_to_study = 1;
  start_play_date = 0;
  end_play_date = 0;
  total_periods = 0;
  is_show_discount = 0;
  /** Not 0: part of a union discount. */
  is_discount = 0;
  vipData?: CourseVipTerms;

  isBuy() {
    return this.is_buy === 1;
  }

  isJoinStudy() {
    return this.is_join_study === 1;
  }

  isBuyOrJoinStudy() {
    return this.isBuy() || this.isJoinStudy();
  }

  /** The time to study is over: it must be bought again. */
  needContinueBuy() {
    return (
      this.isJoinStudy() && !checkEmpty(this.valid_end_days) && Number.parseInt(String(this.valid_end_days), 10) < 0
    );
  }

  isStudyEnable() {
    return this.isBuyOrJoinStudy() && !this.needContinueBuy();
  }

  isNoStock() {
    return this.store_num !== 0 && this.stock <= 0;
  }

  isHasStock() {
    return !this.isNoStock();
  }

  isFaceCourseEnd() {
    return isFace(this.course_type) && TimeManager.getInstance().getServerTimeSec() > this.enter_end_date;
  }

  isValidByDays() {
    return this.valid_type === CourseValidType.DAYS;
  }

  isVipFree() {
    return this.vipData?.is_vip_course === 1;
  }
}
