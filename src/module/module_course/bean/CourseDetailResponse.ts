import type { CommissionInfoBean } from '@common/distribute/distributeBeans';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';
import { CourseDetailInfo } from './CourseDetailInfo';

export interface CourseTeacher {
  teacher_id: number;
  teacher_name: string;
  avatar: string;
}

/** What the school answers for a course's page. */
export class CourseDetailResponse {
  info = new CourseDetailInfo();
  /** To be claimed for this course. */
  couponList: CouponBean[] = [];
  teachers: CourseTeacher[] = [];
  /** What it earns who recommends it. */
  distribute_item?: CommissionInfoBean;
}
