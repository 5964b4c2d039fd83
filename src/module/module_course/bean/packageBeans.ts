import type { ServiceBean } from './CourseDetailInfo';

/** A course of a package. Amounts are in fen. */
export class PackageCourseItem {
  course_id = 0;
  course_type = 0;
  course_title = '';
  cover_img = '';
  section_num = 0;
  avatar = '';
  teachers_name = '';
  price = 0;
  underlined_price = 0;
  valid_type = 0;
  valid_time = 0;
}

/** Several courses for one price. */
export class PackageCourseDetailBean {
  id = 0;
  package_name = '';
  cover_img = '';
  price = 0;
  /** What its courses cost one by one. */
  sale_money = 0;
  sales_num = 0;
  /** 0: as many as are wanted. */
  stock = 0;
  course_total = 0;
  /** 1: the user has it. */
  packageCourseStatus = 0;
  /** A `CourseDetailStatusEnum`. */
  status = 0;
  course_service: ServiceBean[] = [];
  package_course_items: PackageCourseItem[] = [];
  /** HTML. */
  detail = '';
}

/** Lesson hours to be booked with teachers. */
export class ClassPackageDetailBean {
  id = 0;
  name = '';
  cover_img = '';
  sale_price = 0;
  original_price = 0;
  sales_num = 0;
  /** A key of `PeriodsType`. */
  sign_type = 0;
  /** A `TeachingType`. */
  teaching_type = 1;
  /** How many hours. */
  pack_num = 0;
  classify_name = '';
  grade_name = '';
  /** 1: the hours never end. */
  dispatch_type = 0;
  /** In seconds. */
  dispatch_start_time = 0;
  dispatch_end_time = 0;
  pack_item: { sub_name: string; class_hours: number }[] = [];
  /** HTML. */
  content_detail = '';
  /** 0: sold out. Without it nothing can be bought. */
  is_stock?: number;
  /** A `CourseDetailStatusEnum`. */
  status = 0;
}
