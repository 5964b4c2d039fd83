import { VipApi } from '@common/api/VipApi';
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import { PayApi } from '@common/pay/PayApi';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { CourseDetailResponse } from '../bean/CourseDetailResponse';
import type { ChapterBean, PeriodBean } from '../bean/outlineBeans';

/** A category or attribute of the filter menu, with the choices below it. */
export interface ClassifyEntry {
  id: number;
  name: string;
  children?: ClassifyEntry[];
  child?: ClassifyEntry[];
}

export interface UnionDiscount {
  id: number;
  title: string;
  /** The most that it takes off, in fen. */
  max_discount_price: number;
}

/** Requests about courses, and about the packages that hold them. */
export class CourseApi {
  static getClassFy(nav_id: number | '' = '', recommend: number | '' = '') {
    const url = 'api/app/courseClassify';
    return Http.get<{ classify?: ClassifyEntry[]; attrclassify?: ClassifyEntry[] }>(url, { nav_id, recommend });
  }

  static getCourseList<Row>(query: object = {}) {
    return Http.get<PageBean<Row>>('api/app/courseBasis', query);
  }

  /** Nothing for a course that does not exist. */
  static courseDetail(id: number, promoter_id = 0) {
    return Http.get<CourseDetailResponse | null>(path`api/app/courseInfo/basis_id=${id}`, { promoter_id });
  }

  static coursePackageList(courseId: number) {
    return Http.get<{ id: number; package_name: string }[]>(path`api/app/packageCourse/info/${courseId}`);
  }

  static coursePackageFilterList<Row>(query: object = {}) {
    return Http.get<PageBean<Row>>('api/app/packageCourse', query);
  }

  /** Chapters with their lessons, or the lessons alone. */
  static courseChapter(id: number) {
    return Http.post<ChapterBean[] | PeriodBean[]>('api/app/courseChapter', { id });
  }

  static spellGroupInfo(courseId: number) {
    return GroupApi.offerFor('course', courseId);
  }

  static unionDiscount(course_basis_id: number) {
    return Http.get<UnionDiscount[]>('api/app/discount/course/discounts/', { course_basis_id });
  }

  static courseComment<Row>(id: number, page: number) {
    return Http.post<PageBean<Row> & { total: number }>('api/app/courseComment', { id, page });
  }

  static packageCourseClassify() {
    return Http.get<{ id: number; classify_name: string }[]>('api/app/packageCourseClassify/index');
  }

  static packageCourseDetail<Detail>(id: number) {
    return Http.get<Detail>(path`api/app/packageCourse/${id}`);
  }

  static classPackFilter<Filter>() {
    return Http.get<Filter>('api/app/classpack/screen');
  }

  static classPackageList<Row>(query: object = {}) {
    return Http.get<PageBean<Row>>('api/app/classpack/packlist/index', query);
  }

  static classPackageDetail<Detail>(id: number) {
    return Http.get<Detail>(path`api/app/classpack/packdetail/${id}`);
  }

  /** What the course certifies. */
  static getCourseCertificate<Certificate>(courseId: number) {
    return Http.get<Certificate[]>(path`api/app/cert/course/${courseId}`);
  }

  /** The courses that a union discount offers together with this one. */
  static discountDetail<Detail>(discountId: number, course_basis_id: number) {
    return Http.get<Detail>(path`api/app/discount/course/discounts/${discountId}`, { course_basis_id });
  }

  /** `position`: of the file in its lesson, from 1. */
  static download(datumId: number, position: number) {
    return Http.get<{ file_url: string }>(path`api/app/chapterDatum/${datumId}/${position}`);
  }

  static vipInfo = VipApi.getVipInfo;

  /** A member takes a course that the membership covers. */
  static vipBuy = PayApi.submitOrder;
}
