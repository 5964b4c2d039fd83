import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CourseExam } from '@feature/practise/bean/examRecords';
import type { CourseList } from '../bean/CourseList';

/** Which of the user's own courses: shown, hidden by the user, or over. */
export type StudyListKind = 'open' | 'hidden' | 'expire';

/** Requests about what a student studies. */
export class StudyApi {
  static getMyStudyTabs(type: StudyListKind = 'open') {
    return Http.get<{ typeNum?: { num: number; name: string; type: number }[]; courseList?: Partial<CourseList>[] }>(
      'api/app/myStudy/5',
      { type },
    );
  }

  static getMyStudyList<Row>(tab = 2, type: StudyListKind = 'open') {
    return Http.get<{ courseList?: Row[] }>(path`api/app/myStudy/${tab}`, { type });
  }

  static getMyStudyDetail<Detail>(courseId = 0) {
    return Http.get<Detail>(path`api/app/myStudy/course/${courseId}`);
  }

  static getMyClassCourse<Detail>(classId = 0) {
    return Http.get<Detail[]>(path`api/app/user/classCourse/${classId}`);
  }

  /** Hides a course, or shows a hidden one again. */
  static handleMyStudy(courseId = 0) {
    return Http.delete(path`api/app/myStudy/course/${courseId}`);
  }

  /** `type`: 5 for a picture-and-text course, else 1. */
  static handleStudyComment(grade = 0, content = '', course_id = 0, type = 1) {
    return changing(Http.post<{ id?: number }>('api/app/myStudy/comment', { grade, content, course_id, type }));
  }

  static getStudyComment<Comment>(courseId = 0) {
    return Http.get<Comment>(path`api/app/myStudy/comment/${courseId}`);
  }

  static getStudyCourseQrcode(courseId = 0) {
    return Http.get<{ code_title?: string; code_img?: string }>(path`api/app/myStudy/courseQrcode/${courseId}`);
  }

  /** The days of a month (yyyy-MM) that have lessons. */
  static getStudyCourseSchedule<Day>(date = '') {
    return Http.get<Day[]>('api/app/study/schedule', { date });
  }

  /** The lessons of the day that holds this moment, in seconds. */
  static getStudyCourseLiveTime<Lesson>(time = 0) {
    return Http.get<Lesson[]>(path`api/app/study/live/${time}`);
  }

  /** Whether the school keeps this user from playing the course's lessons. */
  static playLimit(courseId: number) {
    return Http.get<{ limit?: boolean }>(path`api/app/course/limit/visit/${courseId}`, undefined, {
      showLoading: true,
    });
  }

  /** `position`: of the file in its lesson, from 1. */
  static getChapterDatum(datumId: number, position: number) {
    return Http.get<{ file_name: string; file_url: string }>(path`api/app/chapterDatum/${datumId}/${position}`);
  }

  /** The HTML of a lesson to read. */
  static getChapterInfo(lessonId: number) {
    return Http.get<{ course_content?: string }>(path`api/app/chapterInfo/${lessonId}`);
  }

  static getExaminationListInfo(courseId: number) {
    return Http.get<CourseExam[]>(path`api/app/course/getTest/${courseId}`);
  }

  static postAppLeave(leave: {
    leave_cause: string;
    uid: number;
    class_id: number;
    course_id: number;
    course_periods_id: number;
  }) {
    return changing(Http.post('api/app/leave', leave));
  }

  /** Puts a course first, or back to its place. */
  static changeTop(courseId = 0) {
    return Http.put<boolean>(path`api/app/myStudy/course/top/${courseId}`);
  }
}
