import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { Announcement, ClassMeeting, Courseware } from '../bean/classRecords';
import type { MyClassDetailBean, MyClassesBean, MyClassesStatusEnum } from '../bean/MyClassesBean';

/** Requests about the classes that a student belongs to; `StudyApi` asks for their courses. */
export class MyClassesApi {
  static myClassList(page: number, is_processing: MyClassesStatusEnum) {
    return Http.get<PageBean<Partial<MyClassesBean>>>('api/app/myClassList', { page, is_processing });
  }

  static myAnnouncementList(class_id: number, page = 1) {
    return Http.get<PageBean<Announcement>>('api/app/announcement/list', { class_id, page });
  }

  static myUserClassDetail(classId: number) {
    return Http.get<MyClassDetailBean>(path`api/app/user/class/${classId}`);
  }

  /** The days on which the class has lessons, like 2027-01-31. */
  static myUserClassCalendar(classId: number) {
    return Http.get<string[]>(path`api/app/user/classCalendar/${classId}`);
  }

  /** The lessons of the day that holds this moment, in seconds. */
  static myUserClassCalendarTime(classId: number, time: number) {
    return Http.get<object[]>(path`api/app/user/classCalendar/${classId}/${time}`);
  }

  static myClassCourseWare(classId: number) {
    return Http.get<{ courseWare?: Partial<Courseware>[] }>(path`api/app/user/classCourseWare/${classId}`);
  }

  /** `status`: 1 all, 2 live, 3 to come, 4 over. */
  static myClassMeeting(classId: number, status: number) {
    return Http.get<Partial<ClassMeeting>[]>(path`api/app/user/classMeeting/${classId}/${status}`);
  }
}
