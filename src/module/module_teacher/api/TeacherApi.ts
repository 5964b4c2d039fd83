import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CourseItemBean } from '@feature/course/bean/CourseItemBean';
import type { TeacherRowBean } from '../bean/TeacherRowBean';
import type { HourComment, TeacherAttribute, TeacherInfoBean } from '../bean/teacherRecords';

/** What teachers can be chosen by, such as the subject. */
export interface AttributeGroup {
  attr: string;
  value: { id: number; name: string }[];
}

export interface TeacherQuery {
  recommend: string;
  /** Values of several attributes are joined by commas; 0 for any. */
  attr_val_id?: number | string;
}

interface TeacherComments {
  /** What students praise, and how many of them. */
  tag?: { title: string; count: number }[];
  comment?: unknown;
  inviteComment?: PageBean<HourComment>;
}

export class TeacherApi {
  /** `inviteTeacher`: who also teaches for lesson hours; else an empty list. */
  static getTeacherHeadInfo(id: number) {
    return Http.get<{ teacher?: Partial<TeacherInfoBean>; inviteTeacher?: Partial<TeacherInfoBean> | [] }>(
      path`api/app/teacher/${id}`,
    );
  }

  static getTeacherDetailInfo(id: number) {
    return Http.get<{ attr?: TeacherAttribute[]; intro?: string }>(path`api/app/teacher/info/${id}`);
  }

  static getMainCourse(page: number, teacher_id: number) {
    return Http.post<PageBean<Partial<CourseItemBean>>>('api/app/teacher/mainCourse', { teacher_id, page });
  }

  static getTeacherList({ page, attr_val_id, recommend }: TeacherQuery & { page: number }) {
    return Http.get<PageBean<Partial<TeacherRowBean>>>('api/app/teacher/search/attrs', {
      page,
      attr_val_id: attr_val_id || '',
      recommend,
    });
  }

  /** What teachers can be chosen by. */
  static getTabList(type = 3) {
    return Http.get<AttributeGroup[]>(path`api/app/attribute/${type}`);
  }

  static getCommentList(teacher_id: number, page = 1) {
    return Http.post<TeacherComments>('api/app/teacher/comment', { teacher_id, ...(page > 1 && { page }) });
  }
}
